// Roles that explore a battlefield meet squads of the other leagues.
import { AFFAIR_TYPE_TBATTLE_TEAM, TBATTLE_STATUS_FIGHTING, TBATTLE_TEAM_STATUS_WD_IDEL } from 'g2/define/constants';
import { figureOf } from '../battle/people';
import type { Role } from '../role';
import { need } from '../world';
import { isPlayed, nameOf, type Squad } from './squads';
import { fightInTheField, isInField } from './stronghold';
import { rowOf, squadOf, type War, warOf } from './wars';

/** Seconds for which a squad stays where it was met, while the player decides. */
const UNAWARE = 30;

function battleOf(role: Role): { war: War; squad: Squad } | null {
  const war = warOf(role);
  const squad = war?.phase === TBATTLE_STATUS_FIGHTING && squadOf(war, role);
  return war && squad ? { war, squad } : null;
}
/** The energy for a search; null for a role that fights in no battle. */
export function costInBattle(role: Role): number | null {
  const battle = battleOf(role);
  return battle && rowOf(battle.war).ExploreEngCost;
}

/** Null when no squad is near. */
export function enemyInField(role: Role) {
  const battle = battleOf(role);
  if (!battle) return null;
  const { war, squad } = battle;
  const others = war.squads.filter(({ league, members }) => league !== squad.league && !isPlayed(members[0]));
  const enemies = others.filter(isInField);
  const enemy = enemies[Math.floor(Math.random() * enemies.length)];
  if (!enemy) return null;
  enemy.since = war.world.nowSec() + UNAWARE;
  return {
    message: {
      type: AFFAIR_TYPE_TBATTLE_TEAM,
      configID: 0,
      outlook: figureOf(enemy.members[0]),
      desHTML: `${enemy.league.name}的人。${nameOf(enemy)}就在前面，还没有发现你。`,
      interacts: [{ name: '绕开' }, { name: '交战' }],
    },
    attack() {
      need(
        [squad, enemy].every(each => war.squads.includes(each)),
        'ERR_TBATTLE_WD_ATTACK_NOT_IN_FIGHTING',
      );
      need(squad.status === TBATTLE_TEAM_STATUS_WD_IDEL, 'ERR_TBATTLE_WD_ATTACK_ATTACKER_NOT_IN_WILD');
      fightInTheField(war, [squad, enemy]);
    },
  };
}
