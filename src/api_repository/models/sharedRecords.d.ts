/*
 * Types three shared records; the import makes this block extend the module, not replace it.
 */
import type { HealthArchivesDataEntity, HomeBody, UserBaseModel } from '.';

declare module '@/core/config/SharedRecords' {
  interface SharedRecords {
    currentUser: UserBaseModel;
    homeInfo: HomeBody;
    patientLabel: HealthArchivesDataEntity;
  }
}
