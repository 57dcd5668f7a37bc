import type { Label } from 'engine';
import { pass, until } from 'engine/testing/time';
import { afterEach, expect, it, vi } from 'vitest';
import { Common } from './common/Common';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { InfoMonsterTide } from './info/InfoMonsterTide';
import { G2MonsterTideMgr } from './MonsterTideMgr';
import { G2NetMgr } from './NetMgr';
import { G2RPC } from './RPC';
import { enterGame } from './testing/game';
import { useShippedTables } from './testing/tables';
import { G2ViewMgr } from './ViewMgr';
import type { MonsterTideDialog } from './view/monster_tide/MonsterTideDialog';
import './view/monster_tide/MonsterTideDialog';

const MILL = 107;
const { MONSTER_TIDE_STATUS_WAITTING: WAITING, MONSTER_TIDE_STATUS_RUNNING: RUNNING } = Const;
const tides = () => G2MonsterTideMgr.inst();
const tideAt = (nodeID: number) => tides().lookupMonsterTide(nodeID);

afterEach(() => vi.restoreAllMocks());

it('shows a tide on its way, then here, and closes when it is over', async () => {
  const { server } = await enterGame();
  const later = (seconds: number) => {
    server.world.clockOffset += seconds;
    server.world.passTime();
  };
  const show = vi.spyOn(G2ViewMgr.inst(), 'showDialog');
  tides().showMonsterTideDialog(MILL);
  const dialog = show.mock.calls[0][0] as MonsterTideDialog;
  const shown = () => [dialog.m_viewWait.visible, dialog.m_viewRun.visible];
  expect([tideAt(MILL)!.getStatus(), shown()]).toEqual([WAITING, [true, false]]);

  later(120);
  await until(() => tideAt(MILL)!.getStatus() === RUNNING);
  expect(shown()).toEqual([false, true]);
  expect((dialog.m_viewRun.childByName('lvValue') as Label).text).toBe('1级');

  server.world.clockOffset += 100;
  pass(10_000);
  await until(() => tideAt(MILL)!.consumedAmount);
  later(100);
  await until(() => !tides().hasMonsterTide(MILL));
  expect(dialog.displayedInStage).toBe(false);

  later(1800);
  await until(() => tides().hasMonsterTide(MILL));
  expect(tideAt(MILL)!.getLv()).toBe(2);
});

it('keeps the next tide of a node when the one before it goes', async () => {
  const { server } = await enterGame();
  const heard: unknown[] = [];
  const hear = (tide: InfoMonsterTide, reason: number) => heard.push([tide.getID(), reason, tideAt(MILL)?.getID()]);
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, null, hear);
  const first = tideAt(MILL)!.getID();
  server.push('NET_PUSH_MONSTER_TIDE_CREATE', { monsterTideInfo: { id: 'next', nodeID: MILL, status: WAITING } });
  for (const monsterTideID of [first, first, 'next']) server.push('NET_PUSH_MONSTER_TIDE_TIMEUP', { monsterTideID });
  await until(() => heard.length > 1);
  G2EventMgr.inst().off(G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, null, hear);
  expect(heard).toEqual([
    [first, Const.REASON_MONSTER_TIDE_TIMEUP, 'next'],
    ['next', Const.REASON_MONSTER_TIDE_TIMEUP, undefined],
  ]);
  // The server still counts the first one, but here it is gone; of the other one it has never heard.
  const complete = vi.fn();
  for (const id of [first, 'next']) tides().monsterTideConsumedAmount(id, complete);
  let answered = false;
  G2RPC.inst().rpcGate(G2NetMgr.NET_RPC_HEARTBEAT, null, () => (answered = true));
  await until(() => answered);
  expect(complete).not.toHaveBeenCalled();
});

it('counts down in the time of the server, and stays at 0', () => {
  useShippedTables();
  vi.spyOn(Common, 'getEstimateServerTime').mockReturnValue(1000);
  const left = (status: number, createTime: number, startTime: number) => {
    const tide = new InfoMonsterTide();
    const rest = { id: 't', nodeID: MILL, amount: 0, configID: 1, lv: 1 };
    tide.initFromPb({ ...rest, status, createTime, startTime });
    return tide.getRemainTime();
  };
  const cases = [
    left(WAITING, 990, 0),
    left(WAITING, 500, 0),
    left(RUNNING, 500, 990),
    left(RUNNING, 500, 600),
    left(0, 990, 990),
  ];
  expect(cases).toEqual([110, 0, 230, 0, 0]);
});
