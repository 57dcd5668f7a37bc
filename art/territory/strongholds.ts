/*
 * Draws two strongholds as SVG text. desk() and winch() each join solids in the slanted view into
 * one body, with the top of the base at height 0. Nothing sorts these shapes: a later one covers
 * an earlier one, so their order in the sum is part of the drawing. stronghold() then sets the
 * body into the picture, with a pale rim below it and a light and a flag above.
 */
import { circle, group, line, path, use } from '../draw/svg';
import { blot, gable } from '../map/props';
import { box, floor, onLeft, onRight, seen } from '../map/slanted';
import { bars, beam, outlined, type Spot, sacks, tyres, wheel } from './things';

// Strongholds, which leagues fight for. Each stands on a base of 96 x 96, in the middle of its picture of 380 x 223. A
// sign hangs above that, so it leaves no room at the top.

const LIGHT = '#ffc04f';
const PAPER = '#eadbb0';

/** The round desk of a department store, boarded up, with a watch post on the roof of its cabin. */
const desk = (): string => {
  // 96 / 5 = 19.2, so the joints part the base into five tiles each way; the base's own edge
  // closes the last.
  const joints = [0, 1, 2, 3, 4].map(
    i => floor('#6c7256', i * 19.2, 0, 0.9, 96) + floor('#6c7256', 0, i * 19.2, 96, 0.9),
  );
  // Shared by the panes on both walls. With a count of 1 the gap has no effect; the right wall
  // overrides both and gets bars at 46 and 38.
  const window = { count: 1, gap: 1, h: 13, colour: '#3a2f20' };
  // Goes from the back to the front: the cabin comes before the counters that hide its foot.
  // sacks() takes no height, so those on the roof are moved up by 36, the roof's 30 + 6.
  return (
    box(0, 0, -9, 96, 96, 9, '#6f6a52', '#8d9270') +
    joints.join('') +
    box(10, 8, 0, 46, 5, 22, '#7f5a36') +
    bars(onLeft, 13, 13, 3, { count: 4, gap: 11, h: 15, colour: '#2b1f15', w: 8 }) +
    box(62, 6, 0, 5, 24, 17, '#6d5034') +
    box(26, 26, 0, 38, 30, 30, '#b8a983') +
    onLeft(56, 29, 12, 14, 13, LIGHT) +
    onLeft(56, 46, 12, 15, 13, LIGHT) +
    bars(onLeft, 56, 35.5, 12, window) +
    bars(onLeft, 56, 53, 12, window) +
    onRight(64, 52, 12, 22, 13, '#d98a2e') +
    bars(onRight, 64, 46, 12, { ...window, count: 2, gap: 8 }) +
    box(21, 21, 30, 48, 40, 6, '#b5482b', '#cf6a41') +
    onLeft(61, 23, 31.5, 44, 2.6, '#f2dfae') +
    onRight(69, 59, 31.5, 36, 2.6, '#c9ae7c') +
    group('translate(0,-36)', sacks(28, 48, 4)) +
    box(50, 28, 36, 11, 9, 7, '#5d7d80') +
    box(16, 66, 0, 50, 8, 13, '#8f5f35', '#c99a5c') +
    bars(onLeft, 74, 19, 1, { count: 6, gap: 8, h: 10, colour: '#5d3d22' }) +
    onLeft(74, 33, 3, 16, 7, '#d8a23a') +
    box(70, 26, 0, 8, 44, 13, '#8f5f35', '#c99a5c') +
    bars(onRight, 78, 66, 1, { count: 5, gap: 8, h: 10, colour: '#4b301b' }) +
    sacks(12, 84, 7) +
    sacks(86, 34, 6, 'y') +
    tyres(72, 88, 3) +
    tyres(82, 80, 2)
  );
};

const STEEL = { lit: '#cf6a41', plain: '#b5482b', dark: '#8e3522' };
/** Four legs over the mouth of a shaft, with their struts. */
function derrick(x: number, y: number, h: number): string {
  // k is the share of the height at which a strut meets the two front legs. Its 9, 12 and 10 are
  // how far those legs lean in, so they must change together with the legs below. For derrick(15,
  // 29, 66), k = 0.3 gives a bar from 17.7 to 41.4 at height 19.8.
  const struts = [0.3, 0.6].flatMap(k => {
    const [left, up] = [x + 9 * k, h * k];
    const front = y + 28 - 10 * k;
    // The slanting strut ends just under the next bar, at 0.58 and 0.88. Past 1 it would leave the
    // leg.
    const higher = k + 0.28;
    return [
      beam([left, front, up], [x + 30 - 12 * k, front, up], STEEL.lit, 3),
      beam([left, front, up], [x + 30 - 12 * higher, y + 28 - 10 * higher, h * higher], STEEL.lit, 2.4),
    ];
  });
  // The two back legs come first and the struts last, since these lie across the front legs.
  return (
    beam([x, y, 0], [x + 9, y + 9, h], STEEL.plain, 4.5) +
    beam([x + 30, y, 0], [x + 18, y + 9, h], STEEL.plain, 4.5) +
    beam([x, y + 28, 0], [x + 9, y + 18, h], STEEL.lit, 5) +
    beam([x + 30, y + 28, 0], [x + 18, y + 18, h], STEEL.dark, 5) +
    struts.join('')
  );
}
/** The winch house of a mine. */
const winch = (): string => {
  const sleepers = [0, 1, 2, 3, 4].map(i => floor('#4c3a26', 18, 62 + i * 7, 24, 2.5));
  // The mouth of the shaft is painted before the derrick over it. The wheel's centre is at 78, its
  // radius of 14 above the platform's floor at 64. The line from the wheel to the house comes
  // before the house and its gable, which cover its lower end.
  return (
    box(0, 0, -9, 96, 96, 9, '#6d5a42', '#96805a') +
    blot(24, 78, 0, 22, 9, '#7d6848') +
    blot(66, 60, 0, 26, 10, '#84704e') +
    box(4, 4, 0, 20, 16, 12, '#6e6451', '#94866a') +
    box(8, 7, 12, 11, 9, 8, '#7d7059', '#a3937a') +
    floor('#191512', 14, 28, 32, 30) +
    box(12, 26, 0, 36, 3, 4, '#8a5f34') +
    box(12, 26, 0, 3, 34, 4, '#8a5f34') +
    derrick(15, 29, 66) +
    box(20, 34, 64, 18, 16, 4, STEEL.dark, STEEL.lit) +
    wheel(29, 46, 78, 14) +
    beam([30, 46, 91], [70, 30, 26], '#15110c', 2.2) +
    beam([30, 40, 64], [30, 42, 4], '#15110c', 1.8) +
    box(54, 10, 0, 34, 34, 20, '#9a8f78') +
    onLeft(44, 59, 6, 9, 9, LIGHT) +
    onLeft(44, 74, 0, 9, 15, '#241d16') +
    onRight(88, 38, 6, 8, 8, LIGHT) +
    onRight(88, 24, 6, 8, 8, LIGHT) +
    gable([54, 10, 20], 34, 34, 16, '#9a8f78', '#5d7270', 3) +
    sleepers.join('') +
    floor('#a9aa9a', 22, 60, 2, 36, 1) +
    floor('#a9aa9a', 36, 60, 2, 36, 1) +
    box(20, 68, 3, 20, 13, 11, '#6f7674', '#4a3a2a') +
    blot(30, 74, 15, 9, 4, '#8a7d5e') +
    sacks(50, 84, 6) +
    sacks(88, 52, 5, 'y') +
    tyres(56, 62, 2) +
    tyres(50, 72, 1)
  );
};

/** A flag without a sign: the holder is named beside it. */
function flag(x: number, y: number): string {
  const cloth = 'M2,-97Q18,-104 34,-95T64,-92L50,-84L58,-74L44,-68Q24,-70 2,-64Z';
  const shade = 'M34,-95T64,-92L50,-84L58,-74L44,-68L30,-68Z';
  // The dark mast lies under the cloth and the pale one over it, so the cloth seems fixed to the
  // mast, yet the mast keeps its outline.
  return group(
    `translate(${x},${y + 2}) scale(.88)`,
    line('M0,0V-100', '#0f0d0b', 8, 'stroke-linecap="round"') +
      path(cloth, '#d8c79c', 'stroke="#0f0d0b" stroke-width="5.5" stroke-linejoin="round"') +
      path(shade, '#000000', 'opacity=".18"') +
      line('M0,0V-100', '#c49a5c', 3.5, 'stroke-linecap="round"'),
  );
}

/** A stronghold on its base, with a rim of paper that makes it stand out from any ground. */
function stronghold(scale: number, body: string, mast: Spot, lamp: Spot): string {
  // The same body with a stroke wider than the 4.4 of outlined(), so (9.5 - 4.4) / 2 = 2.55 of
  // paper shows outside the dark line, before scaling.
  const rim = group('', body, `stroke="${PAPER}" stroke-width="9.5"`);
  const light = circle(...seen(...lamp), 40, use('lamp'), 'fill-opacity=".6"');
  const [x, y] = seen(...mast);
  // Puts the point 105 below the origin at 213 for any scale, 10 above the picture's lower edge:
  // 1.45 gives 60.75, and 1.25 gives 81.75.
  const top = 213 - 105 * scale;
  // Light and flag repeat the body's transform in a group of their own, so that they get neither
  // the rim nor the outlines. Change both transforms together.
  return outlined(190, top, scale, body, rim) + group(`translate(190,${top}) scale(${scale})`, light + flag(x, y));
}
export const deskHold = () => stronghold(1.45, desk(), [90, 22, 0], [44, 62, 18]);
export const winchHold = () => stronghold(1.25, winch(), [92, 10, 0], [66, 48, 12]);
