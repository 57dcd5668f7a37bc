/*
 * Draws a street in daylight that ends at a small hospital, returned as one SVG string. The
 * distant skyline, ruined blocks and haze come first, then ground and lane, then the hospital
 * front and the things standing before it. One sun object feeds both the sky and the skyline, so
 * the light in them agrees. The front is drawn in page coordinates and ends at Y + 40.
 */
import { at, ellipse, line, path, rect } from '../draw/svg';
import { birds, clouds, deadTree, depth, ground, haze, lamp, puddle, rubble, sky } from './nature';
import { block, car, lane, skyline } from './ruins';

const Y = 424;

/** The front of a small hospital: three floors, one window with light. */
const front = () => {
  // The lowest row leaves out the columns at 212 and 332, where the canopy and entrance stand. The
  // index i then counts the remaining four, so i 2 means x 392 there and not 212.
  const rows = [160, 224, 288, 370].flatMap((y, row) =>
    (row < 3 ? [92, 152, 212, 332, 392, 452] : [92, 152, 392, 452]).map((x, i) => {
      // This is the window at 392, 224. The lamp added last in the front is centred on it at 412,
      // 246, so the two have to move together.
      const lit = row === 1 && i === 4;
      // Scatters six broken panes in a fixed pattern, for instance row 1 with i 1, where 5 + 3 =
      // 8. The lit window gives 17 and stays whole.
      const broken = (row * 5 + i * 3) % 4 === 0;
      return (
        rect(x, y, 40, 42, lit ? '#f0b455' : '#1b211f') +
        (broken ? path(`M${x},${y}h40l-16,18l6,14l-30,10z`, '#5c6a63', 'opacity=".55"') : '') +
        line(`M${x + 20},${y}v42`, '#262a25', 3) +
        rect(x - 3, y + 42, 46, 5, '#565a4d')
      );
    }),
  );
  return (
    path(`M70,${Y + 40}V132H520V${Y + 40}Z`, '#3c423b') +
    path('M62,120H528V138H62Z', '#565a4d') +
    path('M62,120H528V124H62Z', '#d7a96a', 'opacity=".8"') +
    path(`M70,138h5V${Y + 40}h-5z`, '#c69a62', 'opacity=".6"') +
    rows.join('') +
    rect(262, 138, 62, 214, '#333830') +
    path('M284,176h18v18h18v18h-18v18h-18v-18h-18v-18h18z', '#a2301f') +
    path('M284,176h18v4h-18zM266,194h18v4h-18zM302,194h18v4h-18z', '#e0805c') +
    path('M228,352H358L372,372H214Z', '#23261f') +
    path('M228,352H358L360,355H226Z', '#d7a96a') +
    rect(246, 372, 94, Y - 332, '#141816') +
    path(`M240,392L352,416V428L240,404ZM240,440L348,424V436L240,452Z`, '#6b4e31') +
    lamp(412, 246, 90)
  );
};

/**
 * The origin is the left end and not the middle, so a stretcher at 250 reaches to 390. The legs
 * start at -34, exactly where the bed ends.
 */
const stretcher = (x: number, y: number) =>
  at(
    x,
    y,
    ellipse(70, 2, 84, 7, '#000000', 'opacity=".45"') +
      line('M14,-34L40,-6M126,-34L100,-6M40,-34L14,-6M100,-34L126,-6', '#6f7674', 4) +
      rect(0, -46, 140, 12, '#b4ac90', 'rx="4"') +
      rect(0, -46, 140, 4, '#e6dcc0', 'rx="2"') +
      rect(4, -58, 34, 13, '#cfc6a8', 'rx="5"') +
      path('M70,-46q12,10 2,20h24q6,-8 -2,-20z', '#7c2f1e', 'opacity=".7"'),
  );

/** A hospital at the end of a street. */
export function clinic(w: number, h: number): string {
  // A sun on the right matches the bright left edges only loosely, as those edges have fixed
  // colours and do not follow this value.
  const sun = { x: 640, y: 300, r: 42 };
  return [
    sky(w, h, Y, sun),
    clouds(9, w, 40, 250, 18),
    birds(5, 540, 100, 170, 70, 7, '#2a3230'),
    skyline(70, w, Y, 40, 150, 0.06, { wide: 44, unit: 9, sunX: sun.x }),
    haze(w, Y - 140, 150, 0.6),
    block(26, 548, Y + 10, 66, 150, 0.3, 1, 12),
    block(53, 676, Y + 16, 90, 230, 0.42, -1, 14),
    haze(w, Y - 100, 120, 0.45),
    ground(w, h, Y, '#a88a5c', '#191c1a'),
    lane(640, Y + 14, -0.5, [
      [0, 12],
      [24, 42],
      [66, 100],
      [140, 190],
    ]),
    front(),
    puddle(460, Y + 110, 110, 11, 0.45),
    deadTree(21, 36, Y + 54, 230, depth(0.7)),
    stretcher(250, Y + 122),
    car(470, Y + 158, 1.06, '#a59a7c', { lit: '#e6cfa0', glass: '#39443f', flip: 1 }),
    path(`M566,${Y + 106}h10v8h8v10h-8v8h-10v-8h-8v-10h8z`, '#a2301f'),
    rubble(31, w, Y + 246, t => 14 * Math.sin(t * 8) + 36 * Math.abs(t - 0.5), '#101310', {
      step: 34,
      weeds: 2.2,
      floor: h,
    }),
  ].join('');
}
