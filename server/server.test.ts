/*
 * Starts the servers before each test and talks to them as a client would, by HTTP to the account
 * hosts and by WebSocket to the game. `post` sends one request, `connect` opens a bare connection
 * whose frames queue up until `next` takes them, and `play` goes on from there into the game.
 * Frames come out strictly in the order of their arrival, so a test has to take each earlier
 * answer or push before the one it is about. Some tests also reach into `servers.world` to change
 * a role or let time pass without waiting for it.
 */
import { COMMANDS } from 'g2/define/commands';
import {
  ACCOUNT_LOGIN_TYPE_GUEST,
  ACCOUNT_LOGIN_TYPE_MOBILE,
  ACCOUNT_VALID_CODE_USAGE_REG_MOBILE,
  PROPERTY_ENG,
  PROPERTY_HP,
} from 'g2/define/constants';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { codesOf } from './areas/account';
import { goHome } from './areas/camps';
import { die } from './areas/death';
import { knowledgeOf } from './areas/knowledge';
import { lieDown } from './areas/stays';
import { weatherAt } from './areas/timeWeather';
import { build } from './camp/building';
import { roomOf } from './camp/camps';
import type { CommandName } from './gateway';
import { type Servers, startServers } from './index';
import { carryOut } from './programs';
import { rows, wordsOf } from './tables';
import type { Trial } from './trials';
import { packFrame, Schema, unpackFrame } from './wire';
import { needRow } from './world';

let servers: Servers;
beforeEach(async () => {
  servers = await startServers();
});
afterEach(() => servers.stop());

/**
 * Path and host are simply joined, so the host has to end with a slash. The HTTP status isn't
 * looked at: refusals show in `errorCode`, and only a broken connection or a body that isn't JSON
 * rejects.
 */
async function post(path: string, body?: object, host = servers.settings.CONFIG_ACCOUNT_URL) {
  const response = await fetch(host + path, { method: 'POST', body: body && JSON.stringify(body) });
  return response.json();
}

const schema = new Schema();
/** Furniture for training, which needs some knowledge. */
const MACHINES = 100;

/** A client of the game server that only knows the frames and messages. */
async function connect() {
  const socket = new WebSocket(`ws://${servers.world.gameAddress}/`);
  const frames: { command: number; sequence: number; size: number; message: any }[] = [];
  const waiting: (() => void)[] = [];
  let closed = false;
  socket.on('message', data => {
    const { command, sequence, body } = unpackFrame(data as Buffer);
    // A row of `COMMANDS` holds the id, the message that the client sends and the one that it
    // receives. An id without a row throws here.
    const [, , name] = Object.values(COMMANDS).find(([id]) => id === command)!;
    frames.push({
      command,
      sequence,
      size: body.length,
      message: name && body.length ? schema.decode(name, body) : null,
    });
    // `splice(0)` empties the list before anyone is woken, so that each waiter is called once and
    // can queue up again.
    for (const go of waiting.splice(0)) go();
  });
  // Without this, a `next` that is already waiting would hang when the server hangs up.
  socket.on('close', () => {
    closed = true;
    for (const go of waiting.splice(0)) go();
  });
  await new Promise(resolve => socket.on('open', resolve));
  return {
    socket,
    // Without a message, or for a command that has none, the frame goes out with an empty body, as
    // with the heartbeat.
    send(name: CommandName, sequence: number, message?: object) {
      const [command, sent] = COMMANDS[name];
      socket.send(
        packFrame({ command, sequence, body: message && sent ? schema.encode(sent, message) : new Uint8Array() }),
      );
    },
    /** The next frame, or null when the connection ended first. */
    async next() {
      // A loop, because one frame wakes all who wait and only the first of them gets it. Frames
      // that came before the end of the connection are still handed out; null follows after the
      // last one.
      while (!frames.length && !closed) await new Promise<void>(resolve => waiting.push(resolve));
      return frames.shift() ?? null;
    },
  };
}

/** Enters the game with the role that the servers give to an unknown player. */
async function play() {
  const client = await connect();
  // No token is sent and no such account was registered here. The id is the same in each call, so
  // playing twice in a test leads to the same role.
  client.send('NET_RPC_LOGIN', 1, { accountInfo: { id: 'from an earlier run' }, gameID: '1' });
  const [role] = (await client.next())?.message.roles ?? [];
  client.send('NET_RPC_ENTER_GAME', 2, { id: role.id });
  return { client, role, entered: (await client.next())?.message };
}

test('lets a role play on in one place only', async () => {
  const { client } = await play();
  const { entered } = await play();
  expect((await client.next())?.command).toBe(COMMANDS.NET_PUSH_KILL[0]);
  // The entries are evaluated in order: waiting for the end of the first connection comes before
  // the players are counted.
  expect([await client.next(), entered.error, servers.world.players.length]).toEqual([null, 0, 1]);
});

test('registers a number, logs in with it, and asks for the password', async () => {
  const mobile = '13800000000';
  expect(await post('send_valid_code', { mobile, usage: ACCOUNT_VALID_CODE_USAGE_REG_MOBILE })).toEqual({
    errorCode: 0,
  });
  // The answer doesn't contain the code, so it is read from the server's own memory.
  const { code } = codesOf(servers.world).get(mobile)!;
  const device = { channel: 'g2', deviceID: null };
  const registration = { device, mobile, password: 'secret1', tag: '' };
  // A wrong code is refused but doesn't use up the right one, which still works in the next
  // request.
  expect((await post('reg_mobile_account', { ...registration, validCode: '1' })).errorCode).toBe(-90305);
  const { accountInfo } = await post('reg_mobile_account', { ...registration, validCode: code });
  expect(accountInfo).toMatchObject({ mobile, password: 'secret1', channel: 'g2', deviceID: '' });

  const login = (password: string) =>
    post('login', { loginReq: { loginType: ACCOUNT_LOGIN_TYPE_MOBILE, mobile, password }, unregBlock: true, device });
  expect((await login('wrong')).errorCode).toBe(-90001);
  expect(await login('secret1')).toMatchObject({ errorCode: 0, accountInfo: { id: accountInfo.id }, isNew: false });
});

test('sends a code to a text alone, and shows its own page whatever was sent', async () => {
  // The number is sent as a number here, not as a text, and that alone leads to the refusal.
  const request = { mobile: 13800000000, usage: ACCOUNT_VALID_CODE_USAGE_REG_MOBILE };
  expect((await post('send_valid_code', request)).errorCode).toBe(-20001);
  expect((await fetch(servers.controlUrl)).status).toBe(200);
});

test('takes a remembered account at its word after a restart', async () => {
  // This number was never registered with these servers. The login succeeds all the same, isn't
  // called new, and yields the same id the second time.
  const loginReq = { loginType: ACCOUNT_LOGIN_TYPE_MOBILE, mobile: '13900000000', password: 'secret1' };
  const first = await post('login', { loginReq, device: {} });
  expect(first).toMatchObject({ errorCode: 0, isNew: false, accountInfo: { mobile: '13900000000' } });
  expect((await post('login', { loginReq, device: {} })).accountInfo.id).toBe(first.accountInfo.id);
});

test('lets a page from elsewhere post JSON', async () => {
  // Browsers send this request ahead of a post with JSON from another origin, and go on only if
  // the answer allows the header `content-type`.
  const response = await fetch(`${servers.settings.CONFIG_ACCOUNT_URL}s`, { method: 'OPTIONS' });
  expect(response.status).toBe(204);
  expect(response.headers.get('access-control-allow-origin')).toBe('*');
  expect(response.headers.get('access-control-allow-headers')).toContain('content-type');
});

test('logs in, creates a role, enters the game with it and stands in a node', async () => {
  const { accountInfo } = await post('reg_guest_account', { device: {}, tag: '' });
  const loginReq = { loginType: ACCOUNT_LOGIN_TYPE_GUEST, accountID: accountInfo.id };
  const client = await connect();
  // The second login starts only when the first is answered, so the order of the tokens is
  // certain. Logging in again makes the earlier token invalid.
  const tokens = [await post('login', { loginReq, device: {} }), await post('login', { loginReq, device: {} })];
  for (const { loginToken } of tokens) client.send('NET_RPC_LOGIN', 1, { accountInfo, loginToken, gameID: '1' });
  expect((await client.next())?.message.error).toBe(-100608); // the later one counts
  expect(await client.next()).toMatchObject({
    command: COMMANDS.NET_RPC_LOGIN[0],
    sequence: 1,
    message: { error: 0, roles: [] },
  });

  const wanted = { name: '阿苍', gender: 1, nielian: [1, 101], backgroundId: 1, gameID: '1' };
  // This older kind of request has an answer with a command of its own and sequence 0, whereas
  // `NET_RPC_...` answers repeat the command and sequence of the request.
  client.send('CREATE_ROLE_REQ', 0, wanted);
  const created = await client.next();
  expect(created).toMatchObject({ command: COMMANDS.CREATE_ROLE_RSP[0], sequence: 0, message: { error: 0 } });
  client.send('CREATE_ROLE_REQ', 0, wanted);
  expect((await client.next())?.message.error).toBe(-20004);

  client.send('NET_RPC_ENTER_GAME', 2, { id: created?.message.id });
  const entered = await client.next();
  expect(entered).toMatchObject({
    sequence: 2,
    message: { error: 0, gameData: { roleInfo: { name: '阿苍', relations: [] } } },
  });

  client.send('NETCMD_NODE_LOAD_REQ', 0, {});
  // An address has the form type:node, as `addressOfNode` makes it, so the part after the colon is
  // the node's id.
  const node = Number(entered?.message.gameData.roleInfo.addr.split(':')[1]);
  expect(await client.next()).toMatchObject({ sequence: 0, message: { error: 0, node: { nodeID: node } } });

  client.send('NET_RPC_HEARTBEAT', 3);
  expect(await client.next()).toMatchObject({ command: COMMANDS.NET_RPC_HEARTBEAT[0], sequence: 3, size: 0 });
});

test('gives a forgotten player a role to go on with', async () => {
  const { role, entered } = await play();
  expect(entered).toMatchObject({ error: 0, gameData: { roleInfo: { id: role.id } } });
});

test('keeps one real name for each account and person', async () => {
  const { CONFIG_SMRZ_HOST: host } = servers.settings;
  const person = { identity: 'encoded', realName: '林远' };
  expect(await post('get', { accountID: 'a' }, host)).toEqual({ errorCode: 0, smrzInfo: null });
  expect(await post('reg', { accountID: 'a', ...person }, host)).toMatchObject({ errorCode: 0, smrzInfo: person });
  // The same person under a second account is refused, and the first account keeps the entry.
  expect((await post('reg', { accountID: 'b', ...person }, host)).errorCode).toBe(-100001);
  expect(await post('get', { accountID: 'a' }, host)).toMatchObject({ smrzInfo: person });
});

test('trials: pushes in another order, refuses what comes twice, answers without a result', async () => {
  const { client, entered } = await play();
  // Sets the trial, splits one item off a stack, and takes exactly two frames as [sequence,
  // error]. Usually these are a push, with sequence 0 and no error field, and the answer to
  // request 5.
  const split = async (trial: Trial) => {
    servers.trials.set('NET_RPC_BAG_SPLIT_ITEM', trial);
    const stack = entered.gameData.roleInfo.items.find(({ count }: { count: number }) => count > 9);
    client.send('NET_RPC_BAG_SPLIT_ITEM', 5, { itemID: stack.id, splitCount: 1 });
    return [await client.next(), await client.next()].map(frame => [frame?.sequence, frame?.message?.error]);
  };
  const [push, answer] = [
    [0, undefined],
    [5, 0],
  ];
  expect(await split({ late: 20 })).toEqual([push, answer]);
  expect(await split({ first: true })).toEqual([answer, push]);
  expect(await split({ bare: true })).toEqual([push, [5, undefined]]);
  expect(await split({ once: -5 })).toEqual([push, answer]);
  // The second split with `once` is refused and brings no push, so only one frame would come and
  // `split` would wait forever. The heartbeat supplies the other, 20 ms later so that the refusal
  // is first. Setting the trial again doesn't make the servers forget the earlier request.
  setTimeout(() => client.send('NET_RPC_HEARTBEAT', 6), 20);
  expect(await split({ once: -5 })).toEqual([
    [5, -5],
    [6, undefined],
  ]);
});

test('trials: refuses, answers late or in part, stays silent, hangs up', async () => {
  const { trials } = servers;
  const client = await connect();
  const login = (sequence: number) => client.send('NET_RPC_LOGIN', sequence, { accountInfo: { id: 'a' }, gameID: '1' });

  trials.set('NET_RPC_LOGIN', { error: -5, times: 1 });
  login(1);
  expect((await client.next())?.message.error).toBe(-5);

  // Request 2 is never answered, and the heartbeat's answer waits for 50 ms. So login 4, sent
  // last, is answered first, and then comes 3.
  trials.set('NET_RPC_LOGIN', { silent: true, times: 1 });
  login(2);
  trials.set('NET_RPC_HEARTBEAT', { delay: 50 });
  client.send('NET_RPC_HEARTBEAT', 3);
  login(4);
  expect((await client.next())?.sequence).toBe(4);
  expect((await client.next())?.sequence).toBe(3);

  trials.set('account/s', { change: reply => (reply.accountServerInfo.serverStatus = 0), times: 1 });
  expect((await post('s')).accountServerInfo.serverStatus).toBe(0);

  trials.set('account/s', { cut: 5 });
  // Read as text, since the first five characters of the reply are no longer whole JSON and `post`
  // would reject.
  const reply = await fetch(`${servers.settings.CONFIG_ACCOUNT_URL}s`, { method: 'POST' });
  expect(await reply.text()).toHaveLength(5);

  // The star stands for every request, so it ends both the game connection and the HTTP one.
  trials.set('*', { drop: true });
  login(5);
  expect(await client.next()).toBeNull();
  await expect(post('s')).rejects.toThrow();
});

test('hangs up on who sends no frame, or too large a one, and goes on with the others', async () => {
  const other = await connect();
  // 3 bytes are too few for a frame, and 1,048,577 are one more than 2^20. The other client is
  // connected beforehand, to show that its connection outlives both.
  for (const size of [3, (1 << 20) + 1]) {
    const broken = await connect();
    broken.socket.send(Buffer.alloc(size));
    expect(await broken.next()).toBeNull();
  }
  other.send('NET_RPC_HEARTBEAT', 1);
  expect((await other.next())?.sequence).toBe(1);
});

test('one account host goes down while the other answers, and comes back', async () => {
  const [first] = servers.accountHosts;
  const other = servers.settings.FALLBACK_HOSTS.split('|')[0];
  await first.stop();
  await expect(post('s')).rejects.toThrow();
  expect((await post('s', {}, other)).errorCode).toBe(0);
  await first.start();
  expect((await post('s')).errorCode).toBe(0);
});

test('finds who comes back in the same bed, with what the sleep has done so far', async () => {
  const { role } = await play();
  // `play` returns only the role's message. Changes need the `Role` object itself, which the world
  // keeps after the player has gone.
  const sleeper = [...servers.world.roles].find(({ id }) => id === role.id)!;
  goHome(sleeper);
  const bed = build(roomOf(sleeper), 10);
  const since = lieDown(sleeper, bed);
  servers.world.passTime();
  const { roleInfo } = (await play()).entered.gameData;
  expect(roleInfo.addr.split('.').pop()).toBe(bed.id);
  // The time is that of lying down, not of coming back, and the changes are those of the single
  // `passTime` in between.
  expect(roleInfo.enterFurn).toEqual({
    enterTime: since,
    changes: { commands: 'PROPERTY_UPDATE:11,2' },
  });
});

test('teaches on each piece of training furniture what its text says, and nobody who could not learn it', async () => {
  await play();
  const [{ role }] = servers.world.players;
  const pieces = rows('CampFurnLv').filter(({ Lv, DesHTML }) => Lv === 1 && wordsOf(DesHTML).includes('增长'));
  goHome(role);
  const room = roomOf(role);
  expect(() => lieDown(role, build(room, MACHINES))).toThrow('ERR_KNOWLEDGE_PRE_LIMIT');
  carryOut(role, 'KNOWLEDGE_INC_EXP:1,100');
  for (const { FurnId, DesHTML } of pieces) {
    // A copy, because the role's own map goes on changing and would be equal to itself afterwards.
    const before = new Map(knowledgeOf(role));
    lieDown(role, build(room, FurnId));
    servers.world.passTime();
    goHome(role);
    const taught = rows('Knowledge').filter(({ ID }) => knowledgeOf(role).get(ID) !== before.get(ID));
    // The names are put in as an array, so several would be joined by commas.
    expect(wordsOf(DesHTML)).toContain(`增长${taught.map(({ Name }) => wordsOf(Name))}。`);
  }
  // Keeps the loop from passing just because the search for the word found too few pieces.
  expect(pieces.length).toBe(4);
});

// The numbers are health and energy after one `passTime`, starting from 100 and 50. The last row
// shows the usual gain, 2 and 1. Compared with it, a meal adds 2 health, a rest adds 1 energy, a
// wound costs 4 health and a cold 1 energy.
test.each([
  ['heals faster after a good meal', 'SCRIPT:buff,1', [104, 51]],
  ['is awake sooner after a rest', 'SCRIPT:buff,2', [102, 52]],
  ['bleeds until the wound is dressed', 'SCRIPT:buff,3', [98, 51]],
  ['tires sooner with a cold', 'SCRIPT:buff,4', [102, 50]],
  ['recovers as usual with a dressed wound', 'SCRIPT:buff,3;SCRIPT:cure,3', [102, 51]],
])('%s', async (_what, program, expected) => {
  await play();
  const [{ role }] = servers.world.players;
  role.properties.set(PROPERTY_HP, 100).set(PROPERTY_ENG, 50);
  // One step at a time: within one program all calls of a command are checked together before any
  // takes effect, and the cure should find the wound already there.
  for (const step of program.split(';')) carryOut(role, step);
  servers.world.passTime();
  expect([PROPERTY_HP, PROPERTY_ENG].map(id => role.properties.get(id))).toEqual(expected);
});

test('leaves the dead as they lie', async () => {
  await play();
  const [{ role }] = servers.world.players;
  die(role);
  servers.world.passTime();
  expect(role.properties.get(PROPERTY_HP)).toBe(0);
});

test('warms and cools the world by degrees', () => {
  const temperatures = Array.from({ length: 24 * 7 }, (_, hour) => needRow('Weather', weatherAt(hour)).Temp);
  // `slice(1)` shifts the list by one, so `temperatures[i]` is the hour before `now`.
  const steps = temperatures.slice(1).map((now, i) => Math.abs(now - temperatures[i]));
  expect(Math.max(...steps)).toBeLessThanOrEqual(6);
});

test('lets those who play hear of the next hour, and of their hunger', async () => {
  // For example, 42.5 seconds into a minute the offset is 17.5, which takes the world's clock to
  // the start of the next one. An hour of the game lasts one minute.
  servers.world.clockOffset = 60 - ((Date.now() / 1000) % 60); // an hour begins, so that none ends meanwhile
  const { client, entered } = await play();
  const { timeWeatherInfo } = entered.gameData;
  // Connected but not logged in. Its first frame is null at the end, so none of the news went to
  // it.
  const idle = await connect();

  servers.world.passTime();
  expect((await client.next())?.message).toMatchObject({ oldValues: [160, 90], newValues: [159, 91] });
  servers.world.clockOffset += 3 * 60;
  servers.world.passTime();
  const { hour, weatherID } = (await client.next())?.message ?? {};
  // Adding 24 keeps the difference positive past midnight: from 23 to 2 it is (2 - 23 + 24) % 24 =
  // 3.
  expect((hour - timeWeatherInfo.hour + 24) % 24).toBeGreaterThanOrEqual(3);
  expect(weatherID).not.toBe(timeWeatherInfo.weatherID);
  expect((await client.next())?.message.newValues).toEqual([158, 92]);

  // `afterEach` calls `stop` once more, so it has to bear being called twice.
  await servers.stop();
  expect(await idle.next()).toBeNull();
});
