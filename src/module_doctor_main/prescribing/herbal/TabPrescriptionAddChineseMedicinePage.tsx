import type { OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { useRoute } from '@/core/navigation';
import { createPrescription } from '../start/createPrescription';
import { HerbalFields } from './HerbalFields';
import type { HerbalForm } from './HerbalForm';

interface Props {
  patient: PatientEntity;
  order: OrderItemEntity;
  form: HerbalForm;
}

/** Starts a prescription of herbs; the editor goes on from there. */
export function TabPrescriptionAddChineseMedicinePage({ patient, order, form }: Props) {
  const route = useRoute();
  return (
    <HerbalFields
      form={form}
      serviceOrderId={order.serviceOrderId}
      submitText="提交"
      onSubmit={(lines) => void createPrescription(patient, lines, route)}
    />
  );
}
