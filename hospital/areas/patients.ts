import type { Hospital } from '../Hospital';

export function patients({ api, data }: Hospital): void {
  api.get('patient/patientCount', {}, () => data.newPatientCount);
}
