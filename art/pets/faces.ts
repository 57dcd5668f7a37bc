/*
 * Turns a few numbers into eyes and noses for the animal heads. For a head in three quarters, pair
 * calls eye twice with a narrower far eye, or draws two closed lids instead. Both eye and nose
 * stack their shapes from back to front, with the highlights last.
 */
import { circle, ellipse, path, rect } from '../draw/svg';
import { CONTOUR, inked, lighter, within } from '../figures/limb';
import { oval } from '../furniture/shapes';
import { soft } from '../monsters/shapes';
import { stroke } from './shapes';

// Faces have coordinates of their own: their middle is at 0, 0, and they are about 130 wide.

export interface Eyes {
  iris?: string;
  /** The iris fills the eye. */
  full?: boolean;
  /** The colour of a ring round the eye. */
  ring?: string;
  /**
   * Read by pair alone: eye ignores it, and when it is set the iris, full and ring options have no
   * effect.
   */
  sleep?: boolean;
}

export function eye(x: number, y: number, rx: number, ry: number, { iris = '#6b3d1c', full, ring }: Eyes = {}): string {
  // The iris reaches 1.02 rx to the right of the middle, just past the eyeball, so it has to stay
  // inside within.
  return (
    (ring ? ellipse(x, y, rx + 6, ry + 6, ring) : '') +
    ellipse(x, y, rx + 2.4, ry + 2.4, CONTOUR) +
    within(
      oval(x, y, rx, ry),
      rect(x - rx, y - ry, rx * 2, ry * 2, full ? iris : '#f8f1e2') +
        ellipse(x + rx * 0.2, y + ry * 0.06, rx * 0.82, ry * 0.92, iris) +
        ellipse(x + rx * 0.2, y + ry * 0.5, rx * 0.6, ry * 0.42, lighter(iris, 0.45), 'opacity=".7"') +
        ellipse(x + rx * 0.24, y + ry * 0.04, rx * 0.5, ry * 0.6, '#120c0a'),
    ) +
    circle(x + rx * 0.5, y - ry * 0.36, rx * 0.27, '#ffffff') +
    circle(x - rx * 0.12, y + ry * 0.44, rx * 0.14, '#ffffff', 'opacity=".85"')
  );
}

/** Both eyes of a head in three quarters. */
export function pair(near: number, far: number, y: number, r: number, eyes: Eyes = {}): string {
  // With r = 13.5 the near eye has radii of 13.5 and 15.39, the far one 9.72 and 14.58.
  if (!eyes.sleep) return eye(near, y, r, r * 1.14, eyes) + eye(far, y - 2, r * 0.72, r * 1.08, eyes);
  // A quadratic curve gets half way to its control point, so with r = 11 the near lid dips to y +
  // 5, not y + 11.
  const lids =
    `M${near - r},${y - 1}Q${near},${y + r} ${near + r},${y - 1}` +
    `M${far - r * 0.7},${y - 2}Q${far},${y + r - 1} ${far + r * 0.7},${y - 2}`;
  return stroke(lids, 4.4, 1, CONTOUR);
}

export function nose(x: number, y: number, w: number, colour = '#1c1411'): string {
  // Factors of w, which is about half the width: w = 14 gives a nose some 27 wide and 19.6 high.
  const outline = [
    [-1, -0.45],
    [0, -0.7],
    [0.95, -0.45],
    [0.6, 0.35],
    [0, 0.7],
    [-0.6, 0.35],
  ];
  return (
    path(soft(outline.map(([dx, dy]) => `${x + dx * w},${y + dy * w}`).join(' ')), colour, inked(2.4)) +
    ellipse(x - w * 0.1, y - w * 0.36, w * 0.38, w * 0.16, '#ffffff', 'opacity=".55"')
  );
}
