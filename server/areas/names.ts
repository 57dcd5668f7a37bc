// Names and faces of roles.
import { ITEM_USE_MODE_CHANGE_ROLE_FACE, ITEM_USE_MODE_CHANGE_ROLE_NAME } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { need } from '../world';
import { itemOf, useModeOf } from './bag';
import { isNameTaken } from './session';

function needCard(role: Role, itemID: string, useMode: number): void {
  need(useModeOf(itemOf(role, itemID)) === useMode);
}
/** Pairs: part of the face, piece. Each piece must fit the part and the gender. */
function isFaceOf(gender: number, nielian: number[]): boolean {
  return nielian.every((piece, i) => {
    if (i % 2 === 0) return i + 1 < nielian.length;
    const row = lookup('Nielian', piece);
    return row?.Type === nielian[i - 1] && row.Gender === gender;
  });
}

export const names: Area = {
  requests: {
    NET_RPC_CHANGE_ROLE_NAME({ role }, { itemID, newName }) {
      needCard(role, itemID, ITEM_USE_MODE_CHANGE_ROLE_NAME);
      need(!isNameTaken(role.world, newName), 'ERR_ROLE_NAME_USED');
      carryOut(role, `BAG_UPDATE:${itemID},-1`);
      role.name = newName;
    },
    NET_RPC_CHANGE_ROLE_FACE({ role }, { itemID, gender, nielian }) {
      needCard(role, itemID, ITEM_USE_MODE_CHANGE_ROLE_FACE);
      need(isFaceOf(gender, nielian));
      carryOut(role, `BAG_UPDATE:${itemID},-1`);
      Object.assign(role, { gender, nielian });
    },
  },
};
