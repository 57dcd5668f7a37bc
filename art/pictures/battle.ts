import { icon } from '../draw/icons';
import * as look from '../draw/looks';
import * as m from '../draw/materials';
import { one, type Row, three } from '../draw/picture';
import { at, circle, cut, ellipse, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';

const panel = one(
  ({ w, h }) =>
    path(`M0,14H112L126,0H624L638,14H${w}V${h}H0Z`, colour.void) +
    path(`M0,17H113L127,3H623L637,17H${w}V${h}H0Z`, use('steelEdge')) +
    path(`M0,20H114L128,6H622L636,20H${w}V${h}H0Z`, use('deep')) +
    line(`M497,22V${h - 14}`, '#000000', 3, 'stroke-opacity=".5"') +
    line(`M499,22V${h - 14}`, '#fff0cf', 1, 'stroke-opacity=".1"'),
);

const chevrons = (d: number) => `M${d - 8},-34L${d + 16},0L${d - 8},34`;
const moveButton = three(({ w, h, band }) => {
  const arrows = [-20, 4].map(
    (d, i) => line(chevrons(d), colour.contour, 19) + line(chevrons(d), i ? '#efe4cb' : '#a99c82', 10),
  );
  return m.pressable(w, h, 'steel', band, 14) + at(w / 2, h / 2, arrows.join(''));
});

const attack = three(({ w, band }) => {
  const r = w / 2;
  const veil = band === m.PRESSED ? circle(r, r, r - 5, '#000000', 'opacity=".4"') : '';
  return (
    m.disc(w, 'rust', band === m.SELECTED ? colour.accent : '') +
    circle(r, r - 10, r - 14, use('lamp'), 'opacity=".35"') +
    icon(r - 38, r - 40, 76, 'crosshair') +
    veil
  );
});

/** A veil thin enough to see the picture below it. */
const veil = one(({ w, h }) => path(cut(0, 0, w, h, 12, 4), '#000000', 'opacity=".4"'));

/** The line on which the fighters stand, with a mark every step. */
const positionLine = one(({ w, h }) => {
  const y = h / 2;
  const marks = Array.from({ length: 11 }, (_, i) =>
    line(`M${75 + i * 60},${y - (i % 5 ? 5 : 10)}V${y + (i % 5 ? 5 : 10)}`, colour.edge, 3),
  );
  return line(`M20,${y}H${w - 20}`, colour.void, 8) + line(`M20,${y}H${w - 20}`, colour.edge, 3) + marks.join('');
});
const sides = [colour.own, colour.foe];
const unitLabel = one(
  ({ w, h }) => path(cut(0, 18, w, h - 18, 5, 2), colour.void) + path(cut(1, 19, w - 2, h - 20, 5, 2), '#2b261f'),
);

const redStrip = one(
  ({ w, h }) => path(`M14,0H${w}L${w - 14},${h}H0Z`, '#771311') + path(`M14,0H${w}L${w - 2},3H12Z`, '#d8654a'),
);

const litGround = one(({ w, h }) => ellipse(w / 2, h / 2, w / 2, h / 2, use('lamp'), 'opacity=".55"'));
const tornBand = one(
  ({ w, h }) =>
    path(
      `M0,34L30,28L52,36H${w - 46}L${w - 20},30L${w},38V${h - 34}L${w - 36},${h - 28}L${w - 60},${h - 36}H40L18,${h - 28}L0,${h - 36}Z`,
      '#5e1712',
      'opacity=".9"',
    ) + icon(w / 2 - 60, 5, 120, 'death-skull'),
);
const sideLine = one(({ w, h, index }) => rect(1, 0, w - 2, h, sides[index], 'opacity=".55"'));
const myPlace = one(({ w }) =>
  path(`M${w / 2},32L2,14H${w - 2}Z`, '#00ff00', `stroke="${colour.void}" stroke-width="2"`),
);
const openLog = one(({ w, h }) => m.pressable(w, h, 'steel', 2) + icon(14, 7, 44, 'notebook', 'amber'));
/** The skull over a fallen fighter, clear of the name below. */
const fallen = one(({ w }) => icon(w / 2 - 31, 5, 62, 'death-skull'));
/** The ring round a call for help. Its seconds are counted in the middle. */
const callForHelp = one(
  ({ w }) =>
    path(cut(2, 2, w - 4, w - 4, 8, 4), 'none', `stroke="${colour.accent}" stroke-width="4"`) +
    icon(w / 2 - 17, -2, 34, 'crossed-swords', 'amber'),
);

/** The fight and what is chosen before it. */
export const battle: Row[] = [
  ['battle_ctrl_panel', 750, 276, panel],
  ['explore_label_bg', 50, 28, look.strip('deep', 6)],
  ['battle_prepare_bottom', 315, 90, litGround],
  ['battle_action', 100, 18, redStrip],
  ['bg_battle_spw', 298, 51, redStrip],
  ['battle_move_btn', 82, 176, moveButton],
  ['battle_normal_attack', 108, 108, attack],
  ['lock_mask', 124, 124, veil],
  ['ui_throw ui_special_weapon', 114, 114, look.disc('steel')],
  ['battle_pending_round', 114, 114, look.ring('#d8311f', 6)],
  ['battle_auto_round', 120, 120, look.ring(colour.accent, 6)],
  ['battle_auto_rect', 90, 184, look.hollow(colour.accent, 4, 14)],
  ['bg_special_weapon_little', 56, 56, look.disc('deep')],
  ['tbattle_status', 40, 40, look.mark('crossed-swords', 'red')],
  ['team_dead', 94, 105, fallen],
  ['team_ass_battle', 94, 105, callForHelp],
  ['dead_tag', 614, 130, tornBand],
  ['battle_bh', 100, 100, look.mark('fist', 'water')],
  ['battle_pos_line', 750, 24, positionLine],
  ['battle_pos_v_line_1 battle_pos_v_line_2', 4, 100, sideLine],
  ['battle_pos_view1 battle_pos_view2', 75, 41, unitLabel],
  ['battle_mypos', 20, 34, myPlace],
  ['battle_log_switch_1', 72, 60, one(({ w, h }) => m.pressable(w, h, 'steel', 0) + icon(14, 7, 44, 'notebook'))],
  ['battle_log_switch_2', 72, 60, openLog],
];

/** Effects on the ground: they lie on the fighters' line. */
export const groundEffects: Row[] = [
  ['fire', 56, 56, look.mark('small-fire', 'food')],
  ['smoke', 56, 56, look.mark('fog', 'iron')],
  ['trap', 56, 56, look.mark('wolf-trap', 'iron')],
];
