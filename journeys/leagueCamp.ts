import { stockOf } from '../server/areas/leagueGoods';
import { leagueOf, takeTheChair } from '../server/areas/leagues';
import { control, journey } from './harness';

journey('gives to the league and raises it', async player => {
  await player.enterGame();
  takeTheChair(player.role);
  const league = leagueOf(player.role)!;
  league.lv = 1;
  for (const material of [1, 2]) stockOf(league).set(material, 70);
  await player.tap(control('m_tabBtn3'));
  await player.tap('联盟');
  await player.tap('联盟营地');
  await player.see('联盟2级解锁');
  await player.picture('league camp');

  await player.tap('仓库');
  await player.see('口粮');
  await player.picture('league warehouse');
  await player.tap('捐 献');
  await player.tap(control('ui_btnAdd'));
  await player.picture('league donation');
  await player.tap('捐献');
  await player.see('拥有:6');
  await player.tap(control('ui_closeBtn'));
  await player.miss('捐献数量');
  await player.tap(control('ui_closeBtn'));
  await player.miss('营地仓库');

  await player.tap('升 级');
  await player.see('升级需求');
  await player.tap('升 级');
  await player.see('当前联盟等级:2');
  await player.picture('league upgrade');
  await player.tap(control('ui_closeBtn'));
  await player.miss('解锁');
  await player.tap(control('ui_backBtn'));
  await player.see('申请列表');
});
