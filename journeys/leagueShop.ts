import { control, journey } from './harness';

journey('buys from the league, and takes a share of what its places bring in', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn3'));
  await player.tap('联盟');
  await player.tap('联盟营地');
  await player.tap('商店');
  await player.see('联盟商店');
  await player.picture('league shop');
  await player.drag(control('ui_itemList'), 0, -220);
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

journey('travels through the passage of the league into the camp of another member', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn3'));
  await player.tap('联盟');
  await player.tap('联盟营地');
  await player.tap('地下通道');
  await player.tap('置顶');
  await player.see('已置顶');
  await player.picture('camps of members');
  await player.tap('前 往');
  await player.tap('是');
  await player.miss('地下通道通往');
  await player.see('木屋');
});
