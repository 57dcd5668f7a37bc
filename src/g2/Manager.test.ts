import { until } from 'engine/testing/time';
import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { useShippedMessages } from 'g2/testing/tables';
import { beforeEach, expect, it } from 'vitest';
import { PROTO_FILE } from './define/commands';
import { G2EventMgr } from './EventMgr';
import { type AskOptions, Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RPC } from './RPC';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';

const { NET_PUSH_ERROR, NET_PUSH_KILL, NET_PUSH_FCM_TIMEOUT, SOCKETID_GATE } = G2NetMgr;
const hub = G2EventMgr.inst();

class TestMgr extends Manager {
  heard: unknown[] = [];
  init() {
    this.listen(G2EventMgr.EVENT_ID_ITEM_LOCK_UPDATE, this.onLock);
    this.onPush(NET_PUSH_ERROR, this.onError);
    this.onPush(NET_PUSH_FCM_TIMEOUT, this.onTimeout);
  }
  login(options?: AskOptions) {
    this.ask(G2NetMgr.NET_RPC_LOGIN, { gameID: '1' } as never, ({ error }) => this.heard.push(error), options);
  }
  private onLock(itemID: string, lock: boolean) {
    this.heard.push([itemID, lock]);
  }
  private onError(message: { error: number }) {
    this.heard.push(message.error);
  }
  private onTimeout(message: null) {
    this.heard.push(message);
  }
}

let manager: TestMgr;
beforeEach(() => {
  hub.offAll();
  manager = new TestMgr();
  useShippedMessages();
});

function fireAll() {
  const failure = GProtobuf.encode(PROTO_FILE, 'game.NetPack_CommonError_RSP', { error: -5 });
  hub.event(G2EventMgr.EVENT_ID_ITEM_LOCK_UPDATE, ['a7', true]);
  hub.netDataEvent(SOCKETID_GATE, NET_PUSH_ERROR, new Pack(NET_PUSH_ERROR, failure, 0));
  hub.netDataEvent(SOCKETID_GATE, NET_PUSH_FCM_TIMEOUT, new Pack(NET_PUSH_FCM_TIMEOUT, null, 0));
  hub.netDataEvent(SOCKETID_GATE, NET_PUSH_KILL, new Pack(NET_PUSH_KILL, failure, 0));
  hub.netDataEvent('other', NET_PUSH_ERROR, new Pack(NET_PUSH_ERROR, failure, 0));
}

it('hears events and decoded pushes from init to deinit, once each even after a second init', () => {
  manager.deinit();
  manager.init();
  manager.init();
  fireAll();
  expect(manager.heard).toEqual([['a7', true], -5, null]);
  manager.deinit();
  manager.deinit();
  fireAll();
  expect(manager.heard).toHaveLength(3);
});

it('ends a firing at the listener that throws, and goes on working', () => {
  const heard: string[] = [];
  const fail = () => {
    throw new Error('broken view');
  };
  hub.on(G2EventMgr.EVENT_ID_LOGOUT, manager, () => heard.push('first'));
  hub.on(G2EventMgr.EVENT_ID_LOGOUT, manager, fail);
  hub.on(G2EventMgr.EVENT_ID_LOGOUT, manager, () => heard.push('last'));
  expect(() => hub.event(G2EventMgr.EVENT_ID_LOGOUT)).toThrow('broken view');
  hub.off(G2EventMgr.EVENT_ID_LOGOUT, manager, fail);
  hub.event(G2EventMgr.EVENT_ID_LOGOUT);
  expect(heard).toEqual(['first', 'first', 'last']);
});

it('asks the server behind the overlay, shows a refusal and goes on after a success, unless told otherwise', async () => {
  const { trials, told } = await enterGame();
  const isCovered = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_LOADING).children.length > 0;
  const ask = async (options?: AskOptions) => {
    [manager.heard, told.length] = [[], 0];
    manager.login(options);
    const covered = isCovered();
    let answered = false;
    G2RPC.inst().rpcGate(G2NetMgr.NET_RPC_HEARTBEAT, null, () => (answered = true));
    await until(() => answered);
    expect(isCovered()).toBe(false);
    return [covered, told.length, manager.heard];
  };
  expect(await ask()).toEqual([true, 0, [0]]);
  expect(await ask({ overlay: false })).toEqual([false, 0, [0]]);
  trials.set('NET_RPC_LOGIN', { error: -20004 });
  expect(await ask()).toEqual([true, 1, []]);
  expect(await ask({ always: true })).toEqual([true, 1, [-20004]]);
  expect(await ask({ silent: true })).toEqual([true, 0, [-20004]]);
});
