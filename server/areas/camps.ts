// The way into camps and out of them, and whose stand where.
import { POS_TYPE_NODE } from 'g2/define/constants';
import type { Area } from '../area';
import {
  addressOf,
  type Camp,
  campsAt,
  campsOwnedBy,
  campWith,
  checkGuest,
  checkOwner,
  foundCamp,
  homeOf,
  rightsOf,
  roomOf,
} from '../camp/camps';
import { note } from '../camp/log';
import { campBrief, campMessage, roomMessage } from '../camp/messages';
import { settleNeighbours } from '../camp/neighbours';
import { carryOut } from '../programs';
import { placeOf, type Role } from '../role';
import { rows, wordsOf } from '../tables';
import { Refusal } from '../world';
import { isTravelling, nodeOf } from './node';
import { brief } from './session';

/** What may be built at a node; undefined where nobody can settle. */
export function siteAt(nodeID: number) {
  const camp = rows('Node').find(({ ID }) => ID === nodeID)?.Camp;
  return rows('Camp').find(({ ID }) => ID === camp);
}

const nameOf = (nodeID: number) => wordsOf(rows('Node').find(({ ID }) => ID === nodeID)?.Name);

function checkFreeSite(role: Role, nodeID: number) {
  const site = siteAt(nodeID);
  if (!site || isTravelling(role)) throw new Refusal('ERR_INVALID_PARAMS');
  if (campsAt(role.world, nodeID).some(({ owner }) => owner === role)) throw new Refusal('ERR_CAMP_MAX_LIMIT');
  return site;
}

/** Through the entrance. */
function enter(role: Role, camp: Camp): string {
  if (isTravelling(role)) throw new Refusal('ERR_OPERATION_TOO_FAST');
  role.addr = addressOf(camp.rooms[0]);
  return role.addr;
}
export const goHome = (role: Role) => enter(role, homeOf(role).camp);

export const camps: Area = {
  roleInfo: role => ({ homeCampID: homeOf(role).camp.id }),

  requests: {
    NET_RPC_CAMP_ENTER({ role }, { campId }) {
      const camp = campWith(role.world, campId);
      if (camp.nodeID !== nodeOf(role)) throw new Refusal('ERR_INVALID_PARAMS');
      checkGuest(role, camp.rooms[0]);
      enter(role, camp);
      if (camp.owner !== role) note(camp.rooms[0], role, '来作客');
      return { campId, campNodeId: camp.rooms[0].id };
    },
    NET_RPC_CAMP_EXIT({ role }) {
      role.addr = `${POS_TYPE_NODE}:${nodeOf(role)}`;
      return { nodeId: nodeOf(role) };
    },
    NETCMD_HOME_BACK_REQ: ({ role }) => ({ addr: goHome(role) }),
    NET_RPC_HOME_SET({ role }) {
      const { camp } = roomOf(role);
      checkOwner(role, camp);
      homeOf(role).camp = camp;
      return { campID: camp.id, homeAddr: addressOf(camp.rooms[0]) };
    },

    NET_RPC_CAMP_LOAD_NODE: ({ role }) => ({ campNode: roomMessage(roomOf(role)) }),
    NET_RPC_CAMP_LOAD: ({ role }) => ({ campInfo: campMessage(roomOf(role).camp) }),

    NET_RPC_NEARBY_CAMP({ role }) {
      const nodeID = nodeOf(role);
      if (siteAt(nodeID)) settleNeighbours(role.world, nodeID);
      const records = campsAt(role.world, nodeID).map(camp => ({
        campInfo: campBrief(camp),
        ownerRoleInfo: brief(camp.owner),
        authCfgID: rightsOf(role, camp.rooms[0]),
      }));
      return { nearbyCampInfo: { nodeID, records } };
    },
    /** Named by their places: that is how their owner tells them apart. */
    NET_RPC_CAMP_LIST_OWN: ({ role }) => ({
      camps: campsOwnedBy(role).map(camp => ({ ...campBrief(camp), name: `${nameOf(camp.nodeID)}的营地` })),
    }),

    NET_RPC_CAMP_CREATE({ role }, { campNodeCfgId }) {
      const site = checkFreeSite(role, nodeOf(role));
      const level = rows('CampNodeLv').find(({ CampNodeID, Lv }) => CampNodeID === campNodeCfgId && Lv === 1);
      if (!level || !site.CampNodeEnables.includes(campNodeCfgId)) throw new Refusal('ERR_INVALID_PARAMS');
      carryOut(role, level.Cost ?? '');
      return { camp: campMessage(foundCamp(role, nodeOf(role), campNodeCfgId)) };
    },

    NET_RPC_CAMP_MOVE({ role }, { campID, nodeID }) {
      const camp = campWith(role.world, campID);
      checkOwner(role, camp);
      if (nodeID !== nodeOf(role) || !rows('Node').find(({ ID }) => ID === nodeID)?.CanMoveIn) {
        throw new Refusal('ERR_INVALID_PARAMS');
      }
      const site = checkFreeSite(role, nodeID);
      if ([...role.world.roles].some(each => placeOf(each).campID === campID))
        throw new Refusal('ERR_CAMP_MOVE_HAS_ROLE');
      camp.nodeID = nodeID;
      for (const room of camp.rooms) {
        // Pairs: what a room was, what it is here.
        const mapping = site.NodeMappings.findIndex((kind, i) => i % 2 === 0 && kind === room.kind);
        if (mapping < 0) continue;
        const [before, now] = site.NodeMappings.slice(mapping, mapping + 2).map(kind =>
          rows('CampNode').find(({ ID }) => ID === kind),
        );
        if (!now) continue;
        room.kind = now.ID;
        room.skinID = now.InitSkinID;
        if (room.name === before?.Name) room.name = now.Name;
      }
      note(camp.rooms[0], role, '把营地搬到了', nameOf(nodeID));
    },
  },
};
