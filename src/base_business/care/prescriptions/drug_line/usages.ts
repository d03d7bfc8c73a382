import type { MedicineSearchItemModel } from '@/api_repository/models';
import { getMedicineType } from '@/base_business/doctor/profile/doctorProfile';
import { PrescriptionType } from '@/base_business/enumerations';

/** How a kind of drug is taken, and in which words. */
export interface Usage {
  frequencies: readonly string[];
  word: '服药' | '用药';
  methods: readonly string[];
}

/** On papers and in templates only a western drug is 服药; the editor says so of patent drugs too. */
export const usageWordOf = (line: MedicineSearchItemModel): Usage['word'] =>
  getMedicineType(line) === Number(PrescriptionType.western_medicine) ? '服药' : '用药';

export const oral: Usage = {
  frequencies: ['每日一次', '每日两次', '每日三次', '每日四次', '早、晚各一次', '隔日一次', '三日一次', '七日一次'],
  word: '服药',
  methods: ['空腹服药', '饭前服药', '饭后服药', '睡前服药'],
};

const injected: Usage = {
  frequencies: ['qd', 'st', 'bid', 'tid'],
  word: '用药',
  methods: ['静脉给药', '肌肉注射', '皮下注射', '皮内注射', '椎管给药', '关节腔注射', '穴位注射', '动脉注射'],
};

export const usageOf = (type: PrescriptionType): Usage =>
  type === PrescriptionType.western_medicine || type === PrescriptionType.western_chinese_medicine ? oral : injected;
