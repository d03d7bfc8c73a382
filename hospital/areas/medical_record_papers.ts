/*
 * Draws a medical record as an SVG page. The route finds the record by the id in the file name,
 * and draw() turns record, patient and doctor into a head and wrapped lines of text, anew on every
 * request.
 */
import { ageOf } from '../data/patients';
import type { MedicalRecord } from '../data/medicalRecords';
import type { Hospital } from '../Hospital';
import { html, type Html } from '../web/html';
import { drawPaper, wrap } from '../web/paper';

/** The signed records on paper. */
export function medicalRecordPapers(hospital: Hospital): void {
  hospital.app.get('/papers/record-:name', ({ params }, response, next) => {
    // Only the part before the first dot counts: "12.svg" looks for record 12.
    const record = hospital.data.medicalRecords.find(params.name.split('.')[0]);
    if (!record) return next();
    response.type('svg').send(draw(hospital, record).source);
  });
}

function draw({ data }: Hospital, record: MedicalRecord): Html {
  // Relies on the record's patient and doctor both existing.
  const patient = data.patients.find(record.patientId)!;
  const doctor = data.doctors.find(({ id }) => id === record.doctorAccountId)!;
  const { heartRate, systolicPressure, diastolicPressure, template } = record;
  const head = [
    [`编号：${record.serialNo}`, `日期：${new Date(record.signTime ?? Date.now()).toLocaleDateString('zh-CN')}`, `科别：${doctor.deptName}`],
    [`姓名：${patient.patientName}`, `性别：${patient.sex === 1 ? '男' : '女'}`, `年龄：${ageOf(patient)}`],
  ];
  // The fields of a template take the place of vital signs and advice.
  const examination = template
    ? template.templateFields.map(({ fieldName, value }) => [fieldName, value ?? ''])
    : [['体查', `心率 ${heartRate}，血压 ${systolicPressure}/${diastolicPressure}`], ['医嘱', record.suggest]];
  const entries = [['主诉', record.chiefComplained], ['既往病史', record.ownIllHistory], ['过敏史', record.allergyHistory], ['诊断', record.diagnose], ...examination];
  const lines = entries.flatMap(([name, text]) => wrap(`${name}：${text || '无'}`));
  // Lines start at 240 and are 30 apart, so the third stands at 300. The 19th, at 780, is the last
  // above the doctor's name at 800.
  return drawPaper(
    { hospitalName: doctor.hospitalName, title: '电子病历笺', head },
    html`
      ${lines.map((text, y) => html`<text x="40" y="${240 + y * 30}" font-size="18">${text}</text>`)}
      <text x="40" y="800">医师：${doctor.doctorName}</text>
    `,
  );
}
