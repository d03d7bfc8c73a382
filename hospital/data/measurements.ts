/*
 * Makes up home measurements for a patient and judges each value against its normal range.
 * `Measurements.of` is the way in: at the first request `measure` builds the four series from the
 * patient's sex, history and id, and the result is kept. Later requests get the same objects, so
 * ids, values and times stay put while the instance lives.
 */
import { createChance } from './chance';
import type { Patient } from './patients';

interface Measurement {
  id: number;
  recordTime: number;
  source: string;
  /** 0 low, 1 normal, 2 high. */
  result: number;
}

interface MeasurementsOfPatient {
  bloodGlucose: (Measurement & { num: number; timeInterval: number })[];
  bloodPressure: (Measurement & { high: number; low: number; highResult: number; lowResult: number })[];
  heartRate: (Measurement & { rate: number })[];
  weight: (Measurement & { height: number; weight: number; bmi: number })[];
}

export type Measure = keyof MeasurementsOfPatient;

const hour = 60 * 60 * 1000;
const day = 24 * hour;

/**
 * Both limits count as normal: with 90 to 139, a value of 139 gives 1 and 140 gives 2.
 */
const judge = (value: number, lowest: number, highest: number) => (value < lowest ? 0 : value > highest ? 2 : 1);
const oneDecimal = (value: number) => Math.round(value * 10) / 10;

/** What the patients measure at home, the newest first. Those who have an illness to watch do it daily. */
export class Measurements {
  readonly #byPatient = new Map<number, MeasurementsOfPatient>();

  of(patient: Patient): MeasurementsOfPatient {
    const measured = this.#byPatient.get(patient.patientId) ?? measure(patient);
    this.#byPatient.set(patient.patientId, measured);
    return measured;
  }
}

function measure({ patientId, sex, diseaseHistory }: Patient): MeasurementsOfPatient {
  const { between, pick } = createChance(patientId);
  const hasHypertension = diseaseHistory.includes('高血压');
  const hasDiabetes = diseaseHistory.includes('糖尿病');
  const height = sex === 1 ? between(165, 184) : between(153, 172);
  // Works back from a body mass index to kilograms: an index of 22 at 170 cm gives 63.58, so 64.
  const usualWeight = Math.round((between(19, 27) * height * height) / 10_000);

  /** So many measurements, each some days after the one before. */
  const series = <T>(count: number, daysApart: number, device: string, take: (index: number) => T & { result: number }) =>
    Array.from({ length: count }, (_, index) => ({
      id: patientId * 1000 + count - index,
      recordTime: Date.now() - index * daysApart * day - between(1, 5) * hour,
      source: pick([device, device, '手动录入']),
      ...take(index),
    }));

  return {
    bloodPressure: series(hasHypertension ? 45 : between(0, 9), hasHypertension ? 1 : 4, '蓝牙血压计', () => {
      const high = (hasHypertension ? 140 : 118) + between(-14, 16);
      const low = (hasHypertension ? 88 : 75) + between(-8, 9);
      const [highResult, lowResult] = [judge(high, 90, 139), judge(low, 60, 90)];
      // The systolic finding goes first, then the diastolic. `??` matters because 0 (low) is a
      // finding too, and `||` would turn it into normal.
      const result = [highResult, lowResult].find((one) => one !== 1) ?? 1;
      return { high, low, highResult, lowResult, result };
    }),
    bloodGlucose: series(hasDiabetes ? 48 : between(0, 6), hasDiabetes ? 0.5 : 5, '蓝牙血糖仪', (index) => {
      // Alternates between two kinds of reading. Kind 1 lies 2 higher and has a higher upper
      // limit, so 8.5 is normal there but high for kind 0.
      const timeInterval = index % 2;
      const num = oneDecimal((hasDiabetes ? 7 : 5) + timeInterval * 2 + between(-12, 14) / 10);
      return { num, timeInterval, result: judge(num, 3.9, timeInterval === 0 ? 7 : 8.8) };
    }),
    heartRate: series(between(0, 24), 1, '智能手环', () => {
      const rate = between(56, 104);
      return { rate, result: judge(rate, 60, 100) };
    }),
    weight: series(between(0, 16), 7, '智能体重秤', () => {
      const weight = usualWeight + between(-1, 1);
      // Height is in centimetres, hence the division: 64 kg at 170 cm gives 22.1. The rounded
      // value is the one judged, so 23.94 counts as 23.9 and stays normal.
      const bmi = oneDecimal(weight / (height / 100) ** 2);
      return { height, weight, bmi, result: judge(bmi, 18.5, 23.9) };
    }),
  };
}
