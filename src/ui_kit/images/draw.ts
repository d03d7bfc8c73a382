/** A picture that is drawn when it is first shown: returns its SVG text. */
export type Drawing = () => string;
export type Drawings = Record<string, Drawing>;

export const palette = {
  green: '#1AB370',
  orange: '#FF8200',
  amber: '#FAAD14',
  blue: '#1890FF',
  red: '#FF4D4F',
  violet: '#7B6CF0',
  cyan: '#13B5C4',
  white: '#FFFFFF',
  ink: '#333333',
  slate: '#666666',
  grey: '#999999',
  silver: '#C8CCD0',
  line: '#E5E5E5',
};

/** The inner shapes of a lucide icon, which stand on a 24 × 24 grid. */
const shapesOf = (glyph: string) => glyph.slice(glyph.indexOf('>', glyph.indexOf('<svg')) + 1, glyph.lastIndexOf('</svg>'));

export const svg = (width: number, height: number, content: string, viewBox = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}">${content}</svg>`;

interface Stroke {
  /** Line width on the 24 × 24 grid. */
  weight?: number;
  /** Clockwise, in degrees. */
  turn?: number;
  fill?: string;
}

const line = (glyph: string, color: string, { weight = 1.8, turn = 0, fill = 'none' }: Stroke = {}) =>
  `<g fill="${fill}" stroke="${color}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round" transform="rotate(${turn} 12 12)">${shapesOf(glyph)}</g>`;

const centred = (glyph: string, color: string, size: number, share: number, stroke?: Stroke) => {
  const inset = (size * (1 - share)) / 2;
  return `<g transform="translate(${inset} ${inset}) scale(${(size * share) / 24})">${line(glyph, color, stroke)}</g>`;
};

/** A line icon. */
export const icon = (glyph: string, color: string, size = 24, stroke?: Stroke): Drawing => () =>
  svg(size, size, line(glyph, color, stroke), '0 0 24 24');

/** A line icon whose shapes carry a light tint of the line's colour: the selected state. */
export const tinted = (glyph: string, color: string, size = 24): Drawing => icon(glyph, color, size, { fill: `${color}33` });

/** A white icon on a rounded square of full colour: the entry to a service. */
export const tile = (glyph: string, color: string, size = 40): Drawing => () =>
  svg(size, size,
    `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".28"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs>` +
    `<rect width="${size}" height="${size}" rx="${size * 0.3}" fill="${color}"/><rect width="${size}" height="${size}" rx="${size * 0.3}" fill="url(#g)"/>` +
    centred(glyph, '#fff', size, 0.6));

/** A coloured icon on a rounded square in a light tint of its colour. */
export const softTile = (glyph: string, color: string, size = 40): Drawing => () =>
  svg(size, size, `<rect width="${size}" height="${size}" rx="${size * 0.3}" fill="${color}" fill-opacity=".12"/>${centred(glyph, color, size, 0.58)}`);

/** A white icon on a full disc: a state, or a small control that must stand out. */
export const disc = (glyph: string, color: string, size = 24, share = 0.62, stroke: Stroke = { weight: 2.6 }): Drawing => () =>
  svg(size, size, `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>${centred(glyph, '#fff', size, share, stroke)}`);

/** Latin first, so that digits look alike on every phone. */
const fonts = 'Helvetica Neue,Arial,PingFang SC,Noto Sans CJK SC,Microsoft YaHei,sans-serif';

export const text = (content: string, x: number, y: number, size: number, color: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="${fonts}" font-size="${size}" font-weight="700" fill="${color}" text-anchor="middle" ${more}>${content}</text>`;
