/*
 * Keeps the doctors' prescription templates in one shared list. Add and update run the same check,
 * which applies the rules for real prescriptions before anything is written, while list, update
 * and delete reach only templates of the calling doctor. New entries go to the end, and reading
 * reverses them so that the newest comes first.
 */
import type { Doctor } from '../data';
import { newId } from '../data/ids';
import type { Diagnosis, Line } from '../data/prescriptions';
import type { PrescriptionTemplate } from '../data/prescriptionTemplates';
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { drugPicture } from './drugs';
import { checkDiagnoses, checkLines } from './prescriptions';

type Values = Record<string, unknown>;

/** A page of templates, each drug with its picture. */
export function templatePage<T extends { drugTemplateRespList: Line[] }>(hospital: Hospital, templates: T[], values: Values) {
  // Cutting the page first means pictures are looked up only for templates that are sent. The
  // spreads build copies, so the stored lines gain no images field.
  const { total, data } = cutPage(templates, values);
  const pictured = (line: Line) => ({ ...line, images: drugPicture(hospital, line) });
  return { total, data: data.map((template) => ({ ...template, drugTemplateRespList: template.drugTemplateRespList.map(pictured) })) };
}

export function keepTemplate({ data }: Hospital, doctor: Doctor, content: Pick<PrescriptionTemplate, 'type' | 'diseaseRespList' | 'drugTemplateRespList'>): void {
  data.prescriptionTemplates.push({ id: newId(), doctorId: doctor.doctorId, doctorAccountId: doctor.id, ...content });
}

/** What a doctor often prescribes. */
export function prescriptionTemplates(hospital: Hospital): void {
  const { api, data } = hospital;

  const checked = (doctor: Doctor, { diseaseList, drugTemplateList, type }: Values) => {
    const diseaseRespList: Diagnosis[] = checkDiagnoses(diseaseList);
    const drugTemplateRespList = checkLines(hospital, doctor, drugTemplateList);
    // checkLines has already refused empty and mixed lists, so the first line's category stands
    // for all of them.
    if (drugTemplateRespList[0]!.categoryCode !== type) throw new Refusal(1, '药品与模板类型不符');
    return { type, diseaseRespList, drugTemplateRespList };
  };
  const positionOf = (doctor: Doctor, id: unknown) => {
    const position = data.prescriptionTemplates.findIndex((one) => one.id === Number(id) && one.doctorAccountId === doctor.id);
    // Another doctor's template reads as not found, like an unknown id. Without this check, delete
    // would call splice(-1, 1) and remove the last template in the list.
    if (position < 0) throw new Refusal(1, '模板不存在');
    return position;
  };

  api.get('prescriptionTemplate/list', { keys: ['pageNo', 'pageSize', 'type'] }, ({ doctor, values }) =>
    templatePage(hospital, data.prescriptionTemplates.filter(({ doctorAccountId, type }) => doctorAccountId === doctor.id && type === values.type).reverse(), values),
  );

  const content = ['diseaseList', 'drugTemplateList', 'type'];
  api.post('prescriptionTemplate/add', { keys: content }, ({ doctor, values }) => keepTemplate(hospital, doctor, checked(doctor, values)));
  api.post('prescriptionTemplate/update', { keys: ['id', ...content] }, ({ doctor, values }) => {
    // Merging keeps the template's id, owner and place in the list. A refusal from either call is
    // thrown before anything is assigned.
    Object.assign(data.prescriptionTemplates[positionOf(doctor, values.id)]!, checked(doctor, values));
  });
  api.post('prescriptionTemplate/delete', { keys: ['id'] }, ({ doctor, query }) => {
    data.prescriptionTemplates.splice(positionOf(doctor, query.id), 1);
  });
}
