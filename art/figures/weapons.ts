import { circle, group, line, path } from '../draw/svg';
import { CONTOUR, limb } from './limb';

/** Everything is held in the right fist at 318, 298. */
const held = (angle: number, drawing: string) => group(`rotate(${angle} 318 298)`, drawing);

export const weapons = {
  // Barrel up, butt at the hip.
  rifle: held(
    14,
    limb('M310,296L326,300L322,350L306,366L298,358Z', '#7a4a26') +
      limb('M308,206H328V304H308Z', '#7a4a26', { side: -9 }) +
      limb('M313,96H323V226H313Z', '#3c4243', { contour: 5 }) +
      limb('M309,236H331V286H309Z', '#3c4243', { top: 2, contour: 5 }) +
      limb('M311,92H325V104H311Z', '#23282a', { contour: 4 }),
  ),
  axe: held(
    10,
    limb('M311,120H325V380H311Z', '#8a5a30', { contour: 5 }) +
      limb('M306,118Q346,104 362,128Q364,152 358,168Q342,152 306,158Z', '#8d9796', { top: 3 }) +
      limb('M303,122H331V156H303Z', '#a2301f'),
  ),
  bat: held(
    14,
    limb('M312,376H324L332,190Q334,120 318,112Q302,120 304,190Z', '#a3764a', { side: -14 }) +
      line('M300,140l-14,-5M301,168l-15,0M335,150l14,-6M334,180l15,0M316,112v-14', '#b9c0bd', 5),
  ),
  crowbar: held(
    12,
    line('M318,372V140Q318,112 342,114L352,122M318,372l-12,12', CONTOUR, 19, 'stroke-linejoin="round"') +
      line('M318,372V140Q318,112 342,114L350,120M318,370l-10,10', '#a2301f', 9, 'stroke-linejoin="round"') +
      line('M314,360V142', '#e5755a', 2.5),
  ),
  revolver: held(
    -8,
    limb('M304,286L326,282L328,312L320,334L300,330Z', '#7a4a26', { contour: 5 }) +
      line('M336,288Q352,290 348,302Q344,308 334,304', CONTOUR, 5) +
      limb('M318,262H402V278H362V290H318Z', '#4c5354', { top: 2, contour: 5 }) +
      limb('M338,260H366V290H338Z', '#7d8583', {
        top: 2,
        contour: 5,
        inside: line('M338,270H366M338,280H366', '#3c4243', 3),
      }) +
      limb('M322,252L334,262H318Z', '#4c5354', { contour: 4 }),
  ),
  bow: held(
    6,
    line('M304,130Q372,210 318,298Q370,390 300,470', CONTOUR, 17, 'stroke-linecap="round"') +
      line('M304,130Q372,210 318,298Q370,390 300,470', '#8a5a30', 8, 'stroke-linecap="round"') +
      line('M304,130L300,470', '#d9c79c', 2.5),
  ),
};

export const shield = (): string =>
  limb('M268,206Q332,190 396,206V430Q332,452 268,430Z', '#51605f', { top: 4, side: -90 }) +
  path(
    'M286,228Q332,216 378,228V282Q332,272 286,282Z',
    '#8fb0a6',
    `stroke="${CONTOUR}" stroke-width="5" opacity=".9"`,
  ) +
  line('M296,236l22,34M312,234l16,24', '#e9f4ec', 4, 'opacity=".6"') +
  [
    [282, 214],
    [382, 214],
    [282, 420],
    [382, 420],
  ]
    .map(([x, y]) => circle(x, y, 4, '#a99c82'))
    .join('');
