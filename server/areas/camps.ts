// The way into camps and out of them, and the camps at each node.
import type { Area } from '../area';
import { brief } from '../brief';
import { roomLevel } from '../camp/building';
import {
  addressOf,
  type Camp,
  campsAt,
  campsOwnedBy,
  campWith,
  foundCamp,
  freeName,
  homeOf,
  needAccess,
  needOwner,
  rightsOf,
  roomOf,
  siteAt,
} from '../camp/camps';
import { note } from '../camp/log';
import { campBrief, campMessage, roomMessage } from '../camp/messages';
import { settleNeighbours } from '../camp/neighbours';
import { fromPairs } from '../pairs';
import { carryOut } from '../programs';
import { placeOf, type Role } from '../role';
import { lookup, wordsOf } from '../tables';
import { need } from '../world';
import { goOutside, isTravelling, nodeOf } from './node';

const nameOf = (nodeID: number) => wordsOf(lookup('Node', nodeID)?.Name);

function needFreeSite(role: Role, nodeID: number) {
  const site = siteAt(nodeID);
  need(site && !isTravelling(role));
  need(!campsAt(role.world, nodeID).some(({ owner }) => owner === role), 'ERR_CAMP_MAX_LIMIT');
  return site;
}

/** Goes in through the entrance. */
function enter(role: Role, camp: Camp): string {
  need(!isTravelling(role), 'ERR_OPERATION_TOO_FAST');
  role.addr = addressOf(camp.rooms[0]);
  return role.addr;
}
export const goHome = (role: Role) => enter(role, homeOf(role).camp);

export const camps: Area = {
  roleInfo: role => ({ homeCampID: homeOf(role).camp.id }),

  requests: {
    NET_RPC_CAMP_ENTER({ role }, { campId }) {
      const camp = campWith(role.world, campId);
      need(camp.nodeID === nodeOf(role));
      needAccess(role, camp.rooms[0]);
      enter(role, camp);
      if (camp.owner !== role) note(camp.rooms[0], role, '来作客');
      return { campId, campNodeId: camp.rooms[0].id };
    },
    NET_RPC_CAMP_EXIT({ role }) {
      goOutside(role);
      return { nodeId: nodeOf(role) };
    },
    NETCMD_HOME_BACK_REQ: ({ role }) => ({ addr: goHome(role) }),
    NET_RPC_HOME_SET({ role }) {
      const { camp } = roomOf(role);
      needOwner(role, camp);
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
    /** Own camps are named after their places, so that their owner can tell them apart. */
    NET_RPC_CAMP_LIST_OWN: ({ role }) => ({
      camps: campsOwnedBy(role).map(camp => ({ ...campBrief(camp), name: `${nameOf(camp.nodeID)}的营地` })),
    }),

    NET_RPC_CAMP_CREATE({ role }, { campNodeCfgId }) {
      const site = needFreeSite(role, nodeOf(role));
      const level = roomLevel({ kind: campNodeCfgId, lv: 1 });
      need(level && site.CampNodeEnables.includes(campNodeCfgId));
      carryOut(role, level.Cost ?? '');
      return { camp: campMessage(foundCamp(role, nodeOf(role), campNodeCfgId)) };
    },

    NET_RPC_CAMP_MOVE({ role }, { campID, nodeID }) {
      const camp = campWith(role.world, campID);
      needOwner(role, camp);
      need(nodeID === nodeOf(role) && lookup('Node', nodeID)?.CanMoveIn);
      const site = needFreeSite(role, nodeID);
      need(![...role.world.roles].some(each => placeOf(each).campID === campID), 'ERR_CAMP_MOVE_HAS_ROLE');
      camp.nodeID = nodeID;
      const kindsHere = new Map(fromPairs(site.NodeMappings));
      for (const room of camp.rooms) {
        const [before, now] = [room.kind, kindsHere.get(room.kind)].map(kind => lookup('CampNode', kind));
        if (!now || now === before) continue;
        room.kind = now.ID;
        room.skinID = now.InitSkinID;
        const isNamed = room.name.replace(/\d+$/, '') !== wordsOf(before?.Name);
        if (!isNamed) room.name = freeName(camp, now.ID);
      }
      note(camp.rooms[0], role, '把营地搬到了', nameOf(nodeID));
    },
  },
};
