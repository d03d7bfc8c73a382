/*
 * Loads a group's patients with a single request: `load` takes no page number, and no answer can
 * fill a page of size `Infinity`.
 */
import { patientApi } from '@/api_repository';
import type { PatientDivideModel } from '@/api_repository/models';
import { SectionedPatients } from '../SectionedPatients';

/** The patients of a group. */
export class PatientDivideController extends SectionedPatients<PatientDivideModel> {
  constructor(groupId: number) {
    super({ load: () => patientApi.patientGroupsDetail(groupId), read: ({ data }) => data?.patientMaps, pageSize: Infinity });
  }
}
