import type { Graphics, Point } from 'engine';
import { Log } from './Log';

export function caculateVecProductZ(a: Point, b: Point): number {
  return a.x * b.y - a.y * b.x;
}
export function distance(x1: number, y1: number, x2: number, y2: number): number {
  return Math.hypot(x2 - x1, y2 - y1);
}

/** Index of the sector between two neighbouring directions, which go round clockwise, that holds the given one. */
export function caculateQudrantIndex(directions: Point[] | null | undefined, direction: Point): number {
  if (!directions || directions.length < 2) {
    Log.error('Common:invalid _qudrantVecs');
    return -1;
  }
  const n = directions.length;
  const z = directions.map(corner => caculateVecProductZ(direction, corner));
  // Steps on while the corners stay on one side; a corner hit exactly ends the scan there.
  const scan = (reference: number, start: number, index: number, step: 1 | -1) => {
    for (let i = start; i >= 0 && i < n && z[i] * reference > 0; i += step) {
      reference = z[i];
      index += step;
    }
    return index;
  };
  if (z[0] < 0) return scan(z[0], 1, 0, 1);
  if (z[0] > 0) return scan(z[0], n - 1, n - 1, -1);
  const [first] = directions;
  const sameWay = direction.x * first.x > 0 || direction.y * first.y > 0;
  return sameWay ? 0 : scan(z[1], 2, 1, 1);
}

/** The point where a ray from inside the rectangle (0, 0)-(width, height) crosses its border. */
export function caculateIntersectionPoint(point: Point, direction: Point, width: number, height: number): Point {
  const corners = [
    [width, 0],
    [width, height],
    [0, height],
    [0, 0],
  ].map(([x, y]) => {
    const length = distance(point.x, point.y, x, y);
    return { x: (x - point.x) / length, y: (y - point.y) / length };
  });
  switch (caculateQudrantIndex(corners, direction)) {
    case 0:
      return { x: width, y: point.y + (direction.y / direction.x) * (width - point.x) };
    case 1:
      return { x: point.x + (direction.x / direction.y) * (height - point.y), y: height };
    case 2:
      return { x: 0, y: point.y - (direction.y / direction.x) * point.x };
    default:
      return { x: point.x - (direction.x / direction.y) * point.y, y: 0 };
  }
}

/** The last dash or gap is cut, so that the line ends exactly at its target. */
export function drawDotLine(
  graphics: Graphics | null | undefined,
  fromX: number,
  fromY: number,
  toX: number,
  toY: number,
  colour: string,
  lineWidth: number,
  solidWidth: number,
  emptyWidth: number,
): void {
  if (!graphics) return Log.error('Common.drawDotLine:null _graphics.');
  const length = distance(fromX, fromY, toX, toY);
  const period = solidWidth + emptyWidth;
  if (length === 0 || !(solidWidth > 0) || !(emptyWidth >= 0)) return;
  const at = (travelled: number): [number, number] => [
    fromX + ((toX - fromX) * travelled) / length,
    fromY + ((toY - fromY) * travelled) / length,
  ];
  for (let start = 0; start < length; start += period) {
    graphics.drawLine(...at(start), ...at(Math.min(start + solidWidth, length)), colour, lineWidth);
  }
}
