/*
 * Connects a drug form owned by the caller to the shared fields and logs what the doctor does with
 * them. A search fills the form through choose, edits are reported by field, and the next button
 * hands the form's line to onCreate as a list of one. DrugLineFields holds that button back while
 * the form has a complaint, so create needs no check of its own.
 */
import type { MedicineSearchItemModel, OrderItemEntity } from '@/api_repository/models';
import { PrescriptionType } from '@/base_business/enumerations';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents, type OperationEvent } from '@/base_business/doctor/operation_log/operationEvents';
import type { DrugLineForm } from '@/base_business/care/prescriptions/drug_line/DrugLineForm';
import { usageOf } from '@/base_business/care/prescriptions/drug_line/usages';
import { nav } from '@/core/navigation';
import { DrugLineFields } from './DrugLineFields';

interface Props {
  order: OrderItemEntity;
  type: PrescriptionType;
  form: DrugLineForm;
  onCreate: (lines: MedicineSearchItemModel[]) => void;
}

const events = operationEvents.drugs;
/**
 * The keys are the field names that onSet reports; a field without an entry here would have no
 * event to log.
 */
const eventOf = { amount: events.quantity, frequency: events.frequency, dose: events.dose, method: events.usage };

/** Starts a prescription with its first western, patent or injected drug; the editor goes on from there. */
export function MedicineSuggest({ order, type, form, onCreate }: Props) {
  const note = (event: OperationEvent) => MobClickAgentHelper.onEvent(order.id ?? 0, order.prescriptionOrderId ?? 0, event);
  const search = async () => {
    note(events.name);
    const drug = await nav.push<MedicineSearchItemModel>('/page_medicine_search', type);
    // An injected drug starts from its pack quantity, the others from 1. Without a drug the form
    // stays as it was.
    if (drug) form.choose(drug, type === PrescriptionType.injection_medicine ? drug.pouchPackingQuantity : 1);
  };
  const create = () => {
    note(events.next);
    onCreate([form.line]);
  };
  return (
    <DrugLineFields
      form={form}
      usage={usageOf(type)}
      onSearch={() => void search()}
      onNext={create}
      onSet={(field) => note(eventOf[field])}
    />
  );
}
