// Battles: the ways into one, and the players' requests in lobby and fight.
import {
  BATTLE_DIRECTION_FORWARD,
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_TYPE_PVP,
  BATTLE_UNIT_TYPE_MONSTER,
  BATTLE_UNIT_TYPE_ROLE,
  GENDER_FEMAIL,
  POS_TYPE_NODE,
  PROPERTY_PK,
  ROLE_BATTLE_STATUS_OBSERVER,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import {
  type Battle,
  battleOf,
  fighterOf,
  giveBackFee,
  leave,
  lobby,
  openBattle,
  partOf,
  stubOf,
  watch,
} from '../battle/battles';
import type { Fight } from '../battle/Fight';
import type { Action, Fighter } from '../battle/Fighter';
import { monsterFighter, roleFighter } from '../battle/people';
import type { Sent } from '../gateway';
import { joinSide, petsBeside } from '../pets/fights';
import { bringUp } from '../pets/pets';
import { faceOf, makeRole, placeOf, type Role } from '../role';
import { isOnline, isStranger, roleWithID } from '../strangers';
import { lookup } from '../tables';
import { need, Refusal } from '../world';
import { setProperties } from './body';
import { showDress } from './dress';
import { learnsToFight } from './guide';
import { nodeOf } from './node';

/** Guilt of a role that attacks an innocent one. */
const GUILT = 40;
const FOX = 4;
/** Clothes of the player in need: hood, raincoat, jeans, satchel. */
const HELPED_CLOTHES = [10030, 50050, 70020, 80020];

/**
 * The first fight lasts until the player has read all hints: its enemy has more health, and hits softly. In percent.
 */
const LESSON = { foe: [150, -50], seconds: 600 } as const;

interface Plan {
  /** Seconds in the lobby; 0 for a fight at once. */
  prepareSeconds?: number;
  /** True when the monsters attack: then the role is on the second side. */
  isAttacked?: boolean;
  won?: () => void;
}
const originOf = ({ id }: Role) => ({ type: BATTLE_UNIT_TYPE_ROLE, roleID: id });
/** Ids of the roles that a battle belongs to. */
const partiesOf = ({ field: { originAttacker, originDefender } }: Battle) =>
  [originAttacker, originDefender].flatMap(origin => origin?.roleID || []);

/** Sends a role into a fight with a group of monsters. */
export function fightMonsters(
  role: Role,
  groupID: number,
  { prepareSeconds = role.world.lobbySeconds, isAttacked = false, won }: Plan = {},
): Fight {
  const units = lookup('BattleGroup', groupID)?.Units ?? [];
  const [own, other] = isAttacked ? [BATTLE_GROUP_2, BATTLE_GROUP_1] : [BATTLE_GROUP_1, BATTLE_GROUP_2];
  const me = roleFighter(role, 1, own, 0);
  const monsters = units.map((unit, i) => monsterFighter(unit, i + 3, other, i));
  const theirs = { type: BATTLE_UNIT_TYPE_MONSTER, monsterCfgID: units[0] };
  const [originAttacker, originDefender] = isAttacked ? [theirs, originOf(role)] : [originOf(role), theirs];
  const fighters = [me, ...petsBeside(me, 2), ...monsters];
  const isLesson = learnsToFight(role);
  if (isLesson) for (const foe of monsters) foe.encourage(...LESSON.foe);
  const seconds = isLesson ? LESSON.seconds : undefined;
  const { fight } = openBattle({
    roles: [role],
    fighters,
    originAttacker,
    originDefender,
    prepareSeconds,
    seconds,
    won,
  });
  if (isLesson && !me.autoActions.has('attack')) fight.learner = me;
  return fight;
}

/** Lets a fighter without a player approach and hit automatically. */
export function fightByItself({ autoActions }: Fighter): void {
  for (const key of ['attack', `move.${BATTLE_DIRECTION_FORWARD}`]) autoActions.add(key);
}

function blame(role: Role, other: Role): void {
  const [own, theirs] = [role, other].map(({ properties }) => properties.get(PROPERTY_PK) ?? 0);
  if (!theirs) setProperties(role, [[PROPERTY_PK, own + GUILT]], { clientShowTip: true });
}

export function fightPlayer(role: Role, other: Role, battleType: number = BATTLE_TYPE_PVP): Fight {
  const roles = [role, other];
  const fighters = roles.flatMap((each, group) => {
    const fighter = roleFighter(each, group * 2 + 1, group, 0);
    if (isStranger(each)) fightByItself(fighter);
    return [fighter, ...petsBeside(fighter, group * 2 + 2)];
  });
  const [originAttacker, originDefender] = roles.map(originOf);
  const began = battleType === BATTLE_TYPE_PVP ? () => blame(role, other) : undefined;
  const facts = { originAttacker, originDefender, battleType, began };
  const battle = openBattle({ roles, fighters, ...facts, prepareSeconds: role.world.lobbySeconds });
  for (const each of roles) if (isStranger(each)) battle.ready.add(each);
  return battle.fight;
}

/** Another player is surrounded, and the role comes to help. It may leave until the fight begins. */
export function helpOther(role: Role, groupID: number): Fight {
  const other = makeRole(role.world, '白杨', GENDER_FEMAIL, faceOf(GENDER_FEMAIL, 10));
  showDress(other, HELPED_CLOTHES);
  other.addr = role.addr;
  bringUp(other, { kind: FOX, lv: 3 });
  const fight = fightMonsters(other, groupID, { prepareSeconds: role.world.lobbySeconds * 3 });
  fight.fighters[0].autoActions.add('skill.2');
  fightByItself(fight.fighters[0]);
  const joined = battleOf(other);
  watch(joined, role);
  joinSide(joined, role, 0);
  role.push('NET_PUSH_BATTLE_PREPARE', { battleStubInfo: stubOf(joined) });
  return fight;
}

/** Sends news of a lobby, after the answer to the request. */
export function tellLobby(battle: Battle, updates: Sent<Messages['BattleStubUpdates']>): void {
  setTimeout(() => {
    for (const watcher of battle.watchers) watcher.push('NET_PUSH_BATTLE_STUB_UPDATE', { updates });
  });
}

export const tellJoined = (battle: Battle, company: Fighter[]) =>
  tellLobby(battle, { joinUnits: company.map(({ data }) => data), joinGroups: company.map(({ group }) => group) });

export const battle: Area = {
  requests: {
    NET_RPC_BATTLE_STUB_GET: ({ world }, { battleID }) => ({ battleStubInfo: stubOf(lobby(world, battleID)) }),

    NET_RPC_BATTLE_STUB_JOIN_OBSERVER({ role, world }, { battleID }) {
      const joined = lobby(world, battleID);
      const [{ addr }] = joined.watchers;
      const { code } = new Refusal('ERR_BATTLE_JOIN_OBSERVER_WRONG_ADDR');
      if (role.addr !== addr) return { error: code, adr: addr };
      watch(joined, role);
      return { battleStubInfo: stubOf(joined) };
    },
    NET_RPC_BATTLE_STUB_LEAVE_OBSERVER({ role }) {
      need(partOf(role).status === ROLE_BATTLE_STATUS_OBSERVER);
      leave(battleOf(role), role);
    },

    NET_RPC_BATTLE_STUB_JOIN_GROUP({ role, world }, { battleID, group }) {
      const joined = lobby(world, battleID);
      tellJoined(joined, joinSide(joined, role, joined.field.joinCostEng ?? 0, group));
    },
    NET_RPC_BATTLE_STUB_LEAVE_GROUP({ role }) {
      const left = battleOf(role);
      const fighter = fighterOf(left, role);
      need(fighter && !partiesOf(left).includes(role.id) && !left.started);
      const { fighters } = left.fight;
      const leaving = fighters.filter(each => each === fighter || each === fighter.partner);
      fighters.splice(0, fighters.length, ...fighters.filter(each => !leaving.includes(each)));
      partOf(role).status = ROLE_BATTLE_STATUS_OBSERVER;
      giveBackFee(left, role);
      tellLobby(left, { leaveGroups: leaving.map(({ idx }) => idx) });
    },
    /** Monsters are always ready. The request may be repeated. */
    NET_RPC_BATTLE_READY({ role }) {
      const own = battleOf(role);
      own.ready.add(role);
      const ready = [...own.ready].map(({ id }) => id);
      if (partiesOf(own).every(id => ready.includes(id))) own.startTime = role.world.now();
    },

    NET_RPC_BATTLE_ATTACK_OTHER_ROLE({ role, world }, { roleID }) {
      const other = roleWithID(world, roleID);
      need(other !== role && placeOf(role).type === POS_TYPE_NODE);
      need(lookup('Node', nodeOf(role))?.PVP, 'ERR_BATTLE_PVP_LIMIT');
      need(isOnline(other) && other.addr === role.addr, 'ERR_BATTLE_ATK_OTHER_TARGET_MISS');
      need(!partOf(other).battle, 'ERR_BATTLE_ATK_OTHER_TARGET_BUSY');
      fightPlayer(role, other);
    },

    NET_RPC_BATTLE_ENTER({ role }) {
      const { fight, field, started } = battleOf(role);
      need(started);
      const units = fight.fighters.map(fighter => fighter.message(fight.seconds, role, fight.endOf));
      return { battleInfo: { battleFieldInfo: field, elapseSeconds: fight.seconds, units, ...fight.effects() } };
    },
    /** The answer repeats the action with the result code, even a refused one. */
    NET_CMD_BATTLE_ACTION_REQ({ role }, { actionReq }) {
      const own = battleOf(role);
      const fighter = fighterOf(own, role);
      try {
        need(actionReq && fighter && own.started);
        own.fight.act(fighter, JSON.parse(actionReq.json) as Action);
        return { errorCode: 0, actionReq };
      } catch (error) {
        if (error instanceof Refusal) return { errorCode: error.code, actionReq };
        throw error;
      }
    },
  },

  /** Clients warn weak players before every command whose name contains "BATTLE_FIGHT_MONSTER". */
  commands: {
    /** "BATTLE_FIGHT_MONSTER:3" */
    BATTLE_FIGHT_MONSTER:
      (role, [[group]]) =>
      () =>
        fightMonsters(role, Number(group)),
    /** "HELP_BATTLE_FIGHT_MONSTER:3" */
    HELP_BATTLE_FIGHT_MONSTER:
      (role, [[group]]) =>
      () =>
        helpOther(role, Number(group)),
  },

  roleInfo(role) {
    const { status, battle: own } = partOf(role);
    const { battleID = '', battleInstanceID = 0 } = own?.field ?? {};
    return { battle: { battleStatus: status, battleID, battleInstanceID } };
  },
};
