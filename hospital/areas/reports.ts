/*
 * Gives a doctor the examination reports of a patient, in pages or one at a time. Both routes go
 * through findPatient with the call before they answer, and both send the report through shown,
 * which completes its file addresses. The detail also carries the forms of the order behind the
 * report.
 */
import { ageOf } from '../data/patients';
import type { Report } from '../data/reports';
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findPatient } from './patients';

/** The examination reports that lie at the hospital. */
export function reports(hospital: Hospital): void {
  const { api, data } = hospital;
  const shown = ({ reportImgs, attachedFiles, ...report }: Report) => ({
    ...report,
    reportImgs: reportImgs && hospital.whole(reportImgs),
    attachedFiles: attachedFiles && hospital.whole(attachedFiles),
  });

  /** What the patient filled in and signed when he ordered the examination. */
  const formsOf = ({ examinationId }: Report) => {
    const order = data.examinations.find(examinationId);
    // Without a matching order there are no forms to open, so the status goes out alone.
    if (!order) return { jyjcStatus: 'CLOSE' };
    const informedConsentForm = hospital.whole(`/documents/1.svg?name=${encodeURIComponent('知情同意书')}`);
    return { jyjcStatus: 'OPEN', serviceOrderId: order.id, formSaasId: 'examination', formId: 71, fillId: order.orderNo, informedConsentForm };
  };

  api.post('detectionReport/list', { keys: ['patientId', 'patientAccountId', 'state', 'pageNo', 'pageSize'] }, (call) => {
    const { patientId } = findPatient(hospital, call, call.values.patientId);
    const { total, data: page } = cutPage(
      data.reports.filter((report) => report.patientId === patientId),
      call.values,
    );
    return { total, data: page.map(shown) };
  });

  api.get('detectionReport/detail/*', {}, (call) => {
    // The id is text from the path; if it is not numeric it becomes NaN, matches no report and
    // ends in the refusal.
    const report = data.reports.find(({ id }) => id === Number(call.rest));
    if (!report) throw new Refusal(1, '报告不存在');
    const patient = findPatient(hospital, call, report.patientId);
    return { ...shown(report), ...formsOf(report), patientName: patient.patientName, patientSex: patient.sex, patientAge: ageOf(patient) };
  });
}
