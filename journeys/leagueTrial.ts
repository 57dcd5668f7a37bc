import { expect } from 'vitest';
import { leagueOf, takeTheChair } from '../server/areas/leagues';
import { arrive } from '../server/areas/node';
import { battleOf } from '../server/battle/battles';
import { addressOfNode } from '../server/role';
import { control, journey } from './harness';

journey("takes last week's reward of the league's trial, and fights for this week's place", async player => {
  await player.enterGame();
  const { role } = player;
  takeTheChair(role);
  leagueOf(role)!.lv = 3;
  arrive(role, addressOfNode(205));
  await player.page.reload();
  await player.startGame();

  await player.tap(control('ui_LMSLEnterBtn'));
  await player.see('本周试炼剩余次数: 3');
  await player.tap(control('ui_fetchBtn'));
  await player.miss(control('ui_fetchBtn'));
  await player.tap(control('ui_rankRewardBtn'));
  await player.see('11 +');
  await player.picture('trial rewards');
  await player.tap(control('ui_closeBtn'));
  await player.tap('联盟排行');
  await player.picture('trial ranking');
  await player.tap('我的试炼');
  await player.tap('查看详情');
  await player.picture('trial members');
  await player.tap(control('ui_closeBtn'));

  await player.tap('开启试炼');
  await player.picture('trial asked');
  await player.tap('确 定');
  await player.tap('准备好了');
  await player.see('/180');
  for (const fighter of battleOf(role).fight.fighters) if (!fighter.role) fighter.hp = 1;
  await player.hold(control('m_attackPH'));
  await expect.poll(() => battleOf(role).fight.beatenWaves).toBe(1);
  await player.picture('trial fight');
  battleOf(role).fight.fighters[0].hp = 1;
  await player.see('确 定');
  await player.picture('trial result');
  await player.tap('确 定');
  await player.tap(control('ui_LMSLEnterBtn'));
  await player.see('本周试炼剩余次数: 2');
  await player.picture('trial mine');
});
