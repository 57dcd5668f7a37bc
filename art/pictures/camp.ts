import { icon } from '../draw/icons';
import * as look from '../draw/looks';
import * as m from '../draw/materials';
import { one, type Row } from '../draw/picture';
import { at, between, cut, ellipse, line, mix, path, rect, use } from '../draw/svg';
import { colour, quality } from '../draw/tokens';
import { within } from '../figures/limb';
import { petPage } from './petPage';

const tag = (tone: m.Tone, mark: string) =>
  one(({ w, h }) => m.plate(w, h, { tone, k: 8, lip: 1 }) + rect(8, h / 2 - 9, 4, 18, mark));

/** A heap of earth, with clods at its foot. */
const soil = one(({ w, h }) => {
  const heap = `M10,${h - 12}Q${w * 0.22},${h * 0.24} ${w / 2},${h * 0.24}T${w - 10},${h - 12}Q${w / 2},${h + 4} 10,${h - 12}Z`;
  const clods = [
    [0.2, 0.74, 9],
    [0.42, 0.62, 7],
    [0.63, 0.76, 10],
    [0.8, 0.68, 7],
  ].map(([x, y, r]) => ellipse(w * x, h * y, r, r * 0.6, '#7d5a37'));
  return (
    path(heap, '#5a3d25', `stroke="${colour.void}" stroke-width="5" stroke-linejoin="round"`) +
    within(heap, path(heap, '#3f2a19', 'transform="translate(0,22)"') + clods.join(''))
  );
});

/** Letters of pets' grades, B, A, S, SS or SSS, each in 100 x 100. */
const LETTERS = {
  B: 'M22,50H60C88,50 86,88 58,88H22V12H56C82,12 82,50 56,50',
  A: 'M12,90L50,10L88,90M27,62H73',
  S: 'M82,28C74,4 22,4 20,30C18,54 84,46 82,72C80,98 24,96 16,72',
};
const grades: ('A' | 'B' | 'S')[][] = [['B'], ['A'], ['S'], ['S', 'S'], ['S', 'S', 'S']];
const grade = one(({ w, h, index }) => {
  const letters = grades[index];
  const size = Math.min(h, w / letters.length);
  const tint = mix(index < 4 ? quality[index + 1] : colour.foe, '#ffffff', 0.35);
  const left = (w - size * letters.length) / 2;
  return letters
    .map((letter, i) => at(left + i * size, (h - size) / 2, look.stroked(LETTERS[letter], tint, 16)(size)))
    .join('');
});

/** A veil thin enough to see the picture below it. */
const thinVeil = one(
  ({ w, h }) =>
    path(cut(0, 0, w, h, 14, 5), '#000000', 'opacity=".45"') + icon(w * 0.6, h * 0.58, w * 0.36, 'padlock', 'bone'),
);

/** A corner of a room with its lamp lit, for one piece of furniture to stand in. */
const niche = one(({ w, h }) => {
  const edge = path(cut(1, 1, w - 2, h - 2, 10, 3), 'none', `stroke="${colour.line}" stroke-width="2"`);
  const room =
    rect(0, 0, w, h, '#3a3527') +
    rect(0, h * 0.64, w, h * 0.36, '#2c2218') +
    rect(0, h * 0.63, w, 4, '#7d5f3a') +
    ellipse(w / 2, h * 0.36, w * 0.72, w * 0.72, use('lamp'), 'opacity=".55"') +
    ellipse(w / 2, h * 0.8, w * 0.55, h * 0.12, use('lamp'), 'opacity=".3"') +
    rect(0, 0, w, 60, use('shadeDown')) +
    rect(0, h - 60, w, 60, use('shadeUp'));
  return `<clipPath id="niche">${path(cut(0, 0, w, h, 10, 3), '#000000')}</clipPath><g clip-path="url(#niche)">${room}</g>${edge}`;
});
/** Light that falls from the left upon the work in hand. */
const sideLight = one(
  ({ w, h }) =>
    between(
      'sideLight',
      [0, 0, w, 0],
      [
        [0, colour.accent, 0.26],
        [1, colour.accent, 0],
      ],
    ) + path(`M0,12L12,0H${w}V${h}H0Z`, use('sideLight')),
);
/** A place that is still free. */
const freePlace = one(({ w, h }) =>
  path(
    cut(2, 2, w - 4, h - 4, 12, 4),
    '#000000',
    `fill-opacity=".25" stroke="${colour.line}" stroke-width="2.5" stroke-dasharray="12 8"`,
  ),
);

const freeBed = one(
  ({ w, h }) =>
    path(cut(0, 0, w, h, 12, 4), colour.void) +
    path(cut(2, 2, w - 4, h - 4, 11, 3), colour.cell) +
    path(
      cut(8, 8, w - 16, h - 16, 9, 3),
      'none',
      `stroke="${colour.line}" stroke-width="2.5" stroke-dasharray="10 7"`,
    ) +
    path(`M${w / 2 - 3.5},40h7v11h11v7h-11v11h-7v-11h-11v-7h11z`, '#8a7d62'),
);

/** The stamp on rewards that were taken, in green ink. */
const stamp = one(
  () =>
    line(cut(14, 8, 92, 68, 12, 4), '#5f9a45', 5) +
    line(cut(21, 15, 78, 54, 9, 3), '#5f9a45', 2) +
    line('M38,42L54,57L84,27', '#6fc04e', 11),
);

/** Rooms, furniture, plants, pets and league members. */
export const camp: Row[] = [
  ['camp_node_name', 180, 36, look.strip()],
  ['member_camp_mine', 180, 36, tag('deep', colour.accent)],
  ['member_camp_top', 180, 36, look.strip('paper')],
  ['furn_name_bg', 110, 26, look.strip('deep', 6)],
  ['furn_niche', 236, 264, niche],
  ['work_done', 300, 150, sideLight],
  ['work_place', 668, 154, freePlace],
  ['work_time', 26, 26, look.mark('hourglass', 'amber', 0)],
  ['plant_place', 280, 305, freePlace],
  ['pet_put', 110, 110, freeBed],
  ['plant_plus', 160, 160, look.strokeMark(look.PLUS, colour.edge, 6)],
  ['plant_base', 200, 70, soil],
  ['box_1', 70, 70, look.mark('locked-chest', 'wood')],
  ['box_2', 70, 70, look.mark('open-treasure-chest', 'amber')],
  ['box_3', 70, 70, look.mark('open-chest', 'dim')],
  ['bg_activity1', 100, 100, look.disc('deep')],
  ['bg_activity2', 100, 100, look.disc('rust', colour.accent)],
  ['day7_feteched', 120, 84, stamp],
  ['hook', 90, 90, look.mark('meat-hook', 'iron')],
  ['hook_2', 90, 90, look.mark('meat-hook', 'amber')],
  ['bg_hook', 90, 90, look.disc('deep')],
  ['talent_lock', 116, 116, thinVeil],
  ['pet_lock_btn', 60, 60, look.iconSign('padlock')],
  ['pet_unlock_btn', 60, 60, look.iconSign('padlock-open')],
  ['pet_q_b pet_q_a pet_q_s pet_q_ss', 48, 32, grade],
  ['pet_q_b1 pet_q_a1 pet_q_s1 pet_q_ss1 pet_q_sss1', 48, 32, grade],
  ...petPage,
];
