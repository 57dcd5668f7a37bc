import { petsOf, setFood } from '../server/pets/pets';
import { carryOut } from '../server/programs';
import { control, journey, type Player } from './harness';

async function goToPets(player: Player): Promise<void> {
  await player.tap(control('m_tabBtn2'));
  await player.tap('宠物');
}
const close = (player: Player) => player.tap(control('ui_closeBtn'));

journey('feeds, trains, names and guards a pet, and lets it go', async player => {
  await player.enterGame();
  const [dog] = petsOf(player.role).pets;
  carryOut(player.role, 'BAG_UPDATE:40302,5');
  setFood(player.role, dog, 60);
  await goToPets(player);
  await player.see('正与你并肩作战');
  await player.picture('pet');

  await player.tap('投食');
  await player.see('60/100');
  await player.tap(control('ui_btnPlus'));
  await player.picture('feeding');
  await player.tap('投 食');
  await player.see('90/100');
  await close(player);
  await player.tap('升级');
  await player.see('0/30');
  await player.tap('使 用');
  await player.see('15/90');
  await close(player);

  await player.tap(control('ui_changeNameBtn'));
  await player.type(control('ui_nameInput'), '<阿福>');
  await player.tap('确 定');
  await player.see('宠物名字中包含非法字符');
  await player.type(control('ui_nameInput'), '阿福');
  await player.tap('确 定');
  await player.miss('修改名字');
  await player.miss('阿黄');

  await player.tap(control('ui_lockBtn'));
  await player.tap('放生');
  await player.tap('确 认');
  await player.see('宠物已锁定，无法放生');
  await close(player);
  await player.tap(control('ui_lockBtn'));
  await player.tap('放生');
  await player.see('真的要放走阿福吗？');
  await player.picture('farewell');
  await player.tap('确 认');
  await player.see('这里还空着');
});

journey('sends a pet out, and takes what it brings home', async player => {
  await player.enterGame();
  carryOut(player.role, 'CREATE_PET:10,1,3');
  await goToPets(player);
  await player.tap('野猪');
  await player.tap('外出');
  await player.see('北郊加油站');
  await player.picture('ways for a pet');
  const { world } = player.servers;
  world.clockOffset = 20 - 4 * 3600; // it left almost four hours ago
  await player.tap('外出');
  await player.tap('确定');
  await player.see('外出中');
  world.clockOffset = 0;
  await player.picture('pet on its way');
  await player.tap('放生');
  await player.see('它还在外面，等它回来再说');

  await player.tap('看看收获');
  await player.see('外出收获');
  await player.picture('finds of a pet');
  await player.tap('领取');
  await player.see('休息中');
});
