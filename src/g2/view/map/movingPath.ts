import type { Point } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { borderPoint, directionTo } from './borders';

/** A straight stretch of a journey, on the map of one region. */
export interface MovingPhase {
  regionCfgID: number;
  /** Null for a stretch that begins at the region's border. */
  fromNodeCfgID: number | null;
  /** Null for a stretch that ends there. */
  toNodeCfgID: number | null;
  fromPixelPoint: Point;
  toPixelPoint: Point;
  /** The direction, of length 1, or 0, 0 when both ends are one point. */
  orientation: Point;
}

const phase = (
  regionCfgID: number,
  fromNodeCfgID: number | null,
  toNodeCfgID: number | null,
  fromPixelPoint: Point,
  toPixelPoint: Point,
): MovingPhase => ({
  regionCfgID,
  fromNodeCfgID,
  toNodeCfgID,
  fromPixelPoint,
  toPixelPoint,
  orientation: directionTo(fromPixelPoint, toPixelPoint),
});

/** Null for a way over nodes that the tables don't know. */
export function parsePathToMovingPath(path: Maybe<readonly number[]>): MovingPhase[] | null {
  if (!path) {
    Log.error('MapRegionView:null _path');
    return null;
  }
  if (path.length < 2) Log.error(`MapRegionView:invalid pathSize:${path.length}`);
  const phases: MovingPhase[] = [];
  for (let i = 1; i < path.length; i++) {
    const stretch = stretchBetween(path[i - 1], path[i]);
    if (!stretch) return null;
    phases.push(...stretch);
  }
  return phases;
}

/** A way over a border has a stretch on each of the two maps. */
function stretchBetween(fromID: number, toID: number): MovingPhase[] | null {
  const tables = G2DataMgr.inst();
  const [from, to] = [tables.lookupNode(fromID), tables.lookupNode(toID)];
  if (!from || !to) {
    Log.error(`MapRegionView:can't find node config with id:${from ? toID : fromID}`);
    return null;
  }
  const [start, end] = [from, to].map(({ X, Y }) => ({ x: X, y: Y }));
  if (from.Region === to.Region) return [phase(from.Region, fromID, toID, start, end)];
  const [own, other] = [tables.lookupRegion(from.Region), tables.lookupRegion(to.Region)];
  if (!own || !other) {
    Log.error(`MapRegionView:can't find region config with id:${own ? to.Region : from.Region}`);
    return null;
  }
  return [
    phase(own.ID, fromID, null, start, borderPoint(from, own, other)),
    phase(other.ID, null, toID, borderPoint(to, other, own), end),
  ];
}
