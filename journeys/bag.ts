import { control, journey } from './harness';

const item = (configID: number) => control(`item${configID}`);
const [WATER, PLANK, PACK, NAME_CARD] = [30005, 40001, 60004, 60002];

journey('uses, splits and drops what is in the bag, chooses from a pack, takes another name', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn1'));
  await player.tap(item(WATER));
  await player.tap('饮用');
  await player.picture('item');
  await player.tap(control('ui_closeBtn'));

  await player.tap(item(PLANK));
  await player.tap('拆分');
  await player.tap(control('ui_btnPlus'));
  await player.picture('split');
  await player.tap('确定');
  await player.see('58');

  await player.tap(item(PACK));
  await player.tap('打开');
  await player.tap('40');
  await player.picture('choices');
  await player.tap('领取');
  await player.see('您获得了以下物品');
  await player.picture('gift');
  await player.tap('确认');
  await player.tap(control('ui_dropBtn'));
  await player.tap('是');
  await player.miss(item(PACK));

  await player.tap(item(NAME_CARD));
  await player.tap('使用');
  await player.type(control('ui_nameInput'), '阿梨');
  await player.picture('rename');
  await player.tap('确认');
  await player.miss(item(NAME_CARD));
});
