// Main thread time of one frame in a real battle of ten figures, on a phone's processor.
import { BATTLE_GROUP_1, BATTLE_GROUP_2 } from 'g2/define/constants';
import { fightMonsters } from '../server/areas/battle';
import { giveSkills, monsterFighter } from '../server/battle/people';
import { SETTLED_MS } from './browser';
import { frameTime, type Game, inGame } from './game';

const CROWD = 4;
const TOUGH = 100_000;

/** The frame time of such a battle, at any place of the player. */
export async function fightIn(game: Game): Promise<number> {
  // All fighters stay to the end, so that every second has its blows, numbers and effects.
  const battle = fightMonsters(game.servers.world.players[0].role, 4, { prepareSeconds: 0 });
  for (let i = 1; i <= CROWD; i++) battle.fighters.push(monsterFighter(i, 20 + i, BATTLE_GROUP_1, i));
  battle.fighters.push(monsterFighter(8, 30, BATTLE_GROUP_2, 3));
  for (const fighter of battle.fighters) fighter.hp = TOUGH;
  giveSkills(battle.fighters[0], [101, 102, 103, 111, 114]);
  battle.fighters[0].autoActions.add('attack').add('skill.2').add('throw').add('skill.5');
  await game.control('m_elapseSeconds').waitFor();
  await game.page.waitForTimeout(SETTLED_MS + 4000);
  return frameTime(game, () => game.page.waitForTimeout(100));
}

export const fight = () =>
  inGame(async game => ({ 'main thread a frame, slowed 4 times': { ours: await fightIn(game), limit: 10 } }));
