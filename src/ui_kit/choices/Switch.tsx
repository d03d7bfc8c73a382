import './Switch.css';

interface Props {
  value: boolean;
  onToggle: (value: boolean) => void;
  /** What a screen reader says where no `label` element surrounds it. */
  label?: string;
}

/** On or off. It shows `value`, whatever a tap has asked for. */
export function Switch({ value, onToggle, label }: Props) {
  return (
    <input type="checkbox" role="switch" className="kit-switch" aria-label={label} checked={value} onChange={(event) => onToggle(event.target.checked)} />
  );
}
