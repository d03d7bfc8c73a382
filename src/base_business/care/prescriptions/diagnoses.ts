import { IllnessSearchItemModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';

/** Searches know a diagnosis as `id` and `name`, prescriptions as `diseaseCode` and `diseaseDesc`; on a form both pairs agree. */
export function storedDiagnosis({ id, name, diseaseCode = id, diseaseDesc = name }: IllnessSearchItemModel): IllnessSearchItemModel {
  return new IllnessSearchItemModel({ id: diseaseCode, name: diseaseDesc, diseaseCode, diseaseDesc });
}

/** Lets the doctor search for a diagnosis; nothing when he goes back without one. */
export async function pickDiagnosis(): Promise<IllnessSearchItemModel | undefined> {
  const found = await nav.push<IllnessSearchItemModel>('/page_illness_search');
  if (!found) return undefined;
  const { id, name } = found;
  return new IllnessSearchItemModel({ id, name, diseaseCode: id, diseaseDesc: name });
}
