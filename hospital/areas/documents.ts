/*
 * Turns the address of an attachment into a preview for phones. The preview endpoint only returns
 * addresses; two further routes then draw the pages and the web page around them from the name in
 * the query, without opening the attachment. Papers from this host are the exception, as their own
 * picture is used.
 */
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { html } from '../web/html';
import { page } from '../web/page';

/**
 * The picture list, the web page and the footer of each page all follow this number.
 */
const pagesPerDocument = 2;

const pageNumbers = Array.from({ length: pagesPerDocument }, (_, index) => index + 1);
const pictureOf = (number: number, name: string) => `/documents/${number}.svg?name=${encodeURIComponent(name)}`;

/** Documents as the server shows them to phones: one picture of each page, and a web page with all of them. */
export function documents({ api, app, data }: Hospital): void {
  api.get('reportInterpretation/attachmentPreview', { keys: ['attachmentUrl'] }, ({ values, request }) => {
    const attachment = String(values.attachmentUrl);
    const name = attachment.split('/').at(-1) ?? '';
    const address = `http://${request.get('host')}`;
    // The URL constructor throws on a relative address, so the attachment must come with its
    // scheme and host.
    const { pathname } = new URL(attachment);
    // Only paths under /storage/ are looked up, by the decoded rest of the path:
    // /storage/a%20b.pdf is sought as "a b.pdf". Other attachments count as present.
    const isLost = pathname.startsWith('/storage/') && !data.storage.objects.has(decodeURIComponent(pathname.slice('/storage/'.length)));
    if (isLost) throw new Refusal(1, '附件不存在');
    const isPaper = attachment.startsWith(`${address}/papers/`);
    return {
      html: `${address}/documents/view?name=${encodeURIComponent(name)}`,
      imgs: isPaper ? [attachment.replace(/pdf$/, 'png')] : pageNumbers.map((number) => address + pictureOf(number, name)),
    };
  });

  app.get('/documents/view', ({ query }, response) => {
    const name = query.name as string;
    const pictures = pageNumbers.map((number) => html`<img src="${pictureOf(number, name)}" alt="" style="width: 100%" />`);
    response.send(page(name, html`${pictures}`));
  });

  app.get('/documents/:page.svg', (request, response) => {
    response.type('svg').send(drawPage(Number(request.params.page), request.query.name as string));
  });
}

/**
 * Draws a sheet with the title, 18 grey bars and a footer. The widths come from a formula, so a
 * page looks the same each time: on page 1 the bar with index 2 has 165 % 80 = 5 added, which
 * makes 425. They stay between 420 and 499.
 */
function drawPage(page: number, name: string): string {
  // The title becomes text inside the SVG, where these characters would be read as markup and
  // could break the picture.
  const title = name.replace(/[&<>]/g, '');
  const lines = Array.from({ length: 18 }, (_, line) => {
    const width = 420 + ((line * 67 + page * 31) % 80);
    return `<rect x="48" y="${130 + line * 34}" width="${width}" height="8" rx="4" fill="#e3e7ea"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="595" height="842" viewBox="0 0 595 842" font-family="sans-serif" text-anchor="middle">
    <rect width="595" height="842" fill="#fff"/>
    <text x="298" y="76" font-size="24" fill="#333">${title}</text>
    ${lines.join('')}
    <text x="298" y="806" font-size="14" fill="#999">第${page}页，共${pagesPerDocument}页</text>
  </svg>`;
}
