/*
 * Paints a wide scene as a string of SVG shapes from back to front, starting with the sky and
 * ending with rubble at the lower edge. Small functions draw the buildings at fixed x positions,
 * while `w` and `h` go only to the helpers for sky, land, haze, skyline and rubble. Haze between
 * the distant rows pales what was drawn before it, so the order of the list is what creates
 * distance.
 */
import { circle, group, line, path, rect } from '../draw/svg';
import { birds, clouds, deadTree, depth, ground, haze, lamp, puddle, rubble, sky } from './nature';
import { barrel, car, lane, pylon, skyline, wires } from './ruins';

/**
 * The horizon. Feet of buildings are offsets from it, but the tops of shop, canopy and price tower
 * are plain numbers. A larger Y would therefore stretch them instead of moving them: the shop wall
 * runs from 306 to Y + 46, which is 170 high now.
 */
const Y = 430;

/**
 * The point x, y is the foot of the pump's left side, and the body rises 94 units from it before
 * scaling. At scale 1.05 with its foot at 526, the top is at about 427.
 */
const pump = (x: number, y: number, scale: number, colour: string) =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    path('M-4,0V-86Q-4,-94 4,-94H40Q48,-94 48,-86V0Z', colour) +
      path('M34,-94H40Q48,-94 48,-86V0H34Z', '#000000', 'opacity=".3"') +
      rect(4, -84, 28, 20, '#1d2423') +
      path('M6,-82h9l-6,16h-3z', '#ffffff', 'opacity=".22"') +
      rect(4, -56, 28, 4, '#000000', 'opacity=".35"') +
      line('M48,-76h7q6,0 6,8v42q0,10 -7,10', '#14110e', 4) +
      rect(-8, -3, 60, 7, '#1a1a17'),
  );

/** A shop with boarded windows; behind one of them burns the lamp. */
const shop = () =>
  path(`M392,${Y + 46}V306H752V${Y + 46}Z`, '#343a35') +
  path('M392,306H752V322H392Z', '#4c5147') +
  path(`M392,306h5V${Y + 46}h-5z`, '#c69a62', 'opacity=".6"') +
  rect(598, 344, 110, 82, '#141816') +
  path('M598,344L640,344L618,392L632,426H598ZM708,344V404L684,372L694,344Z', '#5c6a63', 'opacity=".55"') +
  path('M590,372L716,396V407L590,383Z', '#6b4e31') +
  rect(526, 338, 54, 138, '#171b19') +
  path('M520,360L588,392V403L520,371ZM520,430L588,404V415L520,441Z', '#6b4e31') +
  rect(408, 344, 104, 84, '#f0b455') +
  path('M462,428v-34q0,-12 11,-12t11,12v34z', '#54381d') +
  circle(473, 372, 8, '#54381d') +
  line('M408,344H512V428H408ZM460,344V428M408,384H512', '#1a1714', 5) +
  lamp(450, 388, 130) +
  path(`M404,${Y + 46}L350,${Y + 150}H560L516,${Y + 46}Z`, '#f2a93c', 'opacity=".13"');

/**
 * `lower` moves only the foot, so a post that stands nearer gets longer while its top stays at
 * 236. With 6, the shaft ends at 512 instead of 506. That top is hidden by the roof, which must be
 * drawn after the posts.
 */
const post = (x: number, lower: number) =>
  path(`M${x},236h26V${Y + 76 + lower}h-26z`, '#3e423a') +
  path(`M${x},236h5V${Y + 76 + lower}h-5z`, '#d7a96a', 'opacity=".7"') +
  path(`M${x - 8},${Y + 70 + lower}h42v12h-42z`, '#23261f');

/** The roof over the pumps; one corner has come down. */
const canopy = () =>
  post(300, 0) +
  post(610, 6) +
  path('M236,196L770,222V272L404,256L300,262L242,250Z', '#2c302b') +
  path('M236,196L770,222V256L404,240L300,246L238,236Z', '#8d3a26') +
  path('M236,196L770,222V229L236,203Z', '#e0b27a') +
  path('M237,218L300,226L404,220L770,238V245L404,228L300,234L237,226Z', '#d9c79c', 'opacity=".9"') +
  path('M420,236l34,2l-10,10l6,12l-26,-1z', '#1a1c19') +
  line('M446,250v40M436,258l-6,34', '#1a1c19', 2.5);

/**
 * The legs come first so that the board covers their upper ends.
 */
const priceTower = () =>
  path(`M56,${Y + 40}V150h8V${Y + 40}zM104,${Y + 40}V158h8V${Y + 40}z`, '#2a2d28') +
  path('M40,120L126,128V236L44,230Z', '#37342b') +
  path('M48,130L118,136V160L49,155Z', '#8d3a26') +
  path('M50,170L118,174V192L50,188ZM51,202L96,204V220L52,218Z', '#c9b78c', 'opacity=".75"') +
  path('M40,120h6v110h-4z', '#e0b27a');

/** A filling station at the edge of town. */
export function station(w: number, h: number): string {
  // The sky and both skylines take the sun from here. The lit edges of the shop and the posts are
  // drawn by hand on their left, so they fit only while the sun stands left of them.
  const sun = { x: 176, y: 322, r: 44 };
  // The wires leave at 90 and 52, on either side of the pylon at 70, and have to move with it. The
  // rubble's outline function gives 17 at t = 0 and about -15.6 at t = 0.5, so its middle differs
  // clearly from its left end.
  return [
    sky(w, h, Y, sun),
    clouds(21, w, 60, 290, 20),
    birds(4, 250, 120, 180, 80, 7, '#2a3230'),
    skyline(40, w, Y, 30, 110, 0.05, { wide: 40, unit: 9, sunX: sun.x }),
    haze(w, Y - 130, 140, 0.6),
    skyline(17, w, Y + 4, 30, 150, 0.24, { wide: 60, unit: 10, sunX: sun.x, gap: 1.3 }),
    pylon(70, Y + 8, 176, depth(0.5)),
    wires(90, 300, 330, 240, 30, depth(0.5)),
    wires(52, 300, -40, 330, 10, depth(0.5)),
    haze(w, Y - 90, 110, 0.5),
    ground(w, h, Y, '#a88a5c', '#191c1a'),
    lane(216, Y + 14, 0.37, [
      [0, 14],
      [24, 40],
      [62, 92],
      [130, 176],
    ]),
    puddle(176, Y + 34, 74, 6, 0.6),
    puddle(330, Y + 142, 120, 13, 0.4),
    shop(),
    canopy(),
    pump(352, Y + 96, 1.05, '#9a4a2e'),
    priceTower(),
    deadTree(5, 228, Y + 30, 150, depth(0.62)),
    car(40, Y + 150, 1.12, '#5c4c38', { lit: '#d9a763', glass: '#39443f' }),
    barrel(300, Y + 178, 1, '#7a3b26'),
    barrel(338, Y + 190, 1.05, '#4e5a50'),
    rubble(8, w, Y + 236, t => 16 * Math.sin(t * 9) + 34 * Math.abs(t - 0.5), '#101310', {
      step: 34,
      weeds: 2.2,
      floor: h,
    }),
  ].join('');
}
