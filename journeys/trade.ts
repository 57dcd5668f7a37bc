import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const SCRAP = 40012;

journey('lists what somebody sells, and buys all of it with one tap', async player => {
  await player.enterGame();
  carryOut(player.role, `BAG_UPDATE:${SCRAP},12`);
  await player.tap('老乔');
  await player.tap('交易');
  await player.tap('快捷添加');
  await player.see('至快捷交易列表');
  await player.tap('关 闭');
  await player.miss('老乔的货摊');

  await player.tap(control('m_tabBtn3'));
  await player.tap('NPC');
  await player.tap('快捷交易');
  await player.tap('一键兑换');
  await player.see('从老乔那里换到了');
  await player.tap(control('ui_closeBtn'));
  await player.miss('快捷交易列表');
  await player.picture('people');
});
