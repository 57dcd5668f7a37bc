/*
 * Supplies wearable pieces as SVG strings drawn around their own 0, 0, for the caller to place.
 * They share one way of making outlines: a line is stroked wide in the contour colour and again
 * narrower in its own, while solid shapes go through part and solid. Trimmings such as bolts,
 * studs and buckles are added last, so that they stay on top.
 */
import { circle, ellipse, line, path, rect } from '../draw/svg';
import { CONTOUR, darker, inked, lighter } from '../figures/limb';
import { soft } from '../monsters/shapes';
import { part, solid, stroke } from './shapes';

// Gear of pets, around a middle of its own.

export const STEEL = '#86949a';

/** A strap whose ends are flush with the coat. */
export const strap = (d: string, colour = '#6d4a2c', width = 11): string =>
  line(d, CONTOUR, width + 7) + line(d, colour, width) + line(d, lighter(colour, 0.5), 2, 'stroke-opacity=".5"');

/**
 * Neither frame has a fill, so the strap shows through. The x range is fixed at -9 to 9, which
 * suits a strap running down x = 0.
 */
const buckle = (y: number): string =>
  rect(-9, y - 8, 18, 16, 'none', `rx="2" ${inked(8)}`) +
  rect(-9, y - 8, 18, 16, 'none', 'rx="2" stroke="#d0ab5c" stroke-width="3.6"');

export function bag(colour: string, width: number, height: number): string {
  const [w, h] = [width / 2, height / 2];
  // The sides lean out by 4 towards the bottom: a bag of 88 by 76 goes from 44 at the top to 48 at
  // y = 28. The top corners take 10 each, so the width must exceed 20.
  const outline =
    `M${-w},${8 - h}Q${-w},${-h} ${10 - w},${-h}H${w - 10}Q${w},${-h} ${w},${8 - h}L${w + 4},${h - 10}` +
    `Q${w + 2},${h} ${w - 8},${h}H${8 - w}Q${-w - 2},${h} ${-w - 4},${h - 10}Z`;
  const shade = path(`M${-w - 6},${h - 16}H${w + 6}V${h + 6}H${-w - 6}Z`, '#000000', 'opacity=".22"');
  // For a height of 76 the flap hangs to 7.6 in the middle, and the buckle, from 2.6 to 18.6,
  // straddles its edge.
  return (
    solid([part(outline, colour, { top: 4, inside: shade })], 4) +
    path(`M${-w},${4 - h}H${w}L${w + 2},0Q0,${h * 0.4} ${-w - 2},0Z`, lighter(colour, 0.14), inked(3.4)) +
    strap(`M0,${6 - h}V${h * 0.52}`, darker(colour, 0.3), 8) +
    buckle(h * 0.28)
  );
}

export function roll(colour: string, width: number, r: number): string {
  const w = width / 2;
  // Each end is a half circle of radius r, counted in the width, so width must be at least 2r.
  const outline = `M${r - w},${-r}H${w - r}A${r},${r} 0 0 1 ${w - r},${r}H${r - w}A${r},${r} 0 0 1 ${r - w},${-r}Z`;
  const shade = path(`M${-width},${r * 0.3}H${width}V${r + 4}H${-width}Z`, '#000000', 'opacity=".24"');
  return (
    solid([part(outline, colour, { top: 5, inside: shade })], 4) +
    strap(`M${-width * 0.22},${-r}V${r}M${width * 0.22},${-r}V${r}`, '#4a3423', 7)
  );
}

export const scarf = (colour: string): string =>
  solid(
    [
      part(soft('-52,-20! -22,-4 16,2 52,-10! 56,8! 20,24 -28,18 -58,-2!'), colour, { top: 3 }),
      part(soft('2,8! 50,2! 44,30 30,66! 10,40'), colour, {
        top: 2,
        over: stroke('M4,12Q28,16 48,6', 3, 0.8, CONTOUR),
      }),
    ],
    4.5,
  ) + stroke('M-36,-6l8,14M-14,4l4,14M20,8l2,12M34,22l-2,18', 2.6, 0.35);

export const collar = (colour: string): string =>
  stroke('M-50,-16Q-10,18 46,0', 22, 1, CONTOUR) +
  stroke('M-50,-16Q-10,18 46,0', 14, 1, colour) +
  circle(-34, -6, 4, '#d9d8cc') +
  circle(-14, 4, 4, '#d9d8cc') +
  circle(8, 8, 4, '#d9d8cc') +
  circle(28, 5, 4, '#d9d8cc');

/** A piece of armour with bolts at points "x,y". */
export function plated(outline: string, colour: string, bolts: string, inside = ''): string {
  // Doubled spaces leave empty pieces; unfiltered, one would become a bolt at x = 0 without a y.
  const places = bolts.split(' ').filter(Boolean);
  return (
    solid([part(outline, colour, { top: 5, inside })], 4.5) +
    places
      .map(place => place.split(',').map(Number))
      .map(([x, y]) => circle(x, y, 5.4, CONTOUR) + circle(x, y, 3.2, '#d9d8cc'))
      .join('')
  );
}
/** Stripes as on a road barrier. */
export const stripes = (): string =>
  [-120, -80, -40, 0, 40, 80, 120].map(x => path(`M${x},90L${x + 90},-90h20L${x + 20},90Z`, '#e0a020')).join('');

export function goggles(near: number, far: number, y: number, r = 17, lens = '#d98a2a', band = '#5e452c'): string {
  const ribbon = `M${near - r * 2.6},${y + 6}Q${(near + far) / 2},${y - r * 0.9} ${far + r * 1.4},${y - 2}`;
  // Height comes from the outer r, so the far lens gets narrower but not lower.
  const glass = (x: number, w: number) =>
    ellipse(x, y, w + 4, r + 4, CONTOUR) +
    ellipse(x, y, w + 1, r + 1, '#b9b49c') +
    ellipse(x, y, w - 3, r - 3, lens, inked(2)) +
    line(`M${x - w * 0.5},${y - r * 0.1}l${w * 0.6},${-r * 0.5}`, '#fff3c8', 4, 'stroke-linecap="round"');
  return stroke(ribbon, 16, 1, CONTOUR) + stroke(ribbon, 9, 1, band) + glass(near, r) + glass(far, r * 0.74);
}
