// The stronghold in the middle of a battle: squads go in, are matched with those of other leagues, fight, and rest.
import {
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_TYPE_TB_STRONGHOLD,
  BATTLE_UNIT_TYPE_ROLE,
  TBATTLE_TEAM_STATUS_SH_FIGHT,
  TBATTLE_TEAM_STATUS_SH_READY,
  TBATTLE_TEAM_STATUS_SH_REST,
  TBATTLE_TEAM_STATUS_WD_FIGHT,
  TBATTLE_TEAM_STATUS_WD_IDEL,
} from 'g2/define/constants';
import { fightByItself } from '../areas/battle';
import { roleLv } from '../areas/knowledge';
import { pushTo } from '../areas/teams';
import { openBattle, partOf } from '../battle/battles';
import { roleFighter } from '../battle/people';
import type { Role } from '../role';
import { need, stateOf } from '../world';
import { isPlayed, nameOf, type Squad } from './squads';
import { moraleOf, report, rowOf, secondsLeft, type War } from './wars';

/** Seconds until the first strangers go in, until they fight each other, and for which such a fight lasts. */
const [ON_THE_WAY, LOOK_ROUND, SCUFFLE] = [6, 9, 10];
/** Seconds of a fight with players in it, and the least time that must be left for one: it ends with the war. */
const [FIGHT_SECONDS, TOO_LATE] = [90, 10];
const [FOR_A_WIN, MOST_FOR_A_ROW, FOR_THE_FIELD] = [2, 3, 1];
/** Experience for each fight, in the stronghold or the field. */
const LESSON = 25;

/** Fights among strangers, with their ends. */
const scufflesIn = stateOf((_war: War) => ({ list: [] as { sides: [Squad, Squad]; until: number }[] }));

export function setStatus(war: War, squad: Squad, status: number): void {
  squad.status = status;
  squad.since = war.world.nowSec();
  const { restedAt: strongHoldResetTime, leftAt: strongHoldExitTime } = squad;
  const news = { newStatus: status, strongHoldResetTime, strongHoldExitTime };
  pushTo(squad.members)('NET_PUSH_TBATTLE_TEAM_STATUS_UPDATE_PUSH', news);
}

export function goIn(war: War, squad: Squad): void {
  need(squad.status === TBATTLE_TEAM_STATUS_WD_IDEL, 'ERR_TBATTLE_WD_ATTACK_ATTACKER_IN_FIGHTING');
  need(war.world.nowSec() >= squad.leftAt + rowOf(war).StrongHoldExitCDTime, 'ERR_TBATTLE_SH_EXIT_CD');
  setStatus(war, squad, TBATTLE_TEAM_STATUS_SH_READY);
}
export function goOut(war: War, squad: Squad): void {
  need(squad.status !== TBATTLE_TEAM_STATUS_SH_FIGHT, 'ERR_TBATTLE_SH_EXIT_FIGHT');
  squad.leftAt = war.world.nowSec();
  setStatus(war, squad, TBATTLE_TEAM_STATUS_WD_IDEL);
}

const own = (squad: Squad) => `<font color='#7cc8de'>${nameOf(squad)}</font>`;
const other = (squad: Squad) => `<font color='#e08a74'>${nameOf(squad)}</font>`;

/** Ends a fight: both squads rest. Without a winner nobody gains anything. */
function decide(war: War, [first, second]: [Squad, Squad], winner: Squad | null): void {
  for (const squad of [first, second]) {
    if (squad === winner) {
      squad.row++;
      squad.bestRow = Math.max(squad.bestRow, squad.row);
      squad.wins++;
      squad.morale += 2;
      squad.score += FOR_A_WIN + Math.min(MOST_FOR_A_ROW, squad.row - 1);
    } else {
      squad.row = 0;
      if (winner) squad.losses++;
    }
    squad.restedAt = war.world.nowSec();
    setStatus(war, squad, TBATTLE_TEAM_STATUS_SH_REST);
  }
  if (!winner) return report(war, `${own(first)} 和 ${other(second)} 不分胜负`);
  const row = winner.row > 1 ? `，${winner.row}连胜` : '';
  const gain = FOR_A_WIN + Math.min(MOST_FOR_A_ROW, winner.row - 1);
  report(war, `${own(winner)} 击败了 ${other(winner === first ? second : first)}，积分+${gain}${row}`);
}

const isFree = (role: Role) => !partOf(role).battle;
const ableOf = ({ members }: Squad) => members.filter(isFree);
const hasPlayer = ({ members }: Squad) => members.some(isPlayed);
/** Whether a fight still counts: it may outlast the war, or one of its squads. */
const isOn = ({ squads }: War, sides: Squad[]) => sides.some(side => squads.includes(side));
export const isInField = (squad: Squad) => squad.status === TBATTLE_TEAM_STATUS_WD_IDEL && ableOf(squad).length > 0;

/** Squad against squad, in a battle without harm for anybody. */
function fightEachOther(war: War, sides: [Squad, Squad], ended: (winner: Squad | null) => void): void {
  const { Morale2MaxHPRatio, Morale2AtkRatio } = rowOf(war);
  let idx = 0;
  const fighters = sides.flatMap((squad, group) =>
    ableOf(squad).map((role, i) => {
      const fighter = roleFighter(role, ++idx, group, i);
      const morale = moraleOf(war, squad.league);
      fighter.encourage(morale * Morale2MaxHPRatio, morale * Morale2AtkRatio);
      if (!role.world.players.some(player => player.role === role)) fightByItself(fighter);
      return fighter;
    }),
  );
  const [originAttacker, originDefender] = sides.map(side => ({
    type: BATTLE_UNIT_TYPE_ROLE,
    roleID: ableOf(side)[0].id,
  }));
  const all = sides.flatMap(ableOf);
  openBattle({
    roles: [...all.filter(isPlayed), ...all.filter(role => !isPlayed(role))],
    fighters,
    originAttacker,
    originDefender,
    battleType: BATTLE_TYPE_TB_STRONGHOLD,
    prepareSeconds: 0,
    contest: {
      seconds: Math.min(FIGHT_SECONDS, secondsLeft(war)),
      lesson: () => LESSON,
      ended({ winner }) {
        if (isOn(war, sides)) ended({ [BATTLE_GROUP_1]: sides[0], [BATTLE_GROUP_2]: sides[1] }[winner!] ?? null);
      },
    },
  });
}

function match(war: War, sides: [Squad, Squad]): void {
  for (const squad of sides) setStatus(war, squad, TBATTLE_TEAM_STATUS_SH_FIGHT);
  if (sides.some(hasPlayer)) fightEachOther(war, sides, winner => decide(war, sides, winner));
  else scufflesIn(war).list.push({ sides, until: war.world.nowSec() + SCUFFLE });
}
const strengthOf = ({ members, morale }: Squad) => members.reduce((sum, role) => sum + roleLv(role), 0) + morale;

export function passTimeAtStronghold(war: War): void {
  const now = war.world.nowSec();
  const scuffles = scufflesIn(war);
  const over = scuffles.list.filter(({ until }) => now >= until);
  scuffles.list = scuffles.list.filter(scuffle => !over.includes(scuffle));
  for (const { sides } of over) {
    if (!isOn(war, sides)) continue;
    const [first, second] = sides;
    const chance = strengthOf(first) / (strengthOf(first) + strengthOf(second));
    decide(war, sides, Math.random() < chance ? first : second);
  }

  const { StrongHoldResetTime, StrongHoldExitCDTime } = rowOf(war);
  for (const squad of war.squads) {
    const isOnItsOwn = !isPlayed(squad.members[0]);
    if (squad.status === TBATTLE_TEAM_STATUS_SH_REST && now >= squad.restedAt + StrongHoldResetTime) {
      // Strangers who have lost try their luck outside for a while.
      if (isOnItsOwn && !squad.row) goOut(war, squad);
      else setStatus(war, squad, TBATTLE_TEAM_STATUS_SH_READY);
    }
    const detour = 1 + 2 * (squad.id % 3); // so that not all of them go in at once
    const mayGoIn = now >= Math.max(squad.since + ON_THE_WAY * detour, squad.leftAt + StrongHoldExitCDTime);
    if (isOnItsOwn && squad.status === TBATTLE_TEAM_STATUS_WD_IDEL && mayGoIn) goIn(war, squad);
  }
  if (secondsLeft(war) < TOO_LATE) return;

  const ready = war.squads.filter(squad => squad.status === TBATTLE_TEAM_STATUS_SH_READY && ableOf(squad).length);
  for (const squad of ready.sort((a, b) => Number(hasPlayer(b)) - Number(hasPlayer(a)))) {
    if (squad.status !== TBATTLE_TEAM_STATUS_SH_READY) continue;
    const isPatient = !hasPlayer(squad) && now < squad.since + LOOK_ROUND;
    const foe = ready.find(each => each.league !== squad.league && each.status === TBATTLE_TEAM_STATUS_SH_READY);
    if (foe && !isPatient) match(war, [squad, foe]);
  }
}

/** Squads meet in the field. Winning there is worth less than in the stronghold. */
export function fightInTheField(war: War, sides: [Squad, Squad]): void {
  const [, { status }] = sides;
  need(status === TBATTLE_TEAM_STATUS_WD_IDEL, 'ERR_TBATTLE_WD_ATTACK_DEFENDER_IN_FIGHTING');
  for (const squad of sides) setStatus(war, squad, TBATTLE_TEAM_STATUS_WD_FIGHT);
  fightEachOther(war, sides, winner => {
    for (const squad of sides) setStatus(war, squad, TBATTLE_TEAM_STATUS_WD_IDEL);
    if (!winner) return;
    winner.score += FOR_THE_FIELD;
    winner.morale++;
    report(war, `${own(winner)} 在野外击退了 ${other(sides[winner === sides[0] ? 1 : 0])}，积分+${FOR_THE_FIELD}`);
  });
}
