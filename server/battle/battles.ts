// A battle's life: the lobby, where both sides gather, the fight itself, and its consequences.
import {
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_GROUP_NONE,
  BATTLE_PROPERTY_MAX_HP,
  BATTLE_RESULT_LOSE,
  BATTLE_RESULT_WIN,
  BATTLE_TYPE_QC,
  BATTLE_UNIT_TYPE_MONSTER,
  PROPERTY_ENG,
  PROPERTY_HP,
  PROPERTY_HUG,
  ROLE_BATTLE_STATUS_FIGHTING,
  ROLE_BATTLE_STATUS_IDEL,
  ROLE_BATTLE_STATUS_OBSERVER,
  ROLE_BATTLE_STATUS_PREPARE,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { useUp } from '../areas/bag';
import { setProperties } from '../areas/body';
import { refreshBonuses } from '../areas/bonuses';
import { die } from '../areas/death';
import { wearDown } from '../areas/equips';
import { winFirstFight } from '../areas/guide';
import { sendGoods } from '../areas/mail';
import { nodeOf } from '../areas/node';
import { countFight } from '../areas/quests';
import { practise } from '../areas/skills';
import type { Sent } from '../gateway';
import { settlePet, takeCaught } from '../pets/fights';
import { carryOut, tryToCarryOut } from '../programs';
import type { Role } from '../role';
import { isOnline, isStranger } from '../strangers';
import { lookup } from '../tables';
import { need, stateOf, type World } from '../world';
import { Fight } from './Fight';
import type { Fighter } from './Fighter';
import { keepHabits, roleFighter } from './people';

const TICK_SECONDS = 0.1;
const MAX_SECONDS = 90;
const ROLES_A_SIDE = 3;
/** Energy that it costs to join another role's fight. */
const JOIN_COST = 2;
/** The reward that needs no room in a bag: some caps, and a lesson in surviving. */
const LESSON = 'UPDATE_WALLET:1,10;KNOWLEDGE_INC_EXP:1,30';
/** Wounds of roles that end a fight with less than this part of their health: they bleed, or break a bone. */
const WOUNDS: [part: number, program: string][] = [
  [0.25, 'SCRIPT:buff,3'],
  [0.1, 'SCRIPT:buff,5'],
];

export interface Battle {
  fight: Fight;
  field: Sent<Messages['BattleField']> & { battleID: string; battleInstanceID: number };
  /** The time at which the lobby closes, in milliseconds of the server. */
  startTime: number;
  /** All roles in the lobby, on a side or not. The first one has begun it, or was attacked. */
  watchers: Set<Role>;
  ready: Set<Role>;
  /** The energy that each role has paid for its place on a side. */
  fees: Map<Role, number>;
  started: boolean;
  /** Runs as soon as the lobby closes. */
  began?: () => void;
  /** Runs when the first one wins. */
  won?: () => void;
  contest?: Contest;
}
/** A fight for points, without harm for anybody. */
export interface Contest {
  seconds: number;
  /** True when it doesn't even make hungry. */
  isDreamt?: boolean;
  /** For a fight against more and more monsters. */
  nextWave?: (beaten: number) => Fighter[];
  /** Experience for everybody, on either side. */
  lesson?: (fight: Fight) => number;
  ended: (fight: Fight) => void;
}

const battlesOf = stateOf((_world: World) => ({ byID: new Map<string, Battle>(), count: 0 }));
/** The role's part in a battle. */
export const partOf = stateOf((_role: Role) => ({
  status: ROLE_BATTLE_STATUS_IDEL as number,
  battle: null as Battle | null,
}));

export const fighterOf = ({ fight }: Battle, role: Role) => fight.fighters.find(fighter => fighter.role === role);
const nextIdx = ({ fight }: Battle) => Math.max(0, ...fight.fighters.map(({ idx }) => idx)) + 1;

export function battleOf(role: Role): Battle {
  const { battle } = partOf(role);
  need(battle);
  return battle;
}
export function lobby(world: World, battleID: string): Battle {
  const battle = battlesOf(world).byID.get(battleID);
  need(battle);
  need(!battle.started, 'ERR_BATTLE_JOIN_OBSERVER_ALREADY_START');
  return battle;
}

/** Places in water or on a height, whose fights take place on open ground nearby. */
const CLEARINGS = [105, 205, 207, 302, 308];
const groundOf = (node: number) => (CLEARINGS.includes(node) ? `node/fight/${node}.png` : lookup('Node', node)?.Bg);

interface Opening {
  /** The roles that the battle belongs to, each with a fighter. */
  roles: Role[];
  fighters: Fighter[];
  originAttacker: Sent<Messages['BattleOrigin']>;
  originDefender: Sent<Messages['BattleOrigin']>;
  battleType?: number;
  /** The picture behind the fight, if that isn't the first role's place. */
  ground?: string;
  /** Seconds in the lobby; 0 for a fight at once. */
  prepareSeconds: number;
  /** Seconds after which the fight ends without a winner. */
  seconds?: number;
  began?: () => void;
  won?: () => void;
  contest?: Contest;
}

export function openBattle({
  roles,
  fighters,
  ground,
  prepareSeconds,
  began,
  won,
  contest,
  seconds: maxSeconds = contest?.seconds ?? MAX_SECONDS,
  ...facts
}: Opening): Battle {
  const [{ world }] = roles;
  need(!roles.some(role => partOf(role).battle));
  const endOf = (seconds: number) => Math.round(world.now() + (seconds - fight.seconds) * 1000);
  const fight: Fight = new Fight(fighters, maxSeconds, tell, endOf);
  fight.nextWave = contest?.nextWave ?? null;
  const battle: Battle = {
    fight,
    field: {
      ...facts,
      battleID: fight.id,
      battleInstanceID: ++battlesOf(world).count,
      radius: fight.radius,
      maxSeconds,
      bgImg: ground ?? groundOf(nodeOf(roles[0])),
      roleCount: ROLES_A_SIDE,
      joinCostEng: JOIN_COST,
      prepareSeconds,
    },
    startTime: world.now() + prepareSeconds * 1000,
    watchers: new Set(roles),
    ready: new Set(),
    fees: new Map(),
    started: false,
    began,
    won,
    contest,
  };
  battlesOf(world).byID.set(fight.id, battle);
  for (const role of roles) {
    Object.assign(partOf(role), { status: ROLE_BATTLE_STATUS_PREPARE, battle });
    role.push('NET_PUSH_BATTLE_PREPARE', { battleStubInfo: stubOf(battle) });
  }

  run(battle, roles);
  return battle;

  function tell(event: object, only?: Fighter): void {
    for (const watcher of battle.watchers) {
      if (partOf(watcher).status !== ROLE_BATTLE_STATUS_FIGHTING || (only && only.role !== watcher)) continue;
      watcher.push('NET_PUSH_BATTLE_EVENT', { battleID: fight.id, json: JSON.stringify(event) });
    }
  }
}

/** Runs a battle from the lobby until it is over, or called off. */
function run(battle: Battle, roles: Role[]): void {
  const [{ world }] = roles;
  const { fight } = battle;
  const stop = world.every(TICK_SECONDS * 1000, () => {
    if (!battle.started && world.now() >= battle.startTime) {
      // Monsters and squads don't wait for their enemies, but a player needs the other player to be there.
      if (battle.contest || roles.length === 1 || roles.every(isOnline)) begin(battle);
      else callOff(battle);
    }
    if (battle.started) fight.pass(TICK_SECONDS);
    if (fight.winner !== null) finish(battle);
    if (!battlesOf(world).byID.has(fight.id)) stop();
  });
}

export function watch(battle: Battle, role: Role): void {
  need(!partOf(role).battle);
  battle.watchers.add(role);
  Object.assign(partOf(role), { status: ROLE_BATTLE_STATUS_OBSERVER, battle });
}
/** Joins the side of the role that has called, unless a group is named. */
export function takeSide(battle: Battle, role: Role, cost: number, group?: number | null): Fighter {
  const { fighters } = battle.fight;
  const side = group ?? fighters.find(fighter => fighter.role)!.group;
  const own = fighters.filter(fighter => fighter.role && fighter.group === side);
  need(partOf(role).status === ROLE_BATTLE_STATUS_OBSERVER);
  need(own.length < ROLES_A_SIDE, 'ERR_BATTLE_GROUP_MAX');
  if (cost) carryOut(role, `PROPERTY_UPDATE:${PROPERTY_ENG},${-cost}`);
  battle.fees.set(role, cost);
  const fighter = roleFighter(role, nextIdx(battle), side, own.length);
  fighters.push(fighter);
  partOf(role).status = ROLE_BATTLE_STATUS_PREPARE;
  return fighter;
}

/** For a role that doesn't fight after all. */
export function giveBackFee({ fees }: Battle, role: Role): void {
  const fee = fees.get(role);
  fees.delete(role);
  if (fee) carryOut(role, `PROPERTY_UPDATE:${PROPERTY_ENG},${fee}`);
}

export function stubOf({ field, fight, startTime, watchers }: Battle): Sent<Messages['BattleStub']> {
  const [role] = watchers;
  const side = (group: number) => fight.fighters.filter(fighter => fighter.group === group).map(({ data }) => data);
  return {
    remainPrepareSeconds: Math.max(0, Math.ceil((startTime - role.world.now()) / 1000)),
    battleFieldInfo: field,
    group1: side(BATTLE_GROUP_1),
    group2: side(BATTLE_GROUP_2),
  };
}

function callOff(battle: Battle): void {
  const [battleID, [{ world }]] = [battle.fight.id, battle.watchers];
  battlesOf(world).byID.delete(battleID);
  for (const watcher of [...battle.watchers]) {
    leave(battle, watcher);
    giveBackFee(battle, watcher);
    watcher.push('NET_PUSH_BATTLE_CANCELED', { battleID });
  }
}

/** Begins the fight. Roles without a side are sent home. */
function begin(battle: Battle): void {
  battle.started = true;
  battle.began?.();
  for (const watcher of [...battle.watchers]) {
    const status = fighterOf(battle, watcher) ? ROLE_BATTLE_STATUS_FIGHTING : ROLE_BATTLE_STATUS_IDEL;
    if (status === ROLE_BATTLE_STATUS_IDEL) leave(battle, watcher);
    else partOf(watcher).status = status;
    watcher.push('NET_PUSH_BATTLE_START', { newBattleStatus: status });
  }
}
export function leave(battle: Battle, role: Role): void {
  battle.watchers.delete(role);
  Object.assign(partOf(role), { status: ROLE_BATTLE_STATUS_IDEL, battle: null });
}

function beatenMonsters({ fighters }: Fight, group: number): number[] {
  const beaten = fighters.filter(({ alive, group: side }) => !alive && side !== group).map(({ data }) => data.base);
  return beaten.flatMap(base => (base?.type === BATTLE_UNIT_TYPE_MONSTER ? [base.int32A ?? 0] : []));
}

/** The spoils from beaten monsters. Caught creatures keep theirs. */
function spoilsFor({ fighters }: Fight, side: number, beaten: number[]): string {
  const units = [...beaten];
  const caught = fighters.filter(({ group }) => group === side).flatMap(({ petCaptures }) => petCaptures);
  for (const unit of caught) units.splice(units.indexOf(unit), 1);
  return units
    .map(unit => lookup('BattleUnit', unit)!.Spoils)
    .filter(Boolean)
    .join(';');
}

/** Takes used ammunition and thrown items, and wears gear down. Returns the losses as a program. */
function spend(role: Role, { used }: Fighter): string {
  const gone = [...useUp(role, used)].flatMap(([kind, count]) => [kind, -count]);
  wearDown(role);
  refreshBonuses(role);
  return gone.length ? `BAG_UPDATE:${gone.join()}` : '';
}

/** Damage and healing of a role and its pet. */
function statistics({ role, done, partner }: Fighter) {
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
}

/** Ends the fight for all roles that are still here. */
function finish(battle: Battle): void {
  const { fight, watchers } = battle;
  const [first] = watchers;
  battlesOf(first.world).byID.delete(fight.id);
  if (fighterOf(battle, first)!.group === fight.winner) battle.won?.();
  battle.contest?.ended(fight);
  for (const role of [...watchers]) {
    const fighter = fighterOf(battle, role)!;
    leave(battle, role);
    if (isStranger(role)) continue; // strangers stay as they were, to be met again
    keepHabits(role, fighter);
    sendHome(battle, role, fighter);
    if (!fighter.alive && !isSport(battle)) die(role);
  }
}
const isSport = ({ field, contest }: Battle) => field.battleType === BATTLE_TYPE_QC || !!contest;

/** A duel makes hungry, and changes nothing else. */
function settleSport({ contest, fight }: Battle, role: Role, { hug }: Fighter) {
  if (!contest?.isDreamt) setProperties(role, [[PROPERTY_HUG, hug]]);
  const exp = contest?.lesson?.(fight);
  const income = exp ? `KNOWLEDGE_INC_EXP:1,${exp}` : '';
  carryOut(role, income);
  return { income, outgo: '' };
}
/** Returns gains and losses of a fight as programs. */
function settle({ fight }: Battle, role: Role, fighter: Fighter) {
  const hasWon = fighter.group === fight.winner;
  if (fighter.alive) {
    setProperties(role, [
      [PROPERTY_HP, Math.round(fighter.hp)],
      [PROPERTY_HUG, fighter.hug],
    ]);
    const left = fighter.hp / fighter.property(BATTLE_PROPERTY_MAX_HP);
    for (const [part, wound] of WOUNDS) if (left < part) carryOut(role, wound);
  }
  practise(role, fighter.skillUses);
  const beaten = beatenMonsters(fight, fighter.group);
  countFight(role, hasWon, beaten);
  if (hasWon) winFirstFight(role);
  const outgo = spend(role, fighter);
  const spoils = hasWon ? spoilsFor(fight, fighter.group, beaten) : '';
  const gains = hasWon ? [LESSON, spoils].filter(gain => gain && tryToCarryOut(role, gain)) : [];
  gains.push(...settlePet(role, fighter, hasWon), ...(hasWon ? takeCaught(role, fighter) : []));
  if (spoils && !gains.includes(spoils)) sendGoods(role, spoils);
  return { income: gains.join(';'), outgo };
}
function sendHome(battle: Battle, role: Role, fighter: Fighter): void {
  const { fight, field } = battle;
  const { battleID, battleType } = field;
  const hasWon = fighter.group === fight.winner;
  const { income, outgo } = isSport(battle) ? settleSport(battle, role, fighter) : settle(battle, role, fighter);
  const defeat = fight.winner === BATTLE_GROUP_NONE ? 0 : BATTLE_RESULT_LOSE;
  role.push('NET_PUSH_BATTLE_END', {
    resultInfo: {
      battleID,
      battleType,
      wave: fight.beatenWaves,
      resultForRole: hasWon ? BATTLE_RESULT_WIN : defeat,
      income: { commands: income },
      outgo: { commands: outgo },
      tongjiInfo: fight.fighters.flatMap(statistics),
    },
  });
}
