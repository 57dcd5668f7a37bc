import { BATTLE_GROUP_2, TBATTLE_STATUS_ENROLL } from 'g2/define/constants';
import { stockOf } from '../server/areas/leagueGoods';
import { leagueOf, takeTheChair } from '../server/areas/leagues';
import { arrive } from '../server/areas/node';
import { battleOf } from '../server/battle/battles';
import { addressOfNode } from '../server/role';
import { warsIn } from '../server/territory/wars';
import type { Player } from './harness';
import { control, journey } from './harness';

const PHASE = 130;
/** Lets the servers do everything that they do in this time. */
function pass(player: Player, seconds: number): void {
  player.servers.world.clockOffset += seconds;
  player.servers.world.passTime();
}

journey('leads a league into the battle for a place, and sees who holds it afterwards', async player => {
  await player.enterGame();
  const { role } = player;
  takeTheChair(role);
  for (const id of [1, 4]) stockOf(leagueOf(role)!).set(id, 200);
  arrive(role, addressOfNode(204));
  // The way here may have taken so long that others have declared war already.
  const [war] = warsIn(role.world);
  Object.assign(war, { phase: TBATTLE_STATUS_ENROLL, since: role.world.nowSec(), enrolled: new Set(), squads: [] });
  await player.page.reload();
  await player.startGame();
  await player.picture('territory declared');

  await player.tap('领地宣战阶段');
  await player.see('当前归属:');
  await player.picture('territory enroll');
  await player.tap('宣战');
  await player.see('已对该位置宣战');

  pass(player, PHASE);
  await player.see('备战: 百货中庭');
  await player.see('新建');
  await player.picture('territory prepare');
  await player.tap('新建');
  await player.see('退出');
  pass(player, 1);
  await player.picture('territory squad');

  pass(player, PHASE);
  await player.see('位置:野外');
  await player.picture('territory field');
  await player.tap(control('ui_pic'));
  await player.tap('开始匹配');
  await player.see('结束匹配');
  await player.picture('territory stronghold');
  await player.tap('参战队伍');
  await player.see('当前连胜');
  await player.picture('territory teams');

  pass(player, 10);
  await player.see('/90');
  for (const fighter of battleOf(role).fight.fighters) if (fighter.group === BATTLE_GROUP_2) fighter.hp = 1;
  await player.picture('territory fight');
  await player.hold(control('m_attackPH'));
  await player.see('战斗胜利');
  await player.picture('territory won');
  await player.tap('确 定');
  await player.see('结束匹配');
  await player.picture('territory rest');
  await player.tap('结束匹配'); // the next fight would close what the player reads
  await player.miss('结束匹配');
  await player.page.reload();
  await player.startGame();
  await player.tap('领地战斗阶段');
  await player.see('战斗结束倒计时:');
  await player.picture('territory fighting');
  await player.tap('联盟数据');
  await player.see('士气');
  await player.picture('territory league');

  war.squads.find(({ league }) => league.name === '盐湖车队')!.score = 99;
  pass(player, 400);
  await player.see('领地战结束');
  await player.picture('territory result');
  await player.tap('确 定');
  await player.miss(control('ui_confirmBtn'));
  await player.tap('百货中庭');
  await player.see('[盐湖车队]');
  await player.picture('territory holder');
});
