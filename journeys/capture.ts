import { expect } from 'vitest';
import { countItems } from '../server/areas/bag';
import { fightMonsters } from '../server/areas/battle';
import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const BOAR = 7;
const MEAT = 40017;

journey('learns to throw a rope, catches a boar with it, and takes it home', async player => {
  await player.enterGame();
  carryOut(player.role, 'SKILL_INC_EXP:121,20');
  await player.tap('前往装备');
  await player.tap(control('slot3'));
  await player.drag('陷阱 1级', 0, -150);
  await player.tap('装备');
  await player.miss('选择技能');
  await player.see('抛绳 1级');

  const meat = countItems(player.role, MEAT);
  fightMonsters(player.role, BOAR, { prepareSeconds: 0 });
  await player.see('/90');
  await player.hold(control('SKILL_SLOT_3'));
  await player.see('战斗胜利');
  await player.see('野猪');
  await player.picture('caught');
  expect(countItems(player.role, MEAT)).toBe(meat);
  await player.tap('确 定');
  await player.miss('战斗胜利');
  await player.tap(control('m_tabBtn2'));
  await player.tap('宠物');
  await player.tap('野猪');
  await player.see('休息中');
  await player.picture('boar at home');
});
