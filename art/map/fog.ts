/*
 * Walks once round the map's edge for each bank and sets rows of overlapping circles from the
 * bank's front back to beyond the edge. The deepest bank is painted first and the shallower,
 * darker ones cover its outer part. Corners thicken the fog, and nearness to a gap pulls it back.
 */
import { mix, type Point } from '../draw/svg';

/**
 * Fog over unknown land: banks of cloud from the edges inwards, each with a lit rim. They part where a road goes on.
 */

const BANKS: [reach: number, colour: string][] = [
  [112, '#99927a'],
  [84, '#66746c'],
  [54, '#3b4c4d'],
  [22, '#1d2a2d'],
];
const OUTSIDE = 70;
const GAP = 190;

/** A point of the map's edge, `along` from the top left corner clockwise, and the way inwards. */
function edge(along: number, w: number, h: number): [Point, inwards: Point] {
  if (along < w)
    return [
      [along, 0],
      [0, 1],
    ];
  if (along < w + h)
    return [
      [w, along - w],
      [-1, 0],
    ];
  // From here the walk runs backwards, so the position is counted down: with w 100 and h 50, 160
  // along is x 90 on the bottom edge.
  if (along < 2 * w + h)
    return [
      [2 * w + h - along, h],
      [0, -1],
    ];
  return [
    [0, 2 * (w + h) - along],
    [1, 0],
  ];
}

const distance = ([x, y]: Point, [a, b]: Point): number => Math.hypot(x - a, y - b);

export function fog(chance: () => number, w: number, h: number, gaps: Point[]): string {
  const corners: Point[] = [
    [0, 0],
    [w, 0],
    [w, h],
    [0, h],
  ];
  return BANKS.map(([reach, colour], bank) => {
    const puffs: [x: number, y: number, r: number][] = [];
    for (let along = 0; along < 2 * (w + h); along += 24 + chance() * 26) {
      const [foot, [right, down]] = edge(along, w, h);
      // Is 1 in a corner and fades with distance, to about 0.37 at 90 pixels.
      const corner = Math.exp(-Math.min(...corners.map(at => distance(foot, at))) / 90);
      // Is 0 at a gap and 1 from GAP onwards; half way it is 0.33. Without gaps it stays 1.
      const closed = Math.min(1, ...gaps.map(gap => (distance(foot, gap) / GAP) ** 1.6));
      const thick = 0.62 + 0.3 * Math.sin(along / 97 + bank) + chance() * 0.25 + corner * 1.1;
      // In a gap the front withdraws to 34 outside the map.
      const front = reach * thick * closed - 34 * (1 - closed);
      const frontSize = 26 + chance() * 24;
      // A front at 60 gives circles at 60, 20, -20 and -60; just the foremost varies in size.
      for (let depth = front; depth > -OUTSIDE; depth -= 40)
        puffs.push([foot[0] + right * depth, foot[1] + down * depth, depth === front ? frontSize : 46]);
    }
    const cloud = (fill: string, dx: number, dy: number, more: number) => {
      const circles = puffs.map(
        ([x, y, r]) => `<circle cx="${(x + dx).toFixed(1)}" cy="${(y + dy).toFixed(1)}" r="${(r + more).toFixed(1)}"/>`,
      );
      return `<g fill="${fill}">${circles.join('')}</g>`;
    };
    // The lighter copy is larger and shifted up and left, so it peeps out as the rim.
    const drawing = cloud(mix(colour, '#f3d79c', 0.34), -1, -1, 2) + cloud(colour, 2, 3, 0);
    return `<g opacity="${bank ? 1 : 0.82}">${drawing}</g>`;
  }).join('');
}
