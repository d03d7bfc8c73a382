/*
 * Maps route names to the pages about patients. Each page comes through a dynamic import, so its
 * module is loaded only when the loader runs; the type import above the table is erased and pulls
 * nothing in.
 */
import { lazyPage, type RouteTable } from '@/core/navigation';
import type { MultiSelectArguments } from './pickers/PagePatientListWithMultiSelect';

/**
 * The arguments are cast, not checked. A caller must pass exactly what the entry expects: a bare
 * number for `patientListByDoctorPage`, an array of strings for `/sendRichMessagePage`.
 */
export const myPatientsRoutes: RouteTable = {
  patientHomePage: lazyPage(async () => (await import('./home/PatientHomePage')).PatientHomePage),
  /** The account of the doctor whose patients are shown. */
  patientListByDoctorPage: lazyPage(
    async () => (await import('./all_patients/PatientListByDoctor')).PatientListByDoctor,
    (args) => ({ doctorAccountId: args as number }),
  ),
  '/patientListWithMultiSelectPage': lazyPage(
    async () => (await import('./pickers/PagePatientListWithMultiSelect')).PagePatientListWithMultiSelect,
    (args) => args as MultiSelectArguments,
  ),
  '/patientListWithSelectPage': lazyPage(async () => (await import('./pickers/PagePatientListWithSelect')).PagePatientListWithSelect),
  /** The ids of those who are written to, as texts. */
  '/sendRichMessagePage': lazyPage(
    async () => (await import('./group_message/SendRichMessagePage')).SendRichMessagePage,
    (args) => ({ patientIds: args as string[] }),
  ),
  '/pagePatientVisit': lazyPage(async () => (await import('./all_patients/PatientVisitPage')).PatientVisitPage),
};
