import { createContracts } from './contracts';
import { createDoctors } from './doctors';

export type { Doctor } from './doctors';

/** Everything that the hospital knows. Each area adds its own part. */
export function createData() {
  return {
    doctors: createDoctors(),
    contracts: createContracts(),
  };
}

export type HospitalData = ReturnType<typeof createData>;
