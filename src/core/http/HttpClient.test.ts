/*
 * Runs `HttpClient` against a real local server to check its time limits: silence ends a call as a
 * timeout, whereas an answer that keeps arriving may outlast the limit. `serve` starts a server
 * for the calling test and returns a `post` whose one interceptor cuts both limits to 250 ms.
 */
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test } from 'vitest';
import { HttpClient, type Body, type HttpResponse } from './HttpClient';

const impatient = {
  onRequest: (request: { connectTimeoutMs: number; receiveTimeoutMs: number }) => {
    request.connectTimeoutMs = 250;
    request.receiveTimeoutMs = 250;
  },
};

async function serve(answer: (response: ServerResponse) => void): Promise<{ post: (body: Body) => Promise<HttpResponse> }> {
  const server = createServer((request, response) => void request.resume().on('end', () => answer(response)));
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  onTestFinished(() => {
    // A call that timed out can leave its connection open, and `close` alone would wait for it.
    server.closeAllConnections();
    server.close();
  });
  const baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  return { post: (body) => new HttpClient([impatient]).send({ method: 'POST', baseUrl, path: 'a', body }) };
}

/**
 * Its 500 bytes add 50 ms to the limit, at 10 bytes per millisecond.
 */
const picture: Body = { type: 'multipart', value: { file: new File(['a'.repeat(500)], 'a.jpg') } };

test.each<[string, Body, (response: ServerResponse) => void]>([
  ['never answers', { type: 'json', value: {} }, () => undefined],
  ['never answers an upload', picture, () => undefined],
  ['stops in the middle of its answer', { type: 'json', value: {} }, (response) => void response.write('{"code":')],
])('nobody waits for a server that %s', async (_, body, answer) => {
  const { post } = await serve(answer);
  await expect(post(body)).rejects.toMatchObject({ name: 'HttpFailure', kind: 'timeout' });
});

test('a slow answer may take its time as long as it keeps arriving', async () => {
  const { post } = await serve((response) => {
    const letters = [...'{"name":"张"}'];
    response.setHeader('content-type', 'application/json');
    // Twelve characters, one every 40 ms, take about 480 ms: past the 250 ms limit in total,
    // though no single gap comes near it.
    const timer = setInterval(() => {
      response.write(letters.shift() ?? '');
      if (letters.length > 0) return;
      clearInterval(timer);
      response.end();
    }, 40);
  });
  expect((await post({ type: 'json', value: {} })).data).toEqual({ name: '张' });
});
