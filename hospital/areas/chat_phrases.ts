/*
 * Keeps a doctor's own phrases beside the shared system ones, posts a chosen phrase to a room and
 * masks sensitive words. A doctor's list is made from the starting phrases on first use and stored
 * at once, so adding and deleting change the same array that is listed later.
 */
import { newId } from '../data/ids';
import { doctor as byDoctor } from '../data/rooms';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const forSystem = 0;
const addedByDoctor = 11;
const longest = 50;

/** The doctor's ready-made phrases, and the filter that his texts pass. */
export function chatPhrases({ api, data }: Hospital): void {
  const { phrases, rooms } = data;
  const ownOf = (doctorId: number) => {
    const own = phrases.own.get(doctorId) ?? phrases.startWith();
    phrases.own.set(doctorId, own);
    return own;
  };

  api.post('phrase/list', { keys: ['type'] }, ({ doctor, values }) => {
    // Only the number 0 selects the system phrases; another value, even the string "0", gives the
    // doctor's own.
    const list = values.type === forSystem ? phrases.system : ownOf(doctor.id);
    return { total: list.length, data: list };
  });

  api.post('phrase/add', { keys: ['title'] }, ({ doctor, values }) => {
    const title = String(values.title);
    if (!title || title.length > longest) throw new Refusal(1, `常用语为 1 至 ${longest} 个字`);
    const own = ownOf(doctor.id);
    own.push({ id: newId(), title, type: addedByDoctor });
  });

  api.delete('phrase/delete', { keys: ['id'] }, ({ doctor, values }) => {
    const own = ownOf(doctor.id);
    const index = own.findIndex(({ id, type }) => id === values.id && type === addedByDoctor);
    // An unknown id and a phrase of another type both give -1. Without this refusal, splice would
    // take -1 as the last phrase and delete that.
    if (index < 0) throw new Refusal(1, '该常用语不能删除');
    own.splice(index, 1);
  });

  api.post('phrase/send', { keys: ['roomId', 'title'] }, ({ values }) => {
    rooms.post(Number(values.roomId), { messageType: 1, from: byDoctor, text: String(values.title) });
  });

  // Words are masked one after another with as many stars as they have characters, so the text
  // keeps its length. A word that overlaps one masked earlier no longer matches.
  api.post('common/sensitiveWord/filter', { keys: ['content'] }, ({ values }) =>
    phrases.sensitiveWords.reduce((text, word) => text.replaceAll(word, '*'.repeat(word.length)), String(values.content)),
  );
}
