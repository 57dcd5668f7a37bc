import { WALLET_ID_CAP } from 'g2/define/constants';
import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const HOUR = 3600;
const [SHOTGUN, CROWBAR, PAINKILLERS] = [10001, 10006, 30008];
const item = (configID: number) => control(`item${configID}`);

journey('buys a worn weapon on the market, sells something, and takes back what nobody wanted', async player => {
  const { world } = player.servers;
  await player.enterGame();
  carryOut(player.role, `UPDATE_WALLET:${WALLET_ID_CAP},1500;BAG_UPDATE:2000${CROWBAR},1,2000${PAINKILLERS},2`);
  await player.tap(control('ui_bmartBtn'));
  await player.see('第1页');
  await player.picture('market');
  await player.tap('装备');
  await player.tap(control('ui_nextPageBtn'));
  await player.see('第2页');
  await player.type(control('ui_queryKeyInput'), '老猎枪');
  await player.tap('搜 索');
  await player.see('第1页');
  await player.tap(control('ui_buyBtn'));
  await player.see('28/80');
  await player.picture('market offer');
  await player.tap('确认购买');
  await player.see('没有人出售');

  await player.tap('出售');
  await player.see('最大物品出售数:8');
  await player.tap(control('ui_sellBtn'));
  const sell = async (what: number, price: string) => {
    await player.tap(item(what));
    await player.type(control('ui_priceInput'), price);
    await player.picture('market sell');
    await player.tap(control('ui_sellBtn'));
    await player.tap('确定');
    await player.see('请先选中售卖商品');
  };
  await sell(CROWBAR, '60');
  await sell(PAINKILLERS, '9999');
  await player.tap(control('ui_closeBtn'));
  await player.see('1天23小时');
  await player.picture('market own offers');

  // Time enough for a stranger to find the cheap one.
  world.clockOffset += HOUR;
  world.passTime();
  world.clockOffset += 47 * HOUR;
  await player.tap('购买');
  await player.tap('出售');
  await player.see('已超时');
  await player.miss(item(CROWBAR));
  await player.tap('撤回');
  await player.see('你还没有出售');

  await player.tap(control('m_tabBtn0'));
  await player.tap(control('m_btnMail'));
  await player.tap('你的东西卖出去了');
  await player.see('扣税6瓶盖');
  await player.picture('market paid');
  await player.tap('领取附件');
  await player.see('瓶盖 + 54');
  await player.tap('删除邮件');
  await player.tap(control('m_btnMail'));
  await player.tap('你在黑市买的东西');
  await player.picture('market bought');
  await player.tap('领取附件');
  await player.tap('删除邮件');
  await player.tap(control('m_tabBtn1'));
  await player.tap('装备');
  await player.miss(item(PAINKILLERS));
  await player.tap(item(SHOTGUN));
  await player.see('精良');
  await player.picture('market weapon');
});
