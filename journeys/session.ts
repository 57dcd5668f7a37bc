import { control, journey, type Player } from './harness';

/** An account that the servers know by its number gets a role from them. */
async function login(player: Player): Promise<void> {
  await player.tap('登 录');
  await player.type(control('m_mobileInput'), '13800000000');
  await player.type(control('m_passwordInput'), 'secret123');
  await player.tap(control('m_loginBtn'));
  await start(player);
}
async function start(player: Player): Promise<void> {
  await player.tap(control('m_btnCloseAnno'));
  await player.tap('开始游戏');
  await player.tap('继续');
  await player.see('饱食');
}

journey('comes back without typing, logs out and in again', async player => {
  await player.tap('同 意');
  await login(player);
  await player.page.reload();
  await start(player);
  await player.tap(control('m_btnSetting'));
  await player.tap('退出登录');
  await login(player);
});

journey('goes on after a lost connection, and when the server falls silent', async player => {
  // A minute is long for a test.
  Object.assign(player.servers.settings, { CONFIG_NET_HEARTBEAT_INTERVAL: 1, CONFIG_RPC_TIME_OUT: 3000 });
  await player.page.reload();
  await player.tap('同 意');
  await login(player);
  for (const session of player.servers.world.sessions) session.close();
  await goOn(player);
  player.servers.trials.set('NET_RPC_HEARTBEAT', { silent: true, times: 1 });
  await goOn(player);
});

/** The account logs in by itself. */
async function goOn(player: Player): Promise<void> {
  await player.see('您的网络连接已经断开.');
  await player.tap('确 定');
  await start(player);
}
