/*
 * Turns a Finish into one SVG string: house gives inMood a callback that joins the parts, then
 * calls the result with the room's size. The order of that list is the painting order, so later
 * parts cover earlier ones. The hole comes after lamplight, which is therefore not laid over its
 * dusk, and the curtain comes after the hole that it partly hides. Wall, floor, rug and curtain
 * take colours from the Finish, while the hole, keepsakes and ceiling have fixed ones. The parts
 * share no state but agree on coordinates, so moving one outline can mean moving its neighbours.
 */
import { group, line, mix, path, random, rect } from '../draw/svg';
import { inMood } from '../places/mood';
import { clouds, haze, sky } from '../places/nature';
import { skyline } from '../places/ruins';
import { BACK, bricks, darkFoot, floorboards, HEIGHT, ivy, lamplight, rug, shelf, WIDTH, wallLamp } from './fittings';

/** Things that the room's skins change: paint, cloth, the hour outside. */
export interface Finish {
  /**
   * The flat colour under everything else on the wall; with boarded set, the planks are mixed from
   * it too.
   */
  wall: string;
  /** The colour of older paint. */
  worn: string;
  dado: string;
  floor: string;
  rug: string[];
  curtain: string;
  /**
   * Taken from inMood itself, so a mood that it does not accept fails to compile here.
   */
  mood: Parameters<typeof inMood>[0];
  /** Painted boards instead of bare plaster above the dado. */
  boarded?: boolean;
}

/**
 * Used three times in hole: as the dark rim, the light edge and the clip of the view. It has to
 * stay within x 10 to 260 and y 56 to 366, the area that the view fills.
 */
const HOLE =
  'M40,92L66,86L72,70L112,64L122,78L160,70L184,74L190,92L214,98L210,128L226,136L224,178L238,186L234,230L244,238L238,282L226,290L228,330L206,336L200,352L150,346L140,356L92,350L84,338L50,342L46,318L30,312L34,262L22,254L26,204L34,196L28,148L40,140Z';
/**
 * The dado in wall runs back along the same points from 276,300 to 60,396, so a change to that
 * edge belongs in both paths.
 */
const BARE =
  'M0,60L60,40L130,44L200,40L236,70L262,100L252,150L272,190L262,250L276,300L254,340L260,372L200,392L120,380L60,396L0,380Z';

const boards = (colour: string) => {
  const r = random(9);
  const planks = Array.from({ length: 18 }, (_, i) => {
    const shade = mix(colour, r() > 0.5 ? '#3a2414' : '#e0a868', r() * 0.2);
    // Steps of 28 with widths of 26 leave gaps of 2, where the dark ground shows. The last plank
    // ends at 246 + 17 * 28 + 26 = 748.
    return rect(246 + i * 28, 0, 26, BACK, shade);
  });
  return rect(240, 0, 510, BACK, '#2b1d12') + planks.join('');
};

/**
 * Built up from the base: paint or boards, brick clipped to BARE, then the dado over the lower
 * part. The boards begin at x 240 and the brick laps over their left edge. When boarded is set,
 * worn still colours the patches on the dado.
 */
const wall = ({ wall, worn, dado, boarded }: Finish) =>
  rect(0, 0, WIDTH, BACK, wall) +
  (boarded
    ? boards(wall)
    : path(
        'M300,0L340,60L420,44L470,96L560,70L620,0ZM560,180L640,160L750,190V290H590ZM250,210L300,190L330,240L290,290H248Z',
        worn,
      )) +
  `<clipPath id="bare"><path d="${BARE}"/></clipPath><g clip-path="url(#bare)">${rect(0, 0, WIDTH, BACK, '#4b3428')}${bricks(0, 40, 300, BACK, '#8a5540')}</g>` +
  path(`M262,296H750V${BACK}H0V400L60,396L120,380L200,392L260,372L254,340L276,300Z`, dado) +
  path('M276,296H750V302H274Z', '#000000', 'opacity=".38"') +
  path(
    'M470,330l34,8l10,30l-26,20l-30,-14zM690,380l40,-6l20,20v30l-50,-8zM330,402l30,-6l14,24l-30,14z',
    worn,
    'opacity=".8"',
  ) +
  line('M480,0L470,40L484,74L476,120M484,74L510,96M640,296L628,250L640,214M330,0L322,30L334,52', '#3d3a2c', 2.5) +
  path(`M0,${BACK - 12}H750V${BACK}H0Z`, '#4d3a26') +
  path(`M0,${BACK - 12}H750V${BACK - 9}H0Z`, '#9a764a');

/** A photo and a child's drawing. */
const keepsakes = () =>
  group(
    'translate(600,206) rotate(-4)',
    rect(0, 0, 44, 52, '#dccfad') +
      rect(4, 4, 36, 34, '#5f7274') +
      path('M14,18a8,8 0 1 1 16,0a8,8 0 1 1 -16,0', '#d9a880') +
      path('M8,38q14,-18 28,0z', '#8a3b26'),
  ) +
  group(
    'translate(596,138) rotate(5)',
    rect(0, 0, 46, 36, '#e6dcc0') +
      path('M8,28V16l8,-8l8,8v12z', '#c9432b') +
      path('M31,10a5,5 0 1 1 10,0a5,5 0 1 1 -10,0', '#f2a900') +
      line('M4,30H42', '#6f9145', 3),
  );

/** A hole in the wall. It shows how thick the wall is, and the dusk, dimmer than the lamp. */
const hole = () => {
  const sun = { x: 96, y: 206, r: 17 };
  const view =
    sky(250, 310, 250, sun) +
    clouds(8, 250, 20, 170, 9) +
    skyline(16, 250, 300, 60, 150, 0.18, { wide: 34, unit: 8, sunX: 96 }) +
    haze(250, 160, 140, 0.45) +
    skyline(29, 250, 312, 40, 110, 0.62, { wide: 54, unit: 11, sunX: 96 });
  // The nested svg keeps a scale of 1, so the sun at 96,206 lands at 106,262 in the room. The view
  // covers the inner half of the 16-wide rim and leaves 8 outside the hole.
  return (
    path(HOLE, '#2a1c14', 'stroke="#5e3b2a" stroke-width="16" stroke-linejoin="round"') +
    group('translate(2,3)', line(HOLE, '#c98a55', 3, 'stroke-opacity=".55"')) +
    `<clipPath id="hole"><path d="${HOLE}"/></clipPath><g clip-path="url(#hole)">` +
    `<svg x="10" y="56" width="250" height="310" viewBox="0 0 250 310">${view}${rect(0, 0, 250, 310, '#14262b', 'opacity=".22"')}</svg></g>`
  );
};

/**
 * The pale lines follow the cloth's right edge and the tie covers its narrow waist, so all of them
 * move when the cloth is reshaped.
 */
const curtain = (colour: string) =>
  line('M8,76H262', '#0e0d0a', 8) +
  line('M8,74H262', '#8d7f66', 2.5) +
  path('M10,74H92Q90,150 66,206Q54,228 34,232Q30,250 52,300Q62,340 56,392L8,396Z', colour) +
  line(
    'M24,76Q28,160 22,226M44,76Q46,150 30,226M66,76Q64,150 38,224M30,240Q34,300 24,392M36,238Q48,300 42,390',
    '#000000',
    5,
    'opacity=".38"',
  ) +
  line('M92,76Q90,150 66,206', '#e0a468', 3, 'opacity=".8"') +
  line('M52,300Q62,340 56,390', '#e0a468', 3, 'opacity=".5"') +
  path('M6,222L60,214L56,232L6,240Z', '#c79a55');

const ceiling = () =>
  path('M0,0H750V22L690,26L640,20L520,28L420,22L330,30L230,22L120,30L0,24Z', '#15140f') +
  line('M0,24L120,30L230,22L330,30L420,22L520,28L640,20L690,26L750,22', '#8a6d42', 2, 'stroke-opacity=".6"') +
  line('M372,124Q366,70 392,24', '#14120d', 4);

/** A flat with a hole in its wall that passes for a window. */
export const house = (finish: Finish): string =>
  inMood(finish.mood, () =>
    [
      wall(finish),
      keepsakes(),
      floorboards(finish.floor),
      rug(finish.rug),
      lamplight([420, 240]),
      hole(),
      curtain(finish.curtain),
      ceiling(),
      ivy([
        [236, 26, 64],
        [254, 28, 40],
        [268, 27, 88],
        [470, 24, 34],
        [486, 26, 54],
      ]),
      wallLamp(434, 166),
      shelf(355, 174),
      darkFoot(),
    ].join(''),
  )(WIDTH, HEIGHT);
