import { expect } from 'vitest';
import { control, journey } from './harness';

const TABLE = control('furn40');
/** Milliseconds after which a press has certainly lifted a piece. */
const LIFTED = 1000;

journey('builds a work table at home, carries it, and finds it there on another day', async player => {
  await player.enterGame();
  await player.tap(control('m_backHomeBtn'));
  await player.tap(control('m_createFurnBtn'));
  await player.tap('工作台');
  await player.picture('new furniture');
  await player.tap('创 建');
  const before = await player.middle(TABLE);
  await player.drag(TABLE, 100, 30, LIFTED);
  const place = await player.middle(TABLE);
  expect(place).toEqual([before[0] + 100, before[1] + 30]);
  await player.picture('room');
  await player.tap(control('m_exitBtn'));
  await player.see(control('m_campBtn'));

  await player.page.reload();
  await player.startGame();
  await player.tap(control('m_backHomeBtn'));
  await expect.poll(() => player.middle(TABLE)).toEqual(place); // once its picture has come
});
