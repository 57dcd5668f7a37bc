// Skins of rooms and furniture: unlocked once, then free for everything of the kind that the role owns.
import type { Area } from '../area';
import { needOwner, ownFurniture, roomOf } from '../camp/camps';
import { note } from '../camp/log';
import type { Role } from '../role';
import { rows } from '../tables';
import { payToUnlock } from '../unlocking';
import { need, needRow, stateOf } from '../world';

const unlocksOf = stateOf((_role: Role) => ({
  rooms: new Set(rows('CampNode').map(({ InitSkinID }) => InitSkinID)),
  furns: new Set<number>(),
}));

export const skins: Area = {
  roleInfo: role => ({
    campNodeSkins: { unlocks: [...unlocksOf(role).rooms] },
    furnSkins: { unlocks: [...unlocksOf(role).furns] },
  }),

  requests: {
    NET_RPC_CAMP_NODE_SKIN_UNLOCK({ role }, { skinCfgID, cissCost }) {
      const { rooms } = unlocksOf(role);
      if (!payToUnlock(role, rooms, needRow('CampNodeSkin', skinCfgID), cissCost)) return;
      rooms.add(skinCfgID);
      role.push('NET_PUSH_CAMP_NODE_SKIN_UNLOCK', { skinCfgID });
    },
    NET_RPC_CAMP_NODE_SET_SKIN({ role }, { campNodeID, skinCfgID }) {
      const room = roomOf(role);
      needOwner(role, room.camp);
      const fits = rows('CampNodeSkin').some(({ ID, CampNodeID }) => ID === skinCfgID && CampNodeID === room.kind);
      need(room.id === campNodeID && fits && unlocksOf(role).rooms.has(skinCfgID));
      room.skinID = skinCfgID;
      note(room, role, '换了房间风格');
    },

    NET_RPC_FURN_SKIN_UNLOCK({ role }, { skinCfgID, cissCost }) {
      const { furns } = unlocksOf(role);
      if (!payToUnlock(role, furns, needRow('FurnSkin', skinCfgID), cissCost)) return;
      furns.add(skinCfgID);
      role.push('NET_PUSH_FURN_SKIN_UNLOCK', { skinCfgID });
    },
    /** Skin 0 is the look of its level. */
    NET_RPC_FURN_SET_SKIN({ role }, { furnID, skinCfgID }) {
      const furn = ownFurniture(role, furnID);
      const fits = rows('FurnSkin').some(({ ID, FurnID }) => ID === skinCfgID && FurnID === furn.kind);
      need(!skinCfgID || (fits && unlocksOf(role).furns.has(skinCfgID)));
      furn.skinID = skinCfgID;
    },
  },
};
