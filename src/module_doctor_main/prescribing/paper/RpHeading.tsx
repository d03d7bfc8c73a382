import type { MedicineSearchItemModel } from '@/api_repository/models';
import { withUnit } from '@/base_business/care/prescriptions/drugTexts';
import '@/base_business/care/prescriptions/prescriptions.css';

/** Stands above the drugs. Of herbs it also tells the number of doses, which every herb carries. */
export function RpHeading({ isHerbal, firstHerb }: { isHerbal: boolean; firstHerb?: MedicineSearchItemModel }) {
  return (
    <div className="prescription-rp">
      <h2>Rp{isHerbal && '（中草药）'}</h2>
      {isHerbal && <strong>{withUnit(firstHerb?.perDosage, '副')}</strong>}
    </div>
  );
}
