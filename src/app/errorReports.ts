import { maskValue } from '@/core/log/secrets';
import type * as Reports from './reportClient';

type ReportUser = { id: string; username: string };

let client: typeof Reports | undefined;

/** Fetches and starts the client of the error-report service; until then errors stay on the phone. */
export async function startErrorReports(endpoint: string): Promise<void> {
  if (client || !endpoint) return;
  const reports = await import('./reportClient');
  reports.init({
    dsn: endpoint,
    tracesSampleRate: 1,
    // The app has its own handler for errors that nothing caught.
    defaultIntegrations: false,
    beforeSend: (event) => maskValue(event) as typeof event,
  });
  client = reports;
}

export function setReportUser(user: ReportUser): void {
  client?.setUser(user);
}

export function reportError(error: unknown): void {
  client?.captureException(error);
}
