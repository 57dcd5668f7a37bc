import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const PLANTER = control('furn130');
const SECONDS_TO_RIPENESS = 600;

journey('founds a camp on a roof, plants potatoes there, and harvests them when they are ripe', async player => {
  await player.enterGame();
  carryOut(player.role, 'BAG_UPDATE:40006,6'); // found on the way, let us say
  await player.travel('麦田农舍');
  await player.tap(control('m_campBtn'));
  await player.tap('创建营地');
  await player.tap(control('ui_thumb')); // the last one: a roof
  await player.tap('创 建');
  await player.miss('创 建');
  await player.tap(control('m_campBtn'));
  await player.page.locator('[data-name="m_has"] [data-name="ui_enterBtn"]').tap();
  await player.tap(control('m_createFurnBtn'));
  await player.drag('晾架', 0, -150);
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
