import { int, list, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

export class ConsultingOrderItemEntity extends record({
  id: int,
  patientName: text,
  patientSex: int,
  patientAge: int,
  patientId: int,
  diseaseDesc: text,
  /** 2 new, 3 in service, 4 completed, others cancelled. */
  state: int,
  createTime: int,
  roomId: int,
  orderType: int,
}) {}
export class ConsultingOrderContentParent extends page(ConsultingOrderItemEntity) {}
export class ConsultingOrderDataModel extends answer(ConsultingOrderContentParent) {}

/** The counts on the tabs of an order page. */
export class OnlineConsultingDataModel extends record({
  newServerCount: required(int),
  inServerCount: required(int),
}) {}
export class OnlineConsultingModel extends answer(OnlineConsultingDataModel) {}

/** The counts on the tabs of the service records: text inquiries, video appointments, online consulting. */
export class ServiceListRedCountContentParent extends record({
  twdCount: required(int),
  yydCount: required(int),
  zxdCount: required(int),
}) {}
export class ServiceListRedCountDataModel extends answer(ServiceListRedCountContentParent) {}

/** A tab of the service records. */
export class OrderServiceRecordDataBean extends record({
  /** 1 video appointments, 2 text inquiries, 7 online consulting. */
  type: required(int),
  desc: text,
}) {}
export class OrderServiceRecordTabModel extends answer(list(OrderServiceRecordDataBean)) {}
