import { control, journey } from './harness';

journey('reads mails, takes what came with them and throws them away', async player => {
  await player.enterGame();
  await player.tap(control('m_btnMail'));
  await player.see('给刚上路的你');
  await player.picture('mailbox');
  await player.tap('给刚上路的你');
  await player.picture('mail');
  await player.tap('领取附件');
  await player.see('删除邮件');
  await player.picture('fetched mail');
  await player.tap('删除邮件');
  await player.see('删除邮件成功');

  await player.tap(control('m_btnMail'));
  await player.tap('说说你这一路');
  await player.tap('参与问卷调查');
  await player.see('问卷调查');
  await player.picture('survey');
});
