/*
 * Draws a prescription as an SVG form on each request, straight from the data, so a paper opened
 * later shows the state of that moment. The route finds the prescription by file name, draw
 * gathers patient, doctor and diagnoses for the head, and drug or recipe turns the lines into rows
 * of text for drawPaper.
 */
import { ageOf } from '../data/patients';
import { issued, rejected, type Line, type Prescription } from '../data/prescriptions';
import type { Hospital } from '../Hospital';
import { html, type Html } from '../web/html';
import { drawPaper } from '../web/paper';

/** The paper of a prescription; a picture of it lies beside the file, as ".png". */
export const paperAddress = ({ url }: Hospital, { id }: Prescription): string => `${url}/papers/${id}.pdf`;

/** Both are the same drawing: a phone only ever shows the picture. */
export function prescriptionPapers(hospital: Hospital): void {
  hospital.app.get('/papers/:name', ({ params }, response, next) => {
    // Only the part before the first dot counts: 12.pdf and 12.png both look up 12, and both are
    // answered with the SVG type.
    const prescription = hospital.data.prescriptions.find(params.name.split('.')[0]);
    if (!prescription) return next();
    response.type('svg').send(draw(hospital, prescription).source);
  });
}

const herbal = '002';
const states: Record<number, string> = { [issued]: '已审核', [rejected]: '已驳回' };

function draw({ data }: Hospital, prescription: Prescription): Html {
  const { orderNo, rpTypeCode, createTime, diagnosisIcdList, list, status, pharmacistName } = prescription;
  const patient = data.patients.find(prescription.patientId)!;
  const doctor = data.doctors.find(({ id }) => id === prescription.doctorAccountId)!;
  const sex = { 1: '男', 2: '女' }[patient.sex] ?? '';
  const head = [
    [`编号：${orderNo}`, `日期：${new Date(createTime).toLocaleDateString('zh-CN')}`, '费别：自费'],
    [`姓名：${patient.patientName}`, `性别：${sex}`, `年龄：${ageOf(patient)}`],
    [`科别：${doctor.deptName}`, `诊断：${diagnosisIcdList.map(({ diseaseDesc }) => diseaseDesc).join('、')}`],
  ];
  // Herbs share rows as one mixture; other drugs take two rows each, which flatMap joins into one
  // list.
  const lines = rpTypeCode === herbal ? recipe(list) : list.flatMap(drug);
  // Rows start at y 276 and step by 28. Five drugs make ten rows, the last at 276 + 9 × 28 = 528,
  // above the signatures fixed at 800.
  return drawPaper(
    { hospitalName: doctor.hospitalName, title: '处方笺', head },
    html`
      <text x="40" y="240" font-size="24" font-weight="700">Rp.</text>
      ${lines.map((text, y) => html`<text x="64" y="${276 + y * 28}">${text}</text>`)}
      <text x="40" y="800">医师：${doctor.doctorName}</text>
      <text x="230" y="800">药师：${pharmacistName}</text>
      <text x="420" y="800" fill="${status === rejected ? '#ff4d4f' : '#1ab370'}">${states[status]}</text>
    `,
  );
}

const drug = ({ drugName, specification, drugAmount, packAgeUnit, drugUsage, frequency, perDosage, useUnit }: Line): string[] => [
  `${drugName}  ${specification}  × ${drugAmount}${packAgeUnit}`,
  `    用法：${drugUsage}，${frequency}，每次${perDosage}${useUnit}`,
];

function recipe(herbs: Line[]): string[] {
  const texts = herbs.map(({ drugName, drugAmount, useUnit, specialUsage }) => `${drugName}${drugAmount}${useUnit}${specialUsage ? `(${specialUsage})` : ''}`);
  // Four herbs to a row: ten herbs give ceil(10 / 4) = 3 rows, the last with two.
  const rows = Array.from({ length: Math.ceil(texts.length / 4) }, (_, row) => texts.slice(row * 4, row * 4 + 4).join('    '));
  // The closing row takes dosage and usage from the first herb for the whole mixture, so the list
  // must not be empty.
  const { perDosage, drugUsage, frequency, boilName } = herbs[0]!;
  return [...rows, `共${perDosage}副，${drugUsage}，${frequency}，${boilName ?? ''}`];
}
