import { stage } from 'engine';
import { until } from 'engine/testing/time';
import { expect, it, onTestFinished, vi } from 'vitest';
import { die } from '../../server/areas/death';
import { G2CacheMgr } from './CacheMgr';
import { G2CampMgr } from './CampMgr';
import { moveRoleTo } from './camp/moveRole';
import { G2DeadMgr } from './DeadMgr';
import { Const } from './define/Const';
import { G2GameMgr } from './GameMgr';
import { G2NetMgr } from './NetMgr';
import { G2RoleBuffMgr } from './RoleBuffMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2RPC } from './RPC';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { DeadView } from './view/common/DeadView';

it('tells what a death has cost, also who comes back to it later', async () => {
  const { server } = await enterGame();
  const id = G2RoleMgr.inst().getMyID()!;
  die(server.role);
  await until(() => G2DeadMgr.inst().getDeadStatus());
  for (const ids of [G2CacheMgr.CACHE_ID_MY_ROLE, G2CacheMgr.CACHE_ID_DEAD_DROP] as const)
    G2CacheMgr.inst().remove(ids);
  G2RPC.inst().rpcGate(G2NetMgr.NET_RPC_ENTER_GAME, { id, aplTest: false }, (_command, { gameData }) =>
    G2GameMgr.inst().installGameData(gameData!),
  );
  await until(() => G2DeadMgr.inst().getDeadStatus());
  const view = stage.addChild(new DeadView());
  expect([view.m_dropChanges.visible, view.ui_noDrop.visible]).toEqual([true, false]);
  view.destroy();
});

it('shows one death, also when the news come while the player is entering', async () => {
  const { server } = await enterGame();
  die(server.role);
  await until(() => G2DeadMgr.inst().getDeadStatus());
  G2DeadMgr.inst().showDeadView();
  const { children } = G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_BATTLE_PLAYER);
  expect(children).toEqual([expect.any(DeadView)]);
});

it('leaves behind where it died, with its radiation', async () => {
  const { server } = await enterGame();
  const enter = vi.spyOn(G2GameMgr.inst(), 'enterGame').mockReturnValue();
  onTestFinished(() => enter.mockRestore());
  moveRoleTo(`${Const.POS_TYPE_NODE}:203`);
  const effects = () => G2RoleBuffMgr.inst().listEffects().length;
  const before = effects();
  die(server.role);
  await until(() => G2DeadMgr.inst().getDeadStatus());
  G2DeadMgr.inst().reqReborn();
  await until(() => enter.mock.calls.length);
  expect([G2CampMgr.inst().isInCamp(), effects()]).toEqual([true, before - 1]);
});
