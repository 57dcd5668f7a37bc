import { expect } from 'vitest';
import { codesOf } from '../server/areas/account';
import { control, journey } from './harness';

const MOBILE = '13812345678';

journey('registers, makes a role and enters the game', async player => {
  await player.tap('同 意');
  await player.type(control('m_mobileInput'), MOBILE);
  await player.tap('获取校验码');
  const code = () => codesOf(player.servers.world).get(MOBILE)?.code;
  await expect.poll(code).toBeTruthy();
  await player.type(control('m_validCodeInput'), code()!);
  await player.type(control('m_passwordInput'), 'secret123');
  await player.tap('注 册 账 号');

  await player.tap(control('m_btnCloseAnno'));
  await player.tap('开始游戏');
  await player.see('角色列表');
  await player.miss('继续');
  await player.tap(control('m_createBtn'));

  await player.tap(control('m_genderCheck'));
  await player.tap('眼睛');
  await player.tap('厨师');
  await player.see('能让十个人靠一锅汤熬过一晚。');
  await player.type(control('m_nameInput'), '阿梨');
  await player.tap('继 续');

  await player.see('信号断掉的那天');
  await player.tapUntil('生命', control('ui_black'));
});
