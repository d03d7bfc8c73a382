/*
 * Declares the calls for follow-up visits, their types and forms, and for the reminders sent to
 * patients. Calls with optional parameters set `dropNulls`, so that a value that wasn't given
 * stays out of the request. The in-hospital and the revisit reminders go to the same paths for
 * listing and adding, and a fixed `type` sets the second kind apart; details and the switch need
 * the `id` alone.
 */
import {
  BaseModel,
  HospitalRemindDetailContent,
  HospitalRemindListModel,
  PhraseBase,
  VisitCountModel,
  VisitListFormModel,
  VisitListModel,
  VisitSubmitModel,
  VisitTypeListModel,
  type VisitCreateModel,
} from './models';
import { byName, fixed, get, inPath, int, post, service, text, whole } from './operation';

/**
 * Shared by `inHosAdd`, which sends just these, and `inHosAddByType`, which adds `revisit`, so a
 * new field reaches both kinds of reminder. `patientIds` is a single text, not a list: the caller
 * has to join several ids beforehand.
 */
const reminder = byName([text('intervalTimes'), text('patientIds'), int('startTime'), text('way'), text('remark')]);
/** Tells revisit reminders from in-hospital ones, with which they share their paths. */
const revisit = fixed('type', 5);

/** Follow-up visits, and the reminders that patients get. */
export const visitApi = service({
  visitTaskList: get('/visitTask/list', [int('status'), int('patientId?')], VisitListModel, { dropNulls: true }),
  visitTaskDetail: get('/visitTask/detail/', [inPath(int('id'))], VisitSubmitModel),
  visitTaskSubmit: post('/visitTask/submit', [int('id?'), int('visitType'), text('imDesc?')], VisitSubmitModel, {
    dropNulls: true,
  }),
  visitTaskReminder: post(
    '/visitTask/reminder',
    [int('id?'), fixed('type', 2), text('phone?'), text('smsDesc?')],
    PhraseBase,
    { dropNulls: true },
  ),
  visitTaskSubmitForm: post('/visitTask/submitForm', [int('id')], PhraseBase),
  visitTaskCount: get('/visitTask/listCount/', [inPath(int('patientId'))], VisitCountModel),
  visitTypeList: get('visitTask/visitTypeList', [], VisitTypeListModel),
  addVisitType: post('visitTask/addVisitType', [text('name')], BaseModel),
  deleteVisitType: post('visitTask/deleteVisitType', [int('id')], BaseModel),
  listForm: get('visitTask/listForm', [], VisitListFormModel),
  createVisitTask: post('visitTask/create', [whole<VisitCreateModel>()], BaseModel),
  inHosList: post('message/in-hos/list', [int('pageNo'), fixed('pageSize', 10)], HospitalRemindListModel),
  inHosListByType: post('message/in-hos/list', [int('pageNo'), fixed('pageSize', 10), revisit], HospitalRemindListModel),
  inHosDetail: post('message/in-hos/detail', [int('id')], HospitalRemindDetailContent),
  inHosAdd: post('message/in-hos/add', reminder, BaseModel),
  inHosAddByType: post('message/in-hos/add', [...reminder, revisit], BaseModel),
  /** `enable`: 1 on, 0 off. */
  inHosSwitch: post('message/in-hos/switch', [int('id'), int('enable')], BaseModel),
});
