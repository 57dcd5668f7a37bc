import { control, journey } from './harness';

journey('goes home out of an affair; names its room, and sleeps on a sofa from now on', async player => {
  await player.enterGame();
  await player.tap(control('m_engCostLabel'));
  await player.see('离开');
  await player.tap(control('m_backHomeBtn'));
  await player.tap(control('m_settingBtn'));
  await player.type(control('ui_nameInput'), '老窝');
  await player.tap('改 名');
  await player.tap('房间日志');
  await player.see('给房间起名老窝');
  await player.tap('关 闭');
  await player.tap(control('ui_closeBtn'));
  await player.see('老窝');

  await player.tap(control('m_createFurnBtn'));
  await player.tap('床');
  await player.tap('创 建');
  await player.tap(control('furn10'));
  await player.tap('外观');
  await player.tap('旧沙发');
  await player.tap('立即解锁');
  await player.miss('立即解锁');
  await player.tap('旧沙发');
  await player.tap('保存设置');
  await player.see('修改成功');
  await player.tap(control('m_closeBtn'));
  await player.picture('at home');
});
