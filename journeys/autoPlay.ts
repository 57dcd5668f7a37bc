import { PROPERTY_ENG } from 'g2/define/constants';
import { expect } from 'vitest';
import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const ENERGY_FOR_TWO_FINDS = 4;

journey('hands what the role has met over to auto-play, and lets it go on for a while', async player => {
  await player.enterGame();
  const energy = () => player.role.properties.get(PROPERTY_ENG)!;
  const before = energy();
  carryOut(player.role, 'KNOWLEDGE_INC_EXP:1,9000');
  await player.tap(control('m_engCostLabel'));
  await player.see('抽油箱');
  await player.tap(control('ui_guajiBtn'));
  await player.picture('auto-play settings');
  await player.tap('开始挂机');
  await expect.poll(energy).toBeLessThanOrEqual(before - ENERGY_FOR_TWO_FINDS);
  await player.picture('auto-play');
  await player.tap('停止挂机');
  await player.miss('停止挂机');
});
