import { stage, textures } from 'engine';
import { record, tap } from 'engine/testing/touch';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2MistMgr } from 'g2/mist/MistMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { useShippedTables } from 'g2/testing/tables';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BottomBannerView } from 'g2/view/BottomBannerView';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { NodeScene } from './NodeScene';

const { TAB_NODE, TAB_ROLE, TAB_SHOP, SKINS } = BottomBannerView;
let scene: NodeScene;

beforeEach(() => {
  useShippedTables();
  textures.addAtlas({ pictures: SKINS.map(path => ({ path, width: 149, height: 137, bands: ['A', 'B', 'C'] })) });
  G2RoleMgr.inst().installMyRolePb({ id: 'r1', addr: `${Const.POS_TYPE_NODE}:101` } as Messages['Role']);
  G2TimeWeatherMgr.inst().installTimePb({ hour: 12, weatherID: 1 });
  scene = stage.addChild(new NodeScene());
});
afterEach(() => {
  scene.destroy();
  G2CacheMgr.inst().deinit();
});

const tapTab = (index: number) => tap(75 + 150 * index, 1270);
const shown = () => [0, 1, 2, 3, 4].filter(index => scene.getTabView(index)!.displayedInStage);

it('shows one tab at a time and keeps the others as they are', () => {
  expect([shown(), scene.getTabView(-1), scene.getTabView(5)]).toEqual([[TAB_NODE], null, null]);
  const log: string[] = [];
  const node = record(log, 'node', scene.getTabView(TAB_NODE)!, 'display', 'undisplay');
  tapTab(TAB_NODE);
  expect(log).toEqual([]);
  tapTab(TAB_ROLE);
  expect([shown(), log]).toEqual([[TAB_ROLE], ['node undisplay']]);
  tapTab(TAB_NODE);
  expect([shown(), scene.getTabView(TAB_NODE)]).toEqual([[TAB_NODE], node]);

  const hidden = scene.getTabView(TAB_SHOP)!;
  scene.destroy();
  expect([node.destroyed, hidden.destroyed]).toEqual([true, true]);
});

it('jumps to the tab of a signal and leaves the signal to the screen there', () => {
  const views = G2ViewMgr.inst();
  views.directSignal(Const.DIRECT_SIGNAL_BMART);
  expect([shown(), views.hasDirectSignal(Const.DIRECT_SIGNAL_BMART)]).toEqual([[TAB_SHOP], true]);
  views.directSignal(Const.DIRECT_SIGNAL_ROLE_SKILL);
  expect(shown()).toEqual([TAB_ROLE]);
  views.directSignal(Const.DIRECT_SIGNAL_TAB_NODE);
  expect([shown(), views.hasDirectSignal(Const.DIRECT_SIGNAL_TAB_NODE)]).toEqual([[TAB_NODE], false]);
});

it('has one mist at most', () => {
  const mists = () => scene.ui_mistLayer.children.length;
  G2MistMgr.inst().hideMistMainView();
  G2MistMgr.inst().showMistMainView();
  G2MistMgr.inst().showMistMainView();
  expect(mists()).toBe(1);
  G2MistMgr.inst().hideMistMainView();
  expect(mists()).toBe(0);
});
