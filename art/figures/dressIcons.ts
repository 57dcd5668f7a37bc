import { Resvg } from '@resvg/resvg-js';
import { type Picture, picture, svg } from '../draw/picture';
import { renderOptions } from '../draw/render';
import { group } from '../draw/svg';
import { seenTables } from '../tables';
import { avatars } from './avatars';
import { drawn, HEIGHT, places, WIDTH } from './parts';

const SIZE = 104;
const MARGIN = 6;

/** Shade and straps only make sense on a figure: icons leave them out. */
const ON_SOMEBODY: number[] = [places.hatShade.layer, places.straps.layer];

/** Packs are drawn only where they stand out behind the body, that is left of here. */
const BEHIND_BODY = 210;

/** A garment by itself, as large as its cell allows. */
function garment(avatarID: number): string {
  const worn = avatars.filter(({ id }) => id === avatarID);
  const half = drawn(worn, ({ layer }) => !ON_SOMEBODY.includes(layer));
  const isPack = worn.some(({ parts }) => parts.some(({ layer }) => layer === places.pack.layer));
  const drawing = (isPack ? group(`translate(${2 * BEHIND_BODY},0) scale(-1,1)`, half) : '') + half;
  const [left, top, right, bottom] = visible(drawing);
  const scale = (SIZE - 2 * MARGIN) / Math.max(right - left, bottom - top);
  const middle = `translate(${-(left + right) / 2},${-(top + bottom) / 2})`;
  return group(`translate(${SIZE / 2},${SIZE / 2}) scale(${scale}) ${middle}`, drawing);
}

/** Where a drawing has colour: left, top, right, bottom. Its shapes reach further, for they are cut to outlines. */
function visible(drawing: string): [number, number, number, number] {
  const step = 4;
  const fitTo = { mode: 'width', value: WIDTH / step } as const;
  const { pixels, width } = new Resvg(svg(WIDTH, HEIGHT, drawing), { ...renderOptions, fitTo }).render();
  const [xs, ys]: [number[], number[]] = [[], []];
  for (let i = 0; i < pixels.length / 4; i++) {
    if (pixels[i * 4 + 3] < 128) continue;
    xs.push(i % width);
    ys.push(Math.floor(i / width));
  }
  const ends = [Math.min(...xs), Math.min(...ys), Math.max(...xs) + 1, Math.max(...ys) + 1];
  return ends.map(end => end * step) as [number, number, number, number];
}

/** Clothes are shown as they look on the figure: "item/icon/dress_50010_2.png" on that of a woman. */
export function dressIcons(root: string): Picture[] {
  const { Dress } = seenTables<{
    Dress: { MaleIcon: string; FemaleIcon: string; MaleAvatar: number; FemaleAvatar: number }[];
  }>(root);
  const icons = Dress.flatMap(({ MaleIcon, FemaleIcon, MaleAvatar, FemaleAvatar }) => [
    [MaleIcon, MaleAvatar] as const,
    [FemaleIcon, FemaleAvatar] as const,
  ]);
  return [...new Map(icons)]
    .filter(([, avatar]) => avatars.some(({ id }) => id === avatar))
    .map(([name, avatar]) => picture(`item/icon/${name}`, SIZE, SIZE, garment(avatar)));
}
