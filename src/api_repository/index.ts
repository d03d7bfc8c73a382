import { accountOperations } from './account';
import { articleOperations } from './articles';
import { examinationOperations } from './examinations';
import { homeOperations } from './home';
import { orderOperations } from './orders';
import { patientOperations } from './patients';
import { personalOperations } from './personal';
import { prescriptionOperations } from './prescriptions';
import { service } from './operation';
import { visitOperations } from './visits';
import { walletOperations } from './wallet';

export * from './common_manager';
export * from './illness_history';
export * from './meeting';
export * from './prescription_manager';
export * from './school_manager';
export * from './task_manager';
export * from './user_manager';
export * from './video_manager';

/** The operations that have no service of their own. */
export const apiClient = service({
  ...accountOperations,
  ...homeOperations,
  ...walletOperations,
  ...personalOperations,
  ...visitOperations,
  ...patientOperations,
  ...orderOperations,
  ...prescriptionOperations,
  ...examinationOperations,
  ...articleOperations,
});
