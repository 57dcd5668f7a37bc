import { expect } from 'vitest';
import { control, journey } from './harness';

journey('enters the game once, however slowly the place loads', async player => {
  const { trials } = player.servers;
  let entries = 0;
  trials.set('NET_RPC_ENTER_GAME', { change: () => entries++ });
  trials.set('NETCMD_NODE_LOAD_REQ', { delay: 2000, times: 1 });
  await player.tap('同 意');
  await player.login();
  await player.tap(control('m_btnCloseAnno'));
  await player.tap('开始游戏');
  const goOn = player.page.getByText('继续');
  const { x, y } = (await goOn.boundingBox())!;
  await player.page.touchscreen.tap(x, y);
  await player.page.touchscreen.tap(x, y);
  await player.see('饱食');
  expect(entries).toBe(1);
});
