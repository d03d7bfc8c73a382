import type { Request } from 'express';
import type { Hospital } from '../Hospital';
import { html } from '../web/html';
import { page, row } from '../web/page';

const paragraphs = [
  '规范管理的关键在于早发现、早干预和长期坚持。建议患者建立健康档案，定期复查，并把家庭监测的结果带给医生。',
  '用药期间不要自行加减药量。出现头晕、乏力等不适时，先休息并记录当时的情况，再联系医生调整方案。',
  '健康的生活方式与药物同样重要：清淡饮食、规律运动、保证睡眠、保持心情平和。',
];

const shelf = ['高血压患者的日常管理', '糖尿病饮食的十个误区', '冠心病二级预防要点', '如何正确测量血压'];

const titleOf = ({ query }: Request) => (query.name as string | undefined) || '健康课堂';

/** The health school's articles and videos, and the doctor's own page for his patients. */
export function reading({ app, data }: Hospital): void {
  app.get('/patient/cms/article/detail', (request, response) => {
    const body = html`
      <h1>${titleOf(request)}</h1>
      <p class="hint">仁和互联网医院 · 健康教育中心</p>
      <div class="card">${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}</div>
    `;
    response.send(page(titleOf(request), body));
  });

  app.get('/patient/cms/video/detail', (request, response) => {
    const body = html`
      <video controls style="width: 100%; aspect-ratio: 16 / 9; border-radius: 10px; background: #000"></video>
      <h1>${titleOf(request)}</h1>
      <div class="card"><p>${paragraphs[0]}</p></div>
    `;
    response.send(page(titleOf(request), body));
  });

  for (const kind of ['article', 'video']) {
    app.get(`/patient/cms/${kind}/list`, (request, response) => {
      const token = encodeURIComponent(String((request.query.token as string | undefined) ?? ''));
      const items = shelf.map((name, index) => {
        const address = `/patient/cms/${kind}/detail?token=${token}&name=${encodeURIComponent(name)}&id=${index + 1}`;
        return html`<a class="card item" href="${address}">${name}</a>`;
      });
      response.send(page(titleOf(request), html`<h1>${titleOf(request)}</h1>${items}`));
    });
  }

  app.get('/doctor/home', ({ query }, response) => {
    const doctor = data.doctors.find((one) => one.token !== '' && one.token === query.token);
    const body = doctor
      ? html`
          <h1>${doctor.doctorName}</h1>
          <div class="card">
            ${row('职称', doctor.technicalName)} ${row('科室', doctor.deptName)} ${row('医院', doctor.hospitalName)}
          </div>
        `
      : html`<p class="middle hint">请重新登录后查看</p>`;
    response.send(page('我的主页', body));
  });
}
