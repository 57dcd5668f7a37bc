import { control, journey } from './harness';

const TABLE = control('furn40');
const SECONDS_FOR_A_GUN = 20;

journey('makes the first weapon at the own work table, and fetches it when it is done', async player => {
  await player.enterGame();
  await player.tap(control('m_backHomeBtn'));
  await player.tap(control('m_createFurnBtn'));
  await player.tap('工作台');
  await player.tap('创 建');
  await player.tap(TABLE);
  await player.tap('制作物品');
  await player.see('耗时:20秒');
  await player.picture('recipes');
  await player.tap('开始制作');
  await player.middle('制作中...'); // once it has opened
  await player.picture('crafting');
  await player.tap(control('m_closeBtn'));

  player.servers.world.clockOffset += SECONDS_FOR_A_GUN;
  await player.tap(TABLE);
  await player.tap('收取物品');
  await player.see('1个工作位置空闲中');
  await player.tap(control('m_closeBtn'));
  await player.tap(control('m_tabBtn1'));
  await player.see(control('item10001'));
});
