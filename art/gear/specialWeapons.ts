/*
 * Draws three weapons as SVG strings and offers them as functions, so markup is made at each call.
 * `specialWeapons` holds the plain drawings, and `readyWeapons` holds the same ones except for a
 * flame at one muzzle. `slung` takes such a function, not its result, and wraps the drawing for a
 * figure's back. Its transforms work from the inside out: the point (0, 120) first moves to the
 * origin, is then scaled and turned there, and lands on (96, 344), while a muzzle near (380, 116)
 * ends up near (308, 66).
 */
import { circle, group, path } from '../draw/svg';
import { inked, limb, seam, strap } from '../figures/limb';
import { flames } from '../furniture/shapes';

/** Home-made weapons, each too large for a holster. In a picture of this size, aimed to the right. */
export const SPECIAL_WEAPON_SIZE = { width: 420, height: 260 };

/**
 * The colours that the three weapons share; a change here shows in all of them.
 */
const [WOOD, STEEL, IRON, LEATHER] = ['#95592e', '#76838a', '#454f53', '#3a2c22'];
const tape = (d: string) => path(d, '#cbb27a', inked(3));

/** A drain pipe on a gun stock. */
const launcher = (): string =>
  [
    limb('M14,128L118,92H168V146H132L46,190Q24,192 18,172Z', WOOD, {
      top: 4,
      inside: seam('M40,146L110,118M48,166L120,134', 0.3),
    }),
    limb('M166,146H202L190,206H154Z', WOOD, { top: 2, contour: 5 }),
    strap('M206,150Q222,176 240,150', IRON, 5, 6),
    limb('M140,84H396V138H140Z', STEEL, { top: 6, inside: path('M140,118H396V140H140Z', '#000000', 'opacity=".28"') }),
    limb('M380,74H404V148H380Z', IRON, { top: 5, contour: 5 }),
    limb('M232,138A46,46 0 0 0 324,138Z', IRON, {
      top: 0,
      inside: seam('M256,138V182M278,138V186M300,138V182', 0.5, 5),
    }),
    tape('M168,80H190V142H168ZM338,80H356V142H338Z'),
    limb('M214,62H266V82H214Z', IRON, { contour: 5, top: 2 }),
    circle(362, 66, 6, '#f2a900', inked(4)),
  ].join('');

/** A flamethrower that was made for weeds. */
const flamethrower = (): string => {
  // `x` is the left edge of a tank 64 wide. The dark strip starts at `x + 42` and runs past the
  // right edge, so the shade lies on the side away from the light. The band is painted after it
  // and keeps its full colour.
  const tank = (x: number, colour: string) =>
    limb(
      `M${x},92Q${x},62 ${x + 32},62Q${x + 64},62 ${x + 64},92V204Q${x + 64},226 ${x + 32},226Q${x},226 ${x},204Z`,
      colour,
      {
        top: 5,
        inside:
          path(`M${x + 42},50H${x + 70}V230H${x + 42}Z`, '#000000', 'opacity=".26"') +
          path(`M${x},116H${x + 64}V138H${x}Z`, '#d9c08a'),
      },
    );
  // The hose comes first because other parts hide both its ends: the valve of the second tank
  // covers (118, 58) and the barrel covers (236, 116). The tanks at 20 and 88 leave a gap of 4,
  // and one strap from 20 to 152 binds them across their whole width.
  return [
    strap('M118,58Q132,12 196,22Q250,34 236,116', LEATHER, 12, 7),
    tank(20, '#6f8a55'),
    tank(88, '#5f7a4a'),
    strap('M20,176H152', LEATHER, 12, 6),
    limb('M42,44H62V64H42ZM110,44H130V64H110Z', IRON, { contour: 5, top: 2 }),
    limb('M206,128H236L228,182H200Z', WOOD, { contour: 5, top: 2 }),
    limb('M186,100H318V132H186Z', STEEL, { top: 5 }),
    limb('M312,108H372V124H312Z', IRON, { top: 3, contour: 5 }),
    limb('M362,98H384V134H362Z', '#b5763a', { top: 3, contour: 5 }),
    strap('M268,132V164', WOOD, 14, 6),
  ].join('');
};

/** A nail gun, driven by a fire extinguisher. */
const nailgun = (): string =>
  [
    limb('M30,150H60V222H30Z', WOOD, { contour: 5, top: 2 }),
    limb('M10,76H196L214,96V146H10Z', IRON, {
      top: 5,
      inside: seam('M34,104H120M34,118H120', 0.5, 5) + path('M140,66H166V150H140Z', '#d9a62e'),
    }),
    limb('M96,152Q96,146 108,146H262Q290,150 290,176Q290,202 262,206H108Q96,206 96,198Z', '#b53a26', {
      top: 5,
      inside: path('M90,184H300V210H90Z', '#000000', 'opacity=".28"') + path('M150,140H196V210H150Z', '#e3d7c7'),
    }),
    strap('M288,176Q330,178 322,140', LEATHER, 8, 6),
    ...[84, 104, 124].map(y => limb(`M208,${y}H392V${y + 15}H208Z`, STEEL, { top: 3, contour: 5 })),
    limb('M256,76H276V148H256ZM356,76H374V148H356Z', IRON, { contour: 5, top: 3 }),
    // The belt of nails.
    seam('M60,76V48M76,76V46M92,76V44M108,76V44M124,76V46M140,76V48', 1, 8, '#0f0d0b'),
    seam('M60,76V49M76,76V47M92,76V45M108,76V45M124,76V47M140,76V49', 1, 4, '#d3d6d2'),
    strap('M56,62H146', '#cbb27a', 5, 5),
  ].join('');

export const specialWeapons = { launcher, flamethrower, nailgun };

/** Weapons ready to be used, by the names of their pictures. */
export const readyWeapons: Record<string, () => string> = {
  ...specialWeapons,
  // Stands after the spread, so it replaces the plain entry of the same name. The call inside
  // means the constant above and not this property, so it does not call itself. The flame turns by
  // 74 degrees about (388, 116), which is 4 units beyond the nozzle's end and at its middle
  // height. Moving the nozzle means changing both pairs of numbers.
  flamethrower: () => flamethrower() + group('rotate(74 388 116)', flames(388, 116, 0.56)),
};

/** A weapon on somebody's back, the muzzle above the shoulder. It lies under everything else. */
export const slung = (weapon: () => string): string =>
  group('translate(96,344) rotate(-52) scale(.92)', group('translate(0,-120)', weapon()));
