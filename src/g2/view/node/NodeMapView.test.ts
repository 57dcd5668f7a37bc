import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { enterGame } from 'g2/testing/game';
import { expect, it, vi } from 'vitest';
import { files } from '../../../engine/files';
import { MapNodeTBattleView } from '../map/MapNodeTBattleView';
import { NodeMapView } from './NodeMapView';

const [BRIDGE, TOWER] = [105, 106];

it('follows its own place while it is on the map', async () => {
  await enterGame();
  const marker = new NodeMapView();
  marker.setUserData(BRIDGE);
  stage.addChild(marker);
  const look = () => [marker.m_name.text, marker.m_name.color, marker.m_lock.visible, marker.ui_tbattleOccupy.visible];
  expect(look()).toEqual(['断桥', '#6b6b6b', true, false]);

  const unlock = (nodeID: number) => {
    G2NodeMgr.inst().getRoleNodeStatusInfo()!.setStatus(BRIDGE, Const.ROLE_NODE_STATUS_UNLOCKED);
    const { ROLE_NODE_STATUS_LOCKED, ROLE_NODE_STATUS_UNLOCKED } = Const;
    const change = [nodeID, ROLE_NODE_STATUS_LOCKED, ROLE_NODE_STATUS_UNLOCKED] as [number, number, number];
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_NODE_STATUS_UPDATE, change);
  };
  unlock(TOWER);
  expect(marker.m_lock.visible).toBe(true);
  unlock(BRIDGE);
  expect(look()).toEqual(['断桥', '#FFFFFF', false, false]);

  const width = marker.ui_bg.width;
  vi.spyOn(G2TBattleMgr.inst(), 'lookupOccupy').mockReturnValue({ nodeID: BRIDGE, leagueName: '守夜人同盟' });
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_TBATTLE_NODE_OCCUPY_UPDATE, BRIDGE);
  expect([marker.ui_tbattleOccupy.text, marker.ui_bg.width > width]).toEqual(['[守夜人同盟]', true]);
  marker.destroy();
});

it('stands in its middle also when its picture comes later', async () => {
  await enterGame();
  vi.spyOn(files, 'image').mockResolvedValue({ width: 90, height: 70 });
  const node = G2DataMgr.inst().lookupNode(BRIDGE)!;
  vi.spyOn(G2DataMgr.inst(), 'lookupNode').mockReturnValue({ ...node, RegionIcon: 'own.png' });
  const marker = stage.addChild(new NodeMapView());
  marker.setUserData(BRIDGE);
  await until(() => marker.width === 90);
  expect([marker.ui_bg.x, marker.ui_bg.y]).toEqual([45, 75]);
  marker.destroy();
});

it('names the phase of a battle for the place', async () => {
  await enterGame();
  vi.spyOn(G2TBattleMgr.inst(), 'lookupStatus').mockReturnValueOnce(Const.TBATTLE_STATUS_FIGHTING);
  const banner = new MapNodeTBattleView();
  banner.setUserData(BRIDGE);
  expect(banner.ui_status.text).toBe('领地战斗阶段');
  banner.setUserData(BRIDGE);
  expect(banner.ui_status.text).toBe('领地???');
});
