import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const DAY = 24 * 3600;

journey('comes back for seven days and takes home what each of them brings', async player => {
  await player.enterGame();
  for (let day = 1; day <= 7; day++) {
    await player.tap(control('m_day7Btn'));
    await player.tap('领取奖励');
    await player.see('已领取');
    if (day === 4) await player.picture('seven days');
    if (day === 7) break;
    player.servers.world.clockOffset += DAY;
    await player.page.reload();
    await player.startGame();
  }
  await player.tap(control('ui_closeBtn'));
  await player.miss('第7日');
});

journey('claims what the highest level brings', async player => {
  await player.enterGame();
  carryOut(player.role, 'KNOWLEDGE_INC_EXP:1,200000');
  await player.tap(control('m_day7Btn'));
  await player.see('第7日');
  await player.drag('首充奖励', -250, 0);
  await player.tap('等级奖励');
  await player.see('进度: 20/2');
  await player.picture('level rewards');
  await player.drag(control('ui_listPanel'), 0, -200);
  await player.drag(control('ui_listPanel'), 0, -200);
  await player.tap('领取');
  await player.see('已领取');
});

journey('buys the last pack of the week, and is thanked for the first payment', async player => {
  await player.enterShell('ios');
  player.page.on('dialog', dialog => void dialog.accept());
  await player.tap(control('m_day7Btn'));
  await player.see('第7日');
  await player.drag('累计充值', -300, 0);
  await player.tap('特惠礼包');
  await player.see('新人口粮包');
  await player.picture('gift packs');
  await player.tap('￥6');
  await player.see('已售完');
  await player.drag('累计充值', 300, 0);
  await player.tap('首充奖励');
  await player.tap('领取奖励');
  await player.see('首冲奖励领取成功');
  await player.picture('first payment');
});
