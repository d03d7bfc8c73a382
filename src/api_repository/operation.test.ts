/*
 * Sends operations to a local HTTP server and compares the request line, content type and body
 * that arrive with the expected ones. The server keeps the latest request in `seen`, which the
 * tests share, so a test has to await its call before it reads `seen`, and the tests can't run
 * side by side. The end of the path selects the answer, which lets other tests check how bad
 * answers are handled.
 */
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { AddressBean, BaseModel } from './models';
import { byName, file, fixed, get, host, inPath, inQuery, int, ints, post, repository, service, text, value, whole } from './operation';

/**
 * The table can be built before the server has a port, because `service` reads the base address at
 * each call.
 */
const operations = service({
  list: get('/list', [text('keyWord?'), int('pageNo'), fixed('pageSize', 10)], BaseModel),
  filtered: get('list?all=1', [text('keyWord?'), ints('states')], BaseModel, { dropNulls: true }),
  nested: get('list', [value<Record<string, string>>()('k')], BaseModel),
  detail: get('detail/', [inPath(int('id'))], BaseModel),
  elsewhere: post('/other//api', [int('id'), host], BaseModel),
  empty: post('/empty', [], BaseModel),
  emptyForm: post('/empty', [], BaseModel, { as: 'form' }),
  toggle: post('toggle', [inQuery(int('on'))], BaseModel),
  save: post('save', [int('id?'), fixed('type', 2), text('phone?')], BaseModel),
  saveGiven: post('save', [int('id?'), fixed('type', 2), text('phone?')], BaseModel, { dropNulls: true }),
  form: post('form', [text('content'), int('id?')], BaseModel, { as: 'form' }),
  address: post('address', [whole<AddressBean>()], BaseModel),
  raw: post('raw', [whole<string>()], BaseModel),
  upload: post('upload', [file('file')], BaseModel, { as: 'multipart' }),
  together: post('send', byName([int('id'), fixed('type', 2), text('note?')]), BaseModel),
  answer: get('answer/', [inPath(text('kind'))], BaseModel),
});

/**
 * `good` has the code 7, so the calls that receive it also show that such a code doesn't reject.
 */
const answers: Record<string, [status: number, type: string, body: string]> = {
  good: [200, 'application/json;charset=UTF-8', '{"code":7,"msg":"no"}'],
  broken: [500, 'application/json', '{"code":0,"msg":""}'],
  text: [200, 'text/plain', '{"code":0,"msg":""}'],
  list: [200, 'application/json', '[]'],
  incomplete: [200, 'application/json', '{"code":0}'],
  cut: [200, 'application/json', '{"code":0,'],
};

let seen: { line: string; type: string | undefined; body: string };
const server = createServer((request, response) => {
  void readAll(request).then((body) => {
    // Stored before the answer goes out, so `seen` is up to date once the call resolves.
    seen = { line: `${request.method} ${request.url}`, type: request.headers['content-type'], body };
    // The query stays part of the last segment: "/v1/list?k=1" gives "list?k=1", which is no key,
    // so the `list` operations get `good` and not the array that would fail them.
    const [status, type, answer] = answers[request.url?.split('/').pop() ?? ''] ?? answers.good!;
    response.writeHead(status, { 'content-type': type }).end(answer);
  });
});

async function readAll(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  // Decoded only when joined: a character of several bytes, such as "李", may be split between two
  // chunks.
  return Buffer.concat(chunks).toString();
}

let domain: string;
beforeAll(async () => {
  // Port 0 lets the system choose a free port, which can be read only once the server listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  domain = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  HttpManagerClient.init(`http://${domain}/v1/`, [], null, `http://${domain}/`);
});
afterAll(() => server.close());

const json = 'application/json; charset=utf-8';
const form = 'application/x-www-form-urlencoded';

// The calls are wrapped in functions because `domain` is still unset when the rows are built. A
// null leaves a bare key in a query or form and a null in JSON; with `dropNulls` the key
// disappears. Only null and undefined count as missing: `saveGiven(0, null)` keeps the id 0 and
// drops `phone`, which gives {"id":0,"type":2}.
test.each<[line: string, type: string | undefined, body: string, call: () => Promise<unknown>]>([
  ['GET /v1/list?keyWord&pageNo=1&pageSize=10', undefined, '', () => operations.list(null, 1)],
  ['GET /v1/list?keyWord=a+b%26%28%E5%8C%BB%29%2A~&pageNo=2&pageSize=10', undefined, '', () => operations.list('a b&(医)*~', 2)],
  ['GET /v1/list?all=1&states=2&states=3', undefined, '', () => operations.filtered(null, [2, 3])],
  ['GET /v1/list?k%5Bi%5D=1', undefined, '', () => operations.nested({ i: '1' })],
  ['GET /v1/detail/57', undefined, '', () => operations.detail(57)],
  ['POST /other//api', json, '{"id":9}', () => operations.elsewhere(9, domain)],
  ['POST /v1/empty', json, '{}', () => operations.empty()],
  ['POST /v1/empty', form, '', () => operations.emptyForm()],
  ['POST /v1/toggle?on=2', json, '{}', () => operations.toggle(2)],
  ['POST /v1/save', json, '{"id":null,"type":2,"phone":"1"}', () => operations.save(null, '1')],
  ['POST /v1/save', json, '{"id":0,"type":2}', () => operations.saveGiven(0, null)],
  ['POST /v1/form', form, 'content=a+%2B%3D&id', () => operations.form('a +=', null)],
  ['POST /v1/address', json, '{"id":3,"userName":"李"}', () => operations.address(new AddressBean({ userName: '李', id: 3 }))],
  ['POST /v1/raw', json, '{ "goodId" : 1 }', () => operations.raw('{ "goodId" : 1 }')],
  ['POST /v1/send', json, '{"id":4,"type":2,"note":null}', () => operations.together({ note: null, id: 4 })],
])('%s as %s with body %s', async (line, type, body, call) => {
  await call();
  expect(seen).toEqual({ line, type, body });
});

test('a file travels as one part under its own name', async () => {
  await operations.upload(new File(['bytes'], 'photo.png', { type: 'image/png' }));
  // The boundary isn't known beforehand, so the type and body are matched in pieces.
  expect(seen.type).toMatch(/^multipart\/form-data; boundary=/);
  expect(seen.body).toContain('name="file"; filename="photo.png"');
  expect(seen.body).toContain('\r\n\r\nbytes\r\n');
  expect(seen.body.match(/Content-Disposition/gi)).toHaveLength(1);
});

test('an answer with another code than 0 is an answer', async () => {
  await expect(operations.answer('good')).resolves.toMatchObject({ code: 7, msg: 'no' });
});

// Each answer has one defect: the status 500, a type other than JSON, an array instead of an
// object, no `msg`, and JSON that breaks off.
test.each(['broken', 'text', 'list', 'incomplete', 'cut'])('the %s answer fails the call', async (kind) => {
  await expect(operations.answer(kind)).rejects.toThrow();
});

test('a repository offers its service under its own names too', async () => {
  // `getDetail` is the same function as `detail`, placed on the prototype under a second name, so
  // 4 ends up in the path here too.
  class Repository extends repository(operations, { getDetail: 'detail' }) {}
  await new Repository().getDetail(4);
  expect(seen.line).toBe('GET /v1/detail/4');
});
