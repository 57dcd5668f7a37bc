import { type Look, one } from '../draw/picture';
import { ellipse, group, line, path, use } from '../draw/svg';
import { CONTOUR, within } from '../figures/limb';
import { goose } from './birds';
import { cat } from './cat';
import { dog } from './dogs';
import { raccoon } from './wild';

/**
 * A pet's head, cut off at the edge of the picture and right of the neck. It turns round when its scale is negative.
 */
const head = (x: number, scale: number, pet: string, faceX: number, neckX: number, edgeY: number) =>
  group(
    `translate(${x},0) scale(${scale},${Math.abs(scale)}) translate(${-faceX},${-edgeY})`,
    within(`M${neckX},-200H600V${edgeY}H${neckX}Z`, pet),
  );

const paw = (x: number, coat: string) =>
  group(
    `translate(${x},-17)`,
    path(
      'M3,2Q2,-10 37,-10Q72,-10 71,4L70,16Q68,30 54,30Q46,30 46,26Q44,33 36,33Q27,33 27,26Q26,30 18,30Q4,30 4,14Z',
      CONTOUR,
    ) +
      path(
        'M8,2Q10,-6 37,-6Q64,-6 66,4L65,15Q63,25 54,25Q48,25 46,19Q44,28 36,28Q29,28 27,19Q26,25 19,25Q9,25 9,14Z',
        coat,
      ) +
      line('M27,8V20M46,8V20', CONTOUR, 3, 'stroke-linecap="round"'),
  );

const PAWS: [x: number, coat: string][] = [
  [44, '#f2e2bd'],
  [178, '#f2e2bd'],
  [232, '#f8ead0'],
  [364, '#f8ead0'],
  [424, '#3a3638'],
  [548, '#3a3638'],
];

/** Pets that smell food look over the edge of the feeder, 16 px above the foot of the picture. */
export const peeking: Look = one(({ w, h }) =>
  group(
    `translate(0,${h - 16})`,
    within(
      `M0,${-h}H${w}V0H0Z`,
      ellipse(w / 2, 0, w / 2 + 25, 190, use('lamp'), 'opacity=".5"') +
        head(660, -0.66, goose(2), 386, 290, 420) +
        head(142, 0.8, dog(1), 402, 300, 456) +
        head(334, 0.8, cat(0), 388, 306, 470) +
        head(522, -0.76, raccoon(0), 386, 300, 496),
    ) + PAWS.map(([x, coat]) => paw(x, coat)).join(''),
  ),
);
