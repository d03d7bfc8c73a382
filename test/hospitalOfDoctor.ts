import { HttpManagerClient } from '../src/core/http/HttpManagerClient';
import { Hospital } from '../hospital/Hospital';
import { emptyPhone } from './phoneStore';

/** A hospital that the app's own client asks as its first doctor, from an empty phone, for tests without a page. */
export async function hospitalOfDoctor(): Promise<Hospital> {
  await emptyPhone();
  const hospital = await Hospital.start();
  hospital.data.doctors[0]!.token = 'a';
  const asDoctor = { onRequest: (request: { headers: Record<string, string> }) => void (request.headers.token = 'a') };
  HttpManagerClient.init(`${hospital.url}/doctor-api/doctor/v1/`, [asDoctor], null, `${hospital.url}/doctor-api/`);
  return hospital;
}
