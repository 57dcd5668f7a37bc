import { icon } from '../draw/icons';
import * as look from '../draw/looks';
import * as m from '../draw/materials';
import { one, type Row, three } from '../draw/picture';
import { at, circle, line, path, use } from '../draw/svg';
import { colour } from '../draw/tokens';

/** The left half of the bar with the plans, raised in the middle of the screen. Its mirror image is the right half. */
const planBar = one(
  ({ w, h }) =>
    path(`M0,10H140L152,0H${w}V${h}H0Z`, colour.void) +
    path(`M0,12H141L153,2H${w}V${h - 2}H0Z`, use('steelEdge')) +
    path(`M0,14H142L154,4H${w}V${h - 2}H0Z`, use('deep')),
);

/** Rows of a die's face: which of its three places bear a pip. */
const DICE = ['...|.x.|...', 'x..|...|..x', 'x..|.x.|..x', 'x.x|...|x.x', 'x.x|.x.|x.x', 'x.x|x.x|x.x'];
const planButton = three(({ w, h, band, index }) => {
  const isChosen = band === m.SELECTED;
  const pips = DICE[index].split('|').flatMap((row, y) =>
    [...row].flatMap((place, x) => {
      const [left, top] = [w / 2 + (x - 1) * 17, h / 2 + (y - 1) * 17];
      const pip = circle(left, top - 1, 6.5, isChosen ? colour.accentHigh : '#a99c82');
      return place === 'x' ? [circle(left, top, 8.5, colour.void) + pip] : [];
    }),
  );
  return m.pressable(w, h, isChosen ? 'steel' : 'deep', band) + pips.join('');
});

/** Tags with one to four strokes. All of it lies in the upper 60 points: the chosen tag grows, with a table below it. */
const planTag = three(({ w, band, index }) => {
  const strokes = Array.from({ length: index + 1 }, (_, i) => {
    const x = w / 2 + (i - index / 2) * 9.5;
    const d = `M${x + 1.5},25L${x - 1.5},47`;
    return (
      line(d, colour.void, 9, 'stroke-linecap="round"') + line(d, colour.accentHigh, 4.5, 'stroke-linecap="round"')
    );
  });
  const tag = m.pressable(w - 6, w - 6, 'steel', band === m.PRESSED ? band : m.NORMAL, 12);
  return at(3, 3, tag) + circle(w / 2, 13, 4, colour.void) + strokes.join('');
});

const slot = one(({ w }) => {
  const r = w / 2;
  return (
    circle(r, r, r, colour.void) +
    circle(r, r, r - 2, use('steelEdge')) +
    circle(r, r, r - 5, colour.void) +
    circle(r, r, r - 7, colour.cell) +
    circle(r, r, r - 12, 'none', 'stroke="#000000" stroke-opacity=".45" stroke-width="10"') +
    line(`M${r},${r - 18}V${r + 18}M${r - 18},${r}H${r + 18}`, colour.line, 7)
  );
});
/** The lock over a slot's plus. */
const lock = one(
  ({ w }) =>
    circle(w / 2, w / 2, w / 2 - 6, '#12100d') +
    icon(w * 0.274, w * 0.242, w * 0.452, 'padlock', 'dim', { contour: 0 }),
);

/** Plans of skills and gear, and slots of skills. */
export const skills: Row[] = [
  ['tab_skill_bg', 375, 137, planBar],
  ['skill_btn1 skill_btn2 skill_btn3 skill_btn4 skill_btn5 skill_btn6', 88, 88, planButton],
  ['btn_yjhz_0 btn_yjhz_1 btn_yjhz_2 btn_yjhz_3', 62, 81, planTag],
  ['btn_skill', 88, 88, look.iconSign('white-book', 'amber')],
  ['skill_slot', 124, 124, slot],
  ['skill_slot_lock', 124, 124, lock],
];
