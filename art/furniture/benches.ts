/*
 * Draws two benches that gain tools and stock with their level. Each is a `Piece` whose `draw`
 * joins an array of strings from back to front, so the place of an entry decides what it covers.
 * Extras go through `since` with a level number and a function that draws them. The helpers use
 * fixed coordinates of their bench, before the shift that `draw` puts around everything, and have
 * to move along if the bench changes.
 */
import { icon } from '../draw/icons';
import { at, group, path } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, box, cord, dark, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

/**
 * Places are the centres of the ends. Both piles set them 18 apart, twice the default radius, so
 * neighbours touch; the upper row is moved by 9, raised by 14 and listed last to lie in front.
 * Another radius needs other distances.
 */
const logs = (places: [x: number, y: number][], r = 9) =>
  places
    .map(([x, y]) =>
      bit(oval(x, y, r, r - 0.5), '#c18d55', path(oval(x, y, r * 0.45), 'none', 'stroke="#7d5633" stroke-width="2"')),
    )
    .join('');

/** A lamp on an arm, over what lies on the table. */
const armLamp = (x: number, y: number, reach: number, foot: number) =>
  glow(x + reach, y + 12, 64, 0.7) +
  cord(`M${x},${foot}V${y + 8}Q${x},${y - 8} ${x + reach / 2},${y - 8}T${x + reach},${y}`, '#85907f', 4) +
  path(oval(x + reach, y + 16, 9, 5), '#fff6d8') +
  part(
    `M${x + reach - 6},${y - 4}h12q12,6 14,20h-40q2,-14 14,-20z`,
    '#3f6a5c',
    light(`M${x + reach - 22},${y + 12}h44v6h-44z`, 0.75),
  );

/**
 * The handle comes first, so that the box covers its feet. The box ends at 167, just below the
 * shelf's upper edge at 166, which leaves no gap between them.
 */
const toolbox = () =>
  cord('M74,143v-7h22v7', '#b9b49c') +
  bit('M58,144H112V167H58Z', '#a2402a', dark('M58,158H112V170H58Z') + ink('M58,153H112', 0.5));

/**
 * The screw runs to 182 and is drawn before the body, which starts at 180 and hides its end. The
 * foot at 110 rests on the table top, so the vise has to come after the top in the list.
 */
const vise = () =>
  cord('M168,86H182', '#aab0ac', 4) +
  part('M180,80H200V72H224V84H216V100H224V110H184V100H192V92H180Z', '#5f6b6a', dark('M180,98H226V112H180Z')) +
  cord('M169,77V96', '#aab0ac');

/**
 * The lid is drawn over the can and is 2 wider on either side, which hides the can's rounded
 * corners.
 */
const paint = () =>
  bit('M34,78Q34,74 38,74H56Q60,74 60,78V106H34Z', '#86a79c', dark('M34,92H60V108H34Z', 0.35)) +
  bit('M32,68H62V77H32Z', '#a2402a');

/** For weapons and gear. The tools hang on a board. */
const workbench: Piece = {
  size: [250, 256],
  pivot: [125, 232],
  levels: 8,
  // Everything is moved down by 40 because the lamp's arm rises to -30, which then becomes 10.
  // Board, legs, shelf and top come before the things that stand on the top. Below level 2 a
  // hammer and a plank lie on the table; at level 2 that branch ends, as the hammer on the board
  // is tied to this level. The negative reach of the lamp turns it inwards: 229 - 60 puts its
  // shade at 169.
  draw: lv =>
    at(
      0,
      40,
      [
        shadow(125, 196, 122, 14),
        since(
          2,
          lv,
          () =>
            part('M28,10H222V104H28Z', '#755031', ink('M28,34H222M28,58H222M28,82H222') + dark('M28,84H222V110H28Z')) +
            icon(34, 12, 48, 'claw-hammer', 'iron', { contour: 44 }) +
            icon(84, 10, 62, 'hand-saw', 'iron', { contour: 36 }),
        ),
        since(4, lv, () => icon(164, 12, 48, 'monkey-wrench', 'red', { contour: 44 })),
        since(8, lv, () =>
          group('translate(62,80) rotate(45)', icon(0, -76, 76, 'winchester-rifle', 'wood', { contour: 34 })),
        ),
        part('M18,126H38V194H18ZM212,126H232V194H212Z', '#7a5230', dark('M18,126H232V140H18Z', 0.35)),
        since(5, lv, () => part('M34,166H216V178H34Z', '#6b4729') + toolbox()),
        since(6, lv, () =>
          logs([
            [142, 158],
            [160, 158],
            [178, 158],
            [151, 144],
            [169, 144],
          ]),
        ),
        part(
          'M6,114L24,92H226L244,114V130H6Z',
          '#ad7743',
          dark('M0,114H250V132H0Z', 0.3) +
            ink('M20,104H96M130,100H214M60,109H180', 0.2) +
            light('M6,113H244V116H6Z', 0.4),
        ),
        lv < 2
          ? icon(44, 66, 50, 'claw-hammer', 'iron', { contour: 44 }) + bit('M120,94L196,88L200,98L124,105Z', '#c99a5e')
          : '',
        since(4, lv, paint),
        since(3, lv, vise),
        since(7, lv, () => armLamp(229, -22, -60, 98)),
      ].join(''),
    ),
};

/** A grindstone, turned by a crank. */
const grindstone = () =>
  cord('M196,76H222V88', '#85907f', 4) +
  part(oval(194, 76, 25), '#9d9a8a', ink(`${oval(194, 76, 17)}`, 0.25) + dark('M169,84H220V104H169Z', 0.15)) +
  bit(oval(194, 76, 5), '#4d5a55') +
  part('M180,78H186L192,110H172ZM202,78H208L216,110H196Z', '#7a5230');

/**
 * A wound body between two discs that stand out by 4 on each side. The lower disc reaches 90, onto
 * the table top that begins at 88, so the spool must follow the top.
 */
const spools = () =>
  bit(box(20, 84, 44, 6), '#7a5230') +
  part('M24,60H60V84H24Z', '#d8c08a', ink('M24,66H60M24,72H60M24,78H60', 0.35)) +
  bit(box(20, 54, 44, 6), '#7a5230');

/** For materials: sawing, hammering, twisting rope. */
const sawhorse: Piece = {
  size: [260, 230],
  pivot: [130, 206],
  levels: 6,
  // The shift of 30 brings the board's upper edge from -24 to 6. The shelf and logs of level 5
  // stand between the two pairs of legs in the list, so the front legs cover them. The trunk is
  // there at every level: its dark cut is drawn before the saw, which then sits in it, and ends at
  // 82, leaving 10 of the trunk whole. The lamp hangs at 238 - 42 = 196, over the grindstone at
  // 194.
  draw: lv =>
    at(
      0,
      30,
      [
        shadow(130, 178, 122, 13),
        since(
          6,
          lv,
          () =>
            part('M34,-24H196V96H34Z', '#6d4b2e', ink('M34,4H196M34,32H196')) +
            icon(42, -18, 46, 'claw-hammer', 'iron', { contour: 40 }) +
            icon(92, -18, 46, 'wood-axe', 'red', { contour: 40 }) +
            icon(142, -16, 42, 'rope-coil', 'wood', { contour: 40 }),
        ),
        part('M46,112L60,112L44,178H28ZM200,112H214L232,178H216Z', '#6b4729'),
        since(
          5,
          lv,
          () =>
            part('M34,152H226V162H34Z', '#7a5230') +
            logs([
              [66, 143],
              [84, 143],
              [102, 143],
              [75, 129],
              [93, 129],
            ]) +
            bit('M140,128H200V152H140Z', '#9a7446', ink('M140,140H200')),
        ),
        part('M66,112H82L78,178H60ZM178,112H194L200,178H182Z', '#85592f'),
        part(
          'M10,106L30,88H230L250,106V120H10Z',
          '#b98550',
          dark('M0,106H260V122H0Z', 0.3) +
            ink('M36,97H120M150,93H220M90,102H170', 0.2) +
            light('M10,105H250V108H10Z', 0.4),
        ),
        // A trunk, half sawn through.
        part('M78,64H164V92H78Z', '#8f6238', ink('M84,72H118M130,80H158M96,86H128', 0.35)) +
          part(oval(78, 78, 9, 14), '#d9a86c', ink(oval(78, 78, 4, 7), 0.5)) +
          path('M134,62h5v20h-5z', CONTOUR) +
          icon(112, 30, 62, 'hand-saw', 'iron', { contour: 36 }),
        since(2, lv, grindstone),
        since(3, lv, spools),
        since(4, lv, () => armLamp(238, 6, -42, 98)),
      ].join(''),
    ),
};

export const benches = { workbench, sawhorse };
