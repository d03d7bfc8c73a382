/*
 * Shows a patient's services as a timeline whose entries open the matching chat.
 * PatientServiceCubit loads them by patient id, AnswerView hands the answer over, and each service
 * is turned into an event for HistoryCard. A press on an event goes through openChat, which joins
 * the service with the patient into an order before it pushes the chat route.
 */
import { OrderItemEntity, type PatientEntity, type PatientServiceEntity } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { HistoryCard, type Kind } from '../HistoryCard';
import { PatientServiceCubit } from '../patientCubits';

const marks = ['images/service_line_online_icon.png', 'images/service_line_pass_icon.png'] as const;

/**
 * Used for each order type without an entry in kinds, so a type of 2 is labelled 在线问诊 as well.
 */
const inquiry: Kind = { name: '在线问诊', color: 'var(--green)' };
const kinds: Record<number, Kind> = { 1: { name: '预约问诊', color: 'var(--orange)' }, 7: { name: '在线咨询', color: 'var(--green)' } };

/** The chat as an archive: nothing can be written. */
const readOnlyChat = 3;

export function PatientTabServiceArchives({ patient }: { patient: PatientEntity }) {
  const cubit = useOwned(() => new PatientServiceCubit(patient.patientId ?? 0));
  const openChat = (service: PatientServiceEntity) =>
    void nav.push('/page_chat', { orderItemEntity: orderOf(patient, service), showType: readOnlyChat });
  return (
    <AnswerView cubit={cubit} waiting="init empty page">
      {({ data }) => {
        // An answer without data is treated like an empty list, so both end in the empty page and
        // HistoryCard gets at least one event.
        const services = data?.data ?? [];
        if (services.length === 0) return <PageCommonEmpty />;
        const events = services.map((service) => ({
          id: service.id,
          kind: kinds[service.orderType] ?? inquiry,
          time: service.createTime,
          text: service.diseaseDesc,
          onTap: () => openChat(service),
        }));
        return <HistoryCard events={events} marks={marks} />;
      }}
    </AnswerView>
  );
}

/**
 * Fills the order fields that orderOf does not take from the service or the patient.
 */
const unknown = {
  ...{ state: 0, createTime: 0, updateTime: 0, reserveStartTime: 0, reserveEndTime: 0, endReasonType: 0 },
  ...{ adviceOrderId: 0, caseHistoryId: 0, serviceOrderId: 0, prescriptionOrderId: 0, prescriptionStatus: 2 },
  ...{ diseaseDesc: '', prescriptionPdf: '', imageUrls: '', orderNo: '', patientPhone: '', endReasonDesc: '', serialNo: '' },
};

/** The chat opens with an order; the list brings only a part of one. */
function orderOf(patient: PatientEntity, { id, roomId }: PatientServiceEntity): OrderItemEntity {
  // The defaults must be spread first, since later properties win: put last, a default added for a
  // field named below would overwrite the real value.
  return new OrderItemEntity({
    ...unknown,
    id,
    roomId,
    patientAccountId: patient.patientAccountId ?? 0,
    patientId: patient.patientId ?? 0,
    patientName: patient.patientName,
    patientSex: patient.sex,
    patientAge: patient.age,
  });
}
