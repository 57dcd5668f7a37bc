// What roles are called.
import { ITEM_USE_MODE_CHANGE_ROLE_NAME } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import { Refusal } from '../world';
import { itemOf, useModeOf } from './bag';
import { isNameTaken } from './session';

export const names: Area = {
  requests: {
    NET_RPC_CHANGE_ROLE_NAME({ role }, { itemID, newName }) {
      if (useModeOf(itemOf(role, itemID)) !== ITEM_USE_MODE_CHANGE_ROLE_NAME) throw new Refusal('ERR_INVALID_PARAMS');
      if (isNameTaken(role.world, newName)) throw new Refusal('ERR_ROLE_NAME_USED');
      carryOut(role, `BAG_UPDATE:${itemID},-1`);
      role.name = newName;
    },
  },
};
