import {
  BaseModel,
  DoctorAddressModel,
  FeedbackDetailModel,
  PhraseBase,
  ReserveScheduleModel,
  type AddressBean,
  type ScheduleDataBean,
} from './models';
import { double, get, inPath, int, post, service, text, texts, whole } from './operation';

/** The doctor's addresses, working week and feedback tickets. */
export const personalApi = service({
  deliveryQueryList: get('/delivery/queryList', [], DoctorAddressModel),
  deliveryCreate: post('/delivery/create', [whole<AddressBean>()], PhraseBase),
  deliveryUpdate: post('delivery/update', [whole<AddressBean>()], PhraseBase),
  reserveScheduleDetail: get('/reserveSchedule/detail', [], ReserveScheduleModel),
  reserveScheduleAdd: post('/reserveSchedule/add', [whole<ScheduleDataBean>()], PhraseBase),
  workOrderDetail: get('workOrder/detail/', [inPath(int('workOrderId'))], FeedbackDetailModel),
  /** Without `workOrderId` a new ticket is opened. */
  workOrderSubmit: post(
    '/workOrder/submit',
    [text('contact?'), text('content?'), texts('imgs?'), int('workOrderId?')],
    BaseModel,
    { dropNulls: true },
  ),
  workOrderEvaluate: post(
    '/workOrder/evaluate',
    [text('evaluateContent?'), double('evaluateScore?'), int('workOrderId')],
    BaseModel,
    { dropNulls: true },
  ),
  /** `resolved`: 1 yes, 0 no. */
  workOrderConfirmReply: post('/workOrder/confirmReply', [int('resolved'), int('workOrderId')], BaseModel),
});
