import { OPEN_TEAM } from '../server/areas/teams';
import { control, journey } from './harness';

journey('leads a team, hands it over, and joins another one', async player => {
  await player.enterGame();
  const { world } = player.servers;
  await player.tap(control('m_tabBtn3'));
  await player.see('你当前不在队伍中');
  await player.picture('no team');
  await player.tap('创建队伍');
  await player.see('解散队伍');
  world.passTime();
  await player.tap('入队申请');
  await player.see('申请加入你的队伍');
  await player.picture('team application');
  await player.tap(control('m_agreeBtn'));
  await player.miss('申请加入你的队伍');

  await player.tap('我的队伍');
  await player.see('[在线]');
  await player.picture('own team');
  await player.tap('转移队长');
  await player.tap('确定');
  await player.tap('离开队伍');
  await player.type(control('m_teamIDInput'), `${OPEN_TEAM.id}`);
  await player.tap('申请加入');
  await player.see('等队长点头');
  world.passTime();
  await player.see(OPEN_TEAM.leader);
  await player.picture('joined team');
});
