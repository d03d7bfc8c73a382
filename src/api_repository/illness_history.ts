import { logger } from '@/core/log/logger';
import {
  IllnessEditModel,
  IllnessHistoryModel,
  type IllnessDocumentTemplateListBodyModel,
  type IllnessHistoryForm,
} from './models';
import { get, int, post, repository, service, text, value } from './operation';

const id = int('id');
const template = value<IllnessDocumentTemplateListBodyModel>()('template');
const medicalRecord = [
  int('serviceOrderId'),
  int('patientAccountId'),
  int('patientId'),
  text('chiefComplained?'),
  text('presentHistory'),
  text('ownIllHistory?'),
  text('allergyHistory'),
  text('suggest?'),
  text('diagnose?'),
  text('other'),
  text('diagnoseId?'),
  text('heartRate?'),
  text('systolicPressure?'),
  text('diastolicPressure?'),
] as const;

/** Medical records; the "standard" ones follow no template. */
export const apiClientIllnessHistory = service({
  caseHistoryCreateStandard: post('/caseHistory/create', medicalRecord, IllnessHistoryModel),
  caseHistoryCreate: post('/caseHistory/create', [...medicalRecord, template], IllnessHistoryModel),
  caseHistoryCreateIdStandard: post('/caseHistory/create', [id, ...medicalRecord], IllnessHistoryModel),
  caseHistoryCreateId: post('/caseHistory/create', [id, ...medicalRecord, template], IllnessHistoryModel),
  caseHistorySubmitEmrStandard: post('/caseHistory/submitEmr', [id, ...medicalRecord], IllnessEditModel),
  caseHistorySubmitEmr: post('/caseHistory/submitEmr', [id, ...medicalRecord, template], IllnessEditModel),
  getCaseHistoryDetail: get('/caseHistory/getCaseHistoryDetail', [int('caseHistoryId')], IllnessHistoryModel),
  /** The blank record, with its template, from which a new one starts. */
  getCaseHistoryDetailEmpty: get('/caseHistory/getCaseHistoryDetail', [], IllnessHistoryModel),
});

export class IllnessHistoryRepository extends repository(apiClientIllnessHistory, { getIllnessHistory: 'getCaseHistoryDetail' }) {
  /**
   * Submits the record for signing when the form was checked, saves it unsigned otherwise. `custom` says that it follows
   * a template of the hospital's own.
   */
  submit(
    form: IllnessHistoryForm,
    custom: boolean,
    template: IllnessDocumentTemplateListBodyModel,
  ): Promise<IllnessEditModel | IllnessHistoryModel> {
    logger.error('medical record', { custom, isCheckEmpty: form.isCheckEmpty });
    const api = apiClientIllnessHistory;
    const fields = fieldsOf(form);
    const { caseHistoryId } = form;
    if (form.isCheckEmpty) {
      return custom ?
          api.caseHistorySubmitEmr(caseHistoryId, ...fields, template)
        : api.caseHistorySubmitEmrStandard(caseHistoryId, ...fields);
    }
    if (caseHistoryId > 0) {
      return custom ?
          api.caseHistoryCreateId(caseHistoryId, ...fields, template)
        : api.caseHistoryCreateIdStandard(caseHistoryId, ...fields);
    }
    return custom ? api.caseHistoryCreate(...fields, template) : api.caseHistoryCreateStandard(...fields);
  }
}

/** The three texts that the form doesn't show go back as they were loaded, so that saving never wipes them. */
function fieldsOf(form: IllnessHistoryForm) {
  return [
    form.serviceOrderId,
    form.patientAccountId,
    form.patientId,
    form.chiefComplained,
    form.presentHistory ?? '',
    form.ownIllHistory,
    form.allergyHistory ?? '',
    form.suggest,
    form.diagnose,
    form.other ?? '',
    form.diagnoseId,
    form.heartRate,
    form.systolicPressure,
    form.diastolicPressure,
  ] as const;
}
