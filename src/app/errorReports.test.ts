/*
 * Starts a small HTTP server in place of the report service and sends two errors through the real
 * client. One token sits inside a message text, the other is a number in a plain object, so both
 * ways of masking are covered.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from 'vitest';
import { reportError, startErrorReports } from './errorReports';

test('a report arrives without the secrets of what failed', async () => {
  const reports: string[] = [];
  const server = createServer((request, response) => {
    let body = '';
    request.on('data', (piece) => (body += piece));
    request.on('end', () => {
      reports.push(body);
      response.end('{}');
    });
  });
  // Port 0 lets the system pick a free one.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  await startErrorReports(`http://key@127.0.0.1:${(server.address() as AddressInfo).port}/1`);

  reportError(new Error('no doctor in {"token":"secret-1","id":7}'));
  reportError({ code: 7, token: 987654 });
  await expect.poll(() => reports.length).toBe(2);
  expect(reports.join()).toContain('no doctor in');
  expect(reports.join()).not.toMatch(/secret-1|987654/);
  // Connections kept alive would otherwise hold up the close.
  server.closeAllConnections();
  server.close();
});
