import type { EventDispatcher } from 'engine';
import { atWork } from 'engine/testing/atWork';
import { pass, until } from 'engine/testing/time';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { BattleActionSetAutoReq } from 'g2/info/BattleActionReq';
import { enterGame, type Game } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { beforeEach, expect, it, vi } from 'vitest';
import { fightMonsters } from '../../../server/areas/battle';
import type { Fight } from '../../../server/battle/Fight';
import { G2BattleMgr_V1 } from './BattleMgr_V1';
import './view/BattlePlayer';
import './view/BattlePrepareView';
import { BattleResultDialog } from './view/BattleResultDialog';

const WALKER = 1;
const battles = G2BattleMgr_V1.inst();
let game: Game;

beforeEach(async () => {
  for (const name of ['playMusic', 'playSound'] as const) vi.spyOn(GAudioMgr, name).mockReturnValue();
  game = await enterGame();
});

const resultDialog = () =>
  G2ViewMgr.inst()
    .getLayer(G2ViewMgr.LAYER_DIALOG)
    .children.flatMap(({ children }) => children)
    .find(child => child instanceof BattleResultDialog);

/** The player's side hits by itself until one side is down. */
async function fightOut(fight: Fight): Promise<void> {
  await until(() => battles.isBattlePlayerDisplay());
  for (const autoKey of ['attack', 'move.1', 'skill.2']) {
    battles.actionReq(Object.assign(new BattleActionSetAutoReq(), { autoKey, open: true }));
  }
  await until(() => fight.fighters[0].autoActions.size === 3);
  while (fight.winner === null) fight.pass(0.1);
  await until(resultDialog);
}

/** How many listen to what. */
function listeners(dispatcher: EventDispatcher): [name: PropertyKey, count: number][] {
  const all = (dispatcher as unknown as { _listeners: Map<PropertyKey, { all: Set<unknown> }> })._listeners;
  return [...all].flatMap(([name, { all }]) => (all.size ? [[name, all.size]] : []));
}

it('leaves nothing of a fight behind once its result is closed', async () => {
  const player = G2BattleMgr_V1.getBattlePlayerInst();
  const [work, heard] = [atWork(), listeners(G2EventMgr.inst())];
  await fightOut(fightMonsters(game.server.role, WALKER, { prepareSeconds: 0 }));
  resultDialog()!.m_confirmBtn.event('click');
  expect([atWork(work), listeners(player.getEventDispatcher()!)]).toEqual([[], []]);
  expect(listeners(G2EventMgr.inst())).toEqual(heard);
});
