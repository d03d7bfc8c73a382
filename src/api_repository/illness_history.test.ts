/*
 * Checks which address and which exact JSON `submit` sends for each mix of signing, saved id and
 * custom template. A small local server notes each request and gives them all the same successful
 * answer. The requests pass through the real `HttpManagerClient`, so `beforeAll` must point it at
 * that server before the first case runs.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { IllnessHistoryRepository } from './illness_history';
import { IllnessDocumentTemplateListBodyModel, IllnessEditModel, IllnessHistoryForm, IllnessHistoryModel } from './models';

let server: Server;
/**
 * Each request overwrites the last; the cases run one after another, so each reads its own.
 */
let received: { path?: string; body: string };

beforeAll(async () => {
  server = createServer((request, response) => {
    let body = '';
    request.on('data', (piece) => (body += piece));
    request.on('end', () => {
      received = { path: request.url, body };
      response.setHeader('content-type', 'application/json').end('{"code":0,"msg":""}');
    });
  });
  // Port 0 lets the system pick a free one, so the address can be read only once the server
  // listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const base = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  HttpManagerClient.init(base, [], null, base);
});

afterAll(() => void server.close());

const form = (isCheckEmpty: boolean, caseHistoryId: number) =>
  new IllnessHistoryForm({
    isCheckEmpty,
    caseHistoryId,
    serviceOrderId: 1,
    patientId: 2,
    patientAccountId: 3,
    chiefComplained: '咳嗽',
    presentHistory: '',
    allergyHistory: '青霉素',
  });

/**
 * Compared as text, so the order of the fields counts too. Fields that the form leaves unset go
 * out as null, except `other`, which `submit` turns into an empty text.
 */
const record =
  '"serviceOrderId":1,"patientAccountId":3,"patientId":2,"chiefComplained":"咳嗽","presentHistory":"","ownIllHistory":null,' +
  '"allergyHistory":"青霉素","suggest":null,"diagnose":null,"other":"","diagnoseId":null,"heartRate":null,' +
  '"systolicPressure":null,"diastolicPressure":null';
const template = ',"template":{"templateFields":null,"groupTitle":null}';

test.each([
  { does: 'saves a new record', sign: false, id: 0, custom: false, path: '/caseHistory/create', body: `{${record}}` },
  { does: 'saves a new custom record', sign: false, id: 0, custom: true, path: '/caseHistory/create', body: `{${record}${template}}` },
  { does: 'saves a record again', sign: false, id: 9, custom: false, path: '/caseHistory/create', body: `{"id":9,${record}}` },
  { does: 'saves a custom record again', sign: false, id: 9, custom: true, path: '/caseHistory/create', body: `{"id":9,${record}${template}}` },
  { does: 'submits a record never saved', sign: true, id: 0, custom: false, path: '/caseHistory/submitEmr', body: `{"id":0,${record}}` },
  { does: 'submits a custom record', sign: true, id: 9, custom: true, path: '/caseHistory/submitEmr', body: `{"id":9,${record}${template}}` },
])('$does', async ({ sign, id, custom, path, body }) => {
  const answer = await new IllnessHistoryRepository().submit(form(sign, id), custom, new IllnessDocumentTemplateListBodyModel({}));
  expect(received).toEqual({ path, body });
  // The answer's body is the same in every case, so its class shows which call was chosen.
  expect(answer).toBeInstanceOf(sign ? IllnessEditModel : IllnessHistoryModel);
});
