import type { MedicineSearchItemModel, OrderItemEntity } from '@/api_repository/models';
import { HerbalFields } from './HerbalFields';
import type { HerbalForm } from './HerbalForm';

interface Props {
  order: OrderItemEntity;
  form: HerbalForm;
  onCreate: (lines: MedicineSearchItemModel[]) => void;
}

/** Starts a prescription of herbs; the editor goes on from there. */
export function TabPrescriptionAddChineseMedicinePage({ order, form, onCreate }: Props) {
  return <HerbalFields form={form} serviceOrderId={order.serviceOrderId} submitText="提交" onSubmit={onCreate} />;
}
