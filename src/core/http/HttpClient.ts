import { parseJson, stringifyJson } from '../records';
import { isPhone } from '@/platform/platform';
import { buildAddress, encodeParameters, type Parameter } from './encoding';
import type { SignIn } from '../config/session';
import { answeredAddress, phoneFetch } from './phoneFetch';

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
  /** As whom it is asked. An answer that arrives in another session may be nobody's any more. */
  session?: SignIn;
  /** The time to get through to the server, and the longest silence while it answers; 0 waits as long as the connection lives. */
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

/** `offline`: it never left the phone. */
export type FailureKind = 'offline' | 'connect' | 'timeout' | 'status' | 'other';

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
  /** `code` is what the server answered, where it is known: 0 was a success that nobody heard of. */
  constructor(readonly code?: number) {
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

/** A picture on the slowest line that is of any use, in bytes per millisecond. */
const slowestUpload = 10;

async function transfer(request: HttpRequest): Promise<HttpResponse> {
  const abort = new AbortController();
  const aborted = new Promise<never>((_resolve, reject) => {
    abort.signal.addEventListener('abort', () => reject(abort.signal.reason as Error));
  });
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** A phone's own client goes on when it is told to stop; the caller must not wait for it. */
  const within = <T>(ms: number, step: Promise<T>): Promise<T> => {
    clearTimeout(timer);
    if (ms > 0) timer = setTimeout(() => abort.abort(), ms);
    return Promise.race([step, aborted]);
  };
  try {
    const sent = phoneFetch(request.url, { method: request.method, signal: abort.signal, ...encodeBody(request) });
    const answer = await within(answerLimitOf(request), sent);
    const text = await readText(answer, (step) => within(request.receiveTimeoutMs, step));
    if (!answer.ok) throw new HttpFailure('status', request, `status ${answer.status}`, text);
    const isJson = /^application\/([\w.-]+\+)?json\b/i.test(answer.headers.get('content-type') ?? '');
    const data = isJson && text ? parseJson(text) : text;
    return { request, url: answeredAddress(answer.url), status: answer.status, data };
  } catch (error) {
    if (abort.signal.aborted) throw new HttpFailure('timeout', request, 'timed out');
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * The time until an answer begins. Fetch tells neither when it got through nor how far an upload is, so these share one
 * limit; and a phone hands over most answers only when they are complete.
 */
function answerLimitOf({ body, connectTimeoutMs, receiveTimeoutMs }: HttpRequest): number {
  const limit = Math.max(connectTimeoutMs, receiveTimeoutMs) * (isPhone ? 2 : 1);
  if (!limit || body?.type !== 'multipart') return limit;
  const bytes = Object.values(body.value).reduce((sum, part) => sum + (part instanceof File ? part.size : part.length), 0);
  return limit + bytes / slowestUpload;
}

/** However long it takes: only silence between two pieces counts. */
async function readText(answer: Response, within: <T>(step: Promise<T>) => Promise<T>): Promise<string> {
  if (!answer.body) return '';
  const reader = answer.body.getReader();
  const decoder = new TextDecoder();
  let text = '';
  for (let piece = await within(reader.read()); !piece.done; piece = await within(reader.read())) {
    text += decoder.decode(piece.value, { stream: true });
  }
  return text + decoder.decode();
}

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
