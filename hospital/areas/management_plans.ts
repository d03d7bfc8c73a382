/*
 * Offers plans that fit a drug category, a disease or certain drugs, and turns what a doctor fills
 * in into a prescription that carries a plan. The order is create, sign, send: creating ends in
 * startSigning(), and sending marks the plan only once the prescription is in review or issued.
 */
import { inReview, issued, toSign } from '../data/prescriptions';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findPatient } from './patients';
import { keepTemplate, templatePage } from './prescription_templates';
import { checkDiagnoses, checkLines, startSigning } from './prescriptions';

/** Disease-management plans: what the platform offers, and what doctors make of it for their patients. */
export function managementPlans(hospital: Hospital): void {
  const { api, data } = hospital;

  api.get('cdm/list', { keys: ['pageNo', 'pageSize'] }, ({ values }) => {
    const { drugCateCode, diseaseName, templateId } = values;
    const own = data.prescriptionTemplates.find(({ id }) => id === Number(templateId));
    // The drugs of the named template win if it exists, even when it has none. Otherwise DrugIds
    // may be missing, a single value or a list: "5" becomes [5] and a missing one becomes [].
    const drugIds = own?.drugTemplateRespList.map(({ drugId }) => drugId) ?? [values.DrugIds ?? []].flat().map(Number);
    const plans = data.managementPlans.filter(
      (plan) =>
        plan.drugCateCode === drugCateCode ||
        plan.diseaseName === diseaseName ||
        plan.drugTemplateRespList.some(({ drugId }) => drugIds.includes(drugId)),
    );
    return templatePage(hospital, plans, values);
  });

  const content = ['description', 'isSaveRpTemplate', 'patientAccountId', 'patientId', 'serveStatus', 'planId', 'diseaseList', 'drugTemplateList'];
  api.post('cdm/create', { keys: content }, (call) => {
    const { doctor, values } = call;
    const { patientId } = findPatient(hospital, call, values.patientId);
    const diagnosisIcdList = checkDiagnoses(values.diseaseList);
    const list = checkLines(hospital, doctor, values.drugTemplateList);
    const planId = Number(values.planId);
    // Zero passes as a plan that isn't based on an offered one. Text that isn't a number becomes
    // NaN, equals no id and is refused.
    if (planId !== 0 && !data.managementPlans.some(({ id }) => id === planId)) throw new Refusal(1, '管理计划不存在');
    const plan = { planId, serveStatus: values.serveStatus as 'ENABLE' | 'DISABLE', isSent: false };
    if (values.isSaveRpTemplate === 1) {
      // The template takes its type from the first line, which relies on checkLines() letting no
      // empty list through.
      keepTemplate(hospital, doctor, { type: list[0]!.categoryCode, diseaseRespList: diagnosisIcdList, drugTemplateRespList: list });
    }
    const given = { doctorAccountId: doctor.id, serviceOrderId: 0, patientId, diagnosisIcdList, list, plan, description: String(values.description) };
    return startSigning(hospital, data.prescriptions.create({ ...given, status: toSign }));
  });

  api.post('cdm/sendRpMsg', { keys: ['dpId', 'patientAccountId', 'patientId'] }, ({ doctor, values }) => {
    const prescription = data.prescriptions.find(values.dpId);
    // A missing prescription ends in the same refusal as another doctor's. The patient must match
    // too, and strictly, so the id has to come as the same type as the stored one.
    const isKnown = prescription?.doctorAccountId === doctor.id && prescription.patientId === values.patientId;
    if (!isKnown || !prescription.plan) throw new Refusal(1, '管理计划不存在');
    if (![inReview, issued].includes(prescription.status)) throw new Refusal(1, '管理计划尚未签名');
    prescription.plan.isSent = true;
  });
}
