import { fightMonsters, helpOther } from '../server/areas/battle';
import { control, journey } from './harness';

const [WALKER, THREE] = [1, 4];
/** A monster tide comes here two minutes after the start of the servers. */
const COTTON_MILL = '1:107';
const [ATTACK, FORWARD] = [control('m_attackPH'), control('m_forwardBtnPH')];

journey('meets the monster tide, and fights from the lobby to the spoils', async player => {
  await player.enterGame();
  player.role.addr = COTTON_MILL;
  player.servers.world.clockOffset = 125;
  player.servers.world.passTime();
  await player.tap(control('m_engCostLabel'));
  await player.tap('动手');
  await player.see('战斗准备');
  await player.picture('lobby');
  await player.tap('准备好了');
  await player.see('0/90');
  await player.hold(ATTACK);
  await player.hold(FORWARD);
  await player.picture('battle');
  await player.see('战斗胜利');
  await player.picture('result');
  await player.tap('确 定');
  await player.miss('战斗胜利');
});

journey('comes back into the same fight, dies in it and is reborn', async player => {
  await player.enterGame();
  const fight = fightMonsters(player.role, WALKER, { prepareSeconds: 0, isAttacked: true });
  await player.see('/90');
  await player.page.reload();
  await player.startGame();
  await player.see('/90');
  fight.fighters[0].hp = 1;
  await player.see('战斗失败');
  await player.tap('确 定');
  await player.see('幸存者，你已奄奄一息');
  await player.picture('death');
  await player.tap('复活');
  await player.miss('幸存者，你已奄奄一息');
  await player.see('生命');
});

journey('comes to the help of another player, and thinks better of it', async player => {
  await player.enterGame();
  helpOther(player.role, THREE);
  await player.tap('取消加入');
  await player.tap('加入战斗');
  await player.tap('是');
  await player.see('取消加入');
  await player.picture('lobby of another');
  await player.page.reload();
  await player.startGame();
  await player.tap('取消加入');
  await player.tap('离 开');
  await player.miss('战斗准备');
});
