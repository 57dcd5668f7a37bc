import { readFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { host, loop } from 'engine';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { fillShell } from 'g/shell';
import type { NetCloseDialog } from 'g2/view/common/NetCloseDialog';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type WebSocket, WebSocketServer } from 'ws';
import { G2CacheMgr } from './CacheMgr';
import { G2Config } from './Config';
import { G2DataMgr } from './DataMgr';
import { PROTO_FILE } from './define/commands';
import { Event } from './Event';
import { G2EventMgr } from './EventMgr';
import { G2NetMgr } from './NetMgr';
import { Protocol } from './Protocol';
import { G2RPC } from './RPC';
import 'g2/view/common/NetCloseDialog';

const { NET_RPC_HEARTBEAT, NET_RPC_GIFTCODE_CONSUME, NET_PUSH_TIME, SOCKETID_GATE } = G2NetMgr;
const net = G2NetMgr.inst();
const protocol = new Protocol();
const schema = readFileSync('public/proto/game.proto', 'utf8');

/** A game server that answers only when told to. */
let server: WebSocketServer;
let clients: WebSocket[];
let frames: Pack[];
/** The notice on the player's screen. */
let notice: NetCloseDialog | null;
let overlays: number;
let tips: string[];
let errors: string[];
let opened: number;
let now = 0;

beforeEach(async () => {
  vi.spyOn(host, 'now').mockImplementation(() => now);
  vi.spyOn(ClientInfo, 'send').mockImplementation(() => {});
  [clients, frames, tips, errors, notice, overlays, opened] = [[], [], [], [], null, 0, 0];
  server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  server.on('connection', client => {
    clients.push(client);
    client.on('message', data => frames.push(protocol.unmarshal(data as Buffer).pack!));
  });
  await new Promise(resolve => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  host.onError = message => errors.push(message);
  GProtobuf.addSchema(PROTO_FILE, schema);
  fillShell({
    tip: text => tips.push(text),
    showLoading: () => void overlays++,
    hideLoading: () => void overlays--,
    clearLoading: () => void (overlays = 0),
    addToSystemLayer: view => void (notice = view as NetCloseDialog),
    selectedGame: () => ({ host: `ws://127.0.0.1:${port}` }),
    logout: () => {
      net.closeGateway();
      G2RPC.inst().deinit();
    },
  });
  G2EventMgr.inst().on(Event.EVENT_SOCKET_OPEN, server, () => {
    opened++;
    G2RPC.inst().init();
  });
});

afterEach(() => {
  if (notice && !notice.destroyed) confirm();
  net.closeGateway();
  G2EventMgr.inst().offAll();
  host.onError = null;
  for (const client of clients) client.terminate();
  server.close();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const until = (condition: () => unknown) =>
  vi.waitFor(() => expect(condition()).toBeTruthy(), { interval: 1, timeout: 60_000 });

async function login() {
  const before = opened;
  net.init();
  net.connectGateway();
  await until(() => opened > before);
}

/** The player sets the phone's clock. */
const setClock = (hours: number) => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + hours * 3_600_000 });

/** Time goes by, a second at a time, as the frame loop would have it. */
function pass(seconds: number) {
  for (; seconds > 0; seconds--) {
    now += 1000;
    loop.frame(loop.now + 1000);
  }
}

function confirm() {
  notice!.ui_confirmBtn.event('click');
}

function ask(callback = vi.fn()) {
  G2RPC.inst().rpcGate(NET_RPC_GIFTCODE_CONSUME, { code: 'dusk' }, callback);
  return callback;
}

const body = (record: object) => GProtobuf.encode(PROTO_FILE, 'game.NetPack_GiftcodeConsume_RSP', record);

function send(command: number, content: Uint8Array | null, sequence = 0) {
  clients.at(-1)!.send(protocol.marshal(new Pack(command, content, sequence))!);
}

/** Proves that the session works: a request goes out, its reply comes in. */
async function canGoOn() {
  const before = frames.length;
  const callback = ask();
  await until(() => frames.length > before);
  send(NET_RPC_GIFTCODE_CONSUME, body({ error: 0, sendMode: 2 }), frames.at(-1)!.getSeqNum());
  await until(() => callback.mock.calls.length);
  expect(callback.mock.calls[0].slice(0, 3)).toEqual([NET_RPC_GIFTCODE_CONSUME, { error: 0, sendMode: 2 }, null]);
}

describe('requests', () => {
  it('reach their own callbacks, whatever the order of the replies', async () => {
    await login();
    const [first, second] = [ask(), ask()];
    await until(() => frames.length === 2);
    const [a, b] = frames.map(frame => frame.getSeqNum());
    expect(b).toBe(a + 1);
    expect(GProtobuf.decode(PROTO_FILE, 'game.NetPack_GiftcodeConsume_REQ', frames[0].getBody())).toEqual({
      code: 'dusk',
    });
    send(NET_RPC_GIFTCODE_CONSUME, body({ error: -7 }), b);
    await until(() => second.mock.calls.length);
    expect(first).not.toHaveBeenCalled();
    send(NET_RPC_GIFTCODE_CONSUME, body({ error: 0 }), a);
    await until(() => first.mock.calls.length);
    expect([first, second].map(callback => callback.mock.calls[0][1].error)).toEqual([0, -7]);
    pass(10);
    expect(notice).toBeNull();
  });

  it('end the session when one waits too long; the late reply reaches nobody', async () => {
    await login();
    const callback = ask();
    await until(() => frames.length);
    setClock(1);
    pass(4);
    expect(notice).toBeNull();
    pass(1);
    expect(notice).not.toBeNull();
    send(NET_RPC_GIFTCODE_CONSUME, body({ error: 0 }), frames[0].getSeqNum());
    await until(() => clients[0].readyState === clients[0].CLOSED);
    expect(callback).not.toHaveBeenCalled();
    confirm();
    await login();
    await canGoOn();
    // The number goes on, or a late reply of the old session could answer a request of the new one.
    expect(frames[1].getSeqNum()).toBe(frames[0].getSeqNum() + 1);
  });

  it('are answered also when what follows the answer fails', async () => {
    await login();
    ask(
      vi.fn(() => {
        throw new Error('broken view');
      }),
    );
    await until(() => frames.length);
    send(NET_RPC_GIFTCODE_CONSUME, body({ error: 0 }), frames[0].getSeqNum());
    await until(() => errors.length);
    pass(10);
    await canGoOn();
  });

  it('get nothing from a body that no message describes, and it is reported', async () => {
    await login();
    const complete = vi.fn();
    net.sendHeartbeatToGate(complete);
    await until(() => frames.length);
    send(NET_RPC_HEARTBEAT, new Uint8Array(3), frames[0].getSeqNum());
    await until(() => complete.mock.calls.length);
    expect(vi.mocked(ClientInfo.send).mock.calls).toEqual([
      [`错误:bodyBuffer非空但rspCls为空,netCmd:${NET_RPC_HEARTBEAT} bodyBuffer.byteLength:3 角色ID:???`],
    ]);
  });
});

it('ignores what the old connection reports after a new login', async () => {
  await login();
  ask();
  // Half dead: it takes no more frames, not even the one that says goodbye.
  clients[0].pause();
  pass(5);
  confirm();
  notice = null;
  await login();
  clients[0].resume();
  await until(() => clients[0].readyState === clients[0].CLOSED);
  await canGoOn();
  pass(60);
  await until(() => frames.at(-1)!.getCmd() === NET_RPC_HEARTBEAT);
  expect(notice).toBeNull();
});

it('gives up a connection that opens when nobody waits for it any more', async () => {
  net.init();
  net.connectGateway();
  net.closeGateway();
  await until(() => clients[0]?.readyState === clients[0].CLOSED);
  expect([opened, notice]).toEqual([0, null]);
  await login();
  await canGoOn();
});

it('connects once, however often it is told to', async () => {
  net.init();
  net.connectGateway();
  await login();
  net.connectGateway();
  await canGoOn();
  expect([clients.length, opened, notice]).toEqual([1, 1, null]);
});

it('tells that the connection is lost, once, and lets the player log in again', async () => {
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED, true);
  await login();
  clients[0].terminate();
  await until(() => notice);
  const first = notice;
  net.onGateDisconnect();
  expect(notice).toBe(first);
  confirm();
  expect(G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_AUTO_LOGIN_CLOSED)).toBeNull();
  await login();
  await canGoOn();
});

it.each(['ws://127.0.0.1:1', ''])('tells the same when no server answers at %j', async address => {
  fillShell({ selectedGame: () => ({ host: address }) });
  net.init();
  net.connectGateway();
  await until(() => notice);
});

it('bears frames that are cut short, unknown or broken', async () => {
  await login();
  const onTime = vi.fn((pack: Pack) => GProtobuf.decode(PROTO_FILE, 'game.NetPack_Time_PUSH', pack.getBody()));
  G2EventMgr.inst().onNetDataEvent(SOCKETID_GATE, NET_PUSH_TIME, null, onTime);
  const broken = new Uint8Array([0x08]);
  clients[0].send(new Uint8Array(11));
  send(4_000_000_000, broken);
  send(NET_PUSH_TIME, broken);
  send(NET_PUSH_TIME, new Uint8Array([0x08, 5]));
  await until(() => onTime.mock.calls.length === 2);
  expect(onTime.mock.results[1].value).toEqual({ hour: 5 });
  expect(errors).toHaveLength(1);
  await canGoOn();
  // A reply that can't be read never reaches its callback, so the request grows old and ends the session.
  const callback = ask();
  await until(() => frames.length === 2);
  send(NET_RPC_GIFTCODE_CONSUME, broken, frames[1].getSeqNum());
  await until(() => errors.length === 2);
  pass(5);
  expect(callback).not.toHaveBeenCalled();
  expect(notice).not.toBeNull();
});

describe('back in the foreground', () => {
  it('goes on when the server answers the probe', async () => {
    await login();
    net.onResume();
    net.onResume();
    expect(overlays).toBe(1);
    await until(() => frames.length);
    send(NET_RPC_HEARTBEAT, null, frames[0].getSeqNum());
    await until(() => overlays === 0);
    pass(10);
    expect([frames.length, notice]).toEqual([1, null]);
  });

  it('tells that the connection is lost when the probe stays without an answer', async () => {
    await login();
    net.onResume();
    pass(4);
    expect([overlays, notice]).toEqual([1, null]);
    pass(2);
    expect(overlays).toBe(0);
    expect(notice).not.toBeNull();
    confirm();
    await login();
    await canGoOn();
  });

  it('hears the answers that came while it slept before it counts who waits too long', async () => {
    await login();
    const callback = ask();
    await until(() => frames.length);
    pass(1);
    now += 60_000;
    loop.frame(loop.now + 60_000);
    expect(notice).toBeNull();
    send(NET_RPC_GIFTCODE_CONSUME, body({ error: 0 }), frames[0].getSeqNum());
    await until(() => callback.mock.calls.length);
    pass(1);
    await canGoOn();
  });

  it('takes the overlay off when the connection breaks meanwhile', async () => {
    await login();
    net.onResume();
    clients[0].terminate();
    await until(() => notice);
    expect(overlays).toBe(0);
    net.onResume();
    expect(overlays).toBe(0);
  });
});

it('sends a heartbeat every 60 seconds, none when switched off', async () => {
  await login();
  setClock(-1);
  pass(59);
  expect(frames).toHaveLength(0);
  pass(1);
  await until(() => frames.length);
  expect(frames[0]).toMatchObject({ m_cmd: NET_RPC_HEARTBEAT, m_bodySize: 0 });
  send(NET_RPC_HEARTBEAT, null, frames[0].getSeqNum());
  await canGoOn();
  vi.spyOn(G2Config, 'CONFIG_NET_HEARTBEAT_INTERVAL', 'get').mockReturnValue(0);
  pass(120);
  await canGoOn();
  expect(frames.map(frame => frame.getCmd())).toEqual([
    NET_RPC_HEARTBEAT,
    NET_RPC_GIFTCODE_CONSUME,
    NET_RPC_GIFTCODE_CONSUME,
  ]);
});

describe('results', () => {
  const rows: Record<number, { ShowMethod: number }> = { 20001: { ShowMethod: 1 }, 20002: { ShowMethod: 2 } };

  it.each([
    ['nothing', null, false, []],
    ['success', 0, false, []],
    ['no result field', {}, false, []],
    ['`error` before `errorCode`', { error: 0, errorCode: -5 }, false, []],
    ['`errorCode` alone', { errorCode: -20001 }, true, ['tip:text-20001']],
    ['a bare code', -20001, true, ['tip:text-20001']],
    ['a code whose row says dialog', { error: -20002, errorMethod: 1 }, true, ['错误:text-20002:确定']],
    ['a code without a row', { error: -3, errorMethod: 2 }, true, ['错误:text-3:确定']],
    ['an own text', { error: -20002, errorMsg: 'own' }, true, ['tip:own']],
    ['an own text and method', { error: -20001, errorMsg: 'own', errorMethod: 2 }, true, ['错误:own:确定']],
  ])('show %s', (_, msg, failed, shown) => {
    const seen: string[] = [];
    vi.spyOn(G2DataMgr.inst(), 'lookupErrorCode').mockImplementation(code => (rows[code] ?? null) as any);
    vi.spyOn(G2DataMgr.inst(), 'errorMsg').mockImplementation(code => `text${code}`);
    fillShell({
      tip: text => seen.push(`tip:${text}`),
      showInfoDialog: (...parts) => seen.push(parts.join(':')),
    });
    expect(G2NetMgr.detectError(msg)).toBe(failed);
    expect(seen).toEqual(shown);
  });
});
