import { double, int, list, mapOf, rawList, record, text } from '@/core/records';
import { answer, page } from './envelopes';
import { IllnessSearchItemModel, MedicineSearchItemModel } from './prescriptions';

export class IllnessSearchModel extends answer(list(IllnessSearchItemModel)) {}
export class MedicineSearchModel extends answer(list(MedicineSearchItemModel)) {}

/** The doctor's own list of drugs. */
export class MedicineAllListBodyModel extends page(MedicineSearchItemModel) {}
export class MedicineAllListModel extends answer(MedicineAllListBodyModel) {}

/** A service that belongs to a management plan. */
export class CommonSystemRpServeModel extends record({
  fee: int,
  status: text,
  statusDesc: text,
  type: text,
  typeDesc: text,
}) {}

/** A template that the platform offers: a disease-management plan. */
export class CommonSystemRpBodyItemModel extends record({
  id: int,
  diseaseCode: text,
  diseaseName: text,
  name: text,
  therapy: text,
  managementCycle: int,
  msFee: double,
  tenantId: int,
  sfee: int,
  serve: list(CommonSystemRpServeModel),
  diseaseRespList: list(IllnessSearchItemModel),
  drugTemplateRespList: list(MedicineSearchItemModel),
  drugCateCode: text,
}) {}
export class CommonSystemRpBodyModel extends page(CommonSystemRpBodyItemModel) {}
export class CommonSystemRpModel extends answer(CommonSystemRpBodyModel) {}

/** Drugs of the medicine guide, each as headings with their texts, in the order in which they are read. */
export class MedicineSearchModelForGuideTotalBody extends record({ total: int, data: list(mapOf(text)) }) {}
export class MedicineSearchModelForGuide extends answer(MedicineSearchModelForGuideTotalBody) {}

/** A way of processing herbs; `code` is the first level's code, "_" and its own part. */
export class ChildrenBean extends record({ code: text, desc: text, children: rawList }) {}
export class FirstTypeModel extends record({ code: text, desc: text, children: list(ChildrenBean) }) {}
export class ProcessTypeModel extends answer(list(FirstTypeModel)) {}
