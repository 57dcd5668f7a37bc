// Furniture: residents of a room build and move it; everything else is for the owner of the camp.
import { SECOND_PWD_FUNC_FURN_DESTROY } from 'g2/define/constants';
import type { Area } from '../area';
import { build, isEmpty, needFit, nextLevel, place, remove, tearDown, upgrade } from '../camp/building';
import { furnitureOf, needOwner, needResident, ownFurniture, roomOf } from '../camp/camps';
import { kindRow, levelRow } from '../camp/kinds';
import { note } from '../camp/log';
import { furnMessage } from '../camp/messages';
import { pay } from '../camp/payment';
import { rows } from '../tables';
import { need } from '../world';
import { needSecondPassword } from './secondPasswords';

export const furniture: Area = {
  requests: {
    NET_RPC_FURN_INFO: ({ role }, { furnId }) => ({ furn: furnMessage(furnitureOf(role, furnId)) }),

    NET_RPC_CAMP_CREATE_FURN({ role }, { furnCfgId, cissCost }) {
      const room = roomOf(role);
      needResident(role, room);
      needFit(room, furnCfgId);
      pay(role, levelRow({ kind: furnCfgId, lv: 1 })?.Cost, cissCost);
      build(room, furnCfgId, 1, role);
    },
    NET_RPC_FURN_UPGRADE({ role }, { furnID, cissCost }) {
      const furn = ownFurniture(role, furnID);
      const next = nextLevel(furn);
      need(next, 'ERR_FURN_MAX_LV');
      pay(role, next.Cost, cissCost);
      upgrade(furn, role);
    },
    NET_RPC_FURN_DESTROY({ role }, { furnID, secondPwd }) {
      const furn = ownFurniture(role, furnID);
      need(isEmpty(furn), 'ERR_FURN_DESTROY_NOT_EMPTY');
      needSecondPassword(role, SECOND_PWD_FUNC_FURN_DESTROY, secondPwd);
      tearDown(furn, role);
    },

    NET_RPC_FURN_MOVE({ role }, { furnID, campNodeID }) {
      const furn = ownFurniture(role, furnID);
      const target = furn.room.camp.rooms.find(({ id }) => id === campNodeID);
      need(target && target !== furn.room);
      need(isEmpty(furn), 'ERR_FURN_MOVE_NOT_EMPTY');
      needFit(target, furn.kind);
      note(furn.room, role, '搬走了', furn.kind);
      remove(furn);
      place(furn, target);
      note(target, role, '搬来了', furn.kind);
    },
    NET_RPC_FURN_SET_POS({ role }, { furnId, x, y }) {
      const furn = furnitureOf(role, furnId);
      needResident(role, furn.room);
      Object.assign(furn, { x, y });
    },
    NET_RPC_FURN_SET_NAME({ role }, { furnID, name }) {
      const furn = furnitureOf(role, furnID);
      needOwner(role, furn.room.camp, 'ERR_FURN_SET_NAME_OWNER');
      need(name.length <= (rows('Game')[0]?.FurnNameMax ?? 0), 'ERR_FURN_NAME_MAX');
      need(kindRow(furn.kind)?.EnableName);
      furn.name = name;
      furn.room.camp.ssid++;
    },
  },
};
