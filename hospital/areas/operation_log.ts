/*
 * Registers a public form route that passes only an entry's content to the log.
 */
import type { Hospital } from '../Hospital';

export function operationLog({ api, log }: Hospital): void {
  const keys = ['token', 'serviceOrderId', 'rpId', 'content', 'opAccount'];
  api.post('server/opLog', { isPublic: true, as: 'form', keys }, ({ values }) => log(String(values.content)));
}
