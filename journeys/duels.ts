import { challengeByStranger } from '../server/areas/duels';
import { askToBeFriends } from '../server/areas/friends';
import { battleOf } from '../server/battle/battles';
import { strangersOf } from '../server/strangers';
import { control, journey } from './harness';

const MY_ENEMY = 2;

journey(
  'reads who has come farthest, fights a friend for the fun of it, and has no time for the next one',
  async player => {
    await player.enterGame();
    await player.tap('阿梨');
    await player.tap('排行');
    await player.see('攻略到第');
    await player.picture('farthest in the trial');
    await player.tap(control('ui_closeBtn'));
    await player.tap('取消');

    const { role, servers } = player;
    const [friend] = strangersOf(servers.world);
    askToBeFriends(friend, role);
    await player.tap(control('m_tabBtn3'));
    await player.tap('好友');
    await player.tap('好友申请');
    await player.tap(control('m_agreeBtn'));
    await player.tap('好友列表');
    await player.tap(friend.name);
    await player.tap('切磋');
    await player.see('正在等待对方响应');
    await player.picture('waiting for an answer');
    servers.world.clockOffset = 5; // long enough to think about it
    servers.world.passTime();
    await player.tap('准备好了');
    await player.see('/90');
    battleOf(role).fight.fighters[MY_ENEMY].hp = 1;
    await player.hold(control('m_attackPH'));
    await player.see('战斗胜利');
    await player.picture('won a duel');
    await player.tap('确 定');

    challengeByStranger(role);
    await player.see('想和你切磋');
    await player.picture('challenged');
    await player.tap('拒 绝');
    await player.miss('想和你切磋');
  },
);
