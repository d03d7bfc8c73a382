import type { Doctor } from '../data';
import type { Diagnosis, Line } from '../data/prescriptions';
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { drugPicture } from './drugs';
import { checkDiagnoses, checkLines } from './prescriptions';

type Values = Record<string, unknown>;

/** What a doctor often prescribes, and the platform's own plans. */
export function prescriptionTemplates(hospital: Hospital): void {
  const { api, data } = hospital;

  const shown = <T extends { drugTemplateRespList: Line[] }>(template: T) => ({
    ...template,
    drugTemplateRespList: template.drugTemplateRespList.map((line) => ({ ...line, images: drugPicture(hospital, line) })),
  });
  const listed = <T extends { drugTemplateRespList: Line[] }>(templates: T[], values: Values) => {
    const page = cutPage(templates, values);
    return { total: page.total, data: page.data.map(shown) };
  };
  const checked = (doctor: Doctor, { diseaseList, drugTemplateList, type }: Values) => {
    const diseaseRespList: Diagnosis[] = checkDiagnoses(diseaseList);
    const drugTemplateRespList = checkLines(hospital, doctor, drugTemplateList);
    if (drugTemplateRespList[0]!.categoryCode !== type) throw new Refusal(1, '药品与模板类型不符');
    return { type, diseaseRespList, drugTemplateRespList };
  };
  const positionOf = (doctor: Doctor, id: unknown) => {
    const position = data.prescriptionTemplates.findIndex((one) => one.id === Number(id) && one.doctorAccountId === doctor.id);
    if (position < 0) throw new Refusal(1, '模板不存在');
    return position;
  };

  api.get('prescriptionTemplate/list', { keys: ['pageNo', 'pageSize', 'type'] }, ({ doctor, values }) =>
    listed(data.prescriptionTemplates.filter(({ doctorAccountId, type }) => doctorAccountId === doctor.id && type === values.type).reverse(), values),
  );

  const content = ['diseaseList', 'drugTemplateList', 'type'];
  api.post('prescriptionTemplate/add', { keys: content }, ({ doctor, values }) => {
    const id = Math.max(0, ...data.prescriptionTemplates.map((template) => template.id)) + 1;
    data.prescriptionTemplates.push({ id, doctorId: doctor.doctorId, doctorAccountId: doctor.id, ...checked(doctor, values) });
  });
  api.post('prescriptionTemplate/update', { keys: ['id', ...content] }, ({ doctor, values }) => {
    Object.assign(data.prescriptionTemplates[positionOf(doctor, values.id)]!, checked(doctor, values));
  });
  api.post('prescriptionTemplate/delete', { keys: ['id'] }, ({ doctor, query }) => {
    data.prescriptionTemplates.splice(positionOf(doctor, query.id), 1);
  });

  api.get('cdm/list', { keys: ['pageNo', 'pageSize'] }, ({ values }) => {
    const { drugCateCode, diseaseName, templateId } = values;
    const own = data.prescriptionTemplates.find(({ id }) => id === Number(templateId));
    const drugIds = own?.drugTemplateRespList.map(({ drugId }) => drugId) ?? [values.DrugIds ?? []].flat().map(Number);
    const plans = data.managementPlans.filter(
      (plan) =>
        plan.drugCateCode === drugCateCode ||
        plan.diseaseName === diseaseName ||
        plan.drugTemplateRespList.some(({ drugId }) => drugIds.includes(drugId)),
    );
    return listed(plans, values);
  });
}
