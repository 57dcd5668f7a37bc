import { between, group, path, use } from './svg';
import { colour } from './tokens';

/** The name of the game, cut from strokes: square pen, one slash of night through it. Each sign in 100 x 100. */
const SIGNS = [
  'M6,16H94M31,3V29M69,3V29M52,26L4,62M48,26L96,62M30,58H70V78H54M32,58V94H90V80',
  'M2,36H36M19,8V84M0,90L37,78M42,10H98M52,28H88V70H52ZM52,49H88M40,92H100',
  'M24,4L6,30H28M33,22L8,62L36,58M2,92L38,80M46,12H92V48H52M52,42V92H98V72',
  'M32,4L4,32M36,30L4,64M23,50V98M46,14H94M40,42H100M75,42V93H56',
];
const STEP = 122;
const WIDTH = 3 * STEP + 100;

const pen = (stroke: string, width: number, dy = 0) =>
  SIGNS.map(
    (d, i) =>
      `<path d="${d}" transform="translate(${i * STEP},${dy})" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="square" stroke-miterlimit="3"/>`,
  ).join('');

/** Made for 470 x 130: `scale` 1 leaves no room for the slash's ends. */
export const logo = (x: number, y: number, scale: number): string =>
  `<defs>${between(
    'logo',
    [0, 0, 0, 100],
    [
      [0, '#fff3d8'],
      [0.55, '#e2d2aa'],
      [1, '#b39a68'],
    ],
  )}</defs>` +
  group(
    `translate(${x},${y}) scale(${scale})`,
    pen('#0d1112', 21, 4) +
      pen(use('logo'), 11) +
      path(`M-30,66L${WIDTH + 24},40L${WIDTH + 30},43L-24,71Z`, '#18282b') +
      path(`M${WIDTH - 60},112h46l-7,9h-46zM-2,112H${WIDTH - 74}l-7,9H-9z`, colour.accent),
  );
