import { carryOut } from '../server/programs';
import { control, journey } from './harness';

journey('wakes a gene, raises it and draws new values until they please', async player => {
  await player.enterGame();
  carryOut(player.role, 'KNOWLEDGE_INC_EXP:1,100;BAG_UPDATE:40304,20,40305,20,40010,20');
  await player.tap(control('m_tabBtn2'));
  await player.tap('基因');
  await player.see('清醒·一阶');
  await player.picture('genes');
  await player.tap(control('gene10'));
  await player.see('需要末日生存技巧16级');
  await player.picture('gene locked');
  await player.tap(control('ui_closeBtn'));

  await player.tap(control('gene1'));
  await player.see('（未激活）');
  await player.picture('gene idle');
  await player.tap('激 活');
  await player.see('进 阶');
  await player.picture('gene');
  await player.tap('进 阶');
  await player.see('进阶后可获得更高的突变属性上限');
  await player.picture('gene upgrade');
  await player.tap('进 阶');
  await player.see('清醒·三阶');
  await player.tap(control('ui_closeBtn'));

  await player.tap('突 变');
  await player.see('基因突变');
  await player.tap(control('ui_lock0'));
  await player.tap('突变');
  await player.see('继续突变');
  await player.picture('gene mutate');
  await player.tap('保存');
  await player.miss('继续突变');
  await player.tap(control('ui_closeBtn'));

  await player.page.reload();
  await player.startGame();
  await player.tap(control('m_tabBtn2'));
  await player.tap('基因');
  await player.see('清醒·二阶');
});
