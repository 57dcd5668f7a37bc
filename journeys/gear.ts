import { control, journey } from './harness';

const [GUN, DYNAMITE] = [control('item10001'), control('item80002')];

journey('takes a gun in hand, keeps dynamite in another plan, and finds both again', async player => {
  await player.enterGame();
  await player.tap(control('m_tabBtn1'));
  await player.tap(GUN);
  await player.tap('装备');
  await player.miss(GUN);
  await player.tap(control('m_tabBtn2'));
  await player.see(GUN);
  await player.picture('gear');

  await player.tap(control('ui_planBtn1'));
  await player.miss(GUN);
  await player.tap(control('throwSlot'));
  await player.see('更换投掷物');
  await player.picture('throwables');
  await player.tap('装备');
  await player.miss('更换投掷物');
  await player.see(DYNAMITE);

  await player.page.reload();
  await player.startGame();
  await player.tap(control('m_tabBtn2'));
  await player.see(DYNAMITE);
  await player.tap(control('ui_planBtn0'));
  await player.see(GUN);
  await player.tap(control('equipSlot10'));
  await player.tap('卸下');
  await player.miss(GUN);
});
