// Runs through the mist: the role's progress and finds, and the land that opens round by round.
import {
  MIST_END_REASON_SAN_OUT,
  MIST_END_REASON_SUCCEED,
  MIST_NODE_TYPE_EMPTY,
  MIST_NODE_TYPE_SHOP,
  MIST_STATUS_LOCK,
  MIST_STATUS_UNLOCK,
  PROPERTY_HP,
  PROPERTY_MAX_HP,
  REASON_MIST_NEXT_ROUND,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { MistConst } from 'g2/mist/MistConst';
import { sendGoods } from '../areas/mail';
import type { Sent } from '../gateway';
import { toPairs } from '../pairs';
import { carryOut, shareOf, tryToCarryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';
import { numbersOf, special } from './numbers';

/** Spots that come by themselves: the camp at the start, footprints at finished places, and the merchant. */
const [CAMP, FOOTPRINTS, MERCHANT] = [1, 2, 3];
const SAN = 100;
const POINTS = 20;
/**
 * After a lost fight the role wakes up with a third of its health, and with this much less sanity: losing is no way to
 * rest.
 */
const [SPARED, SHAKEN] = [1 / 3, 10];
/**
 * Experience for each won fight, however the run ends, and a point more for each round before it: it pays to go on. The
 * last fight brings most.
 */
const [LESSON, LAST_LESSON] = [15, 100];
/**
 * A role that doesn't get through takes home a part of the zone's reward, by its experience: half of it, from this much
 * on.
 */
const [ALONG_THE_WAY, WELL_FOUGHT] = [0.5, 200];
const BESIDE = [
  [0, 1],
  [1, 0],
  [-1, 0],
  [0, -1],
];

export type Spot = Sent<Messages['MistNode']> & { id: number; mistNodeCfgID: number; x: number; y: number };
export interface Run {
  role: Role;
  zone: number;
  difficulty: number;
  round: number;
  san: number;
  points: number;
  hp: number;
  /** Experience from the run's fights. */
  learnt: number;
  /** Id -> spot; ids rise. */
  spots: Map<number, Spot>;
  /** Buff -> level, in the order in which they came. */
  buffs: Map<number, number>;
  slots: Map<number, number>;
  /** Spot -> gifts to choose from, or goods. They stay the same when the player looks again. */
  gifts: Map<number, number[]>;
  goods: Map<number, { buffCfgID: number; purchased: boolean }[]>;
}

export const progressOf = stateOf((_role: Role) => ({
  runs: new Map<number, Run>(),
  /** The run on the player's screen. */
  current: null as Run | null,
  statuses: new Map<number, number>(),
  completed: new Map<number, number>(),
  hasSeenHelp: false,
}));
export function runOf(role: Role): Run {
  const { current } = progressOf(role);
  need(current);
  return current;
}
export const completedIn = (role: Role, zone: number) => progressOf(role).completed.get(zone) ?? 0;
export function difficultyRow(zone: number, difficulty: number) {
  const row = rows('MistDiffculty').find(({ MistCfgID, Diffculty }) => MistCfgID === zone && Diffculty === difficulty);
  need(row);
  return row;
}
export function isOpen(role: Role, zone: number): boolean {
  const status = progressOf(role).statuses.get(zone) ?? lookup('Mist', zone)?.InitStatus ?? MIST_STATUS_LOCK;
  return status === MIST_STATUS_UNLOCK;
}

/** Draws one of a list, by the luck of each. */
export function draw<T>(list: readonly T[], luckOf: (one: T) => number): T {
  let luck = Math.random() * list.reduce((sum, one) => sum + luckOf(one), 0);
  return list.find(one => (luck -= luckOf(one)) < 0) ?? list[0];
}

// Spots

export const kindOf = ({ mistNodeCfgID }: Spot) => lookup('MistNode', mistNodeCfgID)!;
const at = (run: Run, x: number, y: number) => [...run.spots.values()].some(spot => spot.x === x && spot.y === y);
const freeBeside = (run: Run, { x, y }: Spot) =>
  BESIDE.map(([dx, dy]) => [x + dx, y + dy]).filter(([nx, ny]) => !at(run, nx, ny));

/** Adds a spot beside the given one if there is room, or else beside any other one. */
function add(run: Run, mistNodeCfgID: number, near: Spot): Spot {
  const known = [near, ...[...run.spots.values()].sort(() => Math.random() - 0.5)];
  const [x, y] = draw(known.map(spot => freeBeside(run, spot)).find(free => free.length)!, () => 1);
  const spot = { id: Math.max(...run.spots.keys()) + 1, mistNodeCfgID, x, y, createRound: run.round };
  run.spots.set(spot.id, spot);
  return spot;
}
function discover(run: Run, near: Spot): Spot {
  const kinds = rows('MistNode').filter(({ From }) => From <= run.round);
  return add(run, draw(kinds, ({ Luck }) => Luck).ID, near);
}
const isPlace = (spot: Spot) => ![MIST_NODE_TYPE_EMPTY, MIST_NODE_TYPE_SHOP].includes(kindOf(spot).Type);
const bossIn = (run: Run) => [...run.spots.values()].find(spot => kindOf(spot).IsBoss);

/** A spot that the role may act on now. When the boss has found it, that is the only one. */
export function spotOf(run: Run, id: number, type: number): Spot {
  const spot = run.spots.get(id);
  need(spot && kindOf(spot).Type === type);
  need(!bossIn(run) || kindOf(spot).IsBoss || type === MIST_NODE_TYPE_SHOP);
  return spot;
}

// A run

/** Begins a run. It is the same for everybody: the role's properties and items outside don't count. */
export function setOut(role: Role, zone: number, difficulty: number): Run {
  const camp: Spot = { id: 1, mistNodeCfgID: CAMP, x: 0, y: 0, createRound: 0 };
  const run: Run = {
    role,
    zone,
    difficulty,
    round: 0,
    san: SAN,
    points: POINTS,
    hp: 0,
    learnt: 0,
    spots: new Map([[camp.id, camp]]),
    buffs: new Map(),
    slots: new Map(),
    gifts: new Map(),
    goods: new Map(),
  };
  run.hp = numbersOf(run).get(PROPERTY_MAX_HP)!;
  add(run, MERCHANT, camp);
  for (let i = 0; i < difficultyRow(zone, difficulty).RoundNodeConfigs[0]; i++) discover(run, camp);
  progressOf(role).runs.set(zone, run);
  return run;
}
export const tellRun = (run: Run): Sent<Messages['Mist']> => ({
  mistCfgID: run.zone,
  difficulty: run.difficulty,
  round: run.round,
  san: run.san,
  explorePoint: run.points,
  properties: toPairs(new Map([...numbersOf(run), [PROPERTY_HP, run.hp]])),
  skillSlots: toPairs(run.slots),
  bossNodeID: bossIn(run)?.id ?? 0,
  nodes: [...run.spots.values()],
  buffs: toPairs(run.buffs),
});

export function setHealth(run: Run, hp: number): void {
  run.hp = Math.round(Math.max(1, Math.min(numbersOf(run).get(PROPERTY_MAX_HP)!, hp)));
  run.role.push('NET_PUSH_MIST_ROLE_PROPERTY_UPDATE', { properties: [PROPERTY_HP, run.hp] });
}
export function heal(run: Run, percent: number, plus = 0): void {
  if (percent || plus) setHealth(run, run.hp + (numbersOf(run).get(PROPERTY_MAX_HP)! * percent) / 100 + plus);
}
export function winFight(run: Run, spot: Spot): void {
  run.learnt += kindOf(spot).IsBoss ? LAST_LESSON : LESSON + run.round;
  finish(run, spot);
}
export function loseFight(run: Run): void {
  setHealth(run, numbersOf(run).get(PROPERTY_MAX_HP)! * SPARED);
  loseSan(run, SHAKEN);
}
export function changePoints(run: Run, change: number): void {
  run.points += change;
  run.role.push('NET_PUSH_MIST_EXPLORE_POINT_UPDATE', { explorePoint: run.points });
}

/** Takes sanity. Returns false when that was too much, and the run is over. */
export function spendSan(run: Run, spot: Spot): boolean {
  const cost = Math.max(0, kindOf(spot).SanCost - special(run, MistConst.MIST_SP_SAN_COST_REDUCTION));
  return loseSan(run, cost);
}
function loseSan(run: Run, loss: number): boolean {
  changeSan(run, -loss);
  if (run.san) return true;
  end(run, MIST_END_REASON_SAN_OUT);
  return false;
}
function changeSan(run: Run, change: number): void {
  run.san = Math.max(0, Math.min(SAN, run.san + change));
  run.role.push('NET_PUSH_MIST_SAN_UPDATE', { san: run.san });
}

/** Finishes a spot, and opens the land from there. */
export function finish(run: Run, spot: Spot): void {
  const { IsBoss, Points, Heal, Calm } = kindOf(spot);
  if (IsBoss) return succeed(run);
  const [least, most] = Points;
  if (most) {
    const found = least + Math.floor(Math.random() * (most - least + 1));
    changePoints(run, found + special(run, MistConst.MIST_SP_EXTRA_EXPLORE_POINT));
  }
  heal(run, Heal);
  if (Calm) changeSan(run, Calm);
  nextRound(run, spot);
}

function nextRound(run: Run, done: Spot): void {
  const { role } = run;
  run.round++;
  role.push('NET_PUSH_MIST_NEXT_ROUND', { round: run.round });
  const [creates, deletes]: [Spot[], number[]] = [[], []];
  // The new spot keeps the id of the one that it replaces, so that the clearing in the fog stays.
  const renew = (spot: Spot, mistNodeCfgID: number) => {
    const next = { ...spot, mistNodeCfgID, createRound: run.round };
    run.spots.set(spot.id, next);
    deletes.push(spot.id);
    creates.push(next);
  };
  run.gifts.delete(done.id);
  renew(done, FOOTPRINTS);
  for (const spot of [...run.spots.values()]) {
    const { ID, LastRound } = kindOf(spot);
    if (!LastRound || spot.createRound! + LastRound > run.round) continue;
    run.goods.delete(spot.id);
    if (ID === MERCHANT) renew(spot, MERCHANT);
    else {
      run.spots.delete(spot.id);
      run.gifts.delete(spot.id);
      deletes.push(spot.id);
    }
  }

  const { RoundNodeConfigs } = difficultyRow(run.zone, run.difficulty);
  if (run.round === RoundNodeConfigs.length - 1) {
    creates.push(add(run, rows('MistNode').find(({ IsBoss }) => IsBoss)!.ID, done));
  } else {
    for (let i = 0; i < RoundNodeConfigs[run.round]; i++) creates.push(discover(run, done));
    while ([...run.spots.values()].filter(isPlace).length < 2) creates.push(discover(run, done));
  }
  role.push('NET_PUSH_MIST_NODES_UPDATE', { reason: REASON_MIST_NEXT_ROUND, autoInteractNodeID: 0, creates, deletes });
}

/** Ends a run with success: the role takes the zone's reward home, and the next zone opens. */
function succeed(run: Run): void {
  const { role, zone, difficulty } = run;
  const { completed, statuses } = progressOf(role);
  completed.set(zone, Math.max(difficulty, completedIn(role, zone)));
  takeHome(role, difficultyRow(zone, difficulty).PredictDrop);
  const next = zone + 1;
  if (lookup('Mist', next) && !isOpen(role, next)) {
    statuses.set(next, MIST_STATUS_UNLOCK);
    role.push('NET_PUSH_MIST_STATUS_UPDATE', { mistCfgID: next, status: MIST_STATUS_UNLOCK });
  }
  end(run, MIST_END_REASON_SUCCEED);
}
/** Goods without room in the bag come by mail. */
export function takeHome(role: Role, program: string): void {
  if (!tryToCarryOut(role, program)) sendGoods(role, program);
}
export function end(run: Run, reason: number): void {
  const { role, zone, difficulty, learnt } = run;
  const share = ALONG_THE_WAY * Math.min(1, learnt / WELL_FOUGHT);
  if (reason !== MIST_END_REASON_SUCCEED) takeHome(role, shareOf(difficultyRow(zone, difficulty).PredictDrop, share));
  if (learnt) carryOut(role, `KNOWLEDGE_INC_EXP:1,${learnt}`);
  const progress = progressOf(role);
  progress.runs.delete(zone);
  progress.current = null;
  role.push('NET_PUSH_MIST_END', { reason });
}
