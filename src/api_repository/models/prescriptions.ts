import { double, int, list, optional, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

/**
 * A diagnosis. The search fills `id` and `name`; prescriptions, templates and requests carry the same pair as
 * `diseaseCode` and `diseaseDesc`.
 */
export class IllnessSearchItemModel extends record({
  id: text,
  name: text,
  diseaseCode: text,
  diseaseDesc: text,
}) {}

const alwaysText = optional(text, { readDefault: () => '', onlyPresent: false });
const textWithDefault = optional(text, { readDefault: () => '' });

/** A line of a prescription or template; also what the drug searches and the medicine box return. */
export class MedicineSearchItemModel extends record(
  {
    drugId: optional(int, { readDefault: () => 0, onlyPresent: false }),
    drugName: alwaysText,
    genericName: text,
    useUnit: alwaysText,
    packAgeUnit: text,
    manufacturer: alwaysText,
    specification: alwaysText,
    hisDrugCode: text,
    drugItem: textWithDefault,
    categoryCode: text,
    pouchPackingQuantity: int,
    images: text,
    drugUsage: text,
    frequency: text,
    perDosage: text,
    medicationCycle: int,
    drugAmount: int,
    rewardRatio: double,
    salesTaxRate: double,
    specialUsage: textWithDefault,
    boilUsage: optional(int, { readDefault: () => 0, onlyPresent: false }),
    price: double,
    boilCode: text,
    boilName: text,
    processingCode: text,
  },
  { onlyPresent: true },
) {}

/** A prescription. `shortUrl` is the address of its signing page, or "AUTO_SIGN" when the doctor needn't sign. */
export class MedicineSuggestContentModel extends record({
  rpTypeCode: text,
  id: required(int),
  orderNo: text,
  patientId: int,
  patientAccountId: int,
  patientAge: int,
  patientSex: int,
  patientName: text,
  createTime: int,
  diagnosisIcdList: list(IllnessSearchItemModel),
  state: int,
  list: list(MedicineSearchItemModel),
  serviceOrderId: int,
  denialReason: text,
  description: text,
  shortUrl: text,
  prescriptionPdf: text,
  status: int,
  rpExpired: int,
  diseaseDesc: text,
  pdf: text,
  refusedReason: text,
  pharmacistName: text,
}) {}

export class MedicineSuggestModel extends answer(MedicineSuggestContentModel) {}

/** One of the doctor's own prescription templates. */
export class CommonRpBodyItemModel extends record({
  id: int,
  doctorId: int,
  doctorAccountId: int,
  type: text,
  diseaseRespList: list(IllnessSearchItemModel),
  drugTemplateRespList: list(MedicineSearchItemModel),
}) {}

export class CommonRpBodyModel extends page(CommonRpBodyItemModel) {}
export class CommonRpModel extends answer(CommonRpBodyModel) {}

/** A prescription that the pharmacist rejected. */
export class OrderRejectItemEntity extends record({
  type: int,
  id: int,
  patientAccountId: int,
  patientId: int,
  patientName: text,
  patientSex: int,
  patientAge: int,
  status: int,
  refusedReason: text,
  diagnosisIcdList: list(IllnessSearchItemModel),
  drugList: list(MedicineSearchItemModel),
  serviceOrderId: int,
  prescriptionPdf: text,
}) {}

export class ROrderContentParent extends page(OrderRejectItemEntity) {}
export class OrderDataRejectListModel extends answer(ROrderContentParent) {}
