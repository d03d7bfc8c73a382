/** What a record consists of that the doctor types, as the form and the record's sheet call it. */
export const recordTexts = {
  chiefComplained: '主诉/现病史',
  ownIllHistory: '既往病史',
  heartRate: '心率（bpm)',
  systolicPressure: '收缩压（mmHg)',
  diastolicPressure: '舒张压（mmHg)',
  suggest: '医嘱',
} as const;

export type RecordText = keyof typeof recordTexts;

export const textKeys = Object.keys(recordTexts) as RecordText[];

export const examinationKeys = ['heartRate', 'systolicPressure', 'diastolicPressure', 'suggest'] as const;
