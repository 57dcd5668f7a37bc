import { one, type Row } from '../draw/picture';
import { circle, path, rect } from '../draw/svg';

/** Short animations: the pictures of a row are the frames in their order. Shown four times as large. */

/** A blow: a star that bursts from the middle. */
const blow = one(({ w, h, index }) => {
  const t = index / 4;
  const points = Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * Math.PI * 2 + 0.2;
    const r = (i % 2 ? 7 + 4 * t : 13 + 12 * t) * (i % 4 ? 1 : 1.15);
    return `${w / 2 + Math.cos(angle) * r},${h / 2 + Math.sin(angle) * r}`;
  });
  const hole =
    t > 0.4
      ? circle(w / 2, h / 2, 20 * (t - 0.3), '#d8482e', `opacity="${1 - t}"`)
      : circle(w / 2, h / 2, 6, '#ffffff');
  return `<g opacity="${1 - t * 0.75}"><polygon points="${points.join(' ')}" fill="${t > 0.5 ? '#f2a900' : '#ffe6a3'}"/>${hole}</g>`;
});

/** Healing: crosses rise and fade. */
const healing = one(({ w, h, index }) => {
  const t = index / 5;
  const cross = (x: number, y: number, s: number) =>
    rect(x - s, y - s / 3, s * 2, (s * 2) / 3, '#6fc04e') + rect(x - s / 3, y - s, (s * 2) / 3, s * 2, '#6fc04e');
  const rising = [
    [0.3, 0.8, 6],
    [0.66, 0.9, 8],
    [0.5, 0.62, 5],
  ].map(([x, y, s]) => cross(w * x, h * (y - t * 0.5), s));
  return `<g opacity="${t < 0.2 ? 0.7 : 1 - t * 0.8}">${path(`M${w * 0.2},${h}h${w * 0.6}l-6,${-h * 0.7}h${12 - w * 0.6}z`, '#6fc04e', 'opacity=".14"')}${rising.join('')}</g>`;
});

export const hitFrames: Row[] = [['1 2 3 4 5', 50, 64, blow]];
export const healFrames: Row[] = [['1 2 3 4 5 6', 80, 114, healing]];
