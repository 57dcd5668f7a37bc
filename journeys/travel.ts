import { die } from '../server/areas/death';
import { control, journey, type Player } from './harness';

/** Opens the map by the sign with the role's place. */
async function openMap(player: Player): Promise<void> {
  await player.tap(control('m_nameLabel'));
  await player.see(control('ui_worldBtn'));
}

/** Lets the role go to a place on the map that is open, and waits until it is there. */
async function travel(player: Player, place: string): Promise<void> {
  await player.tap(place);
  await player.tap('前往');
  await player.see('正在移动中...');
  await player.picture(`on the way to ${place}`);
  await player.miss('正在移动中...');
  await player.miss(control('ui_worldBtn'));
  await player.see(place);
}

journey('goes to a place on the map', async player => {
  await player.enterGame();
  await openMap(player);
  await travel(player, '红旗小学');
});

journey('goes over the border into the next region', async player => {
  await player.enterGame();
  await openMap(player);
  await travel(player, '公路收费站');
  await openMap(player);
  await player.drag('公路收费站', -150, 0); // no tap: the map follows
  await player.tap('旧城');
  await travel(player, '旧城集市');
  await openMap(player);
  await player.see('旧城');
});

journey('arrives at the second try, and finds what is special there', async player => {
  await player.enterGame();
  player.servers.trials.set('NET_RPC_NODE_ENTER', { error: -5, times: 1 });
  await openMap(player);
  for (const end of ['error_code', '杜老师']) {
    await player.tap('红旗小学');
    await player.tap('前往');
    await player.see(end);
  }
  await player.travel('断桥');
  await player.tap(control('ui_specialAffairBtn'));
  await player.see('还有特殊事件未被发现');
  await player.picture('something special');
  await player.tap(control('m_nameLabel')); // beside the hint
  await player.tap(control('m_engCostLabel'));
  await player.tap('离开'); // no: something else
  await player.tap(control('m_engCostLabel'));
  await player.tap('打开油布包');
  await player.see(control('ui_guajiBtn'));
});

journey('dies on the way, comes back at once, and leaves a room that cannot be loaded', async player => {
  player.expectedErrors = /^\[error\]:Camp(Scene)?View/; // there is no room to draw
  await player.enterGame();
  await openMap(player);
  await player.tap('红旗小学');
  await player.tap('前往');
  await player.see('正在移动中...');
  die(player.role);
  player.servers.trials.set('NET_RPC_CAMP_LOAD_NODE', { error: -5, times: 1 });
  await player.tap('复活');
  await player.see('加载营地失败');
  await player.picture('no room');
  await player.tap(control('m_exitBtn'));
  await player.see('北郊加油站');
});
