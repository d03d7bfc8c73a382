/*
 * Registers the article endpoints: searching, reading, writing, commenting, liking and sending to
 * patients. An article is found by its id through a lookup that refuses unknown ones, and editing
 * or deleting goes through a second lookup that also demands its creator. Articles are returned in
 * a converted form, with counts in place of likers and comments and with whole picture addresses.
 */
import { marker, type Article } from '../data/articles';
import { newId } from '../data/ids';
import { doctor as fromDoctor } from '../data/rooms';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const articleKeys = ['content', 'imgUrl', 'open', 'tags', 'title'];

/** Articles that doctors write for patients and send them. */
export function articles(hospital: Hospital): void {
  const { api, data } = hospital;

  // Number lets an id from a query string match the numeric ones in the store. Text that is no
  // number becomes NaN, which equals nothing, and so ends in the refusal.
  const find = (id: unknown): Article => {
    const article = data.articles.find((one) => one.id === Number(id));
    if (!article) throw new Refusal(1, '文章不存在');
    return article;
  };
  const findOwn = ({ doctor, values }: Call): Article => {
    const article = find(values.id);
    if (article.creatorId !== doctor.id) throw new Refusal(1, '只能修改自己的文章');
    return article;
  };
  // The likers, the comments and the patients' likes are taken out of the rest, so only their
  // counts reach the response. With 30 likes from patients and 2 doctors in likedBy, likeCount is
  // 32. An author who can't be found leaves the name and hospital undefined.
  const shown = (article: Article, { doctor }: Call) => {
    const { patientLikes, likedBy, comments, content, imgUrl, ...rest } = article;
    const author = data.doctors.find(({ id }) => id === article.creatorId);
    return {
      ...rest,
      author: author?.doctorName,
      hospitalName: author?.hospitalName,
      content: content.replaceAll('src="/', `src="${hospital.url}/`),
      imgUrl: hospital.whole(imgUrl),
      isLike: likedBy.has(doctor.id),
      likeCount: patientLikes + likedBy.size,
      commentCount: comments.length,
    };
  };
  const search = (call: Call, isListed: (article: Article) => boolean) => {
    const title = (call.values.title as string | undefined) ?? '';
    const found = data.articles.filter((article) => isListed(article) && article.title.includes(title));
    // Sorting makes a copy, so the stored articles keep their order. Paging comes last, because a
    // page is a slice of the filtered and sorted result.
    const newestFirst = found.toSorted((a, b) => b.createdTime - a.createdTime);
    return cutPage(newestFirst.map((article) => shown(article, call)), call.values);
  };
  /** What a doctor has sent, once it is fit to be read. */
  const read = ({ values }: Call) => {
    const [title, content, tags] = [String(values.title), String(values.content), String(values.tags)];
    if (title.length < 5) throw new Refusal(1, '标题不少于5个字');
    if (!tags) throw new Refusal(1, '请选择标签');
    // The text must end with the marker, and a double-quoted src must begin with http: or https:,
    // so src="/a.png" is refused. Texts that a doctor loads for editing pass this test because
    // their root paths were made whole when they were shown.
    if (!content.endsWith(marker) || /src="(?!https?:)/.test(content)) throw new Refusal(1, '文章内容有误');
    return { title, content, tags, imgUrl: String(values.imgUrl), open: Number(values.open) };
  };

  api.get('cms/queryEduList', { keys: ['pageNo', 'pageSize'] }, (call) =>
    search(call, ({ open, creatorId }) => open === 1 || creatorId === call.doctor.id),
  );
  api.get('cms/queryMyEduList', { keys: ['pageNo', 'pageSize'] }, (call) =>
    search(call, ({ creatorId }) => creatorId === call.doctor.id),
  );

  api.get('cms/getEduDetail', { keys: ['id'] }, (call) => {
    const article = find(call.values.id);
    // Counted before the article is converted, so the response already includes this view.
    article.watchCount++;
    return shown(article, call);
  });

  api.post('cms/addEdu', { keys: articleKeys }, (call) => {
    data.articles.push({
      ...read(call),
      id: newId(),
      tenantId: call.doctor.tenantId,
      creatorId: call.doctor.id,
      createdTime: Date.now(),
      ...{ watchCount: 0, shareCount: 0, patientLikes: 0 },
      likedBy: new Set(),
      comments: [],
    });
  });
  // Ownership and the new values are both checked before Object.assign runs, so either refusal
  // leaves the article unchanged. The void keeps the merged article from becoming the handler's
  // result.
  api.post('cms/updateEdu', { keys: ['id', ...articleKeys] }, (call) => void Object.assign(findOwn(call), read(call)));
  // The lookup returns the stored object itself or throws, so indexOf can't give -1 here, which
  // would make splice remove the last article.
  api.post('cms/delEdu', { keys: ['id'] }, (call) => void data.articles.splice(data.articles.indexOf(findOwn(call)), 1));

  api.get('cms/queryCommentList', { keys: ['eduId', 'pageNo', 'pageSize'] }, ({ values }) => {
    const newestFirst = find(values.eduId).comments.toSorted((a, b) => b.createdTime - a.createdTime);
    return cutPage(newestFirst, values);
  });
  api.post('cms/doComment', { keys: ['eduId', 'content'] }, ({ values, doctor }) => {
    const { doctorName: accountName, technicalName, avatar } = doctor;
    find(values.eduId).comments.push({ accountName, technicalName, avatar, content: String(values.content), createdTime: Date.now() });
  });
  api.post('cms/doLike', { keys: ['eduId', 'type'] }, ({ values, doctor }) => {
    const { likedBy } = find(values.eduId);
    // The set keeps one entry per doctor, so liking twice counts once. A type other than the
    // number 1 takes the like back, and doing so without a like changes nothing.
    if (values.type === 1) likedBy.add(doctor.id);
    else likedBy.delete(doctor.id);
  });

  // The patient finds the article in the newest of his chats with this doctor.
  api.post('cms/sendEduMsg', { keys: ['eduId', 'patientReqList'] }, ({ values, doctor }) => {
    const { id: eduId, title, imgUrl } = find(values.eduId);
    const own = new Set(data.patients.of(doctor.id).map(({ patientId }) => patientId));
    const patientIds = (values.patientReqList as { patientId: number }[]).map(({ patientId }) => patientId);
    // All patients are checked before the first message goes out, so one id that isn't the
    // doctor's refuses the whole request and nobody gets the article.
    if (patientIds.length === 0 || !patientIds.every((id) => own.has(id))) throw new Refusal(1, '患者不存在');
    for (const patientId of patientIds) {
      const orders = data.orders.filter((order) => order.patientId === patientId && order.doctorAccountId === doctor.id);
      // With no orders the array is empty and newest is undefined; that patient gets no message
      // and the loop goes on.
      const [newest] = orders.toSorted((a, b) => b.createTime - a.createTime);
      if (newest) data.rooms.post(newest.roomId, { messageType: 801, from: fromDoctor, eduId, title, imgUrl: hospital.whole(imgUrl) });
    }
    find(eduId).shareCount += patientIds.length;
  });
}
