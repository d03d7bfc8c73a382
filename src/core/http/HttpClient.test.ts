import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from 'vitest';
import { HttpClient } from './HttpClient';

const impatient = {
  onRequest: (request: { connectTimeoutMs: number; receiveTimeoutMs: number }) => {
    request.connectTimeoutMs = 100;
    request.receiveTimeoutMs = 100;
  },
};

test.each([
  ['never answers', () => undefined],
  ['stops in the middle of its answer', (response: { write: (text: string) => void }) => response.write('{"code":')],
])('nobody waits for a server that %s', async (_, answer) => {
  const server = createServer((_request, response) => void answer(response));
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  const call = new HttpClient([impatient]).send({ method: 'POST', baseUrl, path: 'a', body: { type: 'json', value: {} } });
  await expect(call).rejects.toMatchObject({ name: 'HttpFailure', kind: 'timeout' });
  server.closeAllConnections();
  server.close();
});
