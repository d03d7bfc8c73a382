interface Props {
  isCharged: boolean;
  onTap: () => void;
}

/** Whether the patient pays for the service. A tap on either half turns the choice round. */
export function SwitchPayStatus({ isCharged, onTap }: Props) {
  return (
    <button type="button" role="switch" aria-checked={isCharged} aria-label="收费" className="switch-pay finger-room" onClick={onTap}>
      <span data-chosen={isCharged}>收费</span>
      <span data-chosen={!isCharged}>退费</span>
    </button>
  );
}
