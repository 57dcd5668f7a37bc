import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const NEST = control('furn140');

journey('builds a nest at home; two pets move in, and one comes along again', async player => {
  await player.enterGame();
  for (const kind of [2, 4]) carryOut(player.role, `CREATE_PET:${kind},9,3`);
  await player.tap(control('m_backHomeBtn'));
  await player.tap(control('m_createFurnBtn'));
  await player.drag('储物箱', 0, -120);
  await player.tap('宠物窝');
  await player.tap('创 建');
  await player.tap(NEST);
  await player.see('宠物窝里没有宠物');
  await player.tap(control('ui_place'));
  await player.tap('确 认');
  await player.see('请先选一只宠物');
  await player.tap('阿黄');
  await player.tap('赤狐');
  await player.tap('确 认');
  await player.see('阿黄正与你并肩作战');
  await player.picture('partner into the nest');
  await player.tap('是');
  await player.see('等级：');
  await player.picture('nest');
  await player.tap('拆除');
  await player.tap('确定');
  await player.see('家具内还有东西');

  await player.tap('阿黄');
  await player.tap('取 出');
  await player.miss('阿黄');
  await player.tap(control('ui_place'));
  await player.see('阿黄');
  await player.see('黑背');
  await player.picture('who is left');
});
