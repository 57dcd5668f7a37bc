import { icon } from './icons';
import * as m from './materials';
import { type Draw, type Look, one, three } from './picture';
import { at, circle, cut, faded, group, line, path, rect } from './svg';
import { colour, type Ink } from './tokens';

/** Looks to choose from in the picture tables. */

export const plain = (fill: string, opacity = 1): Look =>
  one(({ w, h }) => rect(0, 0, w, h, fill, `opacity="${opacity}"`));
export const plate = (tone: m.Tone = 'steel', k = 12): Look => one(({ w, h }) => m.plate(w, h, { tone, k }));
export const frame = (): Look => one(({ w, h }) => m.frame(w, h));
export const inset = (k = 8): Look => one(({ w, h }) => m.inset(0, 0, w, h, k));
/** A plate that is chosen or speaks up: an amber line inside its edge. */
export const lined = (tone: m.Tone = 'deep', k = 12, width = 2): Look =>
  one(
    ({ w, h }) =>
      m.plate(w, h, { tone, k }) +
      path(cut(3, 3, w - 6, h - 6, k - 1, 3), 'none', `stroke="${colour.accent}" stroke-width="${width}"`),
  );
/** Nothing but an edge. */
export const hollow = (stroke = colour.edge, width = 2, k = 12): Look =>
  one(({ w, h }) => {
    const d = width / 2 + 1;
    const shape = cut(d, d, w - 2 * d, h - 2 * d, k, 4);
    return (
      path(shape, 'none', `stroke="${colour.void}" stroke-width="${width + 2}"`) +
      path(shape, 'none', `stroke="${stroke}" stroke-width="${width}"`)
    );
  });

export const button = (tone: m.Tone = 'steel', k = 10): Look =>
  three(({ w, h, band }) => m.pressable(w, h, tone, band, k));

/** A square button that says with a picture what it does. */
export const sign = (draw: (size: number) => string, tone: m.Tone = 'steel', share = 0.7): Look =>
  three(({ w, h, band }) => {
    const size = Math.min(w, h) * share;
    const picture = at((w - size) / 2, (h - size) / 2 - 1, draw(size));
    return m.pressable(w, h, tone, band, Math.min(12, h / 5)) + (band === m.PRESSED ? faded(0.75, picture) : picture);
  });
export const iconSign = (name: string, ink: Ink = 'bone', tone: m.Tone = 'steel', share = 0.7): Look =>
  sign(size => icon(0, 0, size, name, ink), tone, share);

/** Thick strokes with a dark contour: crosses, ticks, arrows. Points in a field of 100 x 100. */
export const stroked =
  (d: string, stroke = colour.title, width = 17) =>
  (size: number) =>
    group(
      `scale(${size / 100})`,
      line(d, colour.contour, width + 14, 'stroke-linecap="square"') +
        line(d, stroke, width, 'stroke-linecap="square"'),
    );
export const CROSS = 'M26,26L74,74M74,26L26,74';
export const TICK = 'M20,54L41,75L82,28';
export const PLUS = 'M50,20V80M20,50H80';
export const MINUS = 'M20,50H80';
export const FOLD = 'M18,34L50,66L82,34';
export const UNFOLD = 'M18,66L50,34L82,66';

/** An icon alone, as large as its place. */
export const mark = (name: string, ink: Ink = 'bone', contour = 26): Look =>
  one(({ w, h }) => {
    const size = Math.min(w, h);
    return icon((w - size) / 2, (h - size) / 2, size, name, ink, { contour });
  });
export const strokeMark = (d: string, stroke: string, width = 17): Look =>
  one(({ w, h }) => {
    const size = Math.min(w, h);
    return at((w - size) / 2, (h - size) / 2, stroked(d, stroke, width)(size));
  });

export const dialogTab = (): Look =>
  three(({ w, h, band }) =>
    band === m.SELECTED
      ? m.plate(w, h, { k: 10 }) + rect(8, h - 8, w - 24, 4, colour.accent)
      : m.plate(w, h, { tone: 'deep', k: 10 }) + m.state(w, h, band),
  );
export const sideTab = (): Look =>
  three(({ w, h, band }) =>
    band === m.SELECTED
      ? m.plate(w, h, { k: 12 }) + rect(w - 8, 10, 4, h - 26, colour.accent)
      : m.plate(w, h, { tone: 'deep', k: 12 }) + m.state(w, h, band, 12),
  );
export const bannerTab = (): Look =>
  three(
    ({ w, h, band }) =>
      m.bannerTab(w, h, band === m.SELECTED) +
      (band === m.PRESSED ? path(`M18,0H${w}L${w - 18},${h}H0Z`, '#000000', 'opacity=".38"') : ''),
  );

export const track = (): Look => one(({ w, h }) => m.track(w, h));
export const bar = (fill: string): Look => one(({ w, h }) => m.filling(w, h, fill));
/** The grip of a scroll bar. */
export const grip = (): Look =>
  one(({ w, h }) => rect(0, 0, w, h, colour.void, 'rx="2"') + rect(1, 1, w - 2, h - 2, colour.edge, 'rx="1.5"'));

export const checkBox =
  (on = false): Draw =>
  ({ w }) =>
    group(
      `scale(${w / 34})`,
      m.inset(1, 1, 32, 32, 7) +
        path(cut(1, 1, 32, 32, 7, 3), 'none', `stroke="${colour.edge}" stroke-width="1.5"`) +
        (on ? line('M8,17l7,8L27,8', colour.accent, 5) : ''),
    );

export const disc = (tone: m.Tone, ring = ''): Look => one(({ w }) => m.disc(w, tone, ring));
export const ring = (stroke: string, width = 5): Look =>
  one(
    ({ w }) =>
      circle(w / 2, w / 2, w / 2 - width / 2 - 1, 'none', `stroke="${colour.void}" stroke-width="${width + 2}"`) +
      circle(w / 2, w / 2, w / 2 - width / 2 - 1, 'none', `stroke="${stroke}" stroke-width="${width}"`),
  );

/** Names of places and things lie on a deep strip. */
export const strip = (tone: m.Tone = 'deep', k = 8): Look => one(({ w, h }) => m.plate(w, h, { tone, k, lip: 1 }));
export const slantedStrip = (fill: string, light: string): Look =>
  one(
    ({ w, h }) =>
      path(`M0,0H${w}L${w - 16},${h}H0Z`, colour.void) +
      path(`M0,2H${w - 4}L${w - 18},${h - 2}H0Z`, fill) +
      path(`M0,2H${w - 4}L${w - 5},6H0Z`, light),
  );
