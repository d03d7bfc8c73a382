/*
 * Serves the pages on which a doctor signs a document or does a face check. For both, GET shows
 * the page, while POST to the same address records the outcome in data.signing and redirects to a
 * done page; `nvrType` in that address tells the app what was finished. What depends on the kind
 * of document is looked up by kind: rowsOf gives the details to show, onSigned what a signature
 * sets off.
 */
import express from 'express';
import type { SignedThing } from '../data/signing';
import type { Hospital } from '../Hospital';
import { html } from '../web/html';
import { page, result, row } from '../web/page';

/**
 * `result` is the value that ends up as `nvrType` in the address of the done page, so
 * prescriptions and records look the same to the app there.
 */
const documents: Record<SignedThing, { name: string; text: string; result: string }> = {
  prescription: { name: '处方', text: '本人已核对患者信息、诊断与用药，确认开具此处方。', result: 'doctorSign' },
  record: { name: '病历', text: '本人确认病历内容真实、完整，并对诊疗意见负责。', result: 'doctorSign' },
  agreement: {
    name: '互联网医院聘用协议',
    text: '本人自愿受聘为互联网医院医师，遵守互联网诊疗规范，在执业范围内提供服务。',
    result: 'doctorEaSign',
  },
};

/** Where a document is signed; the app gets it as `shortUrl` or `signUrl`. */
export const signingAddress = (hospital: Hospital, thing: SignedThing, id: number) => `${hospital.url}/sign/${thing}/${id}`;

/** The signing service: its pages end at addresses that tell the app how it went. */
export function signing(hospital: Hospital): void {
  const { api, app, data } = hospital;
  // For an agreement the id in the address is the doctor's own account id, so signing it can set
  // the status on that account.
  data.signing.onSigned.agreement = (id) => {
    const doctor = data.doctors.find((one) => one.id === id);
    if (doctor) doctor.agreementStatus = 2;
  };

  app.get('/sign/done', (_request, response) => {
    response.send(page('签署成功', result(true, '签署成功', '即将返回，请稍候')));
  });

  app
    .route('/sign/:thing/:id')
    .get(({ params }, response, next) => {
      const document = documents[params.thing as SignedThing];
      // The cast above checks nothing at run time; a kind without an entry in `documents` is left
      // to the next handler.
      if (!document) return next();
      // A kind without a rowsOf function has no rows, and the card for them is built only when
      // there are some.
      const rows = data.signing.rowsOf[params.thing as SignedThing]?.(Number(params.id)) ?? [];
      const form = html`
        <h1>${document.name}</h1>
        <div class="card">${row('文件编号', params.id)} ${row('签署日期', new Date().toLocaleDateString('zh-CN'))}</div>
        ${rows.length > 0 && html`<div class="card">${rows.map(([label, value]) => row(label, value))}</div>`}
        <div class="card">
          <p>${document.text}</p>
          <div class="seal">医师电子签名</div>
        </div>
        <form action="/sign/${params.thing}/${params.id}"><button>确认签名</button></form>
      `;
      response.send(page(`${document.name}签名`, form));
    })
    .post(({ params }, response, next) => {
      const thing = params.thing as SignedThing;
      if (!documents[thing]) return next();
      // A kind for which nothing is registered is still redirected as signed. The effect runs
      // first, so it has happened by the time the app sees the done address.
      data.signing.onSigned[thing]?.(Number(params.id));
      // Status 303 makes the browser fetch the next page with GET, so reloading that page doesn't
      // sign again.
      response.redirect(303, `/sign/done?nvrType=${documents[thing].result}`);
    });

  // An address means that a face check is still pending for this doctor; otherwise the answer is
  // an empty text.
  api.post('identity/face', {}, ({ doctor }) =>
    data.signing.faceChecks.has(doctor.id) ? `${hospital.url}/face/${doctor.id}` : '',
  );

  app.get('/face/done', ({ query }, response) => {
    const isPassed = query.result === '1';
    response.send(page('人脸识别', result(isPassed, isPassed ? '识别通过' : '识别未通过', '即将返回，请稍候')));
  });

  app
    .route('/face/:id')
    .get(({ params }, response) => {
      const form = html`
        <h1 class="middle">人脸识别</h1>
        <p class="middle hint">请正对屏幕，保持光线充足</p>
        <svg class="face" viewBox="0 0 100 100" fill="none" stroke="#1ab370" stroke-width="2.5" stroke-linecap="round">
          <circle cx="50" cy="40" r="17" />
          <path d="M20 86c3-19 16-26 30-26s27 7 30 26" />
        </svg>
        <form action="/face/${params.id}">
          <button name="result" value="1">开始识别</button>
          <button class="quiet" name="result" value="0">无法识别</button>
        </form>
      `;
      response.send(page('人脸识别', form));
    })
    .post(express.urlencoded({ extended: false }), ({ params, body }, response) => {
      const { result: outcome } = body as { result: string };
      // Only the outcome 1 settles the check. After a 0 the doctor stays in faceChecks, so
      // identity/face gives him the address again.
      if (outcome === '1') data.signing.faceChecks.delete(Number(params.id));
      response.redirect(303, `/face/done?nvrType=face&result=${outcome}`);
    });
}
