import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2EventMgr } from 'g2/EventMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { G2WorldMgr } from 'g2/WorldMgr';
import { afterEach, expect, it } from 'vitest';
import { MapPanel } from './MapPanel';
import { MapRegionView } from './MapRegionView';
import { RegionNodeMapView } from './RegionNodeMapView';

const [SUBURBS, CITY] = [1, 2];
const [STATION, SCHOOL] = [101, 102];

afterEach(() => stage.destroyChildren());

/** All of one kind below a node. */
function find<T>(kind: new () => T, node: { children: readonly any[] }): T[] {
  return node.children.flatMap(child => (child instanceof kind ? [child] : find(kind, child)));
}

it('leads from the region of the role up to its world, and down into any region that is known', async () => {
  await enterGame();
  const panel = stage.addChild(new MapPanel());
  const bar = () => [panel.ui_name.text, panel.ui_worldBtn.visible && panel.ui_worldBtn.label, panel.ui_nameImg.x];
  const inRegion = bar();
  tapOn(panel.ui_worldBtn);
  const inWorld = bar();
  expect([inRegion, inWorld]).toEqual([
    ['北郊', '苍垣', 343],
    ['苍垣', false, 492],
  ]);

  const regions = [SUBURBS, CITY].map(id => find(RegionNodeMapView, panel).find(view => view.getUserData() === id)!);
  expect(regions.map(region => region.m_effect.visible)).toEqual([true, false]);
  regions[1].event('click');
  const [region] = find(MapRegionView, panel);
  expect([region.getUserData(), bar()]).toEqual([CITY, ['旧城', '苍垣', 343]]);
  region.onAdjacentNodeClick(STATION); // a road sign
  expect(bar()).toEqual(inRegion);
});

it('leaves nobody on the way whose arrival was refused', async () => {
  const { trials, told } = await enterGame();
  G2WorldMgr.inst().initWorldGraphics();
  trials.set('NET_RPC_NODE_ENTER', { error: -5, times: 1 });
  G2NodeMgr.inst().reqGotoNode([STATION, SCHOOL]); // no map is open: it arrives at once
  await until(() => told.includes('error_code:-5'));
  stage.addChild(new MapPanel()).m_closeBtn.event('click');
  await until(() => G2RoleMgr.inst().getMyRoleNodeID() === SCHOOL);
});

it('closes when the role has come to a node, or home while another tab was on show', async () => {
  await enterGame();
  const panel = stage.addChild(new MapPanel());
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_NODE);
  expect(panel.displayedInStage).toBe(false);

  stage.addChild(panel);
  G2HomeMgr.inst().back();
  await until(() => !panel.displayedInStage);
  stage.addChild(panel);
  expect(panel.displayedInStage).toBe(false);
});
