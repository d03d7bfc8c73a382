import { parseJson, stringifyJson } from '../records';
import { buildAddress, encodeParameters, type Parameter } from './encoding';

export type Body =
  | { type: 'json'; value: unknown }
  | { type: 'text'; value: string }
  | { type: 'form'; value: Record<string, Parameter> }
  | { type: 'multipart'; value: Record<string, string | File> };

export interface HttpRequest {
  method: 'GET' | 'POST' | 'DELETE';
  url: string;
  /** Kept beside the address, for the log. */
  query: Record<string, Parameter>;
  body?: Body;
  headers: Record<string, string>;
  /** The time to get through to the server, and the time to read its answer; 0 waits as long as the connection lives. */
  connectTimeoutMs: number;
  receiveTimeoutMs: number;
}

export interface HttpResponse {
  request: HttpRequest;
  /** The address that answered, after redirects. */
  url: string;
  status: number;
  /** Decoded when the server says that it is JSON, the text otherwise. */
  data: unknown;
}

export type FailureKind = 'connect' | 'timeout' | 'status' | 'other';

/** A request that got no usable answer. */
export class HttpFailure extends Error {
  constructor(
    readonly kind: FailureKind,
    readonly request: HttpRequest,
    message = '',
    readonly body = '',
  ) {
    super(message);
    this.name = 'HttpFailure';
  }
}

/**
 * The answer was dealt with on its way (an expired sign-in, a missing agreement). The call ends with this, and whoever
 * made it closes what it had open and says nothing: the doctor has been told already.
 */
export class Taken extends Error {
  constructor() {
    super('the answer was dealt with elsewhere');
    this.name = 'Taken';
  }
}

/** Each step may change what it is given, or throw to end the call; what a request step throws goes straight to the caller. */
export interface Interceptor {
  onRequest?(request: HttpRequest): void | Promise<void>;
  onResponse?(response: HttpResponse): void | Promise<void>;
  onError?(failure: HttpFailure): void | Promise<void>;
}

type RequestDraft = Pick<HttpRequest, 'method' | 'body'> & {
  baseUrl: string;
  path: string;
  query?: Record<string, Parameter>;
};

/** Requests, answers and failures all pass the interceptors in the same order. */
export class HttpClient {
  constructor(private readonly interceptors: readonly Interceptor[]) {}

  async send({ method, baseUrl, path, query = {}, body }: RequestDraft): Promise<HttpResponse> {
    const request: HttpRequest = {
      method,
      url: buildAddress(baseUrl, path, query),
      query,
      headers: {},
      connectTimeoutMs: 0,
      receiveTimeoutMs: 0,
      body,
    };
    for (const step of this.interceptors) await step.onRequest?.(request);
    let response: HttpResponse;
    try {
      response = await transfer(request);
    } catch (error) {
      const failure = error instanceof HttpFailure ? error : new HttpFailure('connect', request, String(error));
      for (const step of this.interceptors) await step.onError?.(failure);
      throw failure;
    }
    for (const step of this.interceptors) await step.onResponse?.(response);
    return response;
  }
}

async function transfer(request: HttpRequest): Promise<HttpResponse> {
  const abort = new AbortController();
  const stopAfter = (ms: number) => (ms > 0 ? setTimeout(() => abort.abort(), ms) : undefined);
  // Fetch doesn't tell getting through from waiting, so both share one limit. Nor does it report the progress of a
  // picture on a slow line, so only small bodies are timed.
  const sendsFile = request.body?.type === 'multipart';
  let timer = stopAfter(sendsFile ? 0 : Math.max(request.connectTimeoutMs, request.receiveTimeoutMs));
  try {
    const sent = fetch(request.url, { method: request.method, signal: abort.signal, ...encodeBody(request) });
    const answer = await Promise.race([sent, whenAborted(abort.signal)]);
    clearTimeout(timer);
    timer = stopAfter(request.receiveTimeoutMs);
    const text = await answer.text();
    if (!answer.ok) throw new HttpFailure('status', request, `status ${answer.status}`, text);
    const isJson = /^application\/([\w.-]+\+)?json\b/i.test(answer.headers.get('content-type') ?? '');
    return { request, url: answer.url, status: answer.status, data: isJson && text ? parseJson(text) : text };
  } catch (error) {
    if (abort.signal.aborted) throw new HttpFailure('timeout', request, 'timed out');
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

/** A phone's own client sends on when it is told to stop; the caller must not wait for it. */
const whenAborted = (signal: AbortSignal) =>
  new Promise<never>((_resolve, reject) => signal.addEventListener('abort', () => reject(signal.reason as Error)));

function encodeBody({ method, body, headers }: HttpRequest): { headers: Record<string, string>; body?: BodyInit } {
  if (!body || method === 'GET') return { headers };
  switch (body.type) {
    case 'multipart': {
      const form = new FormData();
      for (const [name, part] of Object.entries(body.value)) {
        if (part instanceof File) form.append(name, part, part.name);
        else form.append(name, part);
      }
      return { headers, body: form };
    }
    case 'form':
      return {
        headers: { ...headers, 'content-type': 'application/x-www-form-urlencoded' },
        body: encodeParameters(body.value),
      };
    default:
      return {
        headers: { ...headers, 'content-type': 'application/json; charset=utf-8' },
        body: body.type === 'text' ? body.value : stringifyJson(body.value),
      };
  }
}
