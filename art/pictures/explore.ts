import { icon } from '../draw/icons';
import { plate } from '../draw/materials';
import { one, type Row } from '../draw/picture';
import { at, circle, line, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';

/** The round button that explores a place, in its layers from the lowest one. */

const CENTRE = 80.5;

const dial = one(() => {
  const ticks = Array.from({ length: 24 }, (_, i) => {
    const isQuarter = i % 6 === 0;
    const turn = `transform="rotate(${i * 15} ${CENTRE} 80)"`;
    return rect(79, 10, 3, isQuarter ? 12 : 7, isQuarter ? colour.accent : '#8d7f66', turn);
  });
  return (
    circle(CENTRE, 80, 80, colour.void) +
    circle(CENTRE, 80, 77, use('steelEdge')) +
    circle(CENTRE, 80, 73, use('steel')) +
    ticks.join('')
  );
});

/** The sweep that turns during a search: three strokes of light, each weaker than the one before it. */
const sweep = one(({ w }) => {
  const r = w / 2;
  const arc = `M${r},7a${r - 7},${r - 7} 0 0 1 ${((r - 7) * Math.sin(0.6)).toFixed(1)},${((r - 7) * (1 - Math.cos(0.6))).toFixed(1)}`;
  return [1, 0.6, 0.3]
    .map((light, i) => line(arc, colour.accentHigh, 9, `opacity="${light}" transform="rotate(${-i * 40} ${r} ${r})"`))
    .join('');
});

const lens = one(
  ({ w }) =>
    circle(w / 2, w / 2, w / 2, colour.void) +
    circle(w / 2, w / 2, w / 2 - 3, use('rustEdge')) +
    circle(w / 2, w / 2, w / 2 - 6.5, use('rust')) +
    circle(w / 2, w * 0.34, w * 0.4, use('lamp'), 'opacity=".45"') +
    icon(w / 2 - 40, w / 2 - 44, 80, 'binoculars'),
);

/** The plate under the cost, with the sign of energy. */
const cost = one(
  ({ w, h }) => plate(w, h, { tone: 'deep', k: 8 }) + at(8, 3, icon(0, 0, 26, 'electric', 'water', { contour: 0 })),
);

export const explore: Row[] = [
  ['explore_btn_1', 161, 162, dial],
  ['explore_btn_3', 146, 146, sweep],
  ['explore_btn_2', 110, 110, lens],
  ['explore_btn_4', 78, 32, cost],
];
