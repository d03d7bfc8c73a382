/*
 * Wraps content in a complete HTML page with shared styles and a script that connects it to the
 * app. The script's `post` uses a channel object on `window` if there is one, and otherwise sends
 * a message to the parent frame, addressed to that frame's origin. Inside a frame it cancels
 * navigation to other documents and reports the address instead. A submitted form is fetched,
 * redirects included, and the final address is then opened, which in a frame becomes such a report
 * too; if the answer is an error, the page stays as it is.
 */
import { Html, html } from './html';

/**
 * Has to be `Html`, or the quotes around the font names would be escaped and break the rules.
 * `[hidden]` needs `!important` because classes such as `.row` set `display` themselves and would
 * show the element again.
 */
const style = new Html(`<style>
* { box-sizing: border-box; }
[hidden] { display: none !important; }
body { margin: 0; padding: 16px; background: #f5f5f5; color: #333; font: 15px/1.6 system-ui, 'PingFang SC', 'Noto Sans CJK SC', sans-serif; }
h1 { margin: 4px 0 12px; font-size: 20px; }
h2 { margin: 0 0 8px; font-size: 16px; }
p { margin: 0 0 10px; }
small, .hint { color: #999; font-size: 13px; }
.card { margin-bottom: 12px; padding: 16px; border-radius: 10px; background: #fff; }
.row { display: flex; justify-content: space-between; gap: 16px; padding: 8px 0; }
.row + .row { border-top: 1px solid #eee; }
.row span:first-child { color: #666; white-space: nowrap; }
.row span:last-child { text-align: right; }
button { display: block; width: 100%; height: 46px; margin-top: 12px; border: 0; border-radius: 23px; background: #1ab370; color: #fff; font-family: inherit; font-size: 16px; font-weight: 500; line-height: 46px; }
.quiet { border: 1px solid #e5e5e5; background: #fff; color: #666; line-height: 44px; }
.item { display: block; color: inherit; text-decoration: none; }
.seal { padding: 18px; border: 1px dashed #1ab370; border-radius: 8px; color: #1ab370; font: 30px/1.3 'Kaiti SC', STKaiti, KaiTi, serif; text-align: center; }
.mark { display: flex; align-items: center; justify-content: center; width: 72px; height: 72px; margin: 48px auto 16px; border-radius: 50%; background: #1ab370; }
.mark.bad { background: #ff8200; }
.middle { text-align: center; }
.face { display: block; width: 200px; height: 200px; margin: 24px auto; border: 4px solid #1ab370; border-radius: 50%; background: #e0fff2; }
label, fieldset { display: block; margin: 0 0 14px; padding: 0; border: 0; }
legend { padding: 0; }
fieldset label { display: inline-block; margin: 6px 20px 0 0; }
input:not([type=radio]), textarea { display: block; width: 100%; margin-top: 6px; padding: 10px 12px; border: 1px solid #e5e5e5; border-radius: 8px; font: inherit; }
input[type=radio] { accent-color: #1ab370; }
</style>`);

/**
 * Pages run in the app's web view. On a phone it sees by itself where they go and gives them its channels; in a browser
 * they stand in a frame and report both, to the app that shows them and to nobody else. Forms are sent in the background,
 * so that only their result is an address to go to.
 */
const script = new Html(`<script>
const app = location.ancestorOrigins?.[0] ?? location.origin;
const tell = (message) => parent !== window && parent.postMessage(message, app);

function post(channel, value) {
  const message = typeof value === 'string' ? value : JSON.stringify(value);
  if (window[channel]?.postMessage) window[channel].postMessage(message);
  else tell({ method: 'javascriptChannelMessage', channel, message });
}

tell({ method: 'arrived', url: location.href });
if (parent !== window) {
  window.navigation?.addEventListener('navigate', (event) => {
    const goesElsewhere = ['push', 'replace'].includes(event.navigationType) && !event.destination.sameDocument;
    if (!event.cancelable || !goesElsewhere) return;
    event.preventDefault();
    tell({ method: 'navigationRequest', url: event.destination.url, replaces: event.navigationType === 'replace' });
  });
}
addEventListener('submit', async (event) => {
  event.preventDefault();
  const body = new URLSearchParams(new FormData(event.target, event.submitter));
  const answer = await fetch(event.target.action, { method: 'POST', body });
  if (answer.ok) location.href = answer.url;
});
</script>`);

/** A web page of the hospital's. */
export function page(title: string, body: Html): string {
  // The title is escaped, while style, script and body pass through as `Html`. The script stands
  // in the head and so runs before the body is parsed: it must not look for elements at once, but
  // its functions are there for any script in the body. Its submit listener sits on the window, so
  // it also catches forms that appear later.
  return html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${style} ${script}
      </head>
      <body>
        ${body}
      </body>
    </html>`.source;
}

/**
 * Only a missing value becomes a dash; 0 and an empty string are shown as they are. The result is
 * `Html`, so a list of rows can go straight into a template and is joined without commas.
 */
export const row = (label: string, value: string | number | undefined) =>
  html`<div class="row"><span>${label}</span><span>${value ?? '—'}</span></div>`;

/**
 * Both signs are drawn for the 36 by 36 box in `result` and have no colour of their own: they rely
 * on its white stroke and on `fill="none"`, without which the tick would be a filled triangle.
 */
const tick = new Html('<path d="M9 19l7 7 12-14" />');
/**
 * The last stroke is only 0.1 long; the round line caps of the `svg` turn it into the dot.
 */
const bang = new Html('<path d="M18 9v12M18 27v.1" />');

/** How something ended, in the middle of the page. */
export const result = (isGood: boolean, title: string, text: string) => html`
  <div class="mark ${isGood ? '' : 'bad'}">
    <svg width="36" height="36" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">
      ${isGood ? tick : bang}
    </svg>
  </div>
  <h1 class="middle">${title}</h1>
  <p class="middle hint">${text}</p>
`;
