/*
 * Shows diagnoses as chips and passes onDelete through unchanged, so leaving it out also hides the
 * red dots.
 */
import type { IllnessSearchItemModel } from '@/api_repository/models';
import type { Keyed } from '@/core/list';
import { RemovableChips } from './RemovableChips';
import './prescriptions.css';

interface Props {
  /**
   * A diagnosis without diseaseDesc still gets its chip, with empty text; its key is what onDelete
   * receives.
   */
  diagnoses: readonly Keyed<Pick<IllnessSearchItemModel, 'diseaseDesc'>>[];
  /** Without these two the diagnoses are only there to be read. */
  onAdd?: () => void;
  onDelete?: (key: number) => void;
}

export function DiagnosisCard({ diagnoses, onAdd, onDelete }: Props) {
  return (
    <section className="prescription-card">
      <h2>诊断</h2>
      <RemovableChips chips={diagnoses} textOf={({ diseaseDesc = '' }) => diseaseDesc} onDelete={onDelete}>
        {onAdd && (
          <button type="button" className="chip-add" onClick={onAdd}>
            + 添加
          </button>
        )}
      </RemovableChips>
    </section>
  );
}
