import {
  BaseModel,
  IllnessSearchModel,
  MedicineSearchModel,
  MedicineSearchModelForGuide,
  MedicineSuggestModel,
  OrderDataRejectListModel,
} from './models';
import { byName, fixed, get, inQuery, int, post, service, text } from './operation';

/** Prescriptions to read and sign, and the search for drugs and diagnoses; they are written by the prescription manager. */
export const prescriptionApi = service({
  getPrescriptionOrder: get('/prescriptionOrder/getPrescriptionOrder', [int('orderId')], MedicineSuggestModel),
  /** Turns a patient's advice order into a draft prescription. */
  createAdvOrderToPreOrder: post('/server/createAdvOrderToPreOrder', [inQuery(int('adviceOrderId'))], MedicineSuggestModel),
  rpSignFlow: post('/rp/signFlow', [int('id')], MedicineSuggestModel),
  /** The prescriptions that the pharmacist rejected. */
  getList: get(
    '/prescriptionOrder/getPageList',
    [int('pageNo'), fixed('pageSize', 10), fixed('status', 4)],
    OrderDataRejectListModel,
  ),
  sendRpMsg: post('/cdm/sendRpMsg', byName([int('dpId'), int('patientAccountId'), int('patientId')]), BaseModel),

  searchIllnessInfo: get('/masterData/queryMdSearching', [text('value'), fixed('type', 4)], IllnessSearchModel),
  searchDrugInfo: get('/masterData/queryDrugFreqInfo', [text('drugName'), text('tenantId'), text('categoryCode')], MedicineSearchModel),
  searchMdDrug: get(
    '/masterData/searchMdDrug',
    [fixed('type', 5), text('value'), fixed('pageSize', 15)],
    MedicineSearchModelForGuide,
  ),
});
