import { G2DataMgr } from 'g2/DataMgr';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { PathMapView } from './PathMapView';

beforeEach(() => {
  const size = { GridW: 2, GridH: 1, CellW: 500, CellH: 800 };
  useTables(
    {
      Region: [
        { ID: 1, X: 100, Y: 300, ...size },
        { ID: 2, X: 600, Y: 300, ...size },
      ],
      Node: [
        { ID: 11, Region: 1, X: 100, Y: 200 },
        { ID: 12, Region: 1, X: 400, Y: 600 },
        { ID: 21, Region: 2, X: 700, Y: 50 },
      ],
      Path: [
        { ID: 1, Node1: 11, Node2: 12 },
        { ID: 2, Node1: 12, Node2: 21 },
      ],
    },
    G2DataMgr.inst(),
  );
});

it.each([
  ['inside a region', 1, 1, { end: [400, 600], sign: [334, 512], leads: [false, 0, 0] }],
  ['east into the next region', 2, 1, { end: [1000, 600], sign: [890, 600], leads: [true, 2, 21] }],
  ['the same way, seen from there', 2, 2, { end: [0, 50], sign: [110, 50], leads: [true, 1, 12] }],
])('runs %s', (_, path, region, { end, sign, leads }) => {
  const view = new PathMapView();
  view.setUserData([path, region]);
  const at = (length: number) => Object.values(view.getAdjacentPixelPoint(length)).map(Math.round);
  expect([at(0), at(-110)]).toEqual([end, sign]);
  expect([view.isAdjacentToOtherRegion(), view.getAdjacentRegionID(), view.getAdjacentNodeID()]).toEqual(leads);
});
