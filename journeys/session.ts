import { control, journey, type Player } from './harness';

journey('comes back without typing, logs out and in again', async player => {
  await player.enterGame();
  await player.page.reload();
  await player.startGame();
  await player.tap(control('m_btnSetting'));
  await player.tap('退出登录');
  await player.login();
  await player.startGame();
});

journey('goes on after a lost connection, and when the server falls silent', async player => {
  player.expectedErrors = /GSocket|检查到rpc timeout/;
  // The usual minute is too long for a test.
  Object.assign(player.servers.settings, { CONFIG_NET_HEARTBEAT_INTERVAL: 1 });
  await player.page.reload();
  await player.enterGame();
  for (const session of player.servers.world.sessions) session.close();
  await goOn(player);
  player.servers.trials.set('NET_RPC_HEARTBEAT', { silent: true, times: 1 });
  await goOn(player);
});

/** The account logs in by itself. */
async function goOn(player: Player): Promise<void> {
  await player.see('您的网络连接已经断开.');
  await player.tap('确 定');
  await player.startGame();
}
