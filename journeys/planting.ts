import { control, journey } from './harness';

const PLANTER = control('furn130');
const SECONDS_TO_RIPENESS = 600;

journey('plants potatoes at home, and harvests them when they are ripe', async player => {
  await player.enterGame();
  await player.tap(control('m_backHomeBtn'));
  await player.tap(control('m_createFurnBtn'));
  await player.drag('工作台', 0, -150);
  await player.tap('种植盆');
  await player.tap('创 建');
  await player.tap(PLANTER);
  await player.tap(control('ui_plus'));
  await player.tap('土豆苗');
  await player.picture('seeds');
  await player.tap('种 植');
  await player.see('生长中');
  await player.tap('一键种植');
  await player.tap('土豆苗');
  await player.tap('种 植');
  await player.miss(control('ui_plus'));
  await player.middle('一键收获'); // once it has opened
  await player.picture('planter');
  await player.tap(control('m_closeBtn'));

  player.servers.world.clockOffset += SECONDS_TO_RIPENESS;
  await player.tap(PLANTER);
  await player.see('已成熟');
  await player.tap('一键收获');
  await player.see('土豆 + 12');
  await player.see(control('ui_plus'));
});
