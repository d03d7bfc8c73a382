/*
 * Loads a category's drugs page by page through a `RecordList` and shows each as a card with its
 * picture, name, specification and manufacturer. The list is created by `useRecordList`, and
 * `PagedListView` draws it.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { drugName } from '@/base_business/care/prescriptions/drugTexts';
import { RecordList } from '@/core/list';
import { drugPicture } from './drugPicture';
import { TapCard } from './TapCard';
import './templates.css';

interface Props {
  categoryCode: string;
  /**
   * Without it the cards are plain articles; with it each is a button that hands over its drug.
   */
  onPick?: (drug: MedicineSearchItemModel) => void;
}

/** The drugs of the doctor's medicine box. */
export function MyMedicineHomeTabPage({ categoryCode, onPick }: Props) {
  // The second function tells drugs apart by `drugId`; an id of 0 becomes undefined, so it doesn't
  // pass for a real one.
  const drugs = useRecordList(
    () => new RecordList((page) => new PrescriptionManagerRepository().drugTemplateList(page, categoryCode), ({ drugId }) => drugId || undefined),
  );
  return (
    <PagedListView list={drugs}>
      {(drug) => (
        <TapCard key={drug.drugId} className="detail-card box-drug" onTap={onPick && (() => onPick(drug))}>
          {drugPicture(drug)}
          <span className="box-drug-texts">
            <strong>{drugName(drug)}</strong>
            <span>规格：{drug.specification}</span>
            <span>生产企业：{drug.manufacturer}</span>
          </span>
        </TapCard>
      )}
    </PagedListView>
  );
}
