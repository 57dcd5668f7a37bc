import { askToBeFriends } from '../server/areas/friends';
import { strangersOf } from '../server/strangers';
import { control, journey } from './harness';

journey('makes a friend of somebody who asks, and parts again', async player => {
  await player.enterGame();
  const [lin] = strangersOf(player.servers.world);
  askToBeFriends(lin, player.role);
  await player.tap(control('m_tabBtn3'));
  await player.tap('好友');
  await player.tap('好友申请');
  await player.see(lin.name);
  await player.picture('friend request');
  await player.tap(control('m_agreeBtn'));
  await player.see('没有人申请');

  await player.tap('好友列表');
  await player.see('[在线]');
  await player.picture('friends');
  await player.tap(lin.name);
  await player.see('切磋');
  await player.picture('friend card');
  await player.tap('好友列表'); // beside the card
  await player.miss('切磋');
  await player.tap('删除');
  await player.picture('friend deleted');
  await player.tap('是');
  await player.see('还没有好友');
});
