import {
  BaseModel,
  CommonApiWithDataModel,
  CommonBaseResponse,
  CosTokenModel,
  DoctorServerData,
  HomeDataModel,
  ImageUploadModel,
  MainPatientRedCount,
  OnlineConsultingModel,
  PushSwitchModel,
  QaReplyModel,
  WXQRCodeModel,
  type DeviceInfoModel,
} from './models';
import { byName, double, file, fixed, get, inQuery, int, post, service, text, whole } from './operation';

/** The home tab, the doctor's settings and what all features share. */
export const homeApi = service({
  getHomeData: get('/getDoctorHomeInfo', [], HomeDataModel),
  /** "ONLINE" or "OFFLINE". */
  onlineState: post('/user/onlineState', [text('onlineState')], CommonBaseResponse),
  getDoctorServerInfo: get('/getDoctorServerInfo', [], DoctorServerData),
  /** The two switches: 1 on, 2 off; `serviceTimeUnit`: 1 hours, 2 minutes. */
  serviceSet: post(
    '/server/serviceSet',
    [
      int('adviceOpen'),
      int('prescriptionOpen'),
      int('id'),
      double('realPrice'),
      int('state'),
      text('brief'),
      int('serviceTimeUnit'),
      text('serviceTime'),
    ],
    BaseModel,
  ),
  getMsmSwitch: get('getMsmSwitch', [], PushSwitchModel),
  /** 1 on, 2 off. */
  setMsmSwitch: post('setMsmSwitch', [inQuery(int('pushSwitch'))], BaseModel),
  wxQrCode: get('/wxQrCode', [], WXQRCodeModel),
  deviceUpdate: post('device/update', [whole<DeviceInfoModel>()], BaseModel),
  opLog: post(
    '/server/opLog',
    byName([text('token'), int('serviceOrderId'), int('rpId'), text('content'), text('opAccount')]),
    CommonBaseResponse,
    { as: 'form' },
  ),
  uploadImage: post('/common/upload', [file('file')], ImageUploadModel, { as: 'multipart' }),
  getCosToken: get('common/upload/token', [fixed('type', '')], CosTokenModel),
  sensitiveWordFilter: post('/common/sensitiveWord/filter', [text('content')], CommonApiWithDataModel),
  queryPatientCount: get('/patient/patientCount', [], MainPatientRedCount),
  queryDoctorServerProductInfoCount: get(
    '/server/queryDoctorServerProductInfoCount',
    [fixed('orderType', 2)],
    OnlineConsultingModel,
  ),
  meetingSendSms: post('/meeting/sendSms', [int('serviceOrderId')], BaseModel),
  meetingSendImMes: post(
    '/meeting/sendImMes',
    byName([int('durationSeconds'), int('meetingId'), int('serviceOrderId'), int('type'), int('callType')]),
    BaseModel,
  ),
  getQaReply: get('qa/content', [int('id')], QaReplyModel),
});
