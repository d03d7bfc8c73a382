/*
 * Serves the web pages where follow-up forms, questionnaires and other tasks are filled in and
 * shown again. Posted answers go into data.filledForms as question and answer pairs, under a key
 * made of a prefix and an id, and the detail pages read them back by the same key. Where nothing
 * was filled in, a detail page shows usual answers instead. Filling in a form also finishes its
 * follow-up task or records the questionnaire as submitted.
 */
import express, { type Request } from 'express';
import type { Hospital } from '../Hospital';
import { html, type Html } from '../web/html';
import { page, row } from '../web/page';

const surveyQuestions = { 使用频率: ['每天', '每周', '偶尔'], 总体满意度: ['满意', '一般', '不满意'] };
type Questions = Record<string, string[]>;

/**
 * The question text is also the field's name, so the posted body maps each question to its answer
 * and filled can show it without knowing the form.
 */
const fields = (questions: Questions, remark: string): Html => html`
  ${Object.entries(questions).map(
    ([question, answers]) => html`<fieldset>
      <legend>${question}</legend>
      ${answers.map((answer) => html`<label><input type="radio" name="${question}" value="${answer}" required /> ${answer}</label>`)}
    </fieldset>`,
  )}
  <label>${remark}<textarea name="${remark}" rows="3"></textarea></label>
`;

const examQuestions = { '老年高血压患者的降压目标（mmHg）': ['<150/90', '<140/90', '<120/70'], 首选的家庭测量部位: ['上臂', '手腕', '手指'] };
/**
 * Keyed by the last part of the path /wx/task/:kind; a new entry here is enough to get a new page.
 */
const tasks: Record<string, { title: string; questions: Questions; remark: string }> = {
  quiz: { title: '线上答题', questions: examQuestions, remark: '答题说明' },
  contest: { title: '知识竞赛', questions: examQuestions, remark: '参赛宣言' },
  collection: { title: '病例征集', questions: { 病例类型: ['门诊', '住院', '会诊'] }, remark: '病例摘要' },
};

const form = (title: string, action: string, questions: Questions, remark: string): Html => html`
  <h1>${title}</h1>
  <form class="card" action="${action}">
    ${fields(questions, remark)}
    <button>提交</button>
  </form>
`;

/**
 * An answer left empty, such as the optional remark, is shown as 无.
 */
const filled = (title: string, answers: Record<string, string>): Html => html`
  <h1>${title}</h1>
  <div class="card">${Object.entries(answers).map(([question, answer]) => row(question, answer || '无'))}</div>
`;

/**
 * A missing parameter becomes an empty string, so callers test for that and not for undefined.
 */
const valueOf = (request: Request, key: string) => String((request.query[key] as string | undefined) ?? '');

/** Follow-up forms, examination applications and questionnaires. */
export function forms({ app, data }: Hospital): void {
  const answersTo = (key: string, otherwise: Record<string, string>) => data.filledForms.get(key) ?? otherwise;
  // Has to be registered before the routes below: Express runs handlers in this order, and without
  // it the posts would find no parsed body.
  app.use('/wx', express.urlencoded({ extended: false }));

  const { followUps } = data;
  app
    .route('/wx/follow/fill')
    .get((request, response) => {
      const { formName, questions } = followUps.formOf(followUps.find(valueOf(request, 'taskId')));
      response.send(page('随访表单', form(formName, request.originalUrl, questions, '医生备注')));
    })
    .post((request, response) => {
      const taskId = valueOf(request, 'taskId');
      // The prefix keeps tasks and surveys apart in the one map, where their ids could otherwise
      // clash.
      data.filledForms.set(`task-${taskId}`, request.body as Record<string, string>);
      const task = followUps.find(taskId);
      // Answers for an unknown task are still stored, but there is nothing to finish.
      if (task) followUps.finish(task);
      // 303 makes the browser fetch the next page with GET, so reloading it doesn't send the form
      // again.
      response.redirect(303, '/wx/follow/visitGoBack');
    });
  app.get('/wx/follow/visitGoBack', (_request, response) => {
    response.send(page('随访表单', html`<p class="middle">提交成功</p>`));
  });
  app.get('/wx/follow/detail', (request, response) => {
    const usual = { 症状变化: '好转', 按时服药: '是', 睡眠情况: '良好', 备注: '血压控制平稳' };
    response.send(page('随访表单', filled('随访表单', answersTo(`task-${valueOf(request, 'taskId')}`, usual))));
  });

  app.get('/wx/checkService/applicationForm', (request, response) => {
    // A form that a follow-up can send, as the patient will see it.
    const offered = followUps.forms.find(({ id, formSaasId }) => id === Number(request.query.formId) && formSaasId === request.query.formSaasId);
    // Both ids must match a known form to get the preview; otherwise the request is taken as one
    // for a filled application.
    if (offered) {
      response.send(page(offered.formName, html`<h1>${offered.formName}</h1><div class="card">${fields(offered.questions, '备注')}</div>`));
      return;
    }
    // The number of a filled form wins over that of the form itself. It takes || here, since a
    // missing parameter is an empty string, which ?? would keep.
    const number = valueOf(request, 'fillId') || valueOf(request, 'formId');
    const answers = { 表单编号: number, 检查目的: '明确诊断', 既往病史: '高血压', 过敏史: '无' };
    response.send(page('申请单', filled('检查申请单', answers)));
  });

  // A filled questionnaire; the one to fill in stands below it.
  app.get('/wx/questionnaire', (request, response) => {
    const usual = { 使用频率: '每周', 总体满意度: '满意' };
    response.send(page('问卷详情', filled('调研问卷', answersTo(`survey-${valueOf(request, 'fillId')}`, usual))));
  });
  app
    .route('/wx/questionnaire/fill')
    .get((request, response) => {
      response.send(page('调研问卷', form('调研问卷', request.originalUrl, surveyQuestions, '您的建议')));
    })
    .post((request, response) => {
      // A request without a token yields an empty string, which would match a doctor whose token
      // is empty; the first test rules that out.
      const doctor = data.doctors.find(({ token }) => token !== '' && token === valueOf(request, 'token'));
      const survey = data.marketing.questionnaires.find(({ id }) => id === valueOf(request, 'id'));
      // An unknown doctor or survey, or one the doctor can't submit, is refused before anything is
      // stored.
      if (!doctor || !survey || !data.marketing.canSubmit(survey, doctor.id)) {
        response.sendStatus(403);
        return;
      }
      // The id of this submission, not of the survey, keys the answers; the detail page gets it
      // back as fillId.
      const { id } = data.marketing.submit(survey.id, doctor.id);
      data.filledForms.set(`survey-${id}`, request.body as Record<string, string>);
      response.redirect(303, '/wx/questionnaire/done?nvrType=question');
    });
  app
    .route('/wx/task/:kind')
    .get((request, response, next) => {
      // A kind that isn't in the table is passed on to later handlers instead of being answered
      // here.
      const task = tasks[request.params.kind];
      if (task) response.send(page(task.title, form(task.title, request.originalUrl, task.questions, task.remark)));
      else next();
    })
    .post((_request, response) => response.redirect(303, '/wx/questionnaire/done?nvrType=question'));
  app.get('/wx/questionnaire/done', (_request, response) => {
    response.send(page('调研问卷', html`<p class="middle">感谢您的参与</p>`));
  });
}
