import { int, list, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

/** A drug of an order; the keys mean what they mean in a prescription line. */
export class DrugModel extends record(
  {
    id: int,
    drugId: int,
    drugName: text,
    genericName: text,
    drugAmount: int,
    specification: text,
    perDosage: text,
    useUnit: text,
    frequency: text,
    manufacturer: text,
    drugUsage: text,
    boilUsage: int,
    specialUsage: text,
    boilName: text,
  },
  { onlyPresent: true },
) {}

/**
 * The one order record of the app, whatever the service: inquiry, appointment, examination, medication request.
 * - `state`: 2 new, 3 in service, 4 completed, 9 awaiting confirmation, 10 rejected, others cancelled.
 * - `orderType`: 1 video appointment, 2 text and picture inquiry, 7 online consulting.
 * - `endReasonType`: 1 cancelled by the patient, 3 not handled in time, 5 refunded after acceptance, 10 not accepted
 *   in time; `endReasonDesc` words the others.
 */
export class OrderItemEntity extends record({
  id: int,
  patientAccountId: int,
  patientId: required(int),
  patientName: required(text),
  doctorName: text,
  patientSex: int,
  patientAge: int,
  state: required(int),
  createTime: required(int),
  diseaseDesc: text,
  disease: text,
  roomId: int,
  prescriptionPdf: text,
  prescriptionStatus: int,
  imageUrls: text,
  adviceOrderId: int,
  caseHistoryId: int,
  serviceOrderId: int,
  prescriptionOrderId: int,
  orderNo: text,
  reserveStartTime: int,
  reserveEndTime: int,
  patientPhone: text,
  endReasonType: int,
  endReasonDesc: text,
  updateTime: int,
  serialNo: text,
  orderType: int,
  drugList: list(DrugModel),
  pharmacistName: text,
  /** The chat shows it as the patient's picture. */
  pharmacistPic: text,
  doctorProductName: text,
  reportId: int,
  reportTitle: text,
  isUploadReport: int,
  isUploadReportInt: int,
}) {}

export class OrderContentParent extends page(OrderItemEntity) {}
export class OrderDataModel extends answer(OrderContentParent) {}
export class OneOrderDataModel extends answer(OrderItemEntity) {}

/** The live status of an order and what the doctor may do in it. `caseHistoryState`: 1 waiting for the signature, 2 signed. */
export class CheckServiceOrderModel extends record({
  adviceOrderId: int,
  adviceOpen: int,
  prescriptionOpen: int,
  canPrescribe: int,
  canDetection: int,
  adviceOrderState: int,
  caseHistoryId: int,
  caseHistoryState: int,
  acceptTime: int,
  endTime: int,
  state: int,
  orderType: int,
  id: int,
  roomId: int,
  caseHistoryPdf: text,
  expectServiceEndTime: int,
}) {}

export class CheckServiceOrderContentModel extends answer(CheckServiceOrderModel) {}

/** A drug of an apply order. */
export class OrderInfoResp extends record({
  id: int,
  orderId: int,
  drugId: int,
  isRp: required(int),
  drugName: required(text),
  drugAmount: required(int),
  spec: required(text),
  commonName: required(text),
  tradeName: required(text),
  activity: text,
}) {}

/** A patient's application to buy drugs at a pharmacy. `status`: "COMMIT" submitted, "COMPLETED" bought. */
export class ApplyOrderModel extends record({
  id: required(int),
  tenantId: int,
  orderNo: required(text),
  doctorAccountId: int,
  doctorId: int,
  doctorName: text,
  departmentName: text,
  hospitalName: text,
  patientAccountId: int,
  patientId: int,
  patientName: required(text),
  patientSex: required(text),
  patientAge: required(int),
  patientPhone: text,
  patientIdcard: text,
  pharmacyId: int,
  pharmacyName: required(text),
  pharmacyImg: text,
  pharmacyPhone: text,
  pharmacyAddress: required(text),
  cancelMsg: text,
  cancelType: int,
  rpUrl: text,
  status: required(text),
  statusInfo: list(text),
  createdTime: required(int),
  finishTime: int,
  orderInfoRespList: required(list(OrderInfoResp)),
}) {}

export class ApplyOrderContentModel extends page(ApplyOrderModel) {}
export class ApplyOrderListModel extends answer(ApplyOrderContentModel) {}
export class ApplyOrderDetailModel extends answer(ApplyOrderModel) {}
