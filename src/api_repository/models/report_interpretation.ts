import { double, int, record, text } from '@/core/records';
import { answer } from './envelopes';

/** An order to interpret a report. */
export class DetectionReportOrderDetailBodyModel extends record({
  id: int,
  patientName: text,
  meetingNo: text,
  patientSex: int,
  patientAge: int,
  technicalLevelName: text,
  serialNo: text,
  doctorName: text,
  technicalName: text,
  departmentName: text,
  hospitalName: text,
  doctorProductName: text,
  patientPhone: text,
  /** None or 2 new, 3 in service, 4 completed. */
  state: int,
  /** Addresses joined by ",", like `attachedFiles`; a last "," may follow them. */
  imageUrls: text,
  attachedFiles: text,
  diseaseDesc: text,
  roomId: int,
  orderAmount: double,
  productPrice: double,
  updateTime: int,
  orderNo: text,
  doctorPic: text,
  amount: int,
  reportId: int,
  payExpireTime: int,
  createTime: int,
  salesTax: int,
}) {}
export class DetectionReportOrderDetailModel extends answer(DetectionReportOrderDetailBodyModel) {}

/** The doctor's interpretation. */
export class DetectionReportResultDetailItemModel extends record({
  orderId: int,
  orderNo: text,
  patientName: text,
  doctorName: text,
  analyzeTime: int,
  /** HTML. */
  analyzeReport: text,
  attachedFiles: text,
}) {}
export class DetectionReportResultDetailModel extends answer(DetectionReportResultDetailItemModel) {}
