import { getItemCfgIDBase } from 'g2/define/constants';
import { expect } from 'vitest';
import { itemsOf } from '../server/areas/bag';
import { reachNextEnding } from '../server/areas/maze';
import { formTeam } from '../server/areas/teams';
import { homeOf } from '../server/camp/camps';
import { petsOf } from '../server/pets/pets';
import { carryOut } from '../server/programs';
import { strangersOf } from '../server/strangers';
import { control, journey, type Player } from './harness';

const [GUN, REVOLVER, PLANK, LANTERN] = [10001, 10004, 40001, 60007];

async function hasConsole(player: Player): Promise<boolean> {
  const files = await player.page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  return files.some(name => /\/console\b/.test(name));
}
async function openConsole(player: Player): Promise<void> {
  player.servers.settings.CONFIG_ENABLE_DEBUG = true;
  await player.page.reload();
  await player.enterGame();
  await player.tap('*');
}
async function type(player: Player, line: string): Promise<void> {
  await player.type(control('ui_input'), line);
  await player.page.keyboard.press('Enter');
}
/** The id of a stack in the bag. */
const stack = (player: Player, kind: number) =>
  itemsOf(player.role).find(({ configId }) => getItemCfgIDBase(configId) === kind)!.id;
async function takeGoods(player: Player): Promise<void> {
  await player.see('您获得了以下物品');
  await player.tap('确认');
  await player.miss('您获得了以下物品');
}
/** Fetches the reward of the topmost row, which is the one that waits. */
async function claim(player: Player): Promise<void> {
  const { x, y } = (await player.page.getByText('领取奖励').filter({ visible: true }).first().boundingBox())!;
  await player.page.touchscreen.tap(x + 5, y + 5);
}

journey('keeps the console from players', async player => {
  await player.enterGame();
  expect(await hasConsole(player)).toBe(false);
  await player.miss('*');
});

journey('plays by typed commands, with the values of the monitor in sight', async player => {
  await openConsole(player);
  expect(await hasConsole(player)).toBe(true);
  await type(player, 'help');
  await player.see('gene.upgrade_slot:');
  await player.picture('console');
  await type(player, 'monitor.show');
  await player.see('当前运行于h5');
  await player.picture('monitor');

  await player.tap(control('m_tabBtn1')); // below the monitor
  await type(player, `bag.split ${stack(player, PLANK)} 2`);
  await player.see('58');
  await type(player, `equip.puton ${stack(player, GUN)}`);
  await player.miss(control(`item${GUN}`));
  await type(player, 'gene.show_slot_dialog 1');
  await player.see('（未激活）');
  await type(player, 'mist.enter 1 1');
  await type(player, 'mist.show_boss_warning 雾里的老人');
  await player.see('雾里的老人');
  await type(player, 'test.reward');
  await player.see('120天月卡');
  await type(player, 'test.tab_scene');
  await player.tap(control('ui_closeBtn'));
  await player.tap('功能5');
  await player.picture('widgets under test');
});

journey('changes by typed commands what the screens of many areas show', async player => {
  await openConsole(player);
  const { role } = player;
  await player.tap(control('m_engCostLabel'));
  await player.see('离开');
  await type(player, 'affair.interact 1 0');
  await player.miss('离开');

  const [friend] = strangersOf(role.world);
  formTeam([role, friend]);
  await player.tap(control('m_tabBtn3'));
  await player.see('解散队伍');
  await type(player, `team.set_leader ${friend.id}`);
  await player.miss('解散队伍');

  carryOut(role, `BAG_UPDATE:2000${REVOLVER},1`);
  await type(player, `bmart.launch ${stack(player, REVOLVER)} 60`);
  await player.see('物品已上架');
  await type(player, 'quest.accept 3');
  await player.tap(control('m_tabBtn0'));
  await player.tap(control('m_questBtn'));
  await player.see('认认路');
  await player.tap('关 闭');
  await type(player, `camp.enter ${homeOf(role).camp.id}`);
  await player.see(control('m_createFurnBtn'));

  const [dog] = petsOf(role).pets;
  dog.lv = 10;
  carryOut(role, 'BAG_UPDATE:40002,20,40005,2,40006,6');
  await player.tap(control('m_tabBtn2'));
  await player.tap('宠物');
  await type(player, `pet.evolve ${dog.id}`);
  await player.see('忠心耿耿·二');
});

journey('prays at the festival, reaches an ending of its maze, and finds both rewards claimed', async player => {
  await openConsole(player);
  carryOut(player.role, `BAG_UPDATE:${LANTERN},10`);
  reachNextEnding(player.role);
  const openFestival = async () => {
    await type(player, 'activity.show_festival');
    await player.tap(control('ui_closeBtn'));
  };
  await openFestival();
  await player.tap('祈福10次');
  await takeGoods(player);
  await player.see('10/10');
  await claim(player);
  await takeGoods(player);
  await player.see('已领取');
  await player.tap('探查研究所');
  await player.see('3/10');
  await claim(player);
  await player.see('已领取');
  await player.picture('maze');
  await player.tap('查看');
  await player.see('第十一天');
  await player.picture('papers of the maze');

  await player.page.reload();
  await player.startGame();
  await player.tap('*');
  await openFestival();
  await player.see('已领取');
  await player.tap('探查研究所');
  await player.see('已领取');
});
