/*
 * Starts a hospital server, logs one operation without any sign-in, and checks the entry that
 * reaches the server, with an empty token and account.
 */
import { expect, test } from 'vitest';
import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { Hospital } from '../../../../hospital/Hospital';
import { MobClickAgentHelper } from './MobClickAgentHelper';
import { operationEvents } from './operationEvents';

test('an operation is logged even when nobody is signed in', async () => {
  const hospital = await Hospital.start();
  HttpManagerClient.init(`${hospital.url}/doctor-api/doctor/v1/`, [], null, `${hospital.url}/doctor-api/`);
  MobClickAgentHelper.onEvent(12, 0, operationEvents.chat.writeRecord);
  // `onEvent` gives no promise to await, so the server's calls are polled.
  await expect
    .poll(() => hospital.api.callsOf('server/opLog'))
    .toEqual([{ token: '', serviceOrderId: '12', rpId: '0', content: 'P0001_B0001_IM聊天页-点击-写病历', opAccount: '' }]);
  await hospital.close();
});
