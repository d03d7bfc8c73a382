import { Taken } from '@/core/http/HttpClient';
import { logger } from '@/core/log/logger';
import { maskText } from '@/core/log/secrets';
import { FileUtil } from '@/core/utils/FileUtil';
import { reportError } from './errorReports';

/** Records every error that nothing else caught: log, crash file, error report. Never throws, never waits. */
export function recordError(error: unknown): void {
  if (error instanceof Taken) return;
  const stack = error instanceof Error ? (error.stack ?? '') : '';
  logger.info(error);
  logger.info(stack);
  void FileUtil.saveValue(maskText(String(error)));
  void FileUtil.saveValue(maskText(stack));
  reportError(error);
}

export function guard(): void {
  window.addEventListener('error', (event) => recordError(event.error ?? event.message));
  window.addEventListener('unhandledrejection', (event) => recordError(event.reason));
}
