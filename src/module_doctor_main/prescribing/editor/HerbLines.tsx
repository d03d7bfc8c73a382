/*
 * Shows the herbs as a recipe and takes one out by its key once the doctor has confirmed.
 */
import { observer } from 'mobx-react-lite';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { HerbalRecipe } from '@/base_business/care/prescriptions/HerbalRecipe';
import type { KeyedList } from '@/core/list';
import { askFirst, ToastUtil } from '@/ui_kit';

/** The herbs of a prescription: here they can only be taken away. */
export const HerbLines = observer(function HerbLines({ herbs }: { herbs: KeyedList<MedicineSearchItemModel> }) {
  const remove = (key: number) =>
    askFirst('删除确认', () => {
      // Counted after the confirmation, so the list is judged as it is at that moment; the last
      // herb stays.
      if (herbs.length === 1) ToastUtil.show('至少保留一个药品');
      else herbs.remove(key);
    });
  return <HerbalRecipe herbs={herbs.entries} onDelete={remove} />;
});
