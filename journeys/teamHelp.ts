import { expect } from 'vitest';
import { fightMonsters } from '../server/areas/battle';
import { playMember } from '../server/areas/teamLife';
import { battleOf } from '../server/battle/battles';
import { control, journey } from './harness';

const WALKER = 1;
/** The number of the enemy, after the role and its dog. */
const MY_ENEMY = 2;

journey('sees how a friend fares, is helped by that one, and comes to help', async player => {
  await player.enterGame();
  const { role, servers } = player;
  await player.tap(control('m_tabBtn3'));
  await player.tap('创建队伍');
  await player.see('解散队伍');
  servers.world.passTime();
  await player.tap('入队申请');
  await player.tap(control('m_agreeBtn'));
  await player.miss('申请加入你的队伍');
  await player.tap(control('m_tabBtn0'));
  await player.see(control('m_phHP'));
  playMember(role, 'die');
  await player.see(control('m_imgDead'));
  await player.picture('dead friend');
  playMember(role, 'recover');
  await player.miss(control('m_imgDead'));

  const { fighters } = fightMonsters(role, WALKER);
  await player.tap('请求协助');
  await player.see('已向队友发起协助请求');
  await expect.poll(() => battleOf(role).watchers.size).toBe(2);
  await player.picture('friend at the side');
  await player.tap('准备好了');
  await player.see('/90');
  fighters[MY_ENEMY].hp = 1;
  await player.see('战斗胜利');
  await player.tap('确 定');

  playMember(role, 'call for help');
  await player.see(control('m_assBattleView'));
  await player.picture('friend in need');
  await player.tap(control('m_assBattleView'));
  await player.tap('加入战斗');
  await player.tap('是');
  await player.see('取消加入');
  await player.picture('came to help');
  battleOf(role).startTime = servers.world.now();
  await player.see('/90');
});
