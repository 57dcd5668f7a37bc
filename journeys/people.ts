import { strangersOf } from '../server/strangers';
import { control, journey } from './harness';

journey('looks at who is near, finds somebody by name, and attacks nobody where it is safe', async player => {
  await player.enterGame();
  const [, zhou, , , , nan] = strangersOf(player.servers.world);
  await player.tap(control('m_nearRolesBtn'));
  await player.see(zhou.name);
  await player.picture('players near');
  await player.tap(zhou.name);
  await player.see('加为好友');
  await player.picture('card of a player');
  await player.tap('详细信息');
  await player.see('角色信息');
  await player.tap(control('weaponSwitchBtn'));
  await player.picture('gear of a player');
  await player.tap(control('ui_closeBtn'));

  await player.type(control('m_roleNameInput'), nan.name);
  await player.tap('搜 索');
  await player.tap(nan.name);
  await player.tap('攻击');
  await player.see('这里不能攻击其他玩家');
});
