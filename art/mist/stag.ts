import { circle, path, use } from '../draw/svg';
import { INK, inked, mushroom, pen, RED_CAP } from './air';

const ANTLERS =
  'M88,66Q70,54 62,30Q58,16 62,2M66,40Q48,36 40,20M64,22Q54,14 52,2M80,60Q58,62 44,50' +
  'M112,66Q130,54 138,30Q142,16 138,2M134,40Q152,36 160,20M136,22Q146,14 148,2M120,60Q142,62 156,50';

const antlers = () =>
  pen(ANTLERS, INK, 15) +
  pen(ANTLERS, '#b9ad8e', 8) +
  pen(ANTLERS, '#e9dfbe', 2.4, 'transform="translate(-1,-1.6)"') +
  mushroom([62, 34], 12, RED_CAP, { tilt: -20, stem: 0.5 }) +
  mushroom([140, 46], 10, RED_CAP, { tilt: 24, stem: 0.5 });

const burning = (x: number, y: number) => circle(x, y, 15, use('spore')) + circle(x, y, 4.4, '#f6ee8e');

const skull = (isAlive: boolean) =>
  inked('M72,82Q60,70 46,74Q52,90 74,94ZM128,82Q140,70 154,74Q148,90 126,94Z', '#5b6a5e') +
  inked(
    'M72,74Q84,60 100,60Q116,60 128,74Q130,92 120,108L114,142Q110,156 100,156Q90,156 86,142L80,108Q70,92 72,74Z',
    '#dcd6b8',
  ) +
  path('M100,62Q114,62 126,75Q128,92 118,108L112,142Q108,154 100,154Z', '#8d9a8c', 'opacity=".5"') +
  path('M76,86Q86,80 94,92Q92,104 84,106Q76,98 76,86ZM124,86Q114,80 106,92Q108,104 116,106Q124,98 124,86Z', INK) +
  (isAlive ? burning(86, 94) + burning(114, 94) : '') +
  path('M92,134q4,-8 7,0l-1,12q-5,-2 -6,-12zM108,134q-4,-8 -7,0l1,12q5,-2 6,-12z', INK) +
  pen('M100,66V86M94,112L98,124M107,112L103,122', '#6f6f5c', 2.4);

/** A stag's skull under antlers where mushrooms grow, in a field of 200 x 160. */
export const stagHead = (isAlive = true): string => antlers() + skull(isAlive);

/** The lord of the wood from his shoulders up, in a field of 200 x 200. */
export const stagBust = (isAlive = true): string =>
  inked('M22,200Q22,140 56,116L44,112L66,98Q100,78 134,98L156,112L144,116Q178,140 178,200Z', '#20302e', 5) +
  pen('M44,190q4,-40 26,-58l-6,30l16,-34l0,40l14,-36M156,190q-4,-40 -26,-58l6,30l-16,-34l0,40l-14,-36', '#465f52', 4) +
  stagHead(isAlive) +
  mushroom([46, 124], 15, RED_CAP, { tilt: -16, stem: 0.6 }) +
  mushroom([152, 130], 12, RED_CAP, { tilt: 14, stem: 0.6 });
