import { control, journey } from './harness';

const RIFLE = control('item10001');
const PASSWORD = '246810';

journey('puts a lock under a second password, and opens it with that', async player => {
  await player.enterGame();
  await player.tap(control('m_btnSetting'));
  await player.tap(control('ui_secondPwdUsingBtn'));
  await player.type(control('ui_secondPwdInput'), PASSWORD);
  await player.type(control('ui_secondPwdAgain'), PASSWORD);
  await player.picture('second password');
  await player.tap(control('ui_openBtn'));
  await player.see('二级密码已开启');
  await player.picture('guarded');
  await player.tap(control('ui_closeBtn'));

  await player.tap(control('m_tabBtn1'));
  await player.tap(RIFLE);
  await player.tap('锁定');
  await player.tap('解锁');
  await player.type(control('ui_secondPwdInput'), PASSWORD);
  await player.tap(control('ui_confirmBtn'));
  await player.see('锁定');
});
