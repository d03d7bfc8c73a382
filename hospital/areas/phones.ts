/*
 * Remembers for each doctor the device details last posted and whether push messages are off;
 * setMsmSwitch writes the set that getMsmSwitch reads.
 */
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const on = 1;
const off = 2;

/** Push messages: where they go, and whether the doctor wants them. */
export function phones({ api, data }: Hospital): void {
  const { devices, silenced } = data.phones;
  const keys = ['appVersion', 'deviceCode', 'deviceName', 'deviceType', 'deviceSystem', 'registrationId'];

  api.post('device/update', { keys }, ({ doctor, values }) => void devices.set(doctor.id, values));

  api.get('getMsmSwitch', {}, ({ doctor }) => (silenced.has(doctor.id) ? off : on));
  api.post('setMsmSwitch', {}, ({ doctor, query }) => {
    // A missing or non-numeric switch becomes NaN, equals neither value and is refused before the
    // set changes.
    const value = Number(query.pushSwitch);
    if (value !== on && value !== off) throw new Refusal(400, '消息开关有误');
    if (value === off) silenced.add(doctor.id);
    else silenced.delete(doctor.id);
  });
}
