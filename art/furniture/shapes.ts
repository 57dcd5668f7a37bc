import { ellipse, group, type Point, path, use } from '../draw/svg';
import { CONTOUR, limb, seam, strap } from '../figures/limb';

/**
 * Furniture is seen from the front and a little from above: the front upright, the top as a band that narrows upwards.
 * So it fits any place on the floor.
 */
export interface Piece {
  size: [width: number, height: number];
  /**
   * The point that stands on the furniture's place in the room: the middle of the foot line; for pieces on walls the
   * point where they hang, high enough for the rest to clear the floor.
   */
  pivot: Point;
  levels: number;
  /** Each level keeps the shape and adds to it. */
  draw: (lv: number) => string;
}

/** One flat colour with light on its upper edges; `inside` is cut to its outline. */
export const part = (d: string, colour: string, inside = ''): string => limb(d, colour, { contour: 4, top: 3, inside });
/** The same for things too small for a thick contour. */
export const bit = (d: string, colour: string, inside = ''): string =>
  limb(d, colour, { contour: 3, top: 1.5, inside });

export const dark = (d: string, opacity = 0.25): string => path(d, '#000000', `opacity="${opacity}"`);
export const light = (d: string, opacity = 0.35, colour = '#ffe2ae'): string => path(d, colour, `opacity="${opacity}"`);
export const ink = (d: string, opacity = 0.4, width = 2): string => seam(d, opacity, width);
/** Ropes, pipes, wires. */
export const cord = (d: string, colour: string, width = 3): string => strap(d, colour, width, 5);

export const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx},${y}A${rx},${ry} 0 0 1 ${x + rx},${y}A${rx},${ry} 0 0 1 ${x - rx},${y}Z`;
export const box = (x: number, y: number, w: number, h: number): string => `M${x},${y}h${w}v${h}h${-w}z`;

/** A shadow barely wider than its piece: a lifted piece glows along its edge. */
export const shadow = (x: number, y: number, rx: number, ry: number): string => ellipse(x, y, rx, ry, use('soft'));
export const glow = (x: number, y: number, r: number, opacity = 0.6): string =>
  ellipse(x, y, r, r, use('lamp'), `opacity="${opacity}"`);

export const flames = (x: number, y: number, scale = 1): string =>
  `<g transform="translate(${x},${y}) scale(${scale})">${path(
    'M-30,0Q-36,-26 -20,-40Q-18,-26 -12,-28Q-16,-56 4,-74Q2,-50 14,-44Q18,-52 18,-60Q38,-34 30,0Z',
    '#e9722a',
    `stroke="${CONTOUR}" stroke-width="3.5" stroke-linejoin="round"`,
  )}${path('M-18,0Q-22,-18 -12,-26Q-8,-16 -4,-18Q-6,-38 6,-48Q6,-30 14,-26Q22,-14 16,0Z', '#ffc14d')}${path(
    'M-8,0Q-8,-16 2,-22Q8,-12 8,0Z',
    '#fff0bd',
  )}</g>`;

/** A leaf that grows from a point, at an angle. */
export const leaf = (x: number, y: number, angle: number, length: number, colour: string): string =>
  group(
    `translate(${x},${y}) rotate(${angle})`,
    bit(
      `M0,0Q${length * 0.3},${-length * 0.42} ${length},0Q${length * 0.3},${length * 0.36} 0,0Z`,
      colour,
      ink(`M2,0H${length * 0.8}`, 0.35, 1.2),
    ),
  );

/** Drawings that a piece has from a level on. */
export const since = (level: number, lv: number, drawing: () => string): string => (lv >= level ? drawing() : '');
