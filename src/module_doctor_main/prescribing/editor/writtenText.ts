import type { IllnessSearchItemModel, MedicineSearchItemModel } from '@/api_repository/models';

/** All that a doctor wrote in a prescription or template: with another text it is another version. */
export function writtenText(diagnoses: IllnessSearchItemModel[] = [], lines: MedicineSearchItemModel[] = []): string {
  const written = lines.map(({ drugId, drugAmount, specialUsage, perDosage, frequency, drugUsage, medicationCycle, boilCode }) =>
    [drugId, drugAmount, specialUsage, perDosage, frequency, drugUsage, medicationCycle, boilCode].join(),
  );
  return [...diagnoses.map(({ diseaseDesc }) => diseaseDesc), ...written].join(';');
}
