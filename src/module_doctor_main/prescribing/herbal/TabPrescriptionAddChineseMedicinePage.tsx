import type { OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { useRoute } from '@/core/navigation';
import { createPrescription } from '../start/createPrescription';
import { HerbalFields } from './HerbalFields';

interface Props {
  patient: PatientEntity;
  order: OrderItemEntity;
}

/** Starts a prescription of herbs; the editor goes on from there. */
export function TabPrescriptionAddChineseMedicinePage({ patient, order }: Props) {
  const route = useRoute();
  return (
    <HerbalFields
      serviceOrderId={order.serviceOrderId}
      submitText="提交"
      onSubmit={(lines) => void createPrescription(patient, lines, route)}
    />
  );
}
