/*
 * Draws a farm among uncut wheat as one SVG string. Hills, pylon and haze come first, then the
 * ground with windmill, house and tree, and then four rows of wheat from far to near. The rows
 * grow in height as their base moves down, and the scarecrow is painted between the second and
 * third, so the third hides its lower part. Every row has its own seed.
 */
import { at, line, path, random, rect } from '../draw/svg';
import { birds, clouds, deadTree, depth, ground, haze, lamp, rubble, sky } from './nature';
import { pylon, wires } from './ruins';

const Y = 410;

/** Wheat that nobody cut: rows of stalks, taller towards the viewer. */
function wheat(w: number, y: number, high: number, seed: number, colours: [string, string]): string {
  const r = random(seed);
  // Stalks and ears are collected as two long paths, so that a row needs two elements and the ears
  // lie above all its stalks.
  let [stalks, ears] = ['', ''];
  // Spacing follows height, 3.38 for the far row of 26 and 13.52 for the near one of 104. The loop
  // begins and ends 6 outside the picture to avoid bare edges.
  for (let x = -6; x < w + 6; x += high * 0.13) {
    const top = y - high * (0.7 + r() * 0.4);
    // Subtracting 0.3 and not 0.5 makes more stalks lean right than left, as under a steady wind.
    const lean = (r() - 0.3) * high * 0.3;
    const at = x + r() * 5;
    // The control point is straight above the root, so the stalk's curve turns aside towards its
    // tip.
    stalks += `M${at.toFixed(1)},${y}Q${at.toFixed(1)},${(top + 20).toFixed(1)} ${(at + lean).toFixed(1)},${top.toFixed(1)}`;
    ears += `M${(at + lean).toFixed(1)},${top.toFixed(1)}l${(lean * 0.24).toFixed(1)},${(high * 0.2).toFixed(1)}`;
  }
  // The lower limit keeps distant stalks visible: a height of 26 would give 0.73 and is raised to
  // 1.2, while 104 gives 2.9.
  const thick = Math.max(1.2, high * 0.028);
  return line(stalks, colours[0], thick) + line(ears, colours[1], thick * 2.6, 'stroke-linecap="round"');
}

/**
 * The window's centre at 45, -72 is page point 515, 378, and the lamp outside the group is placed
 * there by hand.
 */
const house = () =>
  at(
    470,
    Y + 40,
    path('M0,0V-112L70,-178L140,-112V0Z', '#54422e') +
      path('M140,-112H232V0H140Z', '#3f3426') +
      path('M-14,-100L70,-188L154,-100L146,-92L70,-170L-6,-92Z', '#26231c') +
      path('M-14,-100L70,-188L74,-184L-8,-97Z', '#d7a96a') +
      path('M70,-188H178L250,-104H154Z', '#2f2c24') +
      path('M70,-188H178L180,-184H72Z', '#d7a96a', 'opacity=".7"') +
      path('M0,-112h5V0h-5z', '#c69a62', 'opacity=".6"') +
      rect(28, -92, 34, 40, '#f0b455') +
      line('M28,-92h34v40h-34zM45,-92v40M28,-72h34', '#1a1714', 4) +
      rect(86, -82, 36, 82, '#1c1a14') +
      path('M80,-60L128,-44V-36L80,-52Z', '#6b4e31') +
      rect(166, -88, 40, 32, '#161a17') +
      path('M110,-190v-26h18v30z', '#4a4437'),
  ) + lamp(516, Y - 32, 90);

/**
 * Blades are spaced by 45 degrees from 10, with the one at 145 left out as broken off. The
 * translate stands before the rotate so that they turn about the hub at 0, -196.
 */
const windmill = (x: number, y: number) =>
  at(
    x,
    y,
    line('M-26,0L-5,-190L5,-190L26,0M-20,-56H20M-14,-110H14M-22,-30L15,-100M22,-30L-15,-100', '#2d312a', 3.4) +
      [10, 55, 100, 190, 235, 280, 325]
        .map(
          angle =>
            `<path transform="translate(0,-196) rotate(${angle})" d="M-4,-8L-9,-52L9,-52L4,-8Z" fill="#4b4a3c" stroke="#23261f" stroke-width="1.5"/>`,
        )
        .join('') +
      path('M4,-200L52,-214V-182Z', '#8d3a26'),
  );

const scarecrow = (x: number, y: number) =>
  at(
    x,
    y,
    line('M0,0V-112M-46,-86H46', '#3d2c1c', 6) +
      path('M-44,-92H44L40,-70L22,-72L26,-24L8,-32L-6,-20L-24,-30L-20,-72L-40,-70Z', '#5c4636') +
      path('M-14,-104a14,15 0 1 1 28,0a14,13 0 1 1 -28,0z', '#a8915f') +
      path('M-24,-112H24L12,-118L8,-132H-8L-12,-118Z', '#2c2a20'),
  );

/** Fields and a farmhouse in the north. */
export function farm(w: number, h: number): string {
  const sun = { x: 250, y: 318, r: 48 };
  return [
    sky(w, h, Y, sun),
    clouds(28, w, 50, 280, 20),
    birds(14, 120, 150, 260, 100, 10, '#2a3230'),
    path(`M-10,${Y}V372Q120,330 250,366T520,352T760,376V${Y}Z`, depth(0.14)),
    haze(w, Y - 90, 100, 0.5),
    path(`M-10,${Y + 8}V392Q180,366 380,394T760,388V${Y + 8}Z`, depth(0.34)),
    pylon(46, Y + 4, 130, depth(0.36)),
    wires(46, 306, -20, 290, 4, depth(0.36), 2),
    haze(w, Y - 50, 80, 0.35),
    ground(w, h, Y, '#b18d4c', '#2a2416'),
    windmill(386, Y + 22),
    house(),
    deadTree(31, 716, Y + 50, 200, depth(0.64)),
    wheat(w, Y + 66, 26, 3, ['#a98444', '#d9ae62']),
    wheat(w, Y + 108, 44, 7, ['#8f6d38', '#c89a52']),
    scarecrow(150, Y + 158),
    wheat(w, Y + 172, 70, 11, ['#6f5530', '#a67d42']),
    wheat(w, Y + 250, 104, 19, ['#4a3a22', '#6f5530']),
    rubble(41, w, Y + 280, t => 30 * Math.abs(t - 0.5), '#14130d', { step: 34, weeds: 3, floor: h }),
  ].join('');
}
