/*
 * Declares the calls for prescriptions, templates, plans, marketing tasks, notices and help, and
 * builds the argument of the one that creates a plan. Parameter lists that recur are kept as
 * constants and spread into the single calls. Calls declared with `byName` take one object keyed
 * by parameter name, the others take their values in the order listed. For a plan, a form goes
 * through `illnessPlan`, whose return type is taken from the parameter of `cdmCreate`, and the
 * result is handed to that call; a parameter changed in one place has to be changed in the other.
 */
import {
  CommonBaseResponse,
  CommonRpModel,
  CommonSystemRpModel,
  MarkingCollectListModel,
  MarkingKnowContestListModel,
  MarkingOnlineQuestionListModel,
  MarkingQuestionCheckSubmitModel,
  MarkingQuestionListModel,
  MarkingQuestionMyListModel,
  MarkingQuestionMyQaListModel,
  MarkingSchoolMeetingListModel,
  MarkingTabListModel,
  MedicineAllListModel,
  MedicineSuggestModel,
  NoticeMessageDetailModel,
  NoticeMessageListModel,
  ProcessTypeModel,
  QaMenuListDetailModel,
  QaMenuListModel,
  type CommonRpBodyItemModel,
  type CommonSystemRpBodyItemModel,
  type IllnessSearchItemModel,
  type MedicineSearchItemModel,
  type PatientEntity,
} from './models';
import { byName, fixed, get, inPath, inQuery, int, ints, post, repository, service, text, value } from './operation';

/**
 * One type under two names: submitting a prescription sends it as `diagnosisIcdList`, templates
 * and plans send it as `diseaseList`.
 */
const diagnoses = value<IllnessSearchItemModel[]>();
/**
 * Prescription orders send the drugs as `list`, templates and plans as `drugTemplateList`; the
 * name is part of the request, so the two can't be merged.
 */
const drugs = value<MedicineSearchItemModel[]>();
/**
 * The caller gives the page number only; the size stays at 10. `as const` keeps this a tuple, so
 * that each parameter holds its own type and place when the list is spread before a filter.
 */
const page = [int('pageNo'), fixed('pageSize', 10)] as const;
/**
 * For lookups by a filter alone: the caller passes no page, and matches beyond the first ten
 * aren't asked for.
 */
const firstPage = [fixed('pageNo', 1), fixed('pageSize', 10)] as const;

/** Prescriptions, templates and disease-management plans; also marketing tasks, notices and help. */
export const apiClientPrescriptionManager = service({
  createPrescriptionOrder: post(
    '/prescriptionOrder/createPrescriptionOrder',
    byName([int('serviceOrderId'), int('patientAccountId'), int('patientId'), drugs('list')]),
    MedicineSuggestModel,
  ),
  createTemplatePrescriptionOrder: post(
    '/prescriptionOrder/createTemplatePrescriptionOrder',
    byName([int('patientAccountId'), int('patientId'), int('serviceOrderId'), int('templateId')]),
    MedicineSuggestModel,
  ),
  /** `status` 0 saves the prescription, 1 goes on to sign it. */
  submitPrescriptionOrder: post(
    '/prescriptionOrder/submitPrescriptionOrder',
    byName([
      int('serviceOrderId'),
      int('patientAccountId'),
      int('patientId'),
      int('id'),
      int('status'),
      diagnoses('diagnosisIcdList'),
      drugs('list'),
    ]),
    MedicineSuggestModel,
  ),

  /** The doctor's own templates; `type` is the drug category. */
  prescriptionTemplateList: get('/prescriptionTemplate/list', [...page, text('type')], CommonRpModel),
  prescriptionTemplateAdd: post(
    '/prescriptionTemplate/add',
    [diagnoses('diseaseList'), drugs('drugTemplateList'), text('type')],
    CommonBaseResponse,
  ),
  prescriptionTemplateEdit: post(
    '/prescriptionTemplate/update',
    [int('id'), diagnoses('diseaseList'), drugs('drugTemplateList'), text('type')],
    CommonBaseResponse,
  ),
  prescriptionTemplateDelete: post('/prescriptionTemplate/delete', [inQuery(int('id'))], CommonBaseResponse),

  /** The hospital's templates, from which disease-management plans are made. */
  prescriptionTemplateSystemList: get('/cdm/list', [...page, text('drugCateCode')], CommonSystemRpModel),
  prescriptionTemplateSystemListByDrugIds: get('/cdm/list', [...firstPage, ints('DrugIds')], CommonSystemRpModel),
  prescriptionTemplateSystemListByIllnessName: get('/cdm/list', [...firstPage, text('diseaseName')], CommonSystemRpModel),
  prescriptionTemplateSystemListByTemplateId: get('/cdm/list', [...firstPage, int('templateId')], CommonSystemRpModel),
  /** Called with what `illnessPlan` gives. */
  cdmCreate: post(
    '/cdm/create',
    byName([
      text('description'),
      int('isSaveRpTemplate'),
      int('patientAccountId'),
      int('patientId'),
      text('serveStatus'),
      int('planId'),
      diagnoses('diseaseList'),
      drugs('drugTemplateList'),
    ]),
    MedicineSuggestModel,
  ),

  /** `codes` are the processing codes of the herbs, each with a "," before it. */
  queryProcessTypes: get('baseData/queryProcessTypes', [text('codes')], ProcessTypeModel),
  /** The doctor's medicine box. */
  drugTemplateList: get('/drugTemplate/list', [...page, text('cateCode')], MedicineAllListModel),

  saasTaskList: get('/questionnaire/saasTaskList', [], MarkingTabListModel),
  questionnaireList: get('/questionnaire/list', [...page, text('activeName')], MarkingQuestionListModel),
  questionnaireCheckSubmit: post('/questionnaire/checkSubmit', [text('activeId')], MarkingQuestionCheckSubmitModel),
  questionnaireMyList: get('/questionnaire/myList', [], MarkingQuestionMyListModel),
  personQaSubmitList: get(
    '/questionnaire/personQaSubmitList',
    [fixed('pageNo', 1), fixed('pageSize', 100), text('activeId')],
    MarkingQuestionMyQaListModel,
  ),
  onlineQuestionList: get('/xsdt/list', page, MarkingOnlineQuestionListModel),
  knowContestList: get('/zsjs/list', page, MarkingKnowContestListModel),
  collectList: get('/collect/list', [...page, text('name')], MarkingCollectListModel),
  meetingList: get('/saas/meeting/list', [...page, text('name')], MarkingSchoolMeetingListModel),

  noticeMessageList: get('/notice/list', page, NoticeMessageListModel),
  noticeMessageDetail: get('/notice/detail/', [inPath(int('id'))], NoticeMessageDetailModel),

  /** `type` 2: career guide, 3: help centre. */
  qaMenuList: get('/qa/menuList', [...page, int('type')], QaMenuListModel),
  qaMenuListDetail: get('/qa/qaDetail', [int('menuId')], QaMenuListDetailModel),
});

/**
 * Offers the client's calls to the pages, three of them under other names: `submit`, for one,
 * stands for `submitPrescriptionOrder`. The values must match keys of the client, so renaming a
 * call above means changing it here too.
 */
export class PrescriptionManagerRepository extends repository(apiClientPrescriptionManager, {
  create: 'createPrescriptionOrder',
  submit: 'submitPrescriptionOrder',
  prescriptionSystemTemplateList: 'prescriptionTemplateSystemList',
}) {}

/**
 * What a form knows about a plan before it is put into the shape of the request. Patient and
 * templates may be absent; lists, description and flags must be given, if only as an empty list or
 * text.
 */
interface IllnessPlan {
  /**
   * Without a patient, or with one whose ids are unknown, both ids are sent as 0.
   */
  patient?: PatientEntity;
  /**
   * Passed on as the same array under the name `diseaseList`, not copied.
   */
  diagnoses: IllnessSearchItemModel[];
  /** The drugs that the doctor added beside those of the templates. */
  drugs: MedicineSearchItemModel[];
  /**
   * Its `id` becomes `planId`, which is 0 when no system template was chosen.
   */
  systemTemplate?: Pick<CommonSystemRpBodyItemModel, 'id' | 'drugTemplateRespList'>;
  /**
   * Gives its drugs only. Its id is left out of the type because `planId` speaks of the system
   * template alone.
   */
  ownTemplate?: Pick<CommonRpBodyItemModel, 'drugTemplateRespList'>;
  description: string;
  /** Whether the management service comes with the plan. */
  managed: boolean;
  /**
   * Sent as `isSaveRpTemplate`, 1 for true and 0 for false.
   */
  saveAsTemplate: boolean;
}

/** A disease-management plan as `cdmCreate` takes it. */
export function illnessPlan(plan: IllnessPlan): Parameters<typeof apiClientPrescriptionManager.cdmCreate>[0] {
  const { patient, systemTemplate, ownTemplate } = plan;
  // The drugs go into a new array, so the form's own lists stay unchanged. With [A, B] added by
  // the doctor, [C] from the system template and [D] from his own, the plan holds [A, B, C, D]; a
  // drug that occurs in two lists is sent twice. The `?? []` is needed because spreading an absent
  // list into an array throws.
  return {
    description: plan.description,
    isSaveRpTemplate: plan.saveAsTemplate ? 1 : 0,
    patientAccountId: patient?.patientAccountId ?? 0,
    patientId: patient?.patientId ?? 0,
    serveStatus: plan.managed ? 'ENABLE' : 'DISABLE',
    planId: systemTemplate?.id ?? 0,
    diseaseList: plan.diagnoses,
    drugTemplateList: [
      ...plan.drugs,
      ...(systemTemplate?.drugTemplateRespList ?? []),
      ...(ownTemplate?.drugTemplateRespList ?? []),
    ],
  };
}
