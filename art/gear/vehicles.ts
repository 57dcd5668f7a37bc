/*
 * Draws three vehicles in side view as SVG strings, made anew at each call, and lists the
 * functions by name in `vehicles`. They share the ground shadow and the wheel, and otherwise
 * consist of fixed shapes listed from back to front. Scooter and motorcycle are drawn directly in
 * picture coordinates, with the wheels early so that mudguards and forks lie over them. The wagon
 * has a body in its own, smaller coordinates that is scaled up, and its wheels come last. Whoever
 * moves a wheel must move the parts that meet it by hand, since nothing computes them from each
 * other.
 */
import { circle, ellipse, group, line, path, rect, use } from '../draw/svg';
import { inked, limb, seam, strap } from '../figures/limb';

/** Vehicles seen from the side, on the way to the right. Wheels stand on y 310 of a picture of this size. */
export const VEHICLE_SIZE = { width: 520, height: 330 };

/**
 * Centred on 260, half the picture's width, at the height of the ground. Just the reach to either
 * side differs between vehicles.
 */
const shadow = (rx: number) => ellipse(260, 310, rx, 15, use('soft'));

/**
 * (x, y) is the hub, so `y + r` has to come out at about 310 for the wheel to touch the ground:
 * 264 + 44, 266 + 43 and 262 + 48 give 308, 309 and 310. All inner sizes are shares of `r`. The
 * pale arc starts and ends about 0.82 `r` from the hub and has that same radius, so it runs
 * parallel to the rim, at the upper left where the light falls.
 */
const wheel = (x: number, y: number, r: number) =>
  circle(x, y, r, '#1c1b18', inked(6)) +
  line(`M${x - r * 0.68},${y - r * 0.46}A${r * 0.82},${r * 0.82} 0 0 1 ${x + r * 0.2},${y - r * 0.8}`, '#5a574c', 5) +
  circle(x, y, r * 0.5, '#a39c82', inked(5)) +
  circle(x, y, r * 0.16, '#0f0d0b');

/** A scooter that carried newspapers for eleven years. */
export const scooter = (): string =>
  [
    shadow(210),
    // The box, with today's papers.
    limb('M66,60L82,34L104,42L96,72ZM104,66L112,30L136,32L134,70Z', '#dccfad', {
      top: 2,
      contour: 5,
      inside: seam('M80,44l12,5M114,40h16M113,49h16', 0.45),
    }),
    limb('M44,62H162V146H44Z', '#9c3a26', {
      top: 5,
      inside: path('M44,118H162V146H44Z', '#000000', 'opacity=".25"') + rect(66, 84, 74, 26, '#d9c08a'),
    }),
    seam('M74,93h58M74,101h40', 0.6, 4, '#5b3d24'),
    strap('M60,152H176M84,152L104,190', '#6f7674', 6, 6),
    wheel(132, 264, 44),
    wheel(398, 264, 44),
    // Fork and mudguard.
    strap('M364,120L398,262', '#8d9796', 9, 6),
    limb('M346,248Q350,206 398,206Q438,206 450,240L434,244Q424,224 398,224Q368,224 362,252Z', '#5f8a86', { top: 4 }),
    // From the tail over the foot board to the shield.
    limb(
      'M70,232Q64,184 112,176H250Q266,184 270,214L276,236H322L338,118Q340,104 356,104H372L384,128L362,238Q358,264 334,266H196Q190,214 134,212Q92,212 84,244Z',
      '#5f8a86',
      {
        top: 5,
        inside:
          path('M60,226H290V270H60ZM270,250H370V270H270Z', '#000000', 'opacity=".24"') +
          path('M90,186q30,-10 44,4q4,16 -20,16q-28,2 -24,-20M206,226q22,-12 40,0v30h-40z', '#6b3a1c', 'opacity=".7"'),
      },
    ),
    seam('M214,192H248M214,202H248M214,212H248', 0.45, 4),
    limb('M118,178Q114,150 146,148H230Q262,150 264,178Z', '#3a2c22', { top: 4, inside: seam('M190,150V178', 0.5) }),
    path('M206,150H232L228,178H204Z', '#a8a089', 'opacity=".55"'),
    // Handlebar, lamp, mirror.
    strap('M360,104L344,74L306,72', '#8d9796', 7, 6),
    strap('M322,72H298', '#2a241e', 11, 6),
    strap('M346,76L354,44', '#8d9796', 4, 5),
    limb('M340,28H374V48H340Z', '#a9d6dc', { contour: 5, top: 2 }),
    limb('M356,80H384Q396,90 392,106H362Z', '#5f8a86', { contour: 5, top: 3 }),
    limb('M384,82Q400,92 394,108L382,108Z', '#f8dc96', { contour: 4 }),
  ].join('');

/** An estate car with a family's whole luggage on its roof. */
export const wagon = (): string => {
  const green = '#7f8a63';
  // These shapes have their own coordinates, with the ground at y 0 and heights negative. They are
  // enlarged by 1.4 later, and lines grow with them, so the contours are thinner here: 4.4 becomes
  // about 6.2 and 3.6 about 5, close to the lines of the wheels. The luggage comes first and its
  // strap at -183 runs over its lower edge. The lower body follows the cabin and covers the joint
  // at -104 to -100.
  const body = [
    limb('M26,-184Q26,-206 52,-206H104Q124,-206 124,-184Z', '#8a5a34', {
      top: 3,
      contour: 4.4,
      inside: seam('M60,-210V-180M94,-210V-180', 0.4, 6),
    }),
    limb('M130,-184V-216H170V-184Z', '#a2381f', {
      top: 3,
      contour: 4.4,
      inside: seam('M138,-210L162,-190M162,-210L138,-190', 0.35, 5),
    }),
    strap('M15,-183H205', '#8d7f66', 4, 6),
    limb('M4,-100L10,-166Q12,-176 22,-176H206Q216,-176 221,-168L246,-100Z', green, { top: 4, contour: 4.4 }),
    limb('M24,-110L28,-158H84V-110ZM98,-110V-158H150V-110ZM164,-110V-158H204L226,-110Z', '#2e3c3b', {
      contour: 3.6,
      inside: path('M34,-106L62,-162H78L50,-106ZM108,-106L136,-162H146L118,-106Z', '#f0c583', 'opacity=".32"'),
    }),
    limb('M-2,-104H246L322,-94Q340,-90 340,-72V-34H-2Z', green, {
      top: 4,
      contour: 4.4,
      inside:
        path('M-4,-62H344V-30H-4Z', '#000000', 'opacity=".28"') +
        seam('M91,-104V-34M157,-104V-34M244,-104V-40', 0.45, 4) +
        seam('M104,-88h16M170,-88h16', 0.6, 5) +
        path('M4,-78q26,-14 40,2q6,18 -16,20q-34,0 -24,-22M108,-58q22,-10 40,2v26h-44z', '#6b3a1c', 'opacity=".7"'),
    }),
    limb('M322,-84H342V-66H322Z', '#f8dc96', { contour: 3.6 }),
    limb('M-9,-46H8V-30H-9ZM326,-46H352V-28H326Z', '#4a4a44', { contour: 3.6 }),
  ];
  // The enlarged body nearly fills the picture: the bumper at 352 lands at 20 + 352 * 1.4 = 512.8
  // of 520, and the red case at -216 lands at 310 - 302.4 = 7.6 from the top. The wheels stay
  // outside the group, so their numbers are picture units and are not scaled. They come last
  // because the body has no arches cut into it: its lower edge lies near y 262, and the upper
  // halves of the wheels are simply painted over it.
  return shadow(250) + group('translate(20,310) scale(1.4)', body.join('')) + wheel(107, 266, 43) + wheel(406, 266, 43);
};

/** A motorcycle that followed the power lines to where they end. */
export const motorcycle = (): string => {
  // Shared by both mudguards and the tank, so that they keep one colour.
  const paint = '#c78a2c';
  // The two struts end at (112, 262) and (414, 262), exactly on the hubs, and come after the
  // wheels so that they reach across them to the middle. The mudguards follow and cover the tyres'
  // upper edges. The exhaust comes after the engine because it passes in front of it. The tank
  // starts at x 216 and the seat ends at 236, so the tank, drawn later, hides the end of the seat.
  // The lamp's glass likewise lies over the front of its housing.
  return [
    shadow(220),
    // Bag and tool box at the back, the coil of wire over them.
    limb('M52,96H150V150H60Z', '#5c6a4c', { top: 4, inside: seam('M60,112H146M84,98V150M124,98V150', 0.45, 4) }),
    strap('M64,88Q100,62 138,86', '#3a3a36', 9, 6),
    wheel(112, 262, 48),
    wheel(414, 262, 48),
    strap('M196,232L112,262', '#6f7674', 10, 6),
    strap('M356,106L414,262', '#8d9796', 11, 6),
    limb('M362,236Q370,200 414,198Q456,202 466,238L448,240Q438,216 414,216Q388,216 380,242Z', paint, { top: 4 }),
    limb('M56,236Q64,196 112,194Q160,196 172,240L154,242Q142,214 112,214Q84,214 74,240Z', paint, { top: 4 }),
    // Frame, engine and exhaust.
    strap('M176,166L206,250H306L348,126', '#4a4a44', 9, 6),
    limb('M204,186H300L312,256Q306,268 290,268H214Q200,266 200,254Z', '#8d9796', {
      top: 4,
      inside: seam('M206,200H304M206,212H306M206,224H308', 0.5, 4) + circle(254, 246, 13, '#5f6866', inked(3)),
    }),
    strap('M292,252Q250,276 210,270L66,262', '#a9b4b4', 12, 6),
    // Seat and tank.
    limb('M84,156Q88,140 116,140H214Q236,146 236,174H112Q86,172 84,156Z', '#3a2c22', {
      top: 4,
      inside: seam('M150,142V172M186,142V172', 0.45),
    }),
    limb('M216,150Q220,112 262,110H326Q350,114 352,136L338,178H236Q218,172 216,150Z', paint, {
      top: 5,
      inside:
        path('M210,154H360V184H210Z', '#000000', 'opacity=".24"') +
        path('M278,120L256,146H272L262,166L296,138H278L292,120Z', '#3a2413', 'opacity=".8"'),
    }),
    // Handlebar, lamp, number plate.
    strap('M356,106L336,66L292,64', '#8d9796', 7, 6),
    strap('M310,64H284', '#2a241e', 11, 6),
    limb('M352,92H382Q400,98 400,116Q398,132 380,134H360Z', '#4a4a44', { contour: 5, top: 3 }),
    limb('M384,94Q406,98 406,116Q404,132 384,134Z', '#f8dc96', { contour: 4 }),
    limb('M40,196H66V222H40Z', '#d9c08a', { contour: 4, inside: seam('M46,205H60M46,213H60', 0.6, 3) }),
  ].join('');
};

/** Vehicles by the names of their pictures. */
export const vehicles: Record<string, () => string> = { scooter, wagon, motorcycle };
