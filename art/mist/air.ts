import { circle, ellipse, group, line, type Point, path, radial, use } from '../draw/svg';

// Shared by all pictures of the mist: cold fog, dead wood, glowing spores, and one lamp.

export const INK = '#0b1012';
/** Fog, from unknown land to the rim of a clearing. */
export const FOG = ['#1b2b31', '#2a4046', '#456066', '#6f8d8f', '#a9c2bd'];

/** Lights of the mist, to use by name; `cold` is for what stands in the fog. */
export const air = [
  radial('spore', [
    [0, '#f2ffd0', 0.9],
    [0.25, '#cfe6a0', 0.5],
    [1, '#9fc46a', 0],
  ]),
  radial('pale', [
    [0, '#dff0ea', 0.85],
    [0.4, '#a9c2bd', 0.4],
    [1, '#7fa09f', 0],
  ]),
  radial('lampPool', [
    [0, '#ffd27a', 0.5],
    [0.45, '#e0a040', 0.22],
    [1, '#b87820', 0],
  ]),
  radial('veil', [
    [0, FOG[3], 0.95],
    [0.55, FOG[3], 0.7],
    [1, FOG[3], 0],
  ]),
  '<filter id="cold" color-interpolation-filters="sRGB"><feColorMatrix values=".66 .1 .06 0 0  .07 .76 .08 0 .012  .07 .13 .8 0 .035  0 0 0 1 0"/></filter>',
].join('');

export const cold = (body: string): string => `<g filter="url(#cold)">${body}</g>`;
export const pen = (d: string, colour: string, width: number, more = ''): string =>
  line(d, colour, width, `stroke-linecap="round" stroke-linejoin="round" ${more}`);
export const inked = (d: string, fill: string, width = 4): string =>
  path(d, fill, `stroke="${INK}" stroke-width="${width}" stroke-linejoin="round"`);

/** A wick behind glass; its middle is at x, y. */
export const lantern = (x: number, y: number, scale = 1): string =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    circle(0, 4, 64, use('lamp'), 'opacity=".9"') +
      pen('M-11,-16Q0,-34 11,-16', INK, 8) +
      pen('M-11,-16Q0,-34 11,-16', '#caa45a', 3.4) +
      inked('M-13,-17H13L17,-9H-17Z', '#41606a') +
      inked('M-14,-9H14V17H-14Z', '#ffdf8e') +
      path('M-7,17q-5,-14 7,-22q12,8 7,22z', '#fffbe6') +
      pen('M-5,-9V17M5,-9V17', INK, 2.4) +
      inked('M-17,17H17L20,25H-20Z', '#41606a'),
  );

export type Speck = [x: number, y: number, size: number];
export const spores = (list: Speck[]): string =>
  list.map(([x, y, r]) => circle(x, y, r * 3, use('spore'), 'opacity=".6"') + circle(x, y, r, '#f2ffd6')).join('');

export const GREEN_CAP = '#7fb08c';
export const PALE_CAP = '#94bf7c';
export const RED_CAP = '#a85a4a';

/** A mushroom: the rim of its cap is at x, y; `stem` is its length by the cap's radius. */
export const mushroom = ([x, y]: Point, r: number, colour: string, { tilt = 0, stem = 1 } = {}): string =>
  group(
    `translate(${x},${y}) rotate(${tilt}) scale(${r})`,
    group(
      '',
      path(`M-.22,0Q-.3,${stem * 0.6} -.34,${stem}H.34Q.3,${stem * 0.6} .22,0Z`, '#d9e2c4') +
        path('M-1,.05Q-.9,-.9 0,-.95Q.9,-.9 1,.05Q0,.3 -1,.05Z', colour),
      `stroke="${INK}" stroke-width="${Math.min(4 / r, 0.2)}" stroke-linejoin="round"`,
    ) +
      path('M-.7,-.2Q-.5,-.74 0,-.78Q-.2,-.5 -.7,-.2Z', '#ffffff', 'opacity=".35"') +
      circle(0.3, -0.46, 0.13, '#f2ffd6') +
      circle(0.62, -0.18, 0.09, '#f2ffd6') +
      circle(-0.1, -0.2, 0.1, '#f2ffd6'),
  );

/** Grass, its foot at each place. */
export const tufts = (list: Speck[]): string =>
  list
    .map(([x, y, size]) =>
      path(
        'M0,0q-3,-9 -8,-14q7,4 8,8q0,-9 4,-17q2,10 1,16q4,-6 9,-8q-6,6 -7,15z',
        '#24363a',
        `transform="translate(${x},${y}) scale(${size})"`,
      ),
    )
    .join('');

/** Fog that lies before something's feet. */
export const groundFog = (x: number, y: number, rx: number, ry: number, opacity = 1): string =>
  ellipse(x, y, rx, ry, use('veil'), `fill-opacity="${opacity}"`);
