import { control, journey } from './harness';

const [CRATE, PETROL] = [control('item60004'), control('item40009')];

journey('buys a scooter, fills it up and rides; then fits a part to the axe', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn1'));
  await player.tap(CRATE);
  await player.tap('打开');
  await player.tap(PETROL);
  await player.tap('领 取');
  await player.tap('确 认');
  await player.miss('您获得');
  await player.tap(control('ui_closeBtn'));
  await player.miss('物品信息');
  await player.tap(control('m_tabBtn2'));
  await player.tap(control('ui_zaijuBtn'));
  await player.tap('解 锁');
  await player.tap('使 用');
  await player.tap('加 油');
  await player.tap(control('ui_btnPlus'));
  await player.tap(control('ui_chargeBtn'));
  await player.see('40/60');
  await player.tap(control('ui_closeBtn'));
  await player.see('剩余油量：40/60');
  await player.picture('scooter');
  await player.tap(control('ui_closeBtn'));

  await player.tap(control('m_tabBtn1'));
  await player.tap(control('item10002'));
  await player.tap('改装');
  await player.tap(control('ui_plus'));
  await player.tap(control('ui_putonBtn'));
  await player.see(control('ui_takeoffBtn'));
  await player.picture('parts');
});
