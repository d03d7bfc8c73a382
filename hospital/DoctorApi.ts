import busboy from 'busboy';
import express, { type Request, type Response } from 'express';
import type { Doctor } from './data';
import type { Hospital } from './Hospital';

type Values = Record<string, unknown>;

interface UploadedFile {
  name: string;
  type: string;
  bytes: Buffer;
}

export interface Call {
  /** Query keys, and for POST and DELETE the keys of the body, whatever form it came in. */
  values: Values;
  query: Values;
  /** The part of the path that a `*` at its end stands for. */
  rest: string;
  files: Record<string, UploadedFile>;
  /** Who asks; absent only where the operation is open to all. */
  doctor: Doctor;
  request: Request;
}

interface Rules {
  /** Anybody may ask, without a sign-in. */
  isPublic?: boolean;
  /** How the body must come; JSON unless said otherwise. */
  as?: 'json' | 'form' | 'multipart';
  /** Keys that must be there, null included. */
  keys?: string[];
}

type Handler = (call: Call) => unknown;

/** Throw it to answer with a code other than 0. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

/** Return it for an answer whose shape isn't {code, msg, data}, or whose `msg` carries something. */
export class WholeAnswer {
  constructor(readonly body: Values) {}
}

/** The page of a list that a call asks for. */
export function cutPage<T>(all: T[], { pageNo, pageSize }: Values, firstNo = 1): { total: number; data: T[] } {
  const size = Number(pageSize);
  const start = (Number(pageNo) - firstNo) * size;
  return { total: all.length, data: all.slice(start, start + size) };
}

/**
 * What the next call of an operation gets instead of its answer. What the doctor does then meets each of them: refused
 * (`code`), failed (`status`), slow (`delayMs`) or lost (`isAnswerLost`); only the last two have changed something.
 */
interface Fault {
  code?: number;
  msg?: string;
  data?: unknown;
  /** An HTTP status, for a server that fails below the API, before it has done anything. */
  status?: number;
  /** The server acts at once, but its (normal or changed) answer takes so long. */
  delayMs?: number;
  /** The server acts, but its answer gets lost on the way. */
  isAnswerLost?: boolean;
}

interface Operation extends Rules {
  handle: Handler;
}

const base = '/doctor-api/';
const longBase = 'doctor/v1/';

const contentTypes = {
  json: 'application/json',
  form: 'application/x-www-form-urlencoded',
  multipart: 'multipart/form-data',
};

/**
 * The doctor API's frame. It is as strict as a real server: a wrong verb, a wrong content type, a missing key or a
 * missing sign-in is refused with words that say what was wrong.
 */
export class DoctorApi {
  /** Every call that an operation has heard, newest last, for tests that look at what was sent. */
  readonly calls: { method: string; path: string; values: Values; token: string }[] = [];
  readonly #operations = new Map<string, Map<string, Operation>>();
  readonly #faults = new Map<string, Fault[]>();

  constructor(private readonly hospital: Hospital) {}

  get(path: string, rules: Rules, handle: Handler): void {
    this.add('GET', path, rules, handle);
  }

  post(path: string, rules: Rules, handle: Handler): void {
    this.add('POST', path, rules, handle);
  }

  delete(path: string, rules: Rules, handle: Handler): void {
    this.add('DELETE', path, rules, handle);
  }

  /** The next call of this path (each call takes one fault) answers in this way. */
  answerNext(path: string, fault: Fault): void {
    const key = normal(path);
    this.#faults.set(key, [...(this.#faults.get(key) ?? []), fault]);
  }

  callsOf(path: string): Values[] {
    return this.calls.filter((call) => call.path === normal(path)).map((call) => call.values);
  }

  mount(): void {
    this.hospital.app.use(base, express.json({ limit: '5mb' }), express.urlencoded({ extended: true }));
    this.hospital.app.use(base, (request, response) => void this.answer(request, response));
  }

  private add(method: string, path: string, rules: Rules, handle: Handler): void {
    const verbs = this.#operations.get(normal(path)) ?? new Map<string, Operation>();
    this.#operations.set(normal(path), verbs.set(method, { ...rules, handle }));
  }

  private async answer(request: Request, response: Response): Promise<void> {
    const path = normal(request.path);
    const fault = this.#faults.get(path)?.shift();
    const send = await this.act(request, response, path, fault);
    if (fault?.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
    send();
  }

  /** Does what is asked, and gives what sends the answer. */
  private async act(request: Request, response: Response, path: string, fault?: Fault): Promise<() => unknown> {
    const fail = (status: number, msg: string) => () => response.status(status).json({ code: status, msg });
    if (fault?.status) return fail(fault.status, fault.msg ?? '服务器错误');
    try {
      const data = await this.run(request, path, fault);
      if (fault?.isAnswerLost) return () => response.status(502).end();
      return () => response.json(data instanceof WholeAnswer ? data.body : { code: 0, msg: '成功', data: data ?? null });
    } catch (error) {
      if (error instanceof Refusal) return () => response.json({ code: error.code, msg: error.message, data: fault?.data ?? null });
      if (error instanceof BadRequest) {
        this.hospital.log(`${request.method} ${path}: ${error.message}`);
        return fail(error.status, error.message);
      }
      console.error(error);
      return fail(500, String(error));
    }
  }

  private async run(request: Request, path: string, fault?: Fault): Promise<unknown> {
    const token = request.get('token') ?? '';
    const { fields, files } = request.is('multipart/form-data') ? await readParts(request) : { fields: {}, files: {} };
    const values = { ...request.query, ...(request.body as Values | undefined), ...fields };
    this.calls.push({ method: request.method, path, values, token });

    const { operation, rest } = this.find(request.method, path);
    if (request.method !== 'GET' && !request.is(contentTypes[operation.as ?? 'json'])) {
      throw new BadRequest(415, `body must be ${contentTypes[operation.as ?? 'json']}, not ${request.get('content-type')}`);
    }
    const missing = operation.keys?.filter((key) => !(key in values) && !(key in files));
    if (missing?.length) throw new BadRequest(400, `missing: ${missing.join(', ')}`);
    const doctor = this.hospital.data.doctors.find((one) => token !== '' && one.token === token);
    if (!doctor && !operation.isPublic) throw new Refusal(2010, '登录已失效，请重新登录');
    // A refused call changes nothing.
    if (fault?.code !== undefined) throw new Refusal(fault.code, fault.msg ?? '操作失败');
    return operation.handle({ values, query: request.query, rest, files, doctor: doctor as Doctor, request });
  }

  private find(method: string, path: string): { operation: Operation; rest: string } {
    const slash = path.lastIndexOf('/') + 1;
    const exact = this.#operations.get(path);
    const verbs = exact ?? this.#operations.get(`${path.slice(0, slash)}*`);
    if (!verbs) throw new BadRequest(404, 'no such operation');
    const operation = verbs.get(method);
    if (!operation) throw new BadRequest(405, `must be ${[...verbs.keys()].join(' or ')}`);
    return { operation, rest: exact ? '' : path.slice(slash) };
  }
}

class BadRequest extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Paths stand with or without a leading slash and without the doctor API's own prefix. */
function normal(path: string): string {
  const bare = path.replace(/^\//, '');
  return bare.startsWith(longBase) ? bare.slice(longBase.length) : bare;
}

function readParts(request: Request): Promise<{ fields: Values; files: Record<string, UploadedFile> }> {
  return new Promise((resolve, reject) => {
    const fields: Values = {};
    const files: Record<string, UploadedFile> = {};
    const parser = busboy({ headers: request.headers, defParamCharset: 'utf8' });
    parser.on('field', (name, value) => (fields[name] = value));
    parser.on('file', (name, stream, { filename, mimeType }) => {
      const pieces: Buffer[] = [];
      stream.on('data', (piece: Buffer) => pieces.push(piece));
      stream.on('end', () => (files[name] = { name: filename ?? '', type: mimeType, bytes: Buffer.concat(pieces) }));
    });
    parser.on('close', () => resolve({ fields, files }));
    parser.on('error', reject);
    request.pipe(parser);
  });
}
