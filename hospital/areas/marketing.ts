/*
 * Lists the questionnaires, quizzes, contests, collections and meetings offered to doctors, each
 * entry with the address of the web page where it takes place. Start and end times are worked out
 * from status and creation time when a list is asked for. For questionnaires the doctor's own
 * submissions are counted along. Of the web pages, the one for meetings is opened here and plays a
 * film.
 */
import { sampleFilm } from '../data/films';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { html } from '../web/html';
import { page } from '../web/page';

const pageKeys = ['pageNo', 'pageSize'];
const day = 24 * 60 * 60 * 1000;

/** When a task starts that takes so long: ahead, a moment ago or long past, as its status says. */
const startOf = (status: number, createTime: number, duration: number) =>
  status === 1 ? Date.now() + 3 * day
  : status === 2 ? Date.now() - 2 * day
  : createTime - duration;

/** What the platform asks of doctors beside their patients. The tasks themselves are web pages. */
export function marketing(hospital: Hospital): void {
  const { api, data } = hospital;
  const { questionnaires, quizzes, contests, collections, meetings, closedMeetings } = data.marketing;

  const find = (id: unknown) => {
    // Questionnaire ids are strings and compared as they come, unlike the numeric ids of the other
    // tasks.
    const questionnaire = questionnaires.find((one) => one.id === id);
    if (!questionnaire) throw new Refusal(1, '问卷不存在');
    return questionnaire;
  };
  const formUrl = (id: string) => `${hospital.url}/wx/questionnaire/fill?id=${id}`;
  const taskUrl = (kind: string, id: number) => `${hospital.url}/wx/task/${kind}?id=${id}`;
  const photoOf = ({ photo }: { photo: string }) => `${hospital.url}/photos/${photo}.svg`;
  // Keeps what has the searched text anywhere in its name, respecting letter case. An empty search
  // matches every name and so gives the whole list.
  const named = <T extends { name: string }>(all: T[], { values }: Call) => all.filter(({ name }) => name.includes(String(values.name)));

  api.get('questionnaire/saasTaskList', {}, () => data.marketing.tabs);

  api.get('questionnaire/list', { keys: [...pageKeys, 'activeName'] }, ({ values, doctor }) => {
    const found = questionnaires.filter(({ activeName }) => activeName.includes(String(values.activeName)));
    // Cut first and counted afterwards, so submissions are searched only for the entries on this
    // page, while total still covers everything found.
    const { total, data: shown } = cutPage(found, values);
    const withCounts = shown.map((one) => ({
      ...one,
      formUrl: formUrl(one.id),
      totalCommitCount: data.marketing.submissions.filter(({ activeId }) => activeId === one.id).length,
      alreadyCommitCount: data.marketing.submissionsOf(doctor.id, one.id).length,
    }));
    return { total, data: withCounts };
  });
  // find() refuses an unknown questionnaire before canSubmit() is asked about it.
  api.post('questionnaire/checkSubmit', { keys: ['activeId'] }, ({ values, doctor }) =>
    data.marketing.canSubmit(find(values.activeId), doctor.id),
  );

  api.get('questionnaire/myList', {}, ({ doctor }) => {
    // The doctor's submissions are counted for each questionnaire before filtering, because the
    // count decides whether it stays: one that he never answered drops out.
    const own = questionnaires
      .map(({ id, activeName, status, createTime: startTime }) => {
        const submitNum = data.marketing.submissionsOf(doctor.id, id).length;
        return { id, activeName, status, startTime, submitNum, formUrl: formUrl(id) };
      })
      .filter(({ submitNum }) => submitNum > 0);
    return { total: own.length, data: own };
  });
  api.get('questionnaire/personQaSubmitList', { keys: [...pageKeys, 'activeId'] }, ({ values, doctor }) => {
    const { id, activeName } = find(values.activeId);
    const own = data.marketing.submissionsOf(doctor.id, id).map((submission) => ({
      ...{ id: submission.id, qaSubmitName: activeName, submitTime: submission.submitTime },
      middleDetailId: submission.id,
      middleFormId: id,
    }));
    // Sorted before cutting; otherwise the newest submissions could land on a later page.
    // toSorted() leaves the list it is called on as it was.
    return cutPage(own.toSorted((a, b) => b.submitTime - a.submitTime), values);
  });

  api.get('xsdt/list', { keys: pageKeys }, ({ values }) => {
    // A quiz lasts seven days. With status 1 it starts in three days and ends in ten; with status
    // 2 it began two days ago and ends in five; otherwise it ended at createTime. In the first two
    // cases the times move along with the clock from request to request.
    const all = quizzes.map(({ id, name: examPageName, status, createTime, photo }) => ({
      ...{ id, examPageName, status, createTime },
      startTime: startOf(status, createTime, 7 * day),
      endTime: startOf(status, createTime, 7 * day) + 7 * day,
      imgUrl: photoOf({ photo }),
      redirectSaasUrl: taskUrl('quiz', id),
    }));
    return cutPage(all, values);
  });
  api.get('zsjs/list', { keys: pageKeys }, ({ values }) => {
    const all = contests.map(({ id, name: examPaperName, status, createTime, photo }) => ({
      ...{ id, examPaperName, status, createTime },
      imgUrl: photoOf({ photo }),
      redirectSaasUrl: taskUrl('contest', id),
    }));
    return cutPage(all, values);
  });
  api.get('collect/list', { keys: [...pageKeys, 'name'] }, (call) => {
    // Ids go out as text here, while quizzes and contests send numbers. With sixty days, status 1
    // ends 63 days from now and status 2 ends in 58.
    const found = named(collections, call).map(({ id, name, status: states, createTime, photo }) => ({
      ...{ id: String(id), name, states, createTime },
      beginTime: startOf(states, createTime, 60 * day),
      endTime: startOf(states, createTime, 60 * day) + 60 * day,
      backgroundPic: photoOf({ photo }),
      redirectSaasUrl: taskUrl('collection', id),
    }));
    return cutPage(found, call.values);
  });
  api.get('saas/meeting/list', { keys: [...pageKeys, 'name'] }, (call) => {
    // A closed meeting stays in the list and is only marked: isDeleted is looked up in
    // closedMeetings by the numeric id, before that becomes text.
    const found = named(meetings, call).map(({ id, name, createTime, photo }) => ({
      ...{ id: String(id), name, createTime, programType: 1 },
      isDeleted: closedMeetings.has(id) ? 1 : 0,
      coverUrl: photoOf({ photo }),
      redirectSaasUrl: `${hospital.url}/wx/meeting?id=${id}`,
    }));
    return cutPage(found, call.values);
  });
  hospital.app.get('/wx/meeting', ({ query }, response) => {
    // An unknown id doesn't fail. The default name, which says that there is no such meeting,
    // becomes the title and heading above the same film.
    const { name = '会议不存在' } = meetings.find(({ id }) => id === Number(query.id)) ?? {};
    response.send(page(name, html`<h1>${name}</h1><video src="${sampleFilm}" controls playsinline style="width: 100%"></video>`));
  });
}
