import { accountOperations } from './account';
import { service } from './operation';

export * from './user_manager';

/** The operations that have no service of their own. */
export const apiClient = service({
  ...accountOperations,
});
