/*
 * Describes the answers around examinations: a category tree, products, uploaded reports, orders
 * and downloadable templates. Item records are wrapped in a page, an answer or both, and the
 * payload of those answers may be missing even where the item's own fields are required. Two
 * answers spell out their envelope because they carry a `traceId` beside `data`.
 */
import { double, int, list, record, required, text } from '@/core/records';
import { answer, page } from './envelopes';

/**
 * Fields common to both levels of the category tree. Both classes below build on this object, so a
 * field added or made required here changes parents and children alike.
 */
const category = {
  id: int,
  name: required(text),
  code: required(text),
  codeNum: int,
  parentId: required(int),
  level: int,
  sortIndex: int,
  type: text,
};

export class SubCategoryModel extends record(category) {}
/**
 * The tree is two levels deep: an entry of `subList` has no `subList` of its own, and a category
 * may come without one.
 */
export class CategoryModel extends record({ ...category, subList: list(SubCategoryModel) }) {}

/**
 * The shared envelope has no place for `traceId`, so `code` and `msg` are repeated here and have
 * to be kept in step with it by hand.
 */
export class ProductCategoryModel extends record({
  code: required(int),
  msg: required(text),
  data: list(CategoryModel),
  traceId: text,
}) {}

/**
 * An examination product. With `priceLimit` 1 the doctor may change the price, down by `priceDownLimit` and up by
 * `priceUpLimit` at most.
 */
export class ExamineProductModel extends record({
  id: required(int),
  name: required(text),
  price: required(double),
  pic: required(text),
  content: required(text),
  createTime: required(int),
  priceLimit: int,
  priceUpLimit: double,
  priceDownLimit: double,
}) {}

export class ExamineProductList extends page(ExamineProductModel) {}
/**
 * Products stand at `data.data`: the outer `data` is the page, the inner one its list, and either
 * may be missing.
 */
export class ProductListModel extends answer(ExamineProductList) {}
export class ProductDetailModel extends answer(ExamineProductModel) {}

/** An uploaded examination report; pictures and files are addresses joined by ",". */
export class ReportModel extends record({
  id: required(int),
  accountId: int,
  patientName: text,
  patientSex: int,
  patientAge: int,
  productName: text,
  serviceOrderId: int,
  reportImgs: text,
  attachedFiles: text,
  reportTitle: text,
  reportOrg: text,
  source: int,
  formId: int,
  fillId: text,
  formSaasId: text,
  informedConsentForm: text,
  detectionTime: int,
  createTime: required(int),
  jyjcStatus: text,
}) {}

/**
 * The same report record fills the pages of a patient's reports among the health models, so a
 * field made required there binds those lists too.
 */
export class ReportDetailModel extends answer(ReportModel) {}

/** Where a paper report is posted. */
export class DeliveryInfoModel extends record({
  userName: required(text),
  userPhone: required(text),
  provinceName: required(text),
  cityName: required(text),
  countyName: required(text),
  address: required(text),
  diseaseDesc: text,
}) {}

/** An examination order. `state`: 2 new, 3 waiting for the report, 4 completed. */
export class ReportOrderDetailContentModel extends record({
  id: required(int),
  serialNo: text,
  diseaseDesc: text,
  doctorName: text,
  technicalName: text,
  technicalLevelName: text,
  departmentName: text,
  hospitalName: text,
  doctorProductName: text,
  productPic: text,
  finishForm: int,
  finishSign: int,
  patientName: text,
  patientPhone: text,
  state: int,
  roomId: int,
  orderAmount: double,
  updateTime: int,
  orderNo: text,
  payType: int,
  paySerialNo: text,
  doctorPic: text,
  patientAccountName: text,
  patientAccountPhone: text,
  email: text,
  amount: int,
  unitPrice: double,
  formId: int,
  formSaasId: text,
  fillId: text,
  informedConsentForm: text,
  reportId: int,
  payExpireTime: int,
  createTime: int,
  salesTax: double,
  tenantId: int,
  genDetectStatus: text,
  payTypeName: text,
  applyFormUrl: text,
  ass3Name: text,
  ass3Phone: text,
  deliveryInfoObj: DeliveryInfoModel,
}) {}

/**
 * Here `traceId` is required, while the category answer lets it be missing; the order itself may
 * be missing.
 */
export class ReportOrderDetailModel extends record({
  code: required(int),
  msg: required(text),
  data: ReportOrderDetailContentModel,
  traceId: required(text),
}) {}

/** A template for interpreting a report, to download. */
export class DetectionReportTemplateListItemEntity extends record({ fileUrl: text, name: text }) {}
/**
 * With 25 templates read ten at a time, `total` is 25 on every page while `data` holds at most
 * ten.
 */
export class DetectionReportTemplateListContentParent extends page(DetectionReportTemplateListItemEntity) {}
export class DetectionReportTemplateListModel extends answer(DetectionReportTemplateListContentParent) {}
