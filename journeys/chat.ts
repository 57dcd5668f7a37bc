import { strangersOf } from '../server/strangers';
import { control, journey } from './harness';

/**
 * Milliseconds after a tap in which the browser sends mouse events. They must not take the keyboard away from the field
 * that the tap has opened.
 */
const LATE_MOUSE = 500;

journey('hears others, talks to everybody, and whispers to somebody from the card', async player => {
  await player.enterGame();
  const [lin] = strangersOf(player.servers.world);
  await player.see('一把改过的猎枪');
  await player.picture('chat strip');
  await player.tap(control('m_msgBtn'));
  await player.type(control('m_input'), '大家好');
  await player.tap('发 送');
  await player.see(`${player.role.name}:大家好`);
  await player.picture('chat');

  await player.tap('附 近');
  await player.tap(`${lin.name}:加油站后面的仓库有人清过了吗？`);
  await player.tap('私聊');
  await player.page.waitForTimeout(LATE_MOUSE);
  await player.page.keyboard.insertText('还在吗');
  await player.tap('发 送');
  await player.see(`${player.role.name}:还在吗`);
  await player.see(`${lin.name}:在。怎么了？`);
  await player.picture('whispers');
  await player.tap(control('m_closeBtn'));
  await player.miss('发 送');
});
