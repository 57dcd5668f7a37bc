import { one, type Row } from '../draw/picture';
import { at, circle, faded, path, rect } from '../draw/svg';

/** Short animations: the pictures of a row are the frames in their order. */

/** Animations are shown this many times larger than they are drawn. */
export const EFFECT_SCALE = 4;

/** A blow: a flash that bursts into splinters. Figures stand at the middle of the picture, so it strikes above that. */
const blow = one(({ w, index }) => {
  const inner = [0, 1, 5, 9, 12][index];
  const outer = [9, 14.5, 15.5, 16, 16][index];
  const colour = ['#fff3cf', '#ffdf8a', '#f9c33a', '#f2a900', '#d8782e'][index];
  const splinters = Array.from({ length: 9 }, (_, i) => {
    const long = i % 2 ? 0.72 : 1;
    const half = [3.4, 4.2, 2.6, 1.7, 1][index];
    const [from, widest, to] = [inner * long, (inner + (outer - inner) * 0.35) * long, outer * long];
    const d = `M${from},0L${widest},${-half}L${to},0L${widest},${half}z`;
    return path(d, colour, `transform="rotate(${i * 40 - 72})" stroke="#2a1508" stroke-width=".7"`);
  });
  const flash = index < 3 ? circle(0, 0, [6, 6.5, 3][index], '#ffffff') : '';
  return faded([1, 1, 1, 0.9, 0.6][index], at(w / 2, 16, splinters.join('') + flash));
});

/** Healing: crosses rise, the small ones faster, and fade. */
const healing = one(({ w, h, index }) => {
  const cross = (x: number, y: number, s: number) => {
    const bars = (grown: number, colour: string) => {
      const [long, wide] = [s + grown, s / 3 + grown];
      return (
        rect(x - long, y - wide, long * 2, wide * 2, colour) + rect(x - wide, y - long, wide * 2, long * 2, colour)
      );
    };
    return bars(0.8, '#16300f') + bars(0, '#6fc04e') + rect(x - s / 3, y - s, (s * 2) / 3, s * 0.5, '#b5ec9a');
  };
  const rising = [
    [0.2, 0.74, 5],
    [0.72, 0.88, 8],
    [0.46, 0.62, 6],
    [0.34, 0.92, 4],
    [0.84, 0.58, 4],
  ].map(([x, y, s]) => cross(w * x, h * (y - (index / 5) * (0.62 - s * 0.03)), s));
  return faded([0.7, 1, 1, 0.9, 0.6, 0.25][index], rising.join(''));
});

export const hitFrames: Row[] = [['1 2 3 4 5', 50, 64, blow]];
export const healFrames: Row[] = [['1 2 3 4 5 6', 80, 114, healing]];
