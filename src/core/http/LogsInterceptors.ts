/*
 * Prints requests, answers and failures to the console with secret values masked. Requests go out
 * through `printLine`, answers and failures through `PrintUtil.v`, which cuts long texts into
 * pieces of 800. Bodies pass through `bodyText` and `textOf`, so that they are masked before they
 * become part of a line.
 */
import { logger, printLine, PrintUtil } from '../log/logger';
import { maskText, maskValue } from '../log/secrets';
import { stringifyJson } from '../records';
import type { Body, HttpFailure, HttpRequest, HttpResponse, Interceptor } from './HttpClient';

const tag = 'netLog';

/** This answer carries its secret as plain data, under no key that the mask would know. */
const answersSecret = /\/user\/retrievePassword(\?|$)/;

export class LogsInterceptors implements Interceptor {
  static readonly _ignoreLogUrl: string[] = [];

  static isIgnoreLog(url: string): boolean {
    // A part matches anywhere in the address; while the list is empty, `some` gives false and no
    // address is ignored.
    return this._ignoreLogUrl.some((part) => url.includes(part));
  }

  onRequest(request: HttpRequest): void {
    if (LogsInterceptors.isIgnoreLog(request.url)) return;
    // An error while the line is put together ends here, so it doesn't leave the hook.
    try {
      const query = Object.entries(maskValue(request.query) as object).map(([key, value]) => `${key}: ${String(value)}`);
      printLine(
        ` --------- 请求URL：${maskText(request.url)} ${request.method} ${bodyText(request.body)}  {${query.join(', ')}} --------- `,
        tag,
      );
    } catch (error) {
      logger.error(error);
    }
  }

  onResponse({ request, url, data }: HttpResponse): void {
    if (LogsInterceptors.isIgnoreLog(request.url)) return;
    // The spread makes a new object, so the stars stand only in the printed copy and `data` itself
    // keeps its value.
    const shown = answersSecret.test(request.url) && data instanceof Object ? { ...data, data: '******' } : data;
    PrintUtil.v(` --------- 响应数据： ${maskText(url)} \n ${textOf(shown)}  `, { tag });
  }

  onError({ request, message, body }: HttpFailure): void {
    PrintUtil.v(` --------- 异常信息： ${maskText(request.url)} ${maskText(message)} ${maskText(body)}  `, { tag });
  }
}

function textOf(value: unknown): string {
  return typeof value === 'string' ? maskText(value) : stringifyJson(maskValue(value));
}

function bodyText(body: Body | undefined): string {
  if (!body) return '';
  if (body.type !== 'multipart') return textOf(body.value);
  // A file is shown by its name, which keeps its content out of the log.
  const parts = Object.entries(body.value).map(([name, part]) => [name, part instanceof File ? part.name : part]);
  return textOf(Object.fromEntries(parts));
}
