import { Dictionary } from 'engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Addr } from './common/Addr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2RPC } from './RPC';

const roles = G2RoleMgr.inst();
const heard = vi.fn();

beforeEach(() => {
  const message = { id: 'r1', addr: `${Const.POS_TYPE_FURN}:12.c7.room3.f9`, properties: [8, 0.5, 9, 3], nielian: [] };
  roles.installMyRolePb(message as unknown as Messages['Role']);
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_ROLE_ADDR_UPDATE, null, heard);
});
afterEach(() => {
  G2EventMgr.inst().offAll();
  heard.mockClear();
  vi.restoreAllMocks();
});

function move(values: Record<string, unknown>) {
  const dictionary = new Dictionary<string, unknown>();
  for (const [field, value] of Object.entries(values)) dictionary.set(field, value);
  roles.updateRoleAddr(dictionary);
}

it('announces a new address once, when all of it is written', () => {
  heard.mockImplementationOnce(() => expect(roles.getMyRoleAddr().getCampNodeID()).toBe('room4'));
  move({ [Addr.FIELD_POS_TYPE]: Const.POS_TYPE_CAMP, [Addr.FIELD_NODE_ID]: '12', [Addr.FIELD_CAMP_NODE_ID]: 'room4' });
  expect(heard).toHaveBeenCalledOnce();
  const [changes] = heard.mock.calls[0];
  expect(G2RoleMgr.addrChanges2String(changes)).toBe(
    `#角色地址变化:\nposType ${Const.POS_TYPE_FURN}->${Const.POS_TYPE_CAMP}\ncampNodeID room3->room4`,
  );
  // Only the ids that belong to the type of place count.
  expect(roles.getMyRoleAddr().getFurnID()).toBe('f9');
});

it('says nothing when the role stays where it is', () => {
  move({ [Addr.FIELD_NODE_ID]: '12', [Addr.FIELD_CAMP_ID]: 'c7', unknown: null });
  expect(heard).not.toHaveBeenCalled();
});

it('has no value for properties that the role lacks', () => {
  const role = roles.getMyRoleInfo()!;
  expect([8, 9, 10].map(id => role.getProperty(id))).toEqual([0.5, 3, 0]);
});

it('asks for no new face without one', () => {
  const ask = vi.spyOn(G2RPC.inst(), 'rpcGate').mockReturnValue();
  roles.changeRoleFace('card', Const.GENDER_MALE, null);
  expect(ask).not.toHaveBeenCalled();
});
