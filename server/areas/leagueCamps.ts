// The rooms through which members of a league let each other into their camps.
import { CAMP_AUTH_LOW } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { addressOf, campsOwnedBy, foundCamp, needAccess, type Room, siteAt } from '../camp/camps';
import type { Sent } from '../gateway';
import type { Role } from '../role';
import { isStranger } from '../strangers';
import { rows } from '../tables';
import { need, stateOf } from '../world';
import { membersOf, needLeague } from './leagues';
import { arrive, nodeOf, payForWay } from './node';

/** Nodes where strangers camp, in the order in which they came. */
const STRANGERS_CAMPS = 4;
const sites = () => rows('Node').filter(({ ID }) => siteAt(ID)?.EnableShare);

/** Room -> time when the role has pinned it. */
const pinsOf = stateOf((_role: Role) => new Map<string, number>());

function settle(role: Role, site: number): void {
  const nodeID = sites()[site].ID;
  const [room] = foundCamp(role, nodeID, siteAt(nodeID)!.CampNodeEnables[0]).rooms;
  Object.assign(room, { leagueAuth: CAMP_AUTH_LOW, leagueEntry: true });
}
function entriesOf(role: Role): Room[] {
  const members = membersOf(needLeague(role), role.world);
  for (const [i, member] of members.filter(isStranger).slice(0, STRANGERS_CAMPS).entries()) {
    if (!campsOwnedBy(member).length) settle(member, i);
  }
  return members.flatMap(campsOwnedBy).flatMap(({ rooms }) => rooms.filter(({ leagueEntry }) => leagueEntry));
}
function needEntry(role: Role, campNodeID: string): Room {
  const room = entriesOf(role).find(({ id }) => id === campNodeID);
  need(room);
  return room;
}

const tellEntry = (room: Room): Sent<Messages['CampNodeBrief']> => ({
  addr: addressOf(room),
  name: room.name,
  configID: room.kind,
  lv: room.lv,
  ownerID: room.camp.owner.id,
  ownerName: room.camp.owner.name,
  skinID: room.skinID,
});

export const leagueCamps: Area = {
  requests: {
    NET_RPC_LEAGUE_MEMBER_CAMPS({ role }) {
      const pins = [...pinsOf(role)].map(([campNodeID, time]) => ({ campNodeID, time }));
      return { list: entriesOf(role).map(tellEntry), topMemberEntries: pins };
    },
    NET_RPC_LEAGUE_SET_TOP_MEMBER_ENTRY({ role, world }, { campNodeID }) {
      const time = world.nowSec();
      pinsOf(role).set(needEntry(role, campNodeID).id, time);
      return { time };
    },
    NET_RPC_LEAGUE_UNSET_TOP_MEMBER_ENTRY({ role }, { campNodeID }) {
      pinsOf(role).delete(campNodeID);
    },

    /** Travels right into the room, over the nodes of the path. A room at the same node costs no energy. */
    NET_RPC_CAMP_ENTER_NODE_1({ role }, { campNodeID, path }) {
      const room = needEntry(role, campNodeID);
      needAccess(role, room);
      need(path[path.length - 1] === room.camp.nodeID);
      if (room.camp.nodeID !== nodeOf(role)) payForWay(role, path);
      arrive(role, addressOf(room));
      return { addr: role.addr };
    },
  },
};
