import { fightMonsters } from '../server/areas/battle';
import { playMember } from '../server/areas/teamLife';
import { control, journey } from './harness';

const WALKER = 1;

journey('sees how the team fares, is helped by it, and comes to help', async player => {
  await player.enterGame();
  const { role, servers } = player;
  await player.tap(control('m_tabBtn3'));
  await player.tap('创建队伍');
  await player.see('解散队伍');
  for (let i = 0; i < 2; i++) {
    servers.world.clockOffset += 60; // word gets about
    servers.world.passTime();
    await player.tap('入队申请');
    await player.tap(control('m_agreeBtn'));
    await player.miss('申请加入你的队伍');
  }
  playMember(role, 'go away');
  await player.tap(control('m_tabBtn0'));
  await player.see(control('m_phHP'));
  await player.picture('team status');
  playMember(role, 'die');
  await player.see(control('m_imgDead'));
  await player.picture('team status dead');
  playMember(role, 'recover');
  await player.miss(control('m_imgDead'));

  fightMonsters(role, WALKER);
  await player.tap('请求协助');
  await player.see('已向队友发起协助请求');
  await player.picture('team helps');
  await player.see('战斗胜利');
  await player.tap('确 定');

  playMember(role, 'call for help');
  await player.see(control('m_assBattleView'));
  await player.picture('team calls');
  await player.tap(control('m_assBattleView'));
  await player.tap('加入战斗');
  await player.tap('是');
  await player.see('取消加入');
  await player.picture('came to help');
});
