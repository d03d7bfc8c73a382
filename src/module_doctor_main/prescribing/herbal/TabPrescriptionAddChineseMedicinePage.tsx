import type { OrderItemEntity, PatientEntity } from '@/api_repository/models';
import { useResumable } from '@/base_business/drafts/useResumable';
import { useRoute } from '@/core/navigation';
import { createPrescription } from '../start/createPrescription';
import { HerbalFields } from './HerbalFields';
import { HerbalForm } from './HerbalForm';

interface Props {
  patient: PatientEntity;
  order: OrderItemEntity;
}

/** Starts a prescription of herbs; the editor goes on from there. */
export function TabPrescriptionAddChineseMedicinePage({ patient, order }: Props) {
  const route = useRoute();
  const form = useResumable(`herbs ${patient.patientId} ${patient.serviceOrderId}`, () => new HerbalForm());
  return (
    <HerbalFields
      form={form}
      serviceOrderId={order.serviceOrderId}
      submitText="提交"
      onSubmit={(lines) => void createPrescription(patient, lines, route)}
    />
  );
}
