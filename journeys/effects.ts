import { carryOut } from '../server/programs';
import { control, journey } from './harness';

const [POTATO, PAINKILLER, STEAK] = [30003, 30008, 30010].map(id => control(`item${id}`));
const [HEART, BARS] = [control('m_btnBuff'), control('ui_propertyClickArea')];

journey('spoils the stomach, sees for how long, and takes something against it', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn1'));
  await player.tap(POTATO);
  await player.tap('食用');
  await player.tap(control('ui_closeBtn'));
  await player.tap(HEART);
  await player.see('肚子疼');
  await player.see('9分');
  await player.picture('effects');
  await player.tap('确定');

  await player.tap(PAINKILLER);
  await player.tap('使用');
  await player.tap(control('ui_closeBtn'));
  await player.tap(HEART);
  await player.miss('肚子疼');
  await player.tap('确定');

  await player.tap(BARS);
  await player.see('角色状态');
  await player.picture('state');
  await player.tap('关闭');
  await player.miss('角色状态');
});

journey('is weaker where it radiates, and stronger after a good meal', async player => {
  await player.enterGame();
  carryOut(player.role, 'BAG_UPDATE:30010,1');
  await player.travel('公路收费站');
  await player.see('282/282');
  await player.tap(control('m_tabBtn1'));
  await player.tap(STEAK);
  await player.tap('食用');
  await player.tap(HEART);
  await player.see('受到辐射(6)');
  await player.see('有力气');
  await player.picture('radiation and steak');
  await player.tap('确定');
  await player.tap(control('m_tabBtn2'));
  await player.tap('属性');
  await player.see('10.0%');
});
