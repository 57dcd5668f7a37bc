import { carryOut } from '../server/programs';
import { control, journey, type Player } from './harness';

const MATERIALS = 'BAG_UPDATE:40001,80;BAG_UPDATE:40002,90;BAG_UPDATE:40005,6;BAG_UPDATE:40006,6';

async function openCampMap(player: Player): Promise<void> {
  await player.tap(control('m_campBtn'));
  await player.page.locator('[data-name="m_has"] [data-name="ui_enterBtn"]').tap();
  await player.see(control('m_createFurnBtn'));
  await player.tap('营地');
  await player.see('编辑模式');
}
/** Edit mode ends with each step. */
async function edit(player: Player, cell: string, what: string): Promise<void> {
  await player.tap('编辑模式');
  await player.tap(control(cell));
  await player.tap(what);
}

journey('founds a camp at another place and builds rooms there, to be found as they were left', async player => {
  await player.enterGame();
  carryOut(player.role, MATERIALS); // found on the way, let us say
  await player.travel('麦田农舍');
  await player.tap(control('m_campBtn'));
  await player.tap('创建营地');
  await player.tap('创 建');
  await player.miss('创 建');
  await openCampMap(player);

  await edit(player, 'cell1,0', '创建房间');
  await player.see('位置消耗加成:120%');
  await player.tap('创 建');
  await player.miss('创 建');
  await player.drag(control('m_campPanel'), -130, 0);
  await edit(player, 'cell2,0', '创建房间');
  await player.see('位置消耗加成:140%');
  await player.tap(control('ui_thumb')); // the last one: a roof
  await player.tap('创 建');
  await player.miss('创 建');
  await edit(player, 'cell2,0', '移动房间');
  await player.tap(control('cell1,0'));
  await player.see('房间已经移好');
  await player.picture('camp map');
  await edit(player, 'cell2,0', '拆除房间');
  await player.see('确定要拆除“木屋2”吗？');
  await player.tap('确定');
  await player.see('房间已经拆除');
  await player.tap(control('ui_closeBtn'));
  await player.tap(control('m_exitBtn'));

  await player.page.reload();
  await player.startGame();
  await openCampMap(player);
  await player.tap('天台');
  await player.miss('编辑模式');
  await player.see('天台');
});
