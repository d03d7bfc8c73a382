/*
 * Serves the help topics of one type page by page, without their questions, and then the questions
 * of a single topic.
 */
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/** What doctors ask, by topic. */
export function help({ api, data }: Hospital): void {
  api.get('qa/menuList', { keys: ['pageNo', 'pageSize', 'type'] }, ({ values }) => {
    const { total, data: topics } = cutPage(data.helpTopics.filter(({ type }) => type === Number(values.type)), values);
    return { total, data: topics.map(({ id, name }) => ({ id, name, icon: '' })) };
  });

  api.get('qa/qaDetail', { keys: ['menuId'] }, ({ values }) => {
    // Number() lets an id sent as text match; one that isn't numeric becomes NaN and finds
    // nothing.
    const topic = data.helpTopics.find(({ id }) => id === Number(values.menuId));
    if (!topic) throw new Refusal(1, '内容不存在');
    return { total: topic.questions.length, data: topic.questions };
  });
}
