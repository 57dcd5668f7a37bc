import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const PETROL_FROM_A_WRECK = 'BAG_UPDATE:40009,3';

journey('buys a scooter, fills it up and rides; then fits a part to the axe', async player => {
  await player.enterGame();
  carryOut(player.servers.world.players[0].role, PETROL_FROM_A_WRECK);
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
