import { accountOperations } from './account';
import { articleOperations } from './articles';
import { examinationOperations } from './examinations';
import { orderOperations } from './orders';
import { patientOperations } from './patients';
import { prescriptionOperations } from './prescriptions';
import { service } from './operation';

export * from './illness_history';
export * from './prescription_manager';
export * from './user_manager';

/** The operations that have no service of their own. */
export const apiClient = service({
  ...accountOperations,
  ...patientOperations,
  ...orderOperations,
  ...prescriptionOperations,
  ...examinationOperations,
  ...articleOperations,
});
