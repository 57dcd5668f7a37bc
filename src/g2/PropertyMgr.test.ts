import { GProtobuf } from 'g/net/GProtobuf';
import { Pack } from 'g/net/Pack';
import { useShippedMessages } from 'g2/testing/tables';
import { afterEach, expect, it, vi } from 'vitest';
import { Const } from './define/Const';
import { PROTO_FILE } from './define/commands';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2NetMgr } from './NetMgr';
import { G2PetMgr } from './PetMgr';
import { G2PropertyMgr } from './PropertyMgr';
import { G2RedSpotMgr } from './RedSpotMgr';
import { G2RoleMgr } from './RoleMgr';

const properties = G2PropertyMgr.inst();
const { PROPERTY_DEF: def, PROPERTY_SKILL_UNLOCK: slots } = Const;

afterEach(() => {
  properties.deinit();
  G2EventMgr.inst().offAll();
  vi.restoreAllMocks();
});

it('writes what the server sends before it tells pets, listeners and the red dot, in this order', () => {
  useShippedMessages();
  G2RoleMgr.inst().installMyRolePb({ id: 'r1', properties: [def, 1] } as unknown as Messages['Role']);
  properties.init();

  const told: unknown[] = [];
  const values = () => [properties.getProperty(def), properties.getProperty(slots)];
  vi.spyOn(G2PetMgr.inst(), 'onPropertyUpdate').mockImplementation(() => void told.push(['pets', ...values()]));
  vi.spyOn(G2RedSpotMgr.inst(), 'update').mockImplementation(id => void told.push([id, ...values()]));
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, null, (changes, reason, showTip) => {
    told.push([reason, showTip, ...changes.keys, ...changes.values.map(({ newValue }) => newValue)]);
  });
  const push = (message: object) => {
    const body = GProtobuf.encode(PROTO_FILE, 'game.NetPack_RolePropertyUpdate_PUSH', message);
    const command = G2NetMgr.NETCMD_PROPERTY_UPDATE_PUSH;
    G2EventMgr.inst().netDataEvent(G2NetMgr.SOCKETID_GATE, command, new Pack(command, body, 0));
  };
  push({ ids: [def, slots, def], oldValues: [1, 0, 2], newValues: [2, 4, 3], reason: 7, clientShowTip: true });
  expect(told).toEqual([
    ['pets', 3, 4],
    [7, true, def, slots, 3, 4],
    [Const.RED_SPOT_SKILL, 3, 4],
  ]);
  told.length = 0;
  push({ ids: [def], oldValues: [3], newValues: [0] });
  expect(told).toEqual([
    ['pets', 0, 4],
    [0, false, def, 0],
  ]);
});
