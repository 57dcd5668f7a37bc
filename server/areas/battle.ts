// Battles: the lobby, where both sides gather, the fight itself, and what comes of it.
import {
  BATTLE_DIRECTION_FORWARD,
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_GROUP_NONE,
  BATTLE_RESULT_LOSE,
  BATTLE_RESULT_WIN,
  BATTLE_UNIT_TYPE_MONSTER,
  BATTLE_UNIT_TYPE_ROLE,
  GENDER_FEMAIL,
  PROPERTY_ENG,
  PROPERTY_HP,
  PROPERTY_HUG,
  ROLE_BATTLE_STATUS_FIGHTING,
  ROLE_BATTLE_STATUS_IDEL,
  ROLE_BATTLE_STATUS_OBSERVER,
  ROLE_BATTLE_STATUS_PREPARE,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { Fight } from '../battle/Fight';
import type { Action, Fighter } from '../battle/Fighter';
import { monsterFighter, petFighter, roleFighter } from '../battle/people';
import type { Sent } from '../gateway';
import { carryOut } from '../programs';
import { Role } from '../role';
import { rows } from '../tables';
import { Refusal, stateOf, type World } from '../world';
import { setProperties } from './body';
import { die } from './death';
import { nodeOf } from './node';

const TICK_SECONDS = 0.1;
const MAX_SECONDS = 90;
const ROLES_A_SIDE = 3;
/** Energy of who joins the fight of another one. */
const JOIN_COST = 2;
const SPOILS = 'BAG_UPDATE:40001,1,40003,2';

interface Battle {
  fight: Fight;
  field: Sent<Messages['BattleField']> & { battleID: string; battleInstanceID: number };
  /** When the lobby closes, in server milliseconds. */
  startTime: number;
  /** Everybody in the lobby, with or without a side. */
  watchers: Set<Role>;
  ready: Set<Role>;
  started: boolean;
  /** What comes of it when the one who has begun it wins. */
  won?: () => void;
}

const battlesOf = stateOf((_world: World) => ({ byID: new Map<string, Battle>(), count: 0 }));
/** The battle that a role has to do with. */
const partOf = stateOf((_role: Role) => ({ status: ROLE_BATTLE_STATUS_IDEL as number, battle: null as Battle | null }));

const fighterOf = ({ fight }: Battle, role: Role) => fight.fighters.find(fighter => fighter.role === role);
const nextIdx = ({ fight }: Battle) => Math.max(0, ...fight.fighters.map(({ idx }) => idx)) + 1;

/** What a lobby says, once the answer to a request is out. */
const afterwards = (work: () => void) => void setTimeout(work);

function battleOf(role: Role): Battle {
  const { battle } = partOf(role);
  if (!battle) throw new Refusal('ERR_INVALID_PARAMS');
  return battle;
}

/** Places in water or on a height have an open ground nearby. */
const CLEARINGS = [105, 205, 207, 302, 308];
const groundOf = (node: number) =>
  CLEARINGS.includes(node) ? `node/fight/${node}.png` : rows('Node').find(({ ID }) => ID === node)?.Bg;

interface Plan {
  /** Seconds in the lobby; 0 for a fight at once. */
  prepareSeconds?: number;
  /** The monsters come to the role: it stands on the second side. */
  isAttacked?: boolean;
  won?: () => void;
}

/** Sends a role into a fight with a group of monsters. */
export function fightMonsters(
  role: Role,
  groupID: number,
  { prepareSeconds = 10, isAttacked = false, won }: Plan = {},
): Fight {
  const { world } = role;
  if (partOf(role).battle) throw new Refusal('ERR_INVALID_PARAMS');
  const units = rows('BattleGroup').find(({ ID }) => ID === groupID)?.Units ?? [];
  const [own, other] = isAttacked ? [BATTLE_GROUP_2, BATTLE_GROUP_1] : [BATTLE_GROUP_1, BATTLE_GROUP_2];
  const me = roleFighter(role, 1, own, 0);
  const monsters = units.map((unit, i) => monsterFighter(unit, i + 3, other, i));
  const mine = { type: BATTLE_UNIT_TYPE_ROLE, roleID: role.id };
  const theirs = { type: BATTLE_UNIT_TYPE_MONSTER, monsterCfgID: units[0] };
  const battle: Battle = {
    fight: new Fight([me, petFighter(me, 2), ...monsters], MAX_SECONDS, tell, seconds =>
      Math.round(begun + seconds * 1000),
    ),
    field: {
      battleID: '',
      battleInstanceID: ++battlesOf(world).count,
      originAttacker: isAttacked ? theirs : mine,
      originDefender: isAttacked ? mine : theirs,
      maxSeconds: MAX_SECONDS,
      bgImg: groundOf(nodeOf(role)),
      roleCount: ROLES_A_SIDE,
      joinCostEng: JOIN_COST,
      prepareSeconds,
    },
    startTime: world.now() + prepareSeconds * 1000,
    watchers: new Set([role]),
    ready: new Set(),
    started: false,
    won,
  };
  let begun = battle.startTime;
  Object.assign(battle.field, { battleID: battle.fight.id, radius: battle.fight.radius });
  battlesOf(world).byID.set(battle.fight.id, battle);
  Object.assign(partOf(role), { status: ROLE_BATTLE_STATUS_PREPARE, battle });
  role.push('NET_PUSH_BATTLE_PREPARE', { battleStubInfo: stubOf(battle) });

  const stop = world.every(TICK_SECONDS * 1000, () => {
    if (!battle.started && world.now() >= battle.startTime) {
      begun = world.now();
      begin(battle);
    }
    if (battle.started) battle.fight.pass(TICK_SECONDS);
    if (battle.fight.winner === null) return;
    stop();
    finish(battle);
  });
  return battle.fight;

  function tell(event: object, only?: Fighter): void {
    for (const watcher of battle.watchers) {
      if (partOf(watcher).status !== ROLE_BATTLE_STATUS_FIGHTING || (only && only.role !== watcher)) continue;
      watcher.push('NET_PUSH_BATTLE_EVENT', { battleID: battle.fight.id, json: JSON.stringify(event) });
    }
  }
}

/** Another player is surrounded, and the role comes to its side. It may think better of it until the fight begins. */
export function helpOther(role: Role, groupID: number): Fight {
  const face = rows('NielianType').flatMap(({ ID, FemaleDefault }) => [ID, FemaleDefault]);
  const other = new Role(role.world, '白杨', GENDER_FEMAIL, face, rows('Background')[0].ID);
  other.addr = role.addr;
  const fight = fightMonsters(other, groupID, { prepareSeconds: 30 });
  for (const key of ['skill.2', 'attack', `move.${BATTLE_DIRECTION_FORWARD}`]) fight.fighters[0].autoActions.add(key);
  const joined = battleOf(other);
  watch(joined, role);
  takeSide(joined, role, 0);
  role.push('NET_PUSH_BATTLE_PREPARE', { battleStubInfo: stubOf(joined) });
  return fight;
}

function watch(battle: Battle, role: Role): void {
  if (partOf(role).battle) throw new Refusal('ERR_INVALID_PARAMS');
  battle.watchers.add(role);
  Object.assign(partOf(role), { status: ROLE_BATTLE_STATUS_OBSERVER, battle });
}
/** Without a wish, on the side of the one who has called. */
function takeSide(battle: Battle, role: Role, cost: number, group?: number | null): Fighter {
  const { fighters } = battle.fight;
  const side = group ?? fighters.find(fighter => fighter.role)!.group;
  const own = fighters.filter(fighter => fighter.role && fighter.group === side);
  if (partOf(role).status !== ROLE_BATTLE_STATUS_OBSERVER) throw new Refusal('ERR_INVALID_PARAMS');
  if (own.length >= ROLES_A_SIDE) throw new Refusal('ERR_BATTLE_GROUP_MAX');
  if (cost) carryOut(role, `PROPERTY_UPDATE:${PROPERTY_ENG},${-cost}`);
  const fighter = roleFighter(role, nextIdx(battle), side, own.length);
  fighters.push(fighter);
  partOf(role).status = ROLE_BATTLE_STATUS_PREPARE;
  return fighter;
}

function stubOf({ field, fight, startTime, watchers }: Battle): Sent<Messages['BattleStub']> {
  const [role] = watchers;
  const side = (group: number) => fight.fighters.filter(fighter => fighter.group === group).map(({ data }) => data);
  return {
    remainPrepareSeconds: Math.max(0, Math.ceil((startTime - role.world.now()) / 1000)),
    battleFieldInfo: field,
    group1: side(BATTLE_GROUP_1),
    group2: side(BATTLE_GROUP_2),
  };
}

/** Who has joined no side is sent home. */
function begin(battle: Battle): void {
  battle.started = true;
  for (const watcher of [...battle.watchers]) {
    const status = fighterOf(battle, watcher) ? ROLE_BATTLE_STATUS_FIGHTING : ROLE_BATTLE_STATUS_IDEL;
    if (status === ROLE_BATTLE_STATUS_IDEL) leave(battle, watcher);
    else partOf(watcher).status = status;
    watcher.push('NET_PUSH_BATTLE_START', { newBattleStatus: status });
  }
}
function leave(battle: Battle, role: Role): void {
  battle.watchers.delete(role);
  Object.assign(partOf(role), { status: ROLE_BATTLE_STATUS_IDEL, battle: null });
}

function finish(battle: Battle): void {
  const { fight, field } = battle;
  const tongjiInfo = fight.fighters.flatMap(({ role, done, partner }) => {
    if (!role) return [];
    const pet = partner?.done;
    return {
      roleID: role.id,
      roleName: role.name,
      staticDamageCause: done.cause,
      staticDamageBear: done.bear,
      staticHeal: done.heal,
      petName: partner?.data.name,
      petStaticDamageCause: pet?.cause,
      petStaticDamageBear: pet?.bear,
      petStaticHeal: pet?.heal,
    };
  });
  battlesOf([...battle.watchers][0].world).byID.delete(fight.id);
  if (fighterOf(battle, [...battle.watchers][0])?.group === fight.winner) battle.won?.();
  for (const watcher of [...battle.watchers]) {
    const fighter = fighterOf(battle, watcher);
    const own = fighter?.group;
    leave(battle, watcher);
    if (fighter?.alive)
      setProperties(watcher, [
        [PROPERTY_HP, Math.round(fighter.hp)],
        [PROPERTY_HUG, fighter.hug],
      ]);
    const hasWon = own === fight.winner;
    const commands = hasWon ? SPOILS : '';
    if (hasWon) carryOut(watcher, commands);
    const isDraw = fight.winner === BATTLE_GROUP_NONE;
    const resultForRole = hasWon ? BATTLE_RESULT_WIN : isDraw ? 0 : BATTLE_RESULT_LOSE;
    const { battleID, battleType } = field;
    const resultInfo = {
      battleID,
      battleType,
      resultForRole,
      income: { commands },
      outgo: { commands: '' },
      tongjiInfo,
    };
    watcher.push('NET_PUSH_BATTLE_END', { resultInfo });
    if (fighter && !fighter.alive) die(watcher);
  }
}

function tellLobby(battle: Battle, updates: Sent<Messages['BattleStubUpdates']>): void {
  afterwards(() => {
    for (const watcher of battle.watchers) watcher.push('NET_PUSH_BATTLE_STUB_UPDATE', { updates });
  });
}
function lobby(world: World, battleID: string): Battle {
  const battle = battlesOf(world).byID.get(battleID);
  if (!battle) throw new Refusal('ERR_INVALID_PARAMS');
  if (battle.started) throw new Refusal('ERR_BATTLE_JOIN_OBSERVER_ALREADY_START');
  return battle;
}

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
      if (partOf(role).status !== ROLE_BATTLE_STATUS_OBSERVER) throw new Refusal('ERR_INVALID_PARAMS');
      leave(battleOf(role), role);
    },

    NET_RPC_BATTLE_STUB_JOIN_GROUP({ role, world }, { battleID, group }) {
      const joined = lobby(world, battleID);
      const fighter = takeSide(joined, role, joined.field.joinCostEng ?? 0, group);
      tellLobby(joined, { joinUnits: [fighter.data], joinGroups: [fighter.group] });
    },
    NET_RPC_BATTLE_STUB_LEAVE_GROUP({ role }) {
      const left = battleOf(role);
      const fighter = fighterOf(left, role);
      const { originAttacker, originDefender } = left.field;
      const isParty = [originAttacker, originDefender].some(origin => origin?.roleID === role.id);
      if (!fighter || isParty || left.started) throw new Refusal('ERR_INVALID_PARAMS');
      left.fight.fighters.splice(left.fight.fighters.indexOf(fighter), 1);
      partOf(role).status = ROLE_BATTLE_STATUS_OBSERVER;
      tellLobby(left, { leaveGroups: [fighter.idx] });
    },
    /** Monsters are always ready. May be said again. */
    NET_RPC_BATTLE_READY({ role }) {
      const own = battleOf(role);
      own.ready.add(role);
      const parties = [own.field.originAttacker, own.field.originDefender]
        .map(origin => origin?.roleID)
        .filter(Boolean);
      if (parties.every(id => [...own.ready].some(ready => ready.id === id))) own.startTime = role.world.now();
    },

    NET_RPC_BATTLE_ENTER({ role }) {
      const { fight, field, started } = battleOf(role);
      if (!started) throw new Refusal('ERR_INVALID_PARAMS');
      const units = fight.fighters.map(fighter => fighter.message(fight.seconds, role, fight.endOf));
      return { battleInfo: { battleFieldInfo: field, elapseSeconds: fight.seconds, units, ...fight.effects() } };
    },
    /** What was asked comes back with the code, also when it is refused. */
    NET_CMD_BATTLE_ACTION_REQ({ role }, { actionReq }) {
      const own = battleOf(role);
      const fighter = fighterOf(own, role);
      try {
        if (!actionReq || !fighter || !own.started) throw new Refusal('ERR_INVALID_PARAMS');
        own.fight.act(fighter, JSON.parse(actionReq.json) as Action);
        return { errorCode: 0, actionReq };
      } catch (error) {
        if (error instanceof Refusal) return { errorCode: error.code, actionReq };
        throw error;
      }
    },
  },

  commands: {
    /** "BATTLE_FIGHT_MONSTER:3" */
    BATTLE_FIGHT_MONSTER:
      (role, [[group]]) =>
      () =>
        fightMonsters(role, Number(group)),
    /** "BATTLE_HELP:3" */
    BATTLE_HELP:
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
