import { ellipse, group, line, mix, path, use } from '../draw/svg';
import { darker, limb } from './limb';

export type Gender = 'male' | 'female';

/** Whatever is drawn for a man's body and arms; women are slimmer. */
export const onBody = (gender: Gender, drawing: string): string =>
  gender === 'male' ? drawing : group('translate(16.7,0) scale(.93,1)', drawing);

/**
 * Outline of whatever covers the trunk. `fit` 1 follows a woman's waist, 0 hangs straight down. What goes on below the
 * hem runs from its right end to its left end.
 */
export function trunk(gender: Gender, fit = 1, hem = 376, below = `Q240,${hem + 16} 174,${hem}`): string {
  const [shoulder, waist] = gender === 'male' ? [0, 0] : [4, 20 * fit];
  return (
    `M${180 + shoulder},172Q206,152 224,152L240,172L256,152Q276,154 ${296 - shoulder},170L${302 - shoulder},232` +
    `Q${301 - waist},300 304,${hem}${below}Q${177 + waist},300 ${176 + shoulder},232Z`
  );
}

export const shadow = (): string => ellipse(238, 654, 190, 30, use('soft'));

const UNDRESSED: Record<Gender, { top: string; trousers: string }> = {
  male: { top: '#8f8c70', trousers: '#55636a' },
  female: { top: '#9c5f48', trousers: '#5d5f52' },
};

/** Who has nothing on wears an old vest and short trousers: both disappear under other clothes. */
export function body(gender: Gender, skin: string): string {
  const { top, trousers } = UNDRESSED[gender];
  const toes = (x: number) => line(`M${x},655v-8M${x + 7},655v-8M${x + 14},655v-6`, darker(skin, 0.5), 2.5);
  const farLeg = limb('M172,530H212V610Q212,624 220,634Q226,646 221,656H160Q158,638 168,616Z', darker(skin), {
    inside: toes(200),
  });
  const nearLeg = limb('M268,530H310V606Q312,620 322,628Q338,636 337,656H264Q261,638 268,616Z', skin, {
    side: -26,
    inside: toes(314),
  });
  const turnUp = (y: number) => path(`M150,${y}H330V${y + 40}H150Z`, '#000000', 'opacity=".18"');
  const cloth =
    limb('M188,360H240L229,474L218,560L166,556L170,486Z', darker(trousers), { inside: turnUp(540) }) +
    limb('M226,360H291L309,470L314,556L262,562L253,486Z', trousers, {
      side: -34,
      inside: turnUp(542) + path('M268,452L300,449L302,486L272,490Z', mix(trousers, '#c8b98c', 0.3)),
    });
  const chest = limb(
    `M217,122H258V146L262,153Q280,157 296,170L302,232L298,300H180L176,232L180,172Q196,157 213,153L217,146Z`,
    skin,
    {
      side: -96,
      inside:
        path('M210,122H264V152Q238,182 210,152Z', '#05070a', 'opacity=".28"') +
        line('M206,178Q222,182 232,190M268,176Q254,180 246,190', darker(skin, 0.4), 3, 'stroke-linecap="round"'),
    },
  );
  const waist = gender === 'male' ? 0 : 20;
  const vest = limb(
    `M206,156L219,152Q219,206 240,209Q261,206 261,152L274,156Q272,210 302,240Q${301 - waist},300 303,374` +
      `Q240,390 175,374Q${177 + waist},300 176,240Q207,210 206,156Z`,
    top,
    {
      side: -90,
      inside:
        line('M212,154Q213,214 240,217Q267,214 267,154', '#000000', 4, 'stroke-opacity=".2"') +
        line(
          gender === 'male'
            ? 'M286,330Q262,340 246,336M190,300Q206,312 220,310'
            : 'M196,262Q218,282 240,266Q262,282 288,258',
          '#000000',
          5,
          'stroke-opacity=".18" stroke-linecap="round"',
        ),
    },
  );
  return farLeg + nearLeg + cloth + onBody(gender, chest + vest);
}

export const leftArm = (skin: string): string =>
  limb('M186,172Q161,182 157,222L152,286Q140,304 146,322Q150,340 162,338Q177,332 177,308L174,288L195,232Z', skin, {
    side: -14,
    inside: line('M168,304Q163,314 165,324M154,336v-10', darker(skin, 0.5), 2.5, 'stroke-linecap="round"'),
  });
export const rightArm = (skin: string): string =>
  limb('M288,168Q318,178 324,218L328,274Q341,288 337,305Q331,321 317,319Q298,315 298,296L300,276L286,222Z', skin, {
    side: -30,
    top: 1,
    inside: line('M308,292H336M308,301H336M310,310H332', darker(skin, 0.45), 2.5, 'stroke-linecap="round"'),
  });

export const skins = ['#c7946a', '#e0b48c', '#d9a880', '#a8744c', '#7d5236'];
export const blush = (skin: string): string => mix(skin, '#c2603e', 0.4);
