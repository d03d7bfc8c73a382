/*
 * Builds sample orders for which patients pay to have a report interpreted, and keeps the texts
 * written about them. The constructor turns two tables into one list, the `asked` orders before
 * the `answered` ones, then passes the latter through `write`. That method changes both sides
 * together: the text goes into `written` under the order's id, and the order object held in
 * `orders` is altered in place.
 */
import { interpretation, newOrder, type Order } from './orders';
import type { Patients } from './patients';
import type { Report } from './reports';

const hour = 60 * 60 * 1000;
const day = 24 * hour;
const finished = 4;

/** What a doctor has written about a report. */
export interface Interpretation {
  analyzeTime: number;
  /** HTML. */
  analyzeReport: string;
  /** Addresses, each with a "," behind it. */
  attachedFiles: string;
}

interface Template {
  name: string;
  fileUrl: string;
}

const questions = [
  '报告上有几项箭头，想请医生看看要不要紧。',
  '吃药三个月后复查的结果，需要调整用药吗？',
  '单位体检的报告，医生建议找专科解读。',
  '和去年的结果相比高了一些，平时该注意什么？',
];

/**
 * Ages are in milliseconds. An entry without a description takes one from `questions` by its
 * index, so the third entry gets the third question.
 */
const asked: [patientName: string, state: number, age: number, diseaseDesc?: string][] = [
  ['欧阳婉清', 2, hour],
  ['罗成', 3, 5 * hour, '心脏彩超提示射血分数 45%，比半年前低了一点，最近爬楼有些气短。想请医生看看报告，要不要提前复诊。'],
  ['何俊杰', 3, day],
  ['吴桂芳', 5, 3 * day],
];
const answered = ['王建国', '李秀英', '陈思远', '赵文静', '孙志强', '周雨桐', '郑海燕', '罗成', '王建国', '孙志强', '吴桂芳', '何俊杰'];

const topics = ['血常规', '血脂四项', '肝肾功能', '糖化血红蛋白', '心电图', '动态血压监测', '心脏彩超', '颈动脉超声', '甲状腺功能', '尿常规', '凝血功能'];

/** The reports that patients pay a doctor to interpret, and what he wrote. */
export class Interpretations {
  readonly orders: Order[];
  /** By order. */
  readonly written = new Map<number, Interpretation>();
  readonly templates: Template[] = topics.flatMap((topic) => [
    { name: `${topic}解读模板.docx`, fileUrl: `/documents/${topic}解读模板.docx` },
    { name: `${topic}异常患者须知.pdf`, fileUrl: `/documents/${topic}异常患者须知.pdf` },
  ]);

  constructor(patients: Patients, reports: Report[]) {
    const order = (index: number, patientName: string, state: number, age: number, diseaseDesc = questions[index % questions.length]!): Order => {
      const { patientId } = patients.named(patientName);
      const ofPatient = reports.filter((report) => report.patientId === patientId);
      // Spreads the orders of one patient over his reports: with three reports, index 4 takes the
      // second and index 12 the first. A patient without reports would give `NaN` as the index and
      // fail at the first property read, so whoever is named in the tables needs at least one.
      const report = ofPatient[index % ofPatient.length]!;
      return newOrder(patients, {
        ...{ id: 3300 + index, patientName, orderType: interpretation, state, diseaseDesc },
        createTime: Date.now() - age,
        imageUrls: index % 2 ? `${report.reportImgs},` : '',
        doctorProductName: report.reportTitle,
        reportId: report.id,
        orderAmount: 39.9,
        isUploadReportInt: 0,
      });
    };
    // Counting on from `asked.length` gives ids 3304 to 3315 after 3300 to 3303. Ages of 4 to 15
    // days keep the joined list newest first.
    const past = answered.map((patientName, index) => order(asked.length + index, patientName, finished, (index + 4) * day));
    this.orders = [...asked.map(([patientName, ...rest], index) => order(index, patientName, ...rest)), ...past];
    for (const one of past) {
      this.write(one, {
        analyzeTime: one.createTime + 6 * hour,
        analyzeReport: `${one.doctorProductName}各项指标基本稳定。<br/>1. 个别指标略高于参考范围，暂不需要调整用药。<br/>2. 清淡饮食，规律作息，三个月后复查。<br/>`,
        attachedFiles: this.adviceFor(one),
      });
    }
  }

  private adviceFor({ doctorProductName = '' }: Order): string {
    // A title 血常规检查报告 becomes 血常规 and so finds that topic's advice file; a topic without a
    // template yields no attachment.
    const topic = doctorProductName.replace('检查报告', '');
    const advice = this.templates.find(({ name }) => name === `${topic}异常患者须知.pdf`);
    return advice ? `${advice.fileUrl},` : '';
  }

  write(order: Order, written: Interpretation): void {
    this.written.set(order.id, written);
    // Finishes the order at the moment of the analysis, not at the time of the call; a second call
    // replaces the earlier text.
    Object.assign(order, { state: finished, isUploadReportInt: 1, endTime: written.analyzeTime, updateTime: written.analyzeTime });
  }
}
