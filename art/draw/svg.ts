/** Small pieces of SVG, as text. */

/** A repeatable source of chance: the same seed draws the same picture on every machine. */
export function random(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** The colour at `t` (0 to 1) between two. */
export function mix(from: string, to: string, t: number): string {
  const parts = [1, 3, 5].map(i => {
    const a = Number.parseInt(from.slice(i, i + 2), 16);
    const b = Number.parseInt(to.slice(i, i + 2), 16);
    return Math.round(a + (b - a) * t)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${parts.join('')}`;
}

export const path = (d: string, fill: string, more = ''): string => `<path d="${d}" fill="${fill}" ${more}/>`;
export const rect = (x: number, y: number, w: number, h: number, fill: string, more = ''): string =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${fill}" ${more}/>`;
export const circle = (x: number, y: number, r: number, fill: string, more = ''): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
export const line = (d: string, colour: string, width: number, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" ${more}/>`;

export type Point = [x: number, y: number];
const short = (n: number): number => Math.round(n * 10) / 10;
const trace = (points: Point[]): string => `M${points.map(([x, y]) => `${short(x)},${short(y)}`).join('L')}`;
export const polygon = (points: Point[], fill: string, more = ''): string => path(`${trace(points)}Z`, fill, more);
export const polyline = (points: Point[], colour: string, width: number, more = ''): string =>
  line(trace(points), colour, width, more);

export const group = (transform: string, body: string, more = ''): string =>
  `<g transform="${transform}" ${more}>${body}</g>`;
export const at = (x: number, y: number, body: string): string => group(`translate(${x},${y})`, body);
export const faded = (opacity: number, body: string): string => `<g opacity="${opacity}">${body}</g>`;

/** Offset, colour, opacity. */
export type Stop = [offset: number, colour: string, opacity?: number];
const stops = (list: Stop[]) =>
  list.map(([at, colour, a = 1]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="${a}"/>`).join('');

/** Evenly spaced stops. */
export const even = (colours: string[]): Stop[] => colours.map((c, i) => [i / (colours.length - 1), c]);

/** A gradient's definition, named by a given id. */
export const down = (id: string, list: Stop[]): string =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops(list)}</linearGradient>`;
export const radial = (id: string, list: Stop[]): string =>
  `<radialGradient id="${id}">${stops(list)}</radialGradient>`;
/** A linear gradient between two points of the drawing instead of the painted shape's box. */
export const between = (id: string, [x1, y1, x2, y2]: number[], list: Stop[]): string =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(list)}</linearGradient>`;
export const use = (id: string): string => `url(#${id})`;

/** The house shape: top left and bottom right corner cut, the other two barely rounded. */
export const cut = (x: number, y: number, w: number, h: number, k = 12, r = 4): string =>
  `M${x + k},${y}H${x + w - r}Q${x + w},${y} ${x + w},${y + r}V${y + h - k}L${x + w - k},${y + h}` +
  `H${x + r}Q${x},${y + h} ${x},${y + h - r}V${y + k}Z`;
/** The shape of banner tabs: neighbours interlock. */
export const slant = (x: number, y: number, w: number, h: number, s = 18): string =>
  `M${x + s},${y}H${x + w}L${x + w - s},${y + h}H${x}Z`;
