import {
  ApplyOrderDetailModel,
  ApplyOrderListModel,
  BaseModel,
  PatientMedicationDetailModel,
  PatientMedicationListModel,
  PatientReportListModel,
  ProductCategoryModel,
  ProductDetailModel,
  ProductListModel,
  ReportDetailModel,
  ReportOrderDetailModel,
} from './models';
import { byName, double, fixed, get, inPath, int, post, service, text } from './operation';

/** Examination products and reports, and what patients buy at pharmacies. */
export const examinationApi = service({
  productCategory: get('product/product/category', [fixed('parentId', 0)], ProductCategoryModel),
  productList: get(
    '/product/list',
    [text('cateCode?'), text('name?'), int('pageNo'), fixed('pageSize', 10)],
    ProductListModel,
    { dropNulls: true },
  ),
  productDetail: get('product/detail/', [inPath(int('id'))], ProductDetailModel),
  /** Offers a product to the patient of a consultation, at the doctor's price. */
  sendDetection: post('/detectionReport/sendDetection', byName([int('id'), int('serviceOrderId'), double('price')]), BaseModel),

  detectionReportList: post(
    'detectionReport/list',
    byName([int('patientId'), int('patientAccountId'), fixed('state', 1), int('pageNo'), fixed('pageSize', 10)]),
    PatientReportListModel,
  ),
  detectionReportDetail: get('detectionReport/detail/', [inPath(int('id'))], ReportDetailModel),
  detectionReportOrderDetail: get('detectionReport/order/detail', [int('id')], ReportOrderDetailModel),
  /** A report has pictures (`reportImgs`) or files (`attachedFiles`), as addresses joined by ",". */
  detectionReportAdd: post(
    '/detectionReport/add',
    byName([
      int('detectionTime'),
      text('reportImgs?'),
      text('attachedFiles?'),
      text('reportOrg'),
      text('reportTitle'),
      int('serviceOrderId'),
    ]),
    BaseModel,
    { dropNulls: true },
  ),
  detectionReportApplyUpload: post('detectionReport/apply/upload', [int('id'), text('applyFormUrl')], BaseModel),

  applyOrderList: post('applyOrder/list', [], ApplyOrderListModel),
  applyOrderDetail: post('applyOrder/detail', [int('id')], ApplyOrderDetailModel),

  drugOrderList: post('drugOrder/list', [int('pageNo'), fixed('pageSize', 10), int('patientId?')], PatientMedicationListModel, {
    dropNulls: true,
  }),
  drugOrderDetail: post('drugOrder/detail', [int('id')], PatientMedicationDetailModel),
});
