/*
 * Tests the map through what a player would notice: its size, where nodes lie, which fog pictures
 * show and how far it is scrolled. The helpers put a run into the cache, add a map to the stage
 * and then change record and map together, as a push would. Expected pixels follow from 200 to a
 * unit and a least extent of 6 by 8 units. The last test covers the buff offer when its table rows
 * are gone.
 */
import { Dictionary, type Image, Panel, type Sprite, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { tap, tapOn } from 'engine/testing/touch';
import { Set } from 'g/common/Set';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoMist } from 'g2/info/InfoMist';
import { InfoMistNode } from 'g2/info/InfoMistNode';
import { useTables } from 'g2/testing/tables';
import { beforeEach, expect, it, onTestFinished, test, vi } from 'vitest';
import { G2MistMgr } from './MistMgr';
import { MistNodeSelectBuffView } from './MistNodeSelectBuffView';
import { MistView } from './MistView';

type Place = [id: number, x: number, y: number];
/**
 * Stands for a reason other than the next round, so that fog opens without waiting.
 */
const OTHER_REASON = 1;
let run: InfoMist;

function nodesAt(places: Place[]): Dictionary<number, InfoMistNode> {
  const nodes = new Dictionary<number, InfoMistNode>();
  // The configID matches the one row that beforeEach puts into the tables.
  for (const [id, x, y] of places) nodes.set(id, Object.assign(new InfoMistNode(), { id, x, y, configID: 1 }));
  return nodes;
}
function showMap(places: Place[], place: Sprite = stage): MistView {
  run = new InfoMist();
  for (const node of nodesAt(places).values) run.nodes.set(node.id, node);
  // The run has to be in the cache before the map joins the stage, because being displayed is what
  // builds it.
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MIST_INFO, run);
  const map = place.addChild(new MistView());
  onTestFinished(() => map.destroy());
  return map;
}
/** Changes the map as the manager does. */
function change(map: MistView, reason: number, created: Place[], deleted: number[] = []): void {
  const nodes = nodesAt(created);
  // The record changes first, since a growing map reads its nodes from there.
  for (const id of deleted) run.nodes.remove(id);
  for (const node of nodes.values) run.nodes.set(node.id, node);
  map.onEventMistNodesUpdate(reason, nodes, Set.valueOfArray(deleted), 0);
}
/**
 * The number in the file name is the sum of the open corners' bits.
 */
const fogAt = (map: MistView, x: number, y: number) => /fog_(\d+)/.exec(map.getFogWithPos(x, y)!.skin)?.[1];
/**
 * Counts per layer, in the order ground, nodes, fog, debug.
 */
const layers = (map: MistView) => map.children.map(layer => layer.children.length);

// With void the hook returns nothing; Vitest would run a returned function as cleanup.
beforeEach(() => void useTables({ MistNode: [{ ID: 1, LastRound: 0 }] }, G2DataMgr.inst()));

// In the third case x spans 0 to 14, which makes 2800 pixels. The y span of -2 to 3 lacks 3 units
// and becomes -4 to 4. Node 4 is the newest by its id, though listed first, and lies at 12 * 200
// and (4 - 1) * 200.
test.each<[string, Place[], number[], { x: number; y: number } | null]>([
  ['nothing', [], [0, 0], null],
  ['one node in the middle', [[1, 0, 0]], [1200, 1600], { x: 600, y: 800 }],
  ['the way from the middle to nodes far away', [[4, 12, 1], [2, 10, 0]], [2800, 1600], { x: 2400, y: 600 }], // biome-ignore format: places
])('shows %s, with room around', (_, places, size, newest) => {
  const map = showMap(places);
  expect([[map.width, map.height], map.getLastNodePixelPos()]).toEqual([size, newest]);
});

it('opens the fog round its nodes, and slowly round new ones', () => {
  const map = showMap([[1, 0, 0]]);
  const corners = () => [fogAt(map, -0.5, 0.5), fogAt(map, 0.5, 0.5), fogAt(map, 0.5, -0.5), fogAt(map, -0.5, -0.5)];
  // Seen from each square the node is at another corner: bottom right gives 4, bottom left 8, top
  // left 1 and top right 2.
  expect([corners(), fogAt(map, 1.5, 0.5)]).toEqual([['4', '8', '1', '2'], '0']);
  const old = map.getFogWithPos(0.5, 0.5) as Image;
  const count = layers(map);
  change(map, OTHER_REASON, [[2, 1, 0]]);
  // The second node adds its bit to the two shared squares: 8 + 4 = 12 and 1 + 2 = 3.
  expect([corners(), fogAt(map, 1.5, 0.5)]).toEqual([['4', '12', '3', '2'], '8']);
  pass(1500);
  // Half of the 3000 ms fade has passed.
  expect(old.alpha).toBeCloseTo(0.5);
  pass(1500);
  expect([old.destroyed, layers(map)]).toEqual([true, [count[0], count[1] + 1, count[2], 0]]);
  change(map, OTHER_REASON, [[3, 1, 0]], [2]); // another one in its place
  // Checked without letting time pass: the corners are the same as before, so no second picture
  // was added.
  expect(layers(map)[2]).toBe(count[2]);
  change(map, OTHER_REASON, [[3, 1, 0]]); // the same one renewed
  expect(layers(map)[1]).toBe(count[1] + 1);
});

it('keeps a new round under the fog until the player has read that it begins', () => {
  const map = showMap([[1, 0, 0]]);
  change(map, Const.REASON_MIST_NEXT_ROUND, [[2, 0, 1]]);
  // The node exists at once, while its fog remains closed.
  expect([map.hasMistNodeInPos(0, 1), fogAt(map, 0.5, 1.5)]).toEqual([true, '0']);
  map.onEventMistNextRoundViewDestroy();
  expect(fogAt(map, 0.5, 1.5)).toBe('8');
});

it('grows with its nodes, under the eyes of the player', () => {
  // Smaller than the map both ways, so there is room to scroll.
  const panel = stage.addChild(new Panel()).size(750, 1334) as Panel;
  const map = showMap([[1, 0, 0]], panel);
  panel.scrollTo(100, 50);
  change(map, OTHER_REASON, [[2, -1, 0]]);
  // The left edge is at -3, and a node at -1 still has its two free units, so nothing grows.
  expect([map.width, map.getLastNodePixelPos()]).toEqual([1200, { x: 600, y: 800 }]);
  change(map, OTHER_REASON, [[3, -2, 0]]);
  const { x, y } = map.getFogWithPos(0.5, 0.5)!;
  // The left edge is now -4. Node 1 moves to 4 * 200 = 800, and the square's centre lies at 4.5 *
  // 200 = 900 and 3.5 * 200 = 700.
  expect([map.width, map.getLastNodePixelPos(), x, y]).toEqual([1400, { x: 800, y: 800 }, 900, 700]);
  // The horizontal bar goes from 100 to 300, making up for the new column on the left.
  expect([layers(map)[0], panel.barH.value, panel.barV.value]).toEqual([7 * 8, 300, 50]);
});

it('takes no gift that the tables have lost, and lets the player go on without', () => {
  useTables({ MistNode: [], MistBuff: [] }, G2DataMgr.inst());
  const take = vi.spyOn(G2MistMgr.inst(), 'rpcNodeActionSelectBuff');
  const offer = stage.addChild(new MistNodeSelectBuffView());
  offer.userData = { nodeID: 3, buffs: [901] };
  tapOn(offer.ui_listView.children[0]);
  // Tapping the unknown buff sends nothing and leaves the offer open; the tap elsewhere then
  // removes it.
  expect([take.mock.calls, offer.destroyed]).toEqual([[], false]);
  tap(10, 10);
  expect(offer.destroyed).toBe(true);
});
