import { call, Dictionary, registerView, View, type Views } from 'engine';
import { pass } from 'engine/testing/time';
import { DirtyWordFilter } from 'g/common/DirtyWordFilter';
import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { InfoAccount } from './account/InfoAccount';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { G2CacheMgr } from './CacheMgr';
import { G2CampMgr } from './CampMgr';
import { G2DataMgr } from './DataMgr';
import { G2DeadMgr } from './DeadMgr';
import { Const } from './define/Const';
import { COMMANDS, type Command, PROTO_FILE } from './define/commands';
import { G2Errors } from './define/Errors';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2GameMgr } from './GameMgr';
import { InfoRoleBrief } from './info/InfoRoleBrief';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2RPC } from './RPC';
import { RechargeMgr } from './recharge/RechargeMgr';
import { useShippedMessages, useTables } from './testing/tables';
import { G2ViewMgr } from './ViewMgr';
import { fillShellViews } from './view/shellViews';

const games = G2GameMgr.inst();
fillShellViews();
useShippedMessages();
registerView('g2.view.node.NodeScene', View as unknown as Views['g2.view.node.NodeScene']);

/** Messages to the player. */
let tips: string[];

beforeEach(() => {
  tips = [];
  vi.spyOn(G2ViewMgr.inst(), 'tip').mockImplementation(text => void tips.push(text));
});
afterEach(() => {
  games.logoutUnload();
  vi.restoreAllMocks();
});

/** Answers the next requests. */
function answer(replies: { [C in Command]?: object }) {
  return vi.spyOn(G2RPC.inst(), 'rpcGate').mockImplementation((netcmd, _request, callback) => {
    (callback as (...args: unknown[]) => void)(netcmd, replies[netcmd], null, 0);
  });
}

it('keeps the roles of a login, newest first, each with its own lock', () => {
  vi.spyOn(InfoRoleBrief.prototype, 'initFromObj').mockImplementation(function (this: InfoRoleBrief, role) {
    Object.assign(this, role);
  });
  const roles = [
    { id: 'old', createTime: 1 },
    { id: 'new', createTime: 9 },
    { id: 'middle', createTime: 5 },
  ];
  const callback = vi.fn();
  answer({ [G2NetMgr.NET_RPC_LOGIN]: { error: 0, roles, roleLockReasons: [0, 3] } });
  games.login(new InfoAccount(), 'token', callback);
  answer({ [G2NetMgr.NET_RPC_LOGIN]: { error: -5 } });
  games.login(new InfoAccount(), 'token', callback);
  expect(callback.mock.calls).toEqual([[0], [-5]]);
  expect(
    G2CacheMgr.inst()
      .get(G2CacheMgr.CACHE_ID_ROLE_LIST)!
      .map(({ id }) => id),
  ).toEqual(['new', 'middle', 'old']);
  expect(['old', 'new', 'middle', 'unknown'].map(id => games.getRoleLockReason(id))).toEqual([0, 3, 0, 0]);
});

it('asks for a new role with its face as pairs, but not under a dirty name', () => {
  DirtyWordFilter.instance.init(['外挂']);
  const send = vi.spyOn(G2NetMgr.inst(), 'send2gate').mockReturnValue();
  const refused = vi.spyOn(G2ViewMgr.inst(), 'tipError').mockReturnValue();
  const face = new Dictionary<number, number>();
  face.set(7, 70);
  face.set(2, 20);
  games.createRoleReq('外挂王', Const.GENDER_MALE, face, 3);
  expect([send.mock.calls, refused.mock.calls]).toEqual([[], [[G2Errors.ERR_ROLE_NAME_DIRTY]]]);
  games.createRoleReq('阿梨', Const.GENDER_MALE, face, 3);
  expect(send.mock.calls[0][2]).toMatchObject({ name: '阿梨', nielian: [7, 70, 2, 20], backgroundId: 3 });
});

describe('entry', () => {
  /** The screens that take over from the entry. */
  let went: string[];
  const role = (addr: string, movingStatus = false) => ({ addr, movingStatus }) as Partial<Messages['Role']>;
  const places: [where: string, role: Partial<Messages['Role']>, ...to: string[]][] = [
    ['a node', role(`${Const.POS_TYPE_NODE}:3`), 'node'],
    ['a camp', role(`${Const.POS_TYPE_CAMP}:3.c.r`), 'room', 'scene', 'battle'],
    ['furniture', role(`${Const.POS_TYPE_FURN}:3.c.r.f`), 'room', 'scene', 'battle'],
    ['a journey that began in a camp', role(`${Const.POS_TYPE_CAMP}:3.c.r`, true), 'arrival'],
  ];

  beforeEach(() => {
    went = [];
    const goes = (where: string) => () => void went.push(where);
    vi.spyOn(G2NodeMgr.inst(), 'netNodeLoad').mockImplementation(goes('node'));
    vi.spyOn(G2NodeMgr.inst(), 'enter').mockImplementation(goes('arrival'));
    vi.spyOn(G2BattleMgr_V1.inst(), 'autoRecoverBattle').mockImplementation(goes('battle'));
    vi.spyOn(G2DeadMgr.inst(), 'showDeadView').mockImplementation(goes('death'));
    vi.spyOn(G2CampMgr.inst(), 'loadCampNode').mockImplementation(callback => {
      went.push('room');
      call(callback, 0, {});
    });
    vi.spyOn(G2ViewMgr.inst(), 'showScene').mockImplementation(goes('scene'));
    vi.spyOn(games, 'installGameData').mockImplementation(({ roleInfo }) =>
      G2RoleMgr.inst().installMyRolePb(roleInfo!),
    );
  });
  const enter = (roleInfo: object) => {
    answer({ [G2NetMgr.NET_RPC_ENTER_GAME]: { error: 0, gameData: { roleInfo } } });
    games.enter('r1');
  };

  it.each(places)('brings the role back to %s', (_where, roleInfo, ...to) => {
    enter(roleInfo);
    expect(went).toEqual(to);
  });

  it('shows the dead their death and nothing else', () => {
    vi.spyOn(G2DeadMgr.inst(), 'getDeadStatus').mockReturnValue(true);
    enter(places[1][1]);
    expect(went).toEqual(['death']);
  });

  const isCovered = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_LOADING).children.length > 0;
  const answerLoad = (error: number) => () => {
    const [id, , message] = COMMANDS.NETCMD_NODE_LOAD_RSP;
    const body = GProtobuf.encode(PROTO_FILE, `game.${message}`, { error });
    G2EventMgr.inst().netDataEvent(G2NetMgr.SOCKETID_GATE, id, new Pack(id, body, 0));
  };
  it.each<[end: string, () => void, told: number]>([
    ['the node is there', answerLoad(0), 0],
    ['the node is refused', answerLoad(-5), 1],
    ['the server stays silent', () => pass(5000), 0],
  ])('keeps the player from entering a second time until %s, and leads into the game', (_end, end, told) => {
    vi.mocked(G2NodeMgr.inst().netNodeLoad).mockRestore();
    vi.spyOn(G2NetMgr.inst(), 'send2gate').mockReturnValue();
    G2NodeMgr.inst().init();
    games.showNodeSceneOnEnterNode();
    enter(places[0][1]);
    expect([went, isCovered()]).toEqual([[], true]);
    end();
    expect([went, isCovered(), tips.length]).toEqual([['scene', 'battle'], false, told]);
  });

  it('forgets a player who left while the shell was still thinking about payment', () => {
    const init = vi.spyOn(RechargeMgr.inst(), 'init').mockReturnValue();
    enter(places[0][1]);
    games.logoutUnload();
    call(init.mock.calls[0][0]);
    expect(went).toEqual([]);
  });
});

describe('answers of the server', () => {
  const { NETCMD_ITEMBAG_UPDATE_PUSH: bag, NET_RPC_MAKE: make } = G2NetMgr;
  const { REASON_RES_COLLECT: collected, REASON_ITEM_USE: used, RESPONSE_TYPE_TIP, RESPONSE_TYPE_MAX } = Const;

  it('go to whoever takes them over; failures are shown and end there', () => {
    useTables(
      {
        Response: [
          { ID: 1, Reason: collected, NetCmd: bag, ResponseType: RESPONSE_TYPE_TIP },
          { ID: 2, Reason: used, NetCmd: bag, ResponseType: RESPONSE_TYPE_TIP },
          { ID: 3, Reason: collected, NetCmd: make, ResponseType: Const.RESPONSE_TYPE_NONE },
        ],
      },
      G2DataMgr.inst(),
    );
    const take = vi.fn(() => true);
    const respond = (netcmd: Command, reason: number, error = 0) => G2GameMgr.commonResponse(netcmd, { error, reason });
    games.regResponseHandler(RESPONSE_TYPE_TIP, collected, bag, take);
    games.regResponseHandler(RESPONSE_TYPE_TIP, collected, make, take);
    games.regResponseHandler(RESPONSE_TYPE_MAX + 1, used, bag, take);
    expect([respond(bag, collected), respond(bag, used), respond(make, collected), respond(make, used)]).toEqual([
      true,
      false,
      false,
      false,
    ]);
    expect(take).toHaveBeenCalledOnce();
    expect([respond(bag, collected, -5), tips.length, take.mock.calls.length]).toEqual([true, 1, 1]);
    games.deinit();
    expect(respond(bag, collected)).toBe(false);
  });
});
