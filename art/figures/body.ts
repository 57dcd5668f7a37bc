import { line, mix, path, use } from '../draw/svg';
import { darker, limb } from './limb';

export type Gender = 'male' | 'female';

/** Outline of whatever covers the trunk. `fit` 1 follows a woman's waist, 0 hangs straight down. */
export function trunk(gender: Gender, fit = 1, hem = 376): string {
  const shoulder = gender === 'male' ? 0 : 6;
  const waist = gender === 'male' ? 0 : 22 * fit;
  return (
    `M${180 + shoulder},172Q206,152 224,152L240,172L256,152Q276,154 ${296 - shoulder},170L${302 - shoulder},232` +
    `Q${301 - waist},300 304,${hem}Q240,${hem + 16} 174,${hem}Q${177 + waist},300 ${176 + shoulder},232Z`
  );
}

export const shadow = (): string => `<ellipse cx="238" cy="654" rx="190" ry="30" fill="${use('soft')}"/>`;

/** Who has nothing on wears a vest and shorts. */
export function body(gender: Gender, skin: string): string {
  const cloth = gender === 'male' ? '#8f8c70' : '#a08a6a';
  const shade = darker(skin);
  const neck = limb('M216,124H258V172H216Z', shade);
  const farLeg = limb('M184,400H236L226,486L213,604L216,634Q222,644 216,655H168Q168,632 177,604L170,496Z', shade);
  const nearLeg = limb('M240,400H302Q314,452 302,520V602Q304,618 312,627Q338,636 338,655H268L272,602L262,500Z', skin, {
    side: -30,
    inside: line('M316,655v-10M324,655v-9M331,655v-7', darker(skin, 0.5), 2.5),
  });
  const shorts =
    limb('M184,356H241L236,456L168,450Z', darker('#565a50')) +
    limb('M224,356H295L310,452L244,460Z', '#565a50', {
      side: -30,
      inside: path('M240,436H316V470H240Z', '#000000', 'opacity=".2"'),
    });
  const seams = line('M186,232Q240,250 296,230', '#000000', 4, 'stroke-opacity=".16"');
  const skinUnderStraps =
    path('M196,150L214,214Q240,232 264,212L284,150Z', skin) +
    path('M214,214Q240,232 264,212L262,206Q240,224 216,208Z', '#000000', 'opacity=".25"');
  return (
    farLeg +
    nearLeg +
    shorts +
    neck +
    limb(trunk(gender), cloth, { side: -74, top: 3, inside: skinUnderStraps + seams })
  );
}

export const leftArm = (skin: string): string =>
  limb('M186,172Q161,182 157,222L152,286Q140,304 146,322Q150,340 162,338Q177,332 177,308L174,288L195,232Z', skin, {
    top: 3,
    side: -10,
  });
export const rightArm = (skin: string): string =>
  limb('M288,168Q318,178 324,218L328,274Q341,288 337,305Q331,321 317,319Q298,315 298,296L300,276L286,222Z', skin, {
    side: -30,
    top: 3,
    inside: line('M306,296H328M308,305H328', darker(skin, 0.5), 2.5, 'stroke-linecap="round"'),
  });

export const skins = ['#c7946a', '#e0b48c', '#d9a880', '#a8744c', '#7d5236'];
export const blush = (skin: string): string => mix(skin, '#c2603e', 0.4);
