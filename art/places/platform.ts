/*
 * Paints an underground platform with a lived-in train, as a string of SVG fragments joined from
 * back to front. Wall and ceiling come first, then the train, then the floor with its slabs, and
 * last the things that stand nearest to the viewer. Most helpers use fixed coordinates, and only
 * the wide surfaces follow w and h. The train, its doors and the floor all meet at one shared
 * line, so these parts have to move together.
 */
import { at, circle, group, line, path, rect } from '../draw/svg';
import { foot, pool, washing } from './homes';
import { inMood } from './mood';
import { ground, lamp } from './nature';

/**
 * Edge of the platform: the train and its doors end here and the floor begins. Door heights are
 * taken from it, as in 470 - 288 = 182.
 */
const Y = 470;
const GLASS = '#172423';
const JOINT = '#1f302e';

/**
 * The joints are counted, not fitted: eight rows from y 74 to 256, and 26 uprights that end at x
 * 750. A much wider scene would need more uprights. The red band comes after the joints so that it
 * covers them.
 */
const tiledWall = (w: number) =>
  rect(0, 60, w, 210, '#4c665f') +
  line([0, 1, 2, 3, 4, 5, 6, 7].map(i => `M0,${74 + i * 26}H${w}`).join(''), JOINT, 2, 'opacity=".5"') +
  line(Array.from({ length: 26 }, (_, i) => `M${i * 30},60V270`).join(''), JOINT, 2, 'opacity=".35"') +
  rect(0, 150, w, 42, '#a04a30') +
  rect(0, 150, w, 5, '#d98a5c') +
  // Where tiles have fallen.
  path('M40,96h60l-8,31l-20,21l-26,-6zM640,76h70l-8,36l-20,24l-36,-6zM300,210h90l-8,24l-20,16l-56,-6z', '#263735') +
  // The sign of the line: a train in its tunnel.
  circle(196, 171, 42, '#e6dcb8') +
  circle(196, 171, 29, '#a04a30') +
  line('M181,187V171a15,15 0 0 1 30,0V187M196,172V188', '#e6dcb8', 6.5);

/**
 * The loose lamp's group starts at (464,118), exactly where the cable ends: 400 + 64 and 72 + 46.
 * Change one and the lamp comes off its cable.
 */
const ceiling = (w: number) =>
  rect(0, 0, w, 62, '#0e1615') +
  rect(0, 54, w, 10, '#5f7a70') +
  rect(0, 29, w, 9, '#33453f') +
  rect(0, 30, w, 2, '#7f9888') +
  rect(58, 62, 104, 10, '#c9d3b0', 'opacity=".3"') +
  rect(638, 62, 104, 10, '#c9d3b0', 'opacity=".3"') +
  // One lamp hangs by its cable.
  line('M400,72q30,70 64,46', '#0e1615', 4) +
  group('translate(464,118) rotate(28)', rect(-44, -5, 88, 10, '#2b3b38'));

const darkWindow = (x: number) =>
  rect(x, 304, 60, 70, GLASS) + path(`M${x},304h24l-18,70h-6z`, '#ffffff', 'opacity=".06"');
const shutDoor = (x: number) =>
  rect(x, 288, 70, Y - 288, '#46605a') +
  rect(x + 9, 304, 22, 76, GLASS) +
  rect(x + 39, 304, 22, 76, GLASS) +
  line(`M${x + 35},288V${Y}`, '#1a2726', 4);
/** A window with curtains. */
const home = (x: number) =>
  rect(x, 304, 96, 70, '#f4b54e') +
  path(`M${x},304h34q-4,42 -26,70h-8zM${x + 96},304h-24q2,42 20,70h4z`, '#a63f2a') +
  line(`M${x},304h96v70h-96z`, '#223331', 6);

/** The last train still stands there; one of its carriages is a home. */
const train = () =>
  path(`M92,${Y}V262Q94,238 124,236H760V${Y}Z`, '#8ea394') +
  path('M92,262Q94,238 124,236H760V252H120Q100,254 92,270Z', '#cfdcc0') +
  rect(92, 392, 668, 32, '#b04e31') +
  rect(92, 424, 668, 6, '#e8d9ac') +
  rect(92, 448, 668, Y - 448, '#2b3a37') +
  path('M104,290h34v76h-38z', GLASS) +
  darkWindow(160) +
  shutDoor(236) +
  home(322) +
  path('M358,374v-24q0,-15 14,-15t14,15v24z', '#5a3a1c') +
  circle(372, 326, 11, '#5a3a1c') +
  home(522) +
  path('M560,374v-14h20v14z', '#7c3f22') +
  path('M570,362q-20,-6 -18,-26q14,4 18,18q2,-20 18,-24q2,20 -18,32z', '#4d6f35') +
  shutDoor(634) +
  darkWindow(718) +
  // The open door.
  rect(436, 288, 70, Y - 288, '#46605a') +
  rect(448, 288, 46, Y - 288, '#fbcc72') +
  line('M471,288v42M464,335h14', '#3b2a14', 3) +
  lamp(471, 342, 190);

/**
 * The litSide value is the x of the bright strip, not a flag. For the left pillar 71 + 9 equals 18
 * + 62, its right edge; the right pillar passes its own x, so both are lit on the side facing the
 * open door. The shaft ends at Y + 92, behind the wider base that reaches Y + 96.
 */
const pillar = (x: number, w: number, litSide: number) =>
  rect(x, 60, w, Y + 32, '#20302e') +
  rect(litSide, 60, 9, Y + 32, '#d9a350', 'opacity=".85"') +
  rect(x - 8, Y + 76, w + 16, 20, '#182422') +
  rect(x, 200, w, 26, '#a04a30');

/**
 * The cloths' positions are set by hand to follow the sag: halfway along, the curve is at about
 * (210, 280). The rope starts at x 78, and the left pillar, which is painted later and ends at x
 * 80, hides that end.
 */
const washingLine = () =>
  line('M78,250Q230,300 300,268', '#0e1615', 3) +
  washing([
    [130, 268, '#c9bb95'],
    [176, 277, '#b04e31'],
    [226, 281, '#6d8f86'],
  ]);

const bench = () =>
  at(
    150,
    Y + 88,
    path('M0,-40H150V-28H0ZM0,-18H150V-8H0Z', '#8a5f37') +
      path('M0,-40H150V-36H0ZM0,-18H150V-15H0Z', '#d9a860') +
      path('M14,-44h8V26h-8zM128,-44h8V26h-8z', '#131c1b'),
  );

const slabs = (w: number, h: number) => {
  // Joints fan out from a middle at x 375: each starts at 0.8 of its distance and ends at 1.6. For
  // x = 80 that runs from 139 at the top to -97 at the bottom, so the floor seems to come closer.
  const across = [-200, -60, 80, 220, 360, 500, 640, 780, 920].map(
    x => `M${375 + (x - 375) * 0.8},${Y + 20}L${375 + (x - 375) * 1.6},${h}`,
  );
  // The rows deepen towards the viewer: 32, 52 and 74, counted from the top of the slabs at Y +
  // 20.
  const along = [52, 104, 178].map(y => `M0,${Y + y}H${w}`);
  return line([...across, ...along].join(''), '#0d1413', 2.4, 'opacity=".5"');
};

export const platform = inMood('underground', (w, h) =>
  [
    rect(0, 0, w, h, '#152120'),
    tiledWall(w),
    ceiling(w),
    train(),
    ground(w, h, Y, '#6f7f70'),
    rect(0, Y, w, 14, '#dcae3c'),
    rect(0, Y + 14, w, 6, '#000000', 'opacity=".4"'),
    slabs(w, h),
    pool(`M446,${Y + 20}H496L610,680H350Z`, Y + 20, 680, 0.6),
    washingLine(),
    pillar(18, 62, 71),
    pillar(660, 70, 660),
    bench(),
    foot(15, w, h, { rise: t => 30 * Math.abs(t - 0.5), weeds: 0.3, y: 690 }),
  ].join(''),
);
