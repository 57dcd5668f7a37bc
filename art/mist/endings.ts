/*
 * Paints the closing picture of a run: a wood that fades out towards the rim, with the stag, the
 * pack and a burning lantern before it. The mask lies on the wood alone; what is joined after it
 * keeps its full strength.
 */
import { ellipse, group, path, radial, use } from '../draw/svg';
import { groundFog, INK, inked, lantern, pen, spores } from './air';
import { type PlaceName, scene } from './scenes';
import { stagBust } from './stag';

/** The pack, put down after the run. */
const pack = () =>
  ellipse(0, 4, 74, 12, use('soft')) +
  inked('M-52,0Q-62,-66 -40,-92Q0,-108 38,-92Q60,-66 50,0Q0,10 -52,0Z', '#7d6a3c', 5) +
  inked('M-54,-52Q-56,-100 0,-106Q56,-100 54,-52Q0,-34 -54,-52Z', '#97824c', 5) +
  inked('M-8,-52H10V-24H-8Z', '#d8b25c', 4) +
  inked('M-46,-96Q-48,-122 0,-126Q48,-122 46,-96Q0,-84 -46,-96Z', '#8a4632', 5) +
  pen('M-22,-122V-90M24,-122V-90', INK, 6);

/** The lord of the wood has fallen, the lamp still burns: 640 x 500, faded towards the rim. */
export function ending(place: PlaceName): string {
  // White keeps and black hides: the wood stays whole to 0.72 of the radius, about 230 of 320
  // units sideways.
  const fade = radial('rim', [
    [0, '#ffffff'],
    [0.72, '#ffffff'],
    [1, '#000000'],
  ]);
  // scene brings the definitions of air along, so lampPool here and the veil and spores below need
  // no second copy.
  const wood =
    group('translate(-110,-110)', scene(place, 9)) +
    ellipse(200, 330, 280, 220, use('lampPool')) +
    path('M0,446Q160,420 320,436T640,426V500H0Z', '#16252a');
  return [
    fade,
    `<mask id="ending" maskUnits="userSpaceOnUse" x="0" y="0" width="640" height="500">${ellipse(320, 250, 320, 250, use('rim'))}</mask>`,
    `<g mask="${use('ending')}">${wood}</g>`,
    group('translate(384,170) scale(1.35) rotate(12 100 100)', stagBust(false)),
    path('M352,470Q380,420 440,432T560,440T628,470Q500,486 352,470Z', '#1b2c30'),
    groundFog(490, 452, 150, 44, 0.8),
    group('translate(206,438)', pack()),
    lantern(112, 396, 1.55),
    spores([
      [330, 120, 2.4],
      [420, 90, 2],
      [250, 170, 2.2],
      [540, 150, 2],
    ]),
  ].join('');
}
