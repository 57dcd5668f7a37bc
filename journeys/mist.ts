import { partOf } from '../server/battle/battles';
import { changePoints, type Run, runOf, setHealth } from '../server/mist/runs';
import { control, journey, type Player } from './harness';

const [TENT, PACK, WALKER, CAR] = [11, 22, 31, 13];
const SHOT = 21;
const LAST_ROUNDS = 17;
const ZONE = '灰松林迷雾';

/** Replaces the finds of chance: one place of this kind, and nothing else beside the camp and the merchant. */
function turnInto(run: Run, kind: number): void {
  const found = [...run.spots.values()].filter(({ id }) => id > 2);
  for (const { id } of found) run.spots.delete(id);
  const spot = { ...found[0], mistNodeCfgID: kind, createRound: run.round };
  run.spots.set(spot.id, spot);
  run.role.push('NET_PUSH_MIST_NODES_UPDATE', { reason: 1, creates: [spot], deletes: found.map(({ id }) => id) });
}

async function openZone(player: Player): Promise<void> {
  await player.tap(control('m_nameLabel'));
  await player.tap(ZONE);
}
async function beginRound(player: Player): Promise<void> {
  await player.see('继续前进吗');
  await player.tap('点击屏幕…');
  await player.miss('继续前进吗');
}
/** Wins a fight whose foes are nearly beaten already. Held actions stay automatic, also in later fights. */
async function win(player: Player, held: string[] = []): Promise<void> {
  await player.see('/90');
  const { fight } = partOf(player.role).battle!;
  for (const fighter of fight.fighters) if (!fighter.role) fighter.hp = 1;
  for (const name of held) await player.hold(control(name));
  await player.see('战斗胜利');
  await player.tap('确 定');
  await player.miss('战斗胜利');
}

journey('goes into the mist, leaves for now, beats what lives there and sweeps the way', async player => {
  await player.enterGame();
  await openZone(player);
  await player.see('首次通关奖励');
  await player.picture('way into the mist');
  await player.tap('进入迷雾');
  await player.see('帮助');
  await player.picture('help in the mist');
  await player.tap('关 闭');
  const run = runOf(player.role);

  turnInto(run, TENT);
  await player.picture('mist');
  await player.tap('空帐篷');
  await player.see('离开');
  await player.picture('story in the mist');
  await player.tapUntil('继续前进吗', control('ui_nextBtnLabel'));
  await player.picture('next round');
  await beginRound(player);

  turnInto(run, PACK);
  await player.tap('发霉的背包');
  await player.see('请选择一种效果');
  await player.picture('gifts');
  await player.tap(control('ui_des'));
  await player.see('获得新状态');
  await player.picture('gift taken');
  await player.tap('确定');
  await beginRound(player);

  run.goods.set(2, [{ buffCfgID: SHOT, purchased: false }]);
  changePoints(run, 200);
  await player.tap('商店');
  await player.see('换一批');
  await player.tap(control('ui_buyBtn'));
  await player.tap('换一批');
  await player.picture('merchant');
  await player.tap('离开');
  await player.tap('状态');
  await player.picture('buffs');
  await player.tap('技能');
  await player.tap(control('ui_slotBg'));
  await player.tap('装备');
  await player.see('精准射击');
  await player.picture('skill slots');
  await player.tap('关 闭');
  await player.tap('属性');
  await player.see('战斗属性');
  await player.picture('role in the mist');
  await player.tap('确 定');

  turnInto(run, WALKER);
  await player.tap('游荡者');
  await win(player, ['m_attackPH', 'm_forwardBtnPH']);
  await beginRound(player);

  await player.tap('暂离');
  await player.see('饱食');
  run.round = LAST_ROUNDS;
  turnInto(run, CAR);
  await player.page.reload();
  await player.startGame();
  await openZone(player);
  await player.see('行动点');
  await player.picture('last rounds');
  await player.tap('抛锚的汽车');
  await player.tapUntil('继续前进吗', control('ui_nextBtnLabel'));
  await beginRound(player);
  await player.see('菌角鹿首来袭');
  await player.picture('boss');
  await player.miss('菌角鹿首来袭');
  setHealth(run, 300);
  await player.tap('菌角鹿首');
  await player.tapUntil('/90', control('ui_nextBtnLabel'));
  await win(player);
  await player.see('恭喜你完成了本次迷雾禁区的探索');
  await player.picture('mist cleared');
  await player.tap('确 定');

  await player.tap(ZONE);
  await player.tap(control('ui_reduceBtn'));
  await player.tap('领取');
  await player.see('已领取');
  await player.tap('扫荡');
  await player.tap('确定');
  await player.see('扫荡完成，获得以下物品');
  await player.picture('swept');
});
