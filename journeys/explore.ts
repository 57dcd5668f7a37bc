import { control, journey } from './harness';

journey('looks around, searches what is there, and takes a quest from somebody', async player => {
  await player.enterGame();
  await player.tap(control('m_engCostLabel'));
  await player.see('抽油箱');
  await player.picture('affair');
  await player.tap('抽油箱');
  await player.see('抽油箱中');
  await player.picture('affair wait');
  await player.miss('抽油箱中');
  await player.travel('红旗小学');
  await player.tap('杜老师');
  await player.picture('npc');
  await player.tap('认认路');
  await player.see('光顾着看远处');
  await player.tap(control('ui_frame1'));
  await player.see('歇会儿再说');
  await player.picture('talk');
  await player.tap('我这就回去');
  await player.tap(control('m_questBtn'));
  await player.tap('进度: 0/2');
  await player.see('任务奖励:');
  await player.picture('quest');
});
