/*
 * Draws the small parts from which the pages about pets are put together, and lists them with
 * their names and sizes. Most shapes are computed from the width and height they are given; the
 * bowl is drawn in a field of its own and scaled as a whole.
 */
import { icon } from '../draw/icons';
import * as look from '../draw/looks';
import { one, type Row } from '../draw/picture';
import { at, circle, cut, ellipse, group, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { peeking } from '../pets/peeking';

const CONTOUR = '#0f0d0b';

/** A lit floor and wall for a figure. */
const niche = one(({ w, h }) => {
  const shape = cut(1, 1, w - 2, h - 2, 12, 4);
  const floor = h * 0.82;
  const room =
    path(shape, '#1f1b15') +
    circle(w / 2, h / 2, w * 0.68, use('lamp'), 'opacity=".45"') +
    rect(0, floor, w, h - floor, '#3a2f20') +
    line(`M0,${floor}H${w}`, '#8a6a3c', 2.5) +
    ellipse(w / 2, h * 0.92, w * 0.49, 18, use('lamp'), 'opacity=".4"');
  // One shape both clips the room and draws its border. The border stays outside of the clipped
  // group, which would cut off the outer half of its stroke; the inset of 1 leaves that half just
  // enough space.
  return (
    `<clipPath id="petNiche"><path d="${shape}"/></clipPath>` +
    group('', room, 'clip-path="url(#petNiche)"') +
    path(shape, 'none', `stroke="${colour.edge}" stroke-width="2"`)
  );
});

const bone = (x: number, y: number, turn: number) =>
  group(
    `translate(${x},${y}) rotate(${turn}) scale(1.15)`,
    path(
      'M-12,2a7,7 0 1 1 6,-8h12a7,7 0 1 1 6,8a7,7 0 1 1 -6,8h-12a7,7 0 1 1 -6,-8z',
      '#efe0bd',
      `stroke="${CONTOUR}" stroke-width="4"`,
    ),
  );
const BOWL = 'M10,46H122L112,84Q110,92 100,92H32Q22,92 20,84Z';
/**
 * Laid out in a field 134 wide, so a width of 161 scales it by about 1.2. The bones come before
 * the bowl, which hides their lower ends and makes them seem to lie in it.
 */
const bowl = one(({ w }) =>
  group(
    `scale(${w / 134})`,
    ellipse(66, 92, 58, 10, use('soft')) +
      bone(34, 42, -24) +
      bone(60, 34, 8) +
      bone(88, 40, 30) +
      path(BOWL, CONTOUR, `stroke="${CONTOUR}" stroke-width="7" stroke-linejoin="round"`) +
      path(BOWL, '#4f8a92') +
      path('M10,46H122L120,54H12Z', '#a9d6dc') +
      path('M18,76H114L112,84Q110,92 100,92H32Q22,92 20,84Z', '#000000', 'opacity=".22"') +
      icon(50, 54, 30, 'paw-print', 'bone', { contour: 0 }),
  ),
);

/** The cover of a slot that opens when the pet is older. */
const closed = one(
  ({ w }) =>
    circle(w / 2, w / 2, w / 2 - 5, '#12100d') + icon(w * 0.28, w * 0.24, w * 0.44, 'padlock', 'dim', { contour: 0 }),
);
const freePlace = one(
  ({ w, h }) =>
    path(cut(0, 0, w, h, 11, 3), colour.inset) +
    at(24, 22, `<g opacity=".5">${icon(0, 0, 52, 'paw-print', 'dim', { contour: 0 })}</g>`),
);
/**
 * The tip and the notch are both 0.3 of the width deep: at 23 the head begins at 16.1 and the
 * notch reaches 6.9.
 */
const arrow = one(({ w, h }) =>
  path(`M0,0H${w * 0.7}L${w},${h / 2}L${w * 0.7},${h}H0L${w * 0.3},${h / 2}Z`, colour.accent),
);

/** Parts of the pages about pets. */
export const petPage: Row[] = [
  ['pet_free', 100, 100, freePlace],
  ['pet_fight', 32, 32, look.mark('crossed-swords', 'amber', 0)],
  ['pet_sleep', 32, 32, look.mark('night-sleep', 'plant', 0)],
  ['pet_food', 44, 44, look.mark('dog-bowl', 'food', 0)],
  ['pet_bowl', 161, 124, bowl],
  ['pet_heads', 750, 210, peeking],
  ['pet_niche', 218, 232, niche],
  ['pet_evo_arrow', 23, 16, arrow],
  ['pet_skill_lock', 100, 100, closed],
];
