import {
  BATTLE_ACTION_ATTACK,
  BATTLE_ACTION_MOVE,
  BATTLE_ACTION_SET_AUTO,
  BATTLE_ACTION_SKILL,
  BATTLE_DIRECTION_BACKWARD,
  BATTLE_DIRECTION_FORWARD,
  GENDER_MALE,
  getItemCfgIDBase,
  PROPERTY_HP,
} from 'g2/define/constants';
import { expect, it, vi } from 'vitest';
import { AREAS } from './areas';
import { itemsOf } from './areas/bag';
import { fightMonsters } from './areas/battle';
import { foeToMeet, guide, lead } from './areas/guide';
import { giveQuest, quests } from './areas/quests';
import type { Action } from './battle/Fighter';
import { build } from './camp/building';
import { homeOf, roomOf } from './camp/camps';
import type { CommandName, Requests, Session } from './gateway';
import { carryOut } from './programs';
import { Role } from './role';
import { rows } from './tables';
import { World } from './world';

const [RIFLE, AXE, WORK_TABLE, BANDAGE] = [10001, 10018, 40, 103];
const SMITH = 4;
const WALKER = 1;
/** The steps of the guide for the first fight. */
const FIRST_FIGHT = [
  { type: BATTLE_ACTION_MOVE, direction: BATTLE_DIRECTION_FORWARD },
  { type: BATTLE_ACTION_MOVE, direction: BATTLE_DIRECTION_FORWARD },
  { type: BATTLE_ACTION_SKILL, slot: 1 },
  { type: BATTLE_ACTION_MOVE, direction: BATTLE_DIRECTION_BACKWARD },
  { type: BATTLE_ACTION_ATTACK },
  { type: BATTLE_ACTION_SET_AUTO, autoKey: 'attack', open: true },
];
const ONLY_TAPS = [...FIRST_FIGHT.slice(0, -1), { type: BATTLE_ACTION_ATTACK }, { type: BATTLE_ACTION_ATTACK }];

/** Follows the guide with five seconds for each hint. Returns the health that this has cost. */
function fightSlowly(role: Role, actions: typeof FIRST_FIGHT): number {
  vi.useFakeTimers();
  const fight = fightMonsters(role, WALKER, { prepareSeconds: 0 });
  for (const action of actions) {
    vi.advanceTimersByTime(5000);
    fight.act(fight.fighters[0], action as Action);
  }
  const before = role.properties.get(PROPERTY_HP)!;
  vi.advanceTimersByTime(600_000);
  vi.useRealTimers();
  return before - role.properties.get(PROPERTY_HP)!;
}

/** A role that the guides lead, and what it can do. */
function newcomer() {
  const role = new Role(new World(AREAS), '阿梨', GENDER_MALE, [], 1);
  const requests: Requests = Object.assign({}, ...AREAS.map(area => area.requests));
  const settle = () => {
    for (const area of AREAS) area.settle?.(role);
  };
  const ask = (name: CommandName, request: object = {}) => {
    const answer = requests[name] as (session: Session, request: object) => unknown;
    answer({ role, world: role.world } as Session, request);
    settle();
  };
  const finished = () => guide.roleInfo!(role).guide;
  const held = (kind: number) => itemsOf(role).find(({ configId }) => getItemCfgIDBase(configId) === kind)!.id;
  const get = (kind: number) => carryOut(role, `BAG_UPDATE:${kind},1`);
  expect(finished()).toBe(17);
  lead(role);
  return { role, settle, ask, finished, held, get };
}

it('finds out from what a role does which guide is finished', () => {
  const { role, settle, ask, finished, held, get } = newcomer();
  const goTo = (node: number) => {
    role.addr = `1:${node}`;
    settle();
  };
  expect([finished(), foeToMeet(role)]).toEqual([0, null]);
  const road: [guide: number, deed: () => void][] = [
    [0, () => ask('NETCMD_HOME_BACK_REQ')],
    [2, () => ask('NET_RPC_QUEST_ACCEPT', { questCfgID: 14 })],
    [2, () => build(roomOf(role), WORK_TABLE)],
    [3, settle],
    [3, () => get(RIFLE)],
    [5, settle],
    [5, () => carryOut(role, `BAG_UPDATE:${RIFLE},-1`)],
    [3, settle],
    [3, () => get(RIFLE)],
    [5, settle],
    [6, () => ask('NET_RPC_EQUIP_PUTON', { itemID: held(RIFLE) })],
    [8, () => ask('NET_RPC_SKILL_EQUIP', { slotId: 3, skillId: BANDAGE })],
    [9, () => ask('NET_RPC_CAMP_EXIT')],
    [10, () => ask('NET_RPC_QUEST_COMMIT', { questCfgID: 14 })],
    [10, () => foeToMeet(role)],
    [11, settle],
    [11, () => expect(fightSlowly(role, [])).toBe(0)],
    [11, () => expect(fightSlowly(role, ONLY_TAPS)).toBe(0)],
    [12, () => expect(fightSlowly(role, FIRST_FIGHT)).toBeLessThan(100)],
    [13, () => ask('NET_RPC_QUEST_COMMIT', { questCfgID: 1 })],
    [14, () => ask('NET_RPC_QUEST_ACCEPT', { questCfgID: 2 })],
    [15, () => goTo(201)],
    [15, () => get(AXE)],
    [16, () => ask('NET_RPC_EQUIP_MODIFY', { itemID: held(AXE), npcID: SMITH })],
    [16, () => goTo(9)],
    [17, () => ask('NET_RPC_CAMP_MOVE', { campID: homeOf(role).camp.id, nodeID: 9 })],
  ];
  for (const [number, deed] of road) {
    deed();
    expect([finished(), String(deed)]).toEqual([number, String(deed)]);
  }
});

it('goes on also for who has no table, no third skill, and meets another first foe', () => {
  const { role, ask, finished, held, get } = newcomer();
  get(RIFLE);
  ask('NET_RPC_EQUIP_PUTON', { itemID: held(RIFLE) });
  ask('NET_RPC_QUEST_ACCEPT', { questCfgID: 14 });
  expect(finished()).toBe(6);
  ask('NET_RPC_QUEST_COMMIT', { questCfgID: 14 });
  expect(finished()).toBe(10);
  fightSlowly(role, FIRST_FIGHT);
  expect(finished()).toBe(12);
});

it('gives the cloth for a first jacket to who has the table to make it at', () => {
  const role = new Role(new World(AREAS), '阿梨', GENDER_MALE, [], 1);
  const [session, JACKET] = [{ role, world: role.world } as Session, 15];
  giveQuest(role, JACKET);
  const handIn = () => {
    guide.settle!(role);
    quests.requests!.NET_RPC_QUEST_COMMIT!(session, { questCfgID: JACKET });
  };
  const table = build(homeOf(role).camp.rooms[0], WORK_TABLE);
  expect(handIn).toThrow();
  table.lv = 2;
  handIn();
  carryOut(role, rows('MakeRecipe').find(({ ItemID }) => ItemID === 10501)!.Cost);
});
