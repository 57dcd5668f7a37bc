/*
 * Builds one fairground picture as an SVG string. Small functions each return the markup of one
 * object, and `funfair` joins them from back to front, so a later entry covers an earlier one and
 * the order of the list is the depth of the scene. `Y` is the ground line that most objects
 * measure from, and `HUB` places the wheel as well as the sun behind it.
 */
import { at, circle, ellipse, group, line, mix, path } from '../draw/svg';
import { foot, pane, pool } from './homes';
import { inMood, mood } from './mood';
import { birds, clouds, depth, ground, haze, lamp, puddle, sky } from './nature';
import { skyline } from './ruins';

const Y = 500;
const STEEL = '#23211d';
/**
 * The rim ends at 284 + 214 = 498, just above `Y`, so the wheel clears the ground. A larger `r` or
 * `y` would sink it.
 */
const HUB = { x: 318, y: 284, r: 214 };

/** A point on the wheel, a number of steps from the right, clockwise; 24 are a full turn. */
function onWheel(step: number, r = HUB.r): string {
  const angle = 0.2 + (step * Math.PI) / 12;
  return `${(HUB.x + Math.cos(angle) * r).toFixed(1)},${(HUB.y + Math.sin(angle) * r).toFixed(1)}`;
}

/**
 * `i` is the cabin's index, not a step: it is doubled here, so 12 cabins sit 30 degrees apart. The
 * cabin hangs down from the origin and isn't turned with the wheel, except number 8, which is
 * tilted by 24 degrees.
 */
const cabin = (i: number) => {
  const colour = ['#b5482c', '#4f7a74', '#d09a3e'][i % 3];
  return group(
    `translate(${onWheel(i * 2)}) rotate(${i === 8 ? 24 : 0})`,
    path('M-2,0H2V12H-2Z', STEEL) +
      path('M-24,12Q0,-2 24,12V18H-24Z', mix(colour, '#ffe0a8', 0.3)) +
      path('M-20,18H20V26H-20Z', '#141512', 'opacity=".75"') +
      path('M-20,18h4v12h-4zM16,18h4v12h-4zM-23,28H23L17,48H-17Z', colour) +
      path('M4,28H23L17,48H4Z', '#000000', 'opacity=".28"'),
  );
};

function wheel(): string {
  const { x, y, r } = HUB;
  const spokes = Array.from({ length: 12 }, (_, i) => i * 2);
  // Each spoke sends two struts from the inner ring to the rim, one step to either side. Spokes 0
  // and 2 both reach step 1, so the struts close into a zigzag. Step -1 is the same point as 23.
  const cross = spokes.map(i => `M${onWheel(i, r - 22)}L${onWheel(i + 1)}M${onWheel(i, r - 22)}L${onWheel(i - 1)}`);
  return (
    path(
      `M${x - 8},${y}L${x - 108},${Y + 34}h24L${x + 4},${y}ZM${x + 8},${y}L${x + 108},${Y + 34}h-24L${x - 4},${y}Z`,
      STEEL,
    ) +
    line(`M${x - 66},${y + 152}H${x + 66}`, STEEL, 7) +
    circle(x, y, r, 'none', `stroke="${STEEL}" stroke-width="8"`) +
    circle(x, y, r - 22, 'none', `stroke="${STEEL}" stroke-width="3.5"`) +
    line(spokes.map(i => `M${x},${y}L${onWheel(i)}`).join(''), STEEL, 3.6) +
    line(cross.join(''), STEEL, 2.4) +
    circle(x, y, 22, STEEL) +
    circle(x, y, 11, '#c9883f') +
    // One cabin has fallen off.
    spokes.map((_, i) => (i === 4 ? '' : cabin(i))).join('') +
    path(`M${x - 132},${Y + 34}H${x + 132}V${Y + 48}H${x - 132}Z`, '#2b2a24') +
    path(`M${x - 132},${Y + 34}H${x + 132}V${Y + 38}H${x - 132}Z`, mood.rim, 'opacity=".7"')
  );
}

const rollerCoaster = () => {
  const colour = depth(0.42);
  const track = `M-20,${Y - 30}Q40,${Y - 190} 120,${Y - 80}T250,${Y - 20}M540,${Y - 10}Q600,${Y - 250} 668,${Y - 150}T790,${Y - 40}`;
  // Neighbours in a group stand 28 apart, the width of the cross brace below. The jump from 146 to
  // 570 is the gap in the track.
  const posts = [6, 34, 62, 90, 118, 146, 570, 598, 626, 654, 682, 710, 738].map(x => {
    // A sine roughly follows the track's curve: at x = 62 the hill is about 90, so the post's top
    // is 380. If `track` changes, these numbers must change too.
    const hill = x < 200 ? 96 * Math.sin(((x + 20) / 170) * 2.5) : 160 * Math.sin(((x - 540) / 230) * 2.8);
    const top = Y - 30 - hill;
    return `M${x},${top.toFixed()}V${Y + 10}M${x},${(top + 40).toFixed()}l28,40m0,-40l-28,40`;
  });
  return line(track, colour, 7) + line(posts.join(''), colour, 2.4);
};

/**
 * The origin is the booth's foot, so heights are negative. The seven roof strips widen from 4 at
 * the top to 21.2 at the eaves.
 */
const ticketBooth = () =>
  at(
    560,
    Y + 60,
    ellipse(62, 0, 92, 9, '#000000', 'opacity=".4"') +
      path('M4,0V-108H120V0Z', '#7e3d2a') +
      path('M4,-38H120V0H4Z', '#5b2b1f') +
      path('M4,-108h6V0h-6z', mood.rim, 'opacity=".7"') +
      pane(24, -94, 76, 50) +
      path('M16,-44H108V-36H16Z', '#c79555') +
      [0, 1, 2, 3, 4, 5, 6]
        .map(i =>
          path(
            `M${48 + i * 4},-166L${-12 + i * 21.2},-112q10.6,16 21.2,0L${52 + i * 4},-166Z`,
            i % 2 ? '#e6d3a4' : '#b5432a',
          ),
        )
        .join('') +
      path('M58,-166V-190H62V-184L84,-178L62,-170V-166Z', '#d09a3e'),
  );

const carouselHorse = () =>
  group(
    `translate(104,${Y + 84}) rotate(-10) scale(.92)`,
    path('M-4,-96H4V34H-4Z', '#b88a46') +
      path(
        'M-58,-10Q-62,-44 -30,-46Q6,-40 24,-56Q34,-84 58,-82L78,-62L70,-52L54,-56Q50,-30 36,-14L52,14L42,20L20,-6Q-10,2 -30,-6L-46,22L-58,18L-46,-10Q-66,-14 -78,8Q-84,-22 -58,-24Z',
        '#c9bb95',
      ) +
      path('M24,-56Q34,-84 58,-82L50,-70Q36,-66 34,-44Z', '#8f3d28') +
      path('M-24,-47H8V-26Q-8,-18 -24,-28Z', '#a5452c'),
  );

/** A Ferris wheel that turns by itself when the wind is strong. */
export const funfair = inMood('dusk', (w, h) =>
  [
    sky(w, h, Y, { x: HUB.x + 12, y: 372, r: 62 }),
    clouds(7, w, 40, 300, 16),
    birds(9, 520, 90, 160, 90, 7, '#2a3230'),
    skyline(41, w, Y, 26, 96, 0.1, { wide: 46, unit: 9, sunX: HUB.x }),
    haze(w, Y - 130, 140, 0.6),
    rollerCoaster(),
    haze(w, Y - 90, 110, 0.45),
    ground(w, h, Y, '#a88553'),
    puddle(250, Y + 56, 120, 9, 0.5),
    wheel(),
    ticketBooth(),
    lamp(620, Y - 10, 140),
    pool(`M566,${Y + 60}H676L730,${Y + 160}H510Z`, Y + 60, Y + 160),
    carouselHorse(),
    foot(8, w, h),
  ].join(''),
);
