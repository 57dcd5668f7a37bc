import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const TRAINING_MANUAL = control('item20101');

journey('learns from books, and chooses what to take into a fight', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn1'));
  await player.tap(TRAINING_MANUAL);
  await player.tap('阅读');
  await player.see('技能 瞄准射击 提升至 3级');
  await player.miss(TRAINING_MANUAL);
  carryOut(player.role, 'SKILL_INC_EXP:101,1000'); // many fights later
  await player.see('技能 瞄准射击 提升至 5级');

  await player.tap(control('m_tabBtn2'));
  await player.tap('技能');
  await player.tap(control('slot3'));
  await player.see('选择技能');
  await player.picture('skill chooser');
  await player.tap('装备');
  await player.see('陷阱 1级');

  await player.tap(control('m_btnSkillList'));
  await player.tap('瞄准射击 5级');
  await player.tap('突破');
  await player.see('每个技能仅能装备一种专精');
  await player.picture('skill');
  await player.tap(control('ui_closeBtn'));
  await player.miss('技能信息');
  await player.tap(control('ui_closeBtn'));
  await player.tap(control('ui_selectZJ'));
  await player.see('专精选择');
  await player.tap('装备');
  await player.see('鹰眼 1级');
  await player.tap('自动');
  await player.picture('skills');

  await player.tap(control('ui_planBtn4'));
  await player.miss('鹰眼 1级');
  await player.page.reload();
  await player.startGame();
  await player.tap(control('m_tabBtn2'));
  await player.tap('技能');
  await player.tap(control('ui_planBtn1'));
  await player.see('鹰眼 1级');
});
