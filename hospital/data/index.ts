import { createContracts } from './contracts';
import { createDoctors } from './doctors';
import { createInstitutions } from './institutions';
import { createProfiles } from './profiles';
import { createRegions } from './regions';
import { createSignIn, createTenantBusinessTypes } from './signIn';

export type { Doctor } from './doctors';

/** Everything that the hospital knows. Each area adds its own part. */
export function createData() {
  const doctors = createDoctors();
  return {
    doctors,
    profiles: createProfiles(doctors),
    institutions: createInstitutions(),
    regions: createRegions(),
    contracts: createContracts(),
    /** Patients whom the doctor hasn't looked at yet. */
    newPatientCount: 3,
    signIn: createSignIn(),
    tenantBusinessTypes: createTenantBusinessTypes(),
  };
}

export type HospitalData = ReturnType<typeof createData>;
