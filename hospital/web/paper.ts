import { html, type Html } from './html';

interface Head {
  hospitalName: string;
  title: string;
  head: string[][];
}

const charactersPerLine = 27;

/** A text in lines that fit on the sheet at 18 px. */
export const wrap = (text: string): string[] => text.match(new RegExp(`.{1,${charactersPerLine}}`, 'gsu')) ?? [];

/** A sheet of the hospital's, 595 × 842, with its body between the lines at 204 and 770. */
export const drawPaper = ({ hospitalName, title, head }: Head, body: Html): Html =>
  html`<svg xmlns="http://www.w3.org/2000/svg" width="595" height="842" viewBox="0 0 595 842" font-family="sans-serif" font-size="15" fill="#333">
    <rect width="595" height="842" fill="#fff" />
    <g text-anchor="middle">
      <text x="298" y="56" font-size="24" font-weight="700">${hospitalName}</text>
      <text x="298" y="86" font-size="18">${title}</text>
    </g>
    ${head.map((row, y) => row.map((text, x) => html`<text x="${40 + x * 190}" y="${126 + y * 30}">${text}</text>`))}
    <path d="M40 204h515M40 770h515" stroke="#333" />
    ${body}
  </svg>`;
