import { logger } from '@/core/log/logger';
import {
  IllnessEditModel,
  IllnessHistoryModel,
  type IllnessDocumentTemplateListBodyModel,
  type IllnessHistoryForm,
} from './models';
import { byName, get, int, post, repository, service, text, value } from './operation';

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
  caseHistoryCreateStandard: post('/caseHistory/create', byName(medicalRecord), IllnessHistoryModel),
  caseHistoryCreate: post('/caseHistory/create', byName([...medicalRecord, template]), IllnessHistoryModel),
  caseHistoryCreateIdStandard: post('/caseHistory/create', byName([id, ...medicalRecord]), IllnessHistoryModel),
  caseHistoryCreateId: post('/caseHistory/create', byName([id, ...medicalRecord, template]), IllnessHistoryModel),
  caseHistorySubmitEmrStandard: post('/caseHistory/submitEmr', byName([id, ...medicalRecord]), IllnessEditModel),
  caseHistorySubmitEmr: post('/caseHistory/submitEmr', byName([id, ...medicalRecord, template]), IllnessEditModel),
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
          api.caseHistorySubmitEmr({ id: caseHistoryId, ...fields, template })
        : api.caseHistorySubmitEmrStandard({ id: caseHistoryId, ...fields });
    }
    if (caseHistoryId > 0) {
      return custom ?
          api.caseHistoryCreateId({ id: caseHistoryId, ...fields, template })
        : api.caseHistoryCreateIdStandard({ id: caseHistoryId, ...fields });
    }
    return custom ? api.caseHistoryCreate({ ...fields, template }) : api.caseHistoryCreateStandard(fields);
  }
}

/** Texts that the form doesn't show are sent empty when the record has none. */
function fieldsOf(form: IllnessHistoryForm) {
  const { isCheckEmpty: _sign, caseHistoryId: _id, ...fields } = form;
  return { ...fields, other: form.other ?? '' };
}
