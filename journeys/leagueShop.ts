import { control, journey } from './harness';

journey('buys from the league, and takes a share of what its places bring in', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn3'));
  await player.tap('联盟');
  await player.tap('联盟营地');
  await player.tap('商店');
  await player.see('联盟商店');
  await player.picture('league shop');
  await player.tap(control('ui_buyBtn'));
  await player.tap('购 买');
  await player.see('已购买1次');
  await player.tap('取 消');
  await player.miss('购买物品');
  await player.tap('据点出产');
  await player.tap('领取');
  await player.see('今日已领');
  await player.picture('league places');
});
