/*
 * Offers the requests about the doctor's patients as one object of typed methods. `service`
 * derives the parameters of a method from its argument list, in the same order and without the
 * fixed ones, so reordering a list changes what existing calls send; the compiler can't notice
 * when both arguments are numbers. GET arguments travel in the query and POST arguments in the
 * body, except the id of `patientGroupsDetail`, which ends the path. The `ByDoctor` methods ask
 * the same paths as their namesakes, with the doctor's account as the first argument.
 */
import {
  BaseModel,
  CommonBaseResponse,
  HealthArchivesLabelsModel,
  HealthArchivesModel,
  OrderDataModel,
  PatientBloodGlucoseListModel,
  PatientBloodGlucoseRecentModel,
  PatientBloodPressureListModel,
  PatientBloodPressureRecentModel,
  PatientDivideModel,
  PatientGroupListModel,
  PatientHeartRateListModel,
  PatientHeartRateRecentModel,
  PatientModel,
  PatientQueryModel,
  PatientRecentHealthModel,
  PatientServiceModel,
  PatientSingleModel,
  PatientTestDetailModel,
  PatientTestModel,
  PatientWeightListModel,
  type PatientIDsModel,
} from './models';
import { fixed, get, inPath, int, ints, post, service, text, texts, value } from './operation';

/**
 * The methods that use this take no page from the caller and ask for the first 20 entries. The
 * pair may stand between other arguments, since fixed ones use up no parameter:
 * `queryPatientList('li', 1)` sends keyWord=li&pageNo=1&pageSize=20&queryType=1, and
 * `queryPatientList(null, 2)` sends the same keys without `keyWord`.
 */
const firstPage = [fixed('pageNo', 1), fixed('pageSize', 20)] as const;
/**
 * `getWeightList(5, 2)` sends patientId=5&pageNo=2&pageSize=10. `as const` keeps this a tuple; as
 * a plain array it would have no known first element, and the typed methods would accept no
 * arguments at all.
 */
const measurements = [int('patientId'), int('pageNo'), fixed('pageSize', 10)] as const;

/** The doctor's patients, their groups, labels and health data. */
export const patientApi = service({
  getPatient: get('patient/getPatient', [int('patientId')], PatientSingleModel),
  getPatientList: get('/patient/getPatientList', [int('pageNo'), int('pageSize'), int('flag')], PatientModel),
  getPatientListByDoctor: get(
    '/patient/getPatientList',
    [int('doctorAccountId'), int('pageNo'), int('pageSize'), fixed('flag', 1)],
    PatientModel,
  ),
  /** `queryType` 1 searches by keyword, 2 without one. */
  queryPatientList: get('/patient/queryPatientList', [text('keyWord?'), ...firstPage, int('queryType')], PatientQueryModel, {
    dropNulls: true,
  }),
  queryPatientListByDoctor: get(
    '/patient/queryPatientList',
    [int('doctorAccountId'), text('keyWord?'), ...firstPage, int('queryType')],
    PatientQueryModel,
    { dropNulls: true },
  ),
  queryPendingFollowUpPatients: get('server/queryPendingFollowUpPatients', firstPage, OrderDataModel),

  patientGroupsList: get('/patientGroups/list', [], PatientGroupListModel),
  patientGroupsDetail: get('/patientGroups/detail/', [inPath(int('id'))], PatientDivideModel),
  patientGroupsAdd: post('/patientGroups/add', [text('groupName')], BaseModel),
  patientGroupsUpdate: post('/patientGroups/update', [int('id'), text('groupName')], BaseModel),
  patientGroupsDelete: post('/patientGroups/delete', [int('id')], BaseModel),
  patientGroupsAddPatients: post(
    '/patientGroups/addPatients',
    [int('groupId'), value<PatientIDsModel[]>()('patients')],
    BaseModel,
  ),

  getPatientLabels: get('/label', [], HealthArchivesLabelsModel),
  getPatientDocument: get('/patient/getPatientDocument', [int('id')], HealthArchivesModel),
  addLabel: post('/patient/addLabel', [ints('labelIds'), int('id')], CommonBaseResponse),
  unBindPatient: post('/unBindPatient', [int('patientAccountId')], CommonBaseResponse),
  sendMultiWxMsg: post('/patient/sendMultiWxMsg', [texts('patientIds'), text('msg')], BaseModel),
  getServerOrderList: get('/patient/getServerOrderList', [int('patientId')], PatientServiceModel),
  qaHistory: get('/patient/qaHistory', [int('patientId')], PatientTestModel),
  qaDetail: get('/patient/qaDetail', [int('questionUserRefId')], PatientTestDetailModel),

  getHealthMonitor: get('patient/getHealthMonitor', [int('patientId')], PatientRecentHealthModel),
  getBGByWeekData: get('patient/getBGByWeekData', [int('patientId')], PatientBloodGlucoseRecentModel),
  getHRByWeekData: get('patient/getHRByWeekData', [int('patientId')], PatientHeartRateRecentModel),
  getBPByWeekData: get('patient/getBPByWeekData', [int('patientId')], PatientBloodPressureRecentModel),
  getBloodGlucoseList: get('patient/getBloodGlucoseList', measurements, PatientBloodGlucoseListModel),
  getBloodPressureList: get('patient/getBloodPressureList', measurements, PatientBloodPressureListModel),
  getHeartRateList: get('patient/getHeartRateList', measurements, PatientHeartRateListModel),
  getWeightList: get('patient/getWeightList', measurements, PatientWeightListModel),
});
