import type { Point } from 'engine';
import { Common } from 'g/common/Common';
import type { Row } from 'g2/data/rows';

/** The direction between two points, of length 1; 0, 0 between a point and itself. */
export function directionTo(from: Point, to: Point): Point {
  const length = Common.distance(from.x, from.y, to.x, to.y) || 1;
  return { x: (to.x - from.x) / length, y: (to.y - from.y) / length };
}

/**
 * The point where the way from a node into another region leaves its own region's map: regions lie on the world map as
 * they do in the world.
 */
export function borderPoint(node: Row<'Node'>, own: Row<'Region'>, other: Row<'Region'>): Point {
  const direction = directionTo({ x: own.X, y: own.Y }, { x: other.X, y: other.Y });
  const [width, height] = [own.GridW * own.CellW, own.GridH * own.CellH];
  return Common.caculateIntersectionPoint({ x: node.X, y: node.Y }, direction, width, height);
}
