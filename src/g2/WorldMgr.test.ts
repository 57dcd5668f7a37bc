import { Log } from 'g/common/Log';
import { expect, it, vi } from 'vitest';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2RoleMgr } from './RoleMgr';
import { type SomeRows, useShippedTables, useTables } from './testing/tables';
import { G2WorldMgr } from './WorldMgr';

const { ROLE_NODE_STATUS_HIDE: HIDE, ROLE_NODE_STATUS_LOCKED: LOCKED, ROLE_NODE_STATUS_UNLOCKED: OPEN } = Const;
const world = G2WorldMgr.inst();

/** Two ways lead from 11 to 14, equally long; 15 is locked, 21 lies in the next region. */
const TABLES: SomeRows = {
  World: [{ ID: 1, Name: '苍垣' }, { ID: 2 }],
  Region: [
    { ID: 2, WorldId: 1 },
    { ID: 1, WorldId: 1, Name: '北郊' },
    { ID: 9, WorldId: 7 },
  ],
  Node: [
    { ID: 12, Region: 1, NodeGridId: 5 },
    { ID: 11, Region: 1, Name: '加油站', Rad: 12, NodeGridId: 0 },
    ...[13, 14, 15].map(ID => ({ ID, Region: 1 })),
    { ID: 21, Region: 2 },
    { ID: 99, Region: 8 },
  ].map(row => ({ WeatherID: [], WeatherBg: [], ...row })),
  Path: [
    { ID: 1, Node1: 11, Node2: 12, EngCost: 3 },
    { ID: 2, Node1: 13, Node2: 11, EngCost: 2 },
    { ID: 3, Node1: 12, Node2: 14, EngCost: 2 },
    { ID: 4, Node1: 13, Node2: 14, EngCost: 3 },
    { ID: 5, Node1: 14, Node2: 15, EngCost: 1 },
    { ID: 6, Node1: 14, Node2: 21, EngCost: 9 },
    { ID: 7, Node1: 21, Node2: 14, EngCost: 4 }, // of two roads between the same nodes the later one counts
  ],
  NodeGrid: [
    { ID: 5, PosTable: [1, 2, 3, 4] },
    { ID: 6, PosTable: [7, 8] },
  ],
  Game: [{ NodeGridId: 6 }],
};

function install(addr: string, statuses: [node: number, status: number][]) {
  useTables(TABLES, G2DataMgr.inst());
  world.init();
  G2RoleMgr.inst().installMyRolePb({
    addr,
    nodeStatus: { nodeIdList: statuses.map(([id]) => id), nodeStatusList: statuses.map(([, status]) => status) },
  } as Messages['Role']);
  world.initWorldGraphics();
}
const IN_11 = `${Const.POS_TYPE_NODE}:11`;

it('finds the cheapest way over unlocked nodes; of two equal ones that of the node found first', () => {
  install(IN_11, [
    [13, OPEN],
    [11, OPEN],
    [12, OPEN],
    [14, OPEN],
    [21, OPEN],
    [15, LOCKED],
  ]);
  expect(world.worldFindPath(11, 14).path).toEqual([11, 13, 14]);
  const log = vi.spyOn(Log, 'error');
  expect(world.worldFindPath(11, 15)).toMatchObject({ find: false, path: [] });
  expect(log).not.toHaveBeenCalled(); // players ask for such ways by a tap on the map
  expect(world.worldFindPath(11, 11)).toMatchObject({ find: false, path: [11, 11] });

  const costs: [path: number[] | null, cost: number | false][] = [
    [[11, 12, 14, 21], 9],
    [[21, 14, 12, 11], 9],
    [[15, 15], 0], // stays there
    [[11, 14], false],
    [[14, 15], false],
    [[11, 11, 12], false],
    [[11], false],
    [null, false],
  ];
  for (const [path, cost] of costs) {
    expect(world.checkPath(path), String(path)).toEqual({ check: cost !== false, engCost: cost || 0 });
  }

  G2RoleMgr.inst().getMyRoleInfo()!.getRoleNodeStatusInfo().setStatus(15, OPEN);
  world.addUnlockedNode(15);
  expect(world.worldFindPath(15, 21).path).toEqual([15, 14, 21]);
  world.deinit();
  expect(world.checkPath([11, 12]).check).toBe(false);
});

it('shows the regions of which the role knows a place', () => {
  install(IN_11, [
    [11, LOCKED],
    [21, HIDE],
  ]);
  expect(world.getNodeIdArrayByRegionId(1)).toEqual([12, 11, 13, 14, 15]);
  expect([1, 2, 3].map(id => world.getRegionIdArrayByWorldId(id))).toEqual([[2, 1], [], null]);
  expect([1, 2, 3].map(id => world.getVisibleRegionIdArrayByWorldId(id))).toEqual([[1], [], []]);
});

it('knows where the role stands, and where things stand around it', () => {
  install(IN_11, []);
  expect([world.myRegionPos(), world.getRad(), world.getPosTable()]).toEqual([1, 12, [{ x: 7, y: 8 }]]);
  expect(G2WorldMgr.getWorldRegionNodeStr(11)).toBe('苍垣-北郊-加油站');
  install(`${Const.POS_TYPE_NODE}:12`, []);
  expect(world.getPosTable()).toHaveLength(2);
  install(`${Const.POS_TYPE_CAMP}:11.camp.room`, []);
  expect([world.myRegionPos(), world.getRad(), world.getPosTable()]).toEqual([1, 0, null]);
  vi.spyOn(console, 'error').mockReturnValue();
  expect([G2WorldMgr.getWorldRegionNodeStr(99), G2WorldMgr.getWorldRegionNodeStr(1)]).toEqual(['', '']);
});

it('has a way to every place that the client ships', () => {
  useShippedTables();
  const ids = G2DataMgr.inst().getDic('Node').keys;
  const statuses = { nodeIdList: [...ids], nodeStatusList: ids.map(() => OPEN) };
  G2RoleMgr.inst().installMyRolePb({
    addr: `${Const.POS_TYPE_NODE}:${ids[0]}`,
    nodeStatus: statuses,
  } as Messages['Role']);
  world.initWorldGraphics();
  const cutOff = ids.slice(1).filter(id => !world.worldFindPath(ids[0], id).find);
  expect([ids.length > 0, cutOff]).toEqual([true, []]);
});
