/*
 * Makes up the examination reports of the patients it is given. A patient's place in the list
 * decides how many he gets, and the title, image address and PDF name of a report all derive from
 * its `productName`, so they agree.
 */
import { createChance } from './chance';
import type { Patients } from './patients';

const day = 24 * 60 * 60 * 1000;

const kinds = ['血常规', '肝肾功能', '血脂四项', '糖化血红蛋白', '心电图', '心脏彩超', '动态血压监测', '尿常规', '甲状腺功能', '颈动脉超声'];

/** An examination report that was uploaded for a patient. */
export interface Report {
  id: number;
  patientId: number;
  reportTitle: string;
  reportOrg: string;
  productName: string;
  /** Addresses joined by ",". */
  reportImgs?: string;
  attachedFiles?: string;
  /** The order that it was uploaded for. */
  examinationId?: number;
  detectionTime: number;
  createTime: number;
}

export function createReports(patients: Patients): Report[] {
  const { between, pick } = createChance(11);
  // Who has long been ill has many.
  const countOf = (index: number) => (index === 0 ? 27 : index < 12 ? 12 - index : pick([0, 0, 1, 3]));
  return patients.all.flatMap(({ patientId }, index) =>
    Array.from({ length: countOf(index) }, (_, number) => {
      const productName = kinds[number % kinds.length]!;
      const reportTitle = `${productName}检查报告`;
      // Reports lie 21 days apart before chance adds 1 to 15: number 2 is 43 to 57 days old. The
      // chance stays below the step, so a higher number is older.
      const createTime = Date.now() - (number * 21 + between(1, 15)) * day;
      // The id leaves two digits for the number, enough for the longest list of 27; from 100 on,
      // ids could meet those of another patient.
      return {
        id: patientId * 100 + number,
        patientId,
        reportTitle,
        reportOrg: pick(['仁和互联网医院', '市第一人民医院', '社区卫生服务中心']),
        productName,
        reportImgs: `/documents/1.svg?name=${encodeURIComponent(reportTitle)}`,
        attachedFiles: number % 2 ? '' : `/documents/${reportTitle}.pdf`,
        detectionTime: createTime - day,
        createTime,
      };
    }),
  );
}
