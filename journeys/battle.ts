import { fightMonsters } from '../server/areas/battle';
import { control, journey, type Player } from './harness';

const [WALKER] = [1];
const [ATTACK, FORWARD] = [control('m_attackPH'), control('m_forwardBtnPH')];

const roleOf = ({ servers }: Player) => servers.world.players[0].role;

journey('fights from the lobby to the spoils', async player => {
  await player.enterGame();
  fightMonsters(roleOf(player), WALKER);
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
  const fight = fightMonsters(roleOf(player), WALKER, { prepareSeconds: 0, isAttacked: true });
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
