import { control, journey } from './harness';

const [COAT, BUNDLE, MIRROR] = [control('dress50060'), control('item60005'), control('item60003')];

journey('dresses for the eye, changes faces, buys a talent, and is the same after a new login', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn2'));
  await player.tap(control('ui_dressBtn'));
  await player.tap('外套');
  await player.tap(COAT);
  await player.tap('预 览');
  await player.picture('preview');
  await player.tap(COAT);
  await player.tap('解 锁');
  await player.tap('确认');
  await player.see('解锁外观 旧校服');
  await player.tap(COAT);
  await player.tap('裤子');
  await player.tap('不显示');
  await player.tap('保存设置');
  await player.see('设置已保存');
  await player.picture('wardrobe');
  await player.tap(control('ui_closeBtn'));

  await player.tap('属性');
  await player.drag(control('ui_scrollPanel'), 0, -250);
  await player.tap(control('ui_lock'));
  await player.see('解锁需求');
  await player.picture('talent');
  await player.tap('激活天赋');
  await player.miss('激活天赋');

  await player.tap(control('m_tabBtn1'));
  await player.tap(BUNDLE);
  await player.tap('打开');
  await player.see('解锁外观 货郎架');
  await player.tap('确认');
  await player.tap(MIRROR);
  await player.tap('使用');
  await player.tap(control('m_genderCheck'));
  await player.tap('发型');
  await player.picture('face');
  await player.tap('确定整容');
  await player.see('换了一张脸');

  await player.page.reload();
  await player.startGame();
  await player.tap(control('m_tabBtn2'));
  await player.picture('looks');
  await player.tap(control('ui_dressBtn'));
  await player.tap('背包');
  await player.tap('货郎架');
  await player.picture('wardrobe again');
});
