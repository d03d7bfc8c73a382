import { WidgetImage } from '@/ui_kit';
import './labelled-rows.css';

export type LabelledRow = [label: string, value: string | undefined];

interface Props {
  rows: LabelledRow[];
  /** With the mark of what has to be there. */
  isMarked?: boolean;
}

/** Labels with their values, one below the other; a value that is absent leaves its place empty. */
export const LabelledRows = ({ rows, isMarked = false }: Props) => (
  <dl className="labelled-rows">
    {rows.map(([label, value]) => (
      <div key={label}>
        <dt>
          {isMarked && WidgetImage.asset('images/common_star_tip_icon.png')}
          {label}
        </dt>
        <dd>{value}</dd>
      </div>
    ))}
  </dl>
);
