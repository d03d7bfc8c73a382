import type { MedicineSearchItemModel } from '@/api_repository/models';
import type { Keyed } from '@/core/list';
import { decoctionText, herbText, withUnit } from './drugTexts';
import { RemovableChips } from './RemovableChips';
import './prescriptions.css';

interface Props {
  herbs: readonly Keyed<MedicineSearchItemModel>[];
  /** Gets the herb's key. */
  onDelete?: (key: number) => void;
}

/** The herbs of a prescription, and what holds for all of them: it is told by the first. */
export function HerbalRecipe({ herbs, onDelete }: Props) {
  const first = herbs[0]?.value;
  return (
    <section className="prescription-card">
      <RemovableChips chips={herbs} textOf={herbText} onDelete={onDelete} />
      <p className="recipe-row">
        <span>煎制法：{decoctionText(first)}</span>
        <span>用法：{first?.drugUsage}</span>
        <span>频次：{first?.frequency}</span>
      </p>
      <p className="recipe-row recipe-row-last">
        <span>加工方式：{first?.boilName}</span>
        <span>服药周期：{withUnit(first?.medicationCycle, '天')}</span>
      </p>
    </section>
  );
}
