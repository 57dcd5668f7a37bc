import { membershipOf } from '../server/areas/leagues';
import { secondsToTomorrow } from '../server/world';
import { control, journey } from './harness';

const [NAME, IDENTITY] = ['林远', '11010519491231002X'];

journey('gives a real name to enter the game, and once more to have the account deleted', async player => {
  player.servers.world.needsRealNames = true;
  player.servers.trials.set('account/login', { delay: 3000, times: 2 });
  await player.page.reload();
  await player.tap('同 意');
  await player.login();
  await player.tap(control('m_loginBtn')); // players tap again when nothing happens
  await player.tap(control('m_btnCloseAnno'));
  await player.tap('开始游戏');
  await player.type(control('ui_realName'), NAME);
  await player.type(control('ui_identity'), IDENTITY);
  await player.picture('real name');
  await player.tap('提 交');
  await player.tap('继续');
  await player.see('饱食');
  membershipOf(player.role).leagueID = '';

  await player.tap(control('m_btnSetting'));
  await player.tap('退出登录');
  await player.tap(control('m_btnCloseAnno'));
  await player.tap('切换账号');
  await player.tap('注销账号');
  await player.picture('deletion agreement');
  await player.tap(control('ui_agreementCheck'));
  await player.tap('下一步');
  await player.see('满足条件');
  await player.picture('deletion roles');
  await player.tap('下一步');
  await player.type(control('ui_inputNameBox'), NAME);
  await player.type(control('ui_inputIDBox'), IDENTITY);
  await player.picture('deletion person');
  await player.tap('验 证');
  await player.see('确认注销');
  await player.picture('deletion question');
  await player.tap('确认注销');
  await player.see('30天后将被删除');
  await player.picture('deletion begun');
  await player.tap('确定');
  await player.login();
  await player.see('您的账号正在注销');
});

journey('plays without a name for as long as a day allows', async player => {
  const { world } = player.servers;
  world.limitsPlayTime = true;
  world.clockOffset = secondsToTomorrow(); // else midnight might give new time
  await player.enterGame();
  await player.picture('limited');
  await player.tap('防沉迷保护');
  await player.see('60分钟');
  await player.picture('minutes left');
  world.clockOffset += 51 * 60;
  world.passTime();
  await player.see('不足10分钟');
  await player.picture('little time');
  world.clockOffset += 10 * 60;
  world.passTime();
  await player.see('剩余时间已耗尽');
  await player.picture('no time');
  await player.tap('退出登录');
  await player.tap(control('m_btnCloseAnno'));
  await player.tap('开始游戏');
  await player.tap('继续');
  await player.see('您的游戏时间已用完');
});
