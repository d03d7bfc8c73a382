import { renderSVG } from 'uqr';
import type { Hospital } from '../Hospital';

/** The code that a patient scans to follow a doctor; only that doctor gets its picture. */
export function businessCards(hospital: Hospital): void {
  const { api, app, data } = hospital;
  api.get('wxQrCode', {}, ({ doctor }) => `${hospital.url}/business-cards/${doctor.id}`);

  app.get('/business-cards/:id', (request, response) => {
    const doctor = data.doctors.find(({ id }) => id === Number(request.params.id));
    if (!doctor?.token || request.get('token') !== doctor.token) response.sendStatus(401);
    else response.type('svg').send(renderSVG(`https://doctor.example/card/${doctor.id}`, { border: 1 }));
  });
}
