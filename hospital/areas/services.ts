/*
 * Lists the services a doctor offers and takes his changes to them, which are written straight
 * onto the service found by its id.
 */
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/**
 * Serves both as the keys the route asks for and as the fields it copies, so other values in a
 * request don't end up on the service.
 */
const settings = ['adviceOpen', 'prescriptionOpen', 'realPrice', 'state', 'brief', 'serviceTimeUnit', 'serviceTime'];
const isOnOrOff = (value: unknown) => value === 1 || value === 2;

/** What the doctor offers to patients, for how long and at which price. */
export function services({ api, data }: Hospital): void {
  api.get('getDoctorServerInfo', {}, ({ doctor }) => {
    const offered = data.desks.of(doctor.id).services;
    // The app gets just two states: whatever isn't 1 goes out as 2.
    return { total: offered.length, data: offered.map((service) => ({ ...service, state: service.state === 1 ? 1 : 2 })) };
  });

  api.post('server/serviceSet', { keys: ['id', ...settings] }, ({ doctor, values }) => {
    const service = data.desks.of(doctor.id).services.find(({ id }) => id === values.id);
    if (!service) throw new Refusal(404, '服务不存在');
    const { realPrice, state, serviceTimeUnit, serviceTime } = values;
    const isPrice = typeof realPrice === 'number' && realPrice >= 0;
    // All checks come before the first write, so a refused request changes nothing. A price of 0
    // passes, a price sent as text doesn't.
    if (!isPrice || !isOnOrOff(state) || !isOnOrOff(serviceTimeUnit) || typeof serviceTime !== 'string') throw new Refusal(400, '服务设置有误');
    for (const key of settings) Object.assign(service, { [key]: values[key] });
  });
}
