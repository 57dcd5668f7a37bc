import { control, journey } from './harness';

journey('looks around, searches what is there, and takes a quest from somebody', async player => {
  await player.enterGame();
  await player.tap(control('m_engCostLabel'));
  await player.see('抽油箱');
  await player.picture('affair');
  await player.tap('抽油箱');
  await player.see('正在抽油箱');
  await player.picture('affair wait');
  await player.miss('正在抽油箱');
  await player.tap('纪大夫');
  await player.picture('talk');
});
