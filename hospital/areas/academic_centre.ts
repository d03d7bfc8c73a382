/*
 * Offers articles and videos to doctors in two ways: the app gets one JSON answer with banners,
 * entries and topics, and the links in it lead to HTML pages that show a list or a single item.
 * The doctor's token travels in those links, since the pages know their reader by it. Both ways
 * work on the same data, so a like or comment posted on a page shows in the counts of the next
 * JSON answer.
 */
import express, { type Request } from 'express';
import { BookOpen, Clapperboard, GraduationCap, HeartPulse, Stethoscope } from 'lucide-static';
import { palette } from '../../src/ui_kit/images/draw';
import type { AcademicItem, AcademicTopic } from '../data/academicCentre';
import { sampleFilm } from '../data/films';
import type { Hospital } from '../Hospital';
import { Html, html } from '../web/html';
import { page } from '../web/page';

const webPages = '/patient/cms';
const covers = '/academic-covers/';

/**
 * The id modulo 5 picks from both lists: number 7 gets cyan and BookOpen, and so does number 12.
 */
const colors = [palette.green, palette.blue, palette.cyan, palette.violet, palette.orange];
const glyphs = [HeartPulse, Stethoscope, BookOpen, GraduationCap, Clapperboard];

/** A cover in the colour of its number, 16 to 9. */
function drawCover(id: number, title: string): string {
  // Strips the icon's outer svg tag and whatever stands before it, so that the bare shapes take
  // their stroke and scale from the group below.
  const shapes = new Html(glyphs[id % glyphs.length]!.replace(/^[^]*?<svg[^>]*>|<\/svg>\s*$/g, ''));
  // The title fills two rows of seven characters. One of 14 just fits; of 15, the second row shows
  // six and an ellipsis. When the picture is cropped, its top stays, where the title stands.
  return html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180" width="640" height="360" preserveAspectRatio="xMidYMin slice" font-family="sans-serif">
    <rect width="320" height="180" fill="${colors[id % colors.length]}" />
    <circle cx="270" cy="40" r="110" fill="#fff" fill-opacity=".12" />
    <g transform="translate(216 56) scale(3.2)" fill="none" stroke="#fff" stroke-width="1.500" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>
    <text x="20" y="36" fill="#fff" font-size="22" font-weight="700">${title.slice(0, 7)}</text>
    <text x="20" y="66" fill="#fff" font-size="22" font-weight="700">${title.length > 14 ? `${title.slice(7, 13)}…` : title.slice(7)}</text>
  </svg>`.source;
}

/** What doctors read and watch to stay up to date, in the app and on web pages of its own. */
export function academicCentre(hospital: Hospital): void {
  const { api, app, data } = hospital;
  const { banners, entries, topics } = data.academicCentre;
  // Goes one level deep, and once at the start: a topic added later would not be found by the
  // pages.
  const allTopics = topics.flatMap((topic) => [topic, ...topic.subTopics]);
  const items = allTopics.flatMap((topic) => topic.items);
  // A function, because hospital.url is still empty while the areas are opened and is set only
  // once the server listens.
  const coverOf = (id: number) => `${hospital.url}${covers}${id}.svg`;

  const itemBody = ({ id, title, author, tags, likes, comments }: AcademicItem) => ({
    ...{ id, title, author, cover: coverOf(id), tags: tags.join('|'), likeCount: likes.size, commentCount: comments.length },
  });
  const topicBody = ({ id, kind, name, items, subTopics }: AcademicTopic): object => ({
    ...{ id, name, type: kind === 'article' ? 1 : 2, subList: subTopics.map(topicBody) },
    [kind === 'article' ? 'articleList' : 'videoList']: items.map(itemBody),
  });
  // Having `items` is what tells a topic from an item. Each path already has a query, so callers
  // add the token with `&`.
  const pathOf = (target: AcademicItem | AcademicTopic) =>
    'items' in target ? `${webPages}/${target.kind}/list?parentId=${target.id}` : `${webPages}/${target.kind}/detail?id=${target.id}`;

  api.get('cms/queryCmsHomeInfo', {}, ({ doctor }) => {
    const signed = (target: AcademicItem | AcademicTopic) => `${hospital.url}${pathOf(target)}&token=${doctor.token}`;
    return {
      adResList: banners.map(({ title, opens }, index) => ({ id: index + 1, title, cover: coverOf(opens.id), redirectUrl: signed(opens) })),
      vajraResList: entries.map(({ name, opens }, index) => ({ id: index + 1, name, cover: coverOf(opens.id), redirectUrl: signed(opens) })),
      cmsTopicRespList: topics.map(topicBody),
    };
  });

  // parseInt reads 12 from "12.svg". Items are looked up before topics, so an item wins where both
  // have the same id; an unknown number goes on to the next handler.
  app.get(`${covers}:name`, ({ params }, response, next) => {
    const id = parseInt(params.name);
    const title = items.find((item) => item.id === id)?.title ?? allTopics.find((topic) => topic.id === id)?.name;
    if (!title) return next();
    response.type('svg').send(drawCover(id, title));
  });

  const valueOf = ({ query }: Request, key: string) => (query[key] as string | undefined) ?? '';
  // The check for an empty token matters: without it, an address with no token would match a
  // doctor who isn't signed in.
  const readerOf = (request: Request) => data.doctors.find(({ token }) => token && token === valueOf(request, 'token'));

  app.get(`${webPages}/:kind/list`, (request, response) => {
    const topic = allTopics.find(({ id }) => id === Number(valueOf(request, 'parentId')));
    if (!readerOf(request) || !topic) return void response.send(page('学术中心', html`<p class="card middle hint">内容不存在或登录已过期</p>`));
    const listed = [topic, ...topic.subTopics].flatMap((one) => one.items);
    const body = listed.map(
      (item) => html`<a class="item card" href="${pathOf(item)}&token=${valueOf(request, 'token')}"><h2>${item.title}</h2><small>${item.author}</small></a>`,
    );
    response.send(page(topic.name, html`<h1>${topic.name}</h1>${body}`));
  });

  app.use(webPages, express.urlencoded({ extended: false }));
  app
    .route(`${webPages}/:kind/detail`)
    .get((request, response) => {
      const item = items.find(({ id }) => id === Number(valueOf(request, 'id')));
      const reader = readerOf(request);
      if (!reader || !item) return void response.send(page('学术中心', html`<p class="card middle hint">内容不存在或登录已过期</p>`));
      response.send(page(item.title, showItem(item, item.likes.has(reader.id), request.originalUrl)));
    })
    .post((request, response) => {
      const item = items.find(({ id }) => id === Number(valueOf(request, 'id')));
      const reader = readerOf(request);
      const { comment } = request.body as { comment?: string };
      // The like button sends no `comment` key, and that alone marks a like. A blank comment
      // therefore changes nothing. For likes, `delete` gives false when the doctor wasn't among
      // them, and only then are they added, so each post flips the state.
      if (item && reader && comment?.trim()) item.comments.push({ name: reader.doctorName, text: comment.trim() });
      else if (item && reader && comment === undefined && !item.likes.delete(reader.id)) item.likes.add(reader.id);
      // After a 303 the browser fetches the same address with GET, so reloading the page doesn't
      // send the comment or like again.
      response.redirect(303, request.originalUrl);
    });
}

const showItem = ({ kind, title, author, text, likes, comments }: AcademicItem, isLiked: boolean, address: string): Html => html`
  <h1>${title}</h1>
  <p class="hint">${author}</p>
  <div class="card">
    ${kind === 'video' && html`<video src="${sampleFilm}" controls playsinline style="width: 100%"></video>`}
    <p>${text}</p>
    <form action="${address}"><button class="${isLiked ? '' : 'quiet'}">${isLiked ? '已赞' : '点赞'} ${likes.size}</button></form>
  </div>
  <div class="card">
    <h2>评论 ${comments.length}</h2>
    ${comments.map((comment) => html`<p><small>${comment.name}</small><br />${comment.text}</p>`)}
    <form action="${address}">
      <label>我的评论<textarea name="comment" rows="2" required></textarea></label>
      <button>发表</button>
    </form>
  </div>
  ${new Html(`<script>post('setTitle', { title: document.title });</script>`)}
`;
