import {
  BaseModel,
  CheckServiceOrderContentModel,
  CommonBaseResponse,
  HistoryModel,
  OneOrderDataModel,
  OrderDataModel,
  PhraseBase,
  PhraseModel,
  QueryEvaluateModel,
  UserRespondModel,
} from './models';
import { del, fixed, get, int, ints, post, service, text } from './operation';

/** Orders, the chat of an order, and the doctor's quick replies. */
export const orderApi = service({
  checkServiceOrder: get('server/checkOrder', [int('serviceOrderId')], CheckServiceOrderContentModel),
  getOne: get('/server/getOne', [int('serviceOrderId')], OneOrderDataModel),
  closeOrder: post('/server/closeOrder', [text('endReasonDesc'), int('endReasonType'), int('refund'), int('id')], UserRespondModel),
  /** `reviewType` 1 approves an appointment, 2 rejects it with the reason `reviewDesc`. */
  doctorReview: post('/server/doctorReview', [int('id?'), text('reviewDesc?'), int('reviewType')], BaseModel, { dropNulls: true }),
  /** Accepts an order. */
  doctorServerAdi: post('/server/doctorServerAdi', [int('orderId')], CommonBaseResponse, { as: 'form' }),

  /** Text and picture inquiries. */
  queryDoctorServerTWWZ: post(
    'order/twwz/list',
    [int('pageNo'), fixed('pageSize', 10), ints('states?'), int('orderByStatus')],
    OrderDataModel,
    { dropNulls: true },
  ),
  /** Examination services. */
  queryDoctorServerJCFW: post(
    'order/jcfw/list',
    [int('pageNo'), fixed('pageSize', 10), ints('states'), int('patientId?'), fixed('orderByStatus', 2)],
    OrderDataModel,
    { dropNulls: true },
  ),
  /** Medication requests, all on one page. */
  queryDoctorServerYYSQ: post(
    'order/yysq/list',
    [fixed('pageNo', 1), fixed('pageSize', 1000), ints('states'), fixed('orderByStatus', 2)],
    OrderDataModel,
    { dropNulls: true },
  ),

  queryEvaluate: post('evaluate/queryEvaluate', [int('id')], QueryEvaluateModel),
  history: get('/chat/history', [int('pageNo'), fixed('pageSize', 20), int('roomId')], HistoryModel),

  /** The four commands of the quick replies. */
  add: post('/phrase/add', [text('title')], PhraseBase),
  list: post('/phrase/list', [int('type')], PhraseModel),
  send: post('/phrase/send', [int('roomId'), text('title')], PhraseBase),
  delete: del('/phrase/delete', [int('id')], PhraseBase),
});
