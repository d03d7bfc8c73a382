import { lazyPage, type RouteTable } from '@/core/navigation';
import type { MultiSelectArguments } from './pickers/PagePatientListWithMultiSelect';

export const myPatientsRoutes: RouteTable = {
  '/patientListWithMultiSelectPage': lazyPage(
    async () => (await import('./pickers/PagePatientListWithMultiSelect')).PagePatientListWithMultiSelect,
    (args) => args as MultiSelectArguments,
  ),
  '/patientListWithSelectPage': lazyPage(async () => (await import('./pickers/PagePatientListWithSelect')).PagePatientListWithSelect),
};
