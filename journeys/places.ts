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
  await player.tap('继续');
  await player.tap('继续');
  await player.picture('slow place');
  await player.see('饱食');
  await player.picture('place');
  expect(entries).toBe(1);
});
