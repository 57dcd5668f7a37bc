// Sparring duels between players: one challenges, and the other one accepts or refuses before the time is over.
import {
  BATTLE_TYPE_QC,
  POS_TYPE_NODE,
  QC_STATUS_NONE,
  QC_STATUS_REQUESTING,
  QC_STATUS_RESPONDING,
} from 'g2/define/constants';
import type { Area } from '../area';
import { partOf } from '../battle/battles';
import { placeOf, type Role } from '../role';
import { isOnline, roleWithID, strangersOf } from '../strangers';
import { rows } from '../tables';
import { need, Refusal, stateOf } from '../world';
import { fightPlayer } from './battle';
import { membershipOf } from './leagues';
import { isTravelling } from './node';

interface Challenge {
  from: Role;
  to: Role;
  time: number;
}

/** Seconds until a stranger answers. */
const THINKING = 3;

const latestOf = stateOf((_role: Role) => ({ challenge: null as Challenge | null }));

/** The open challenge by a role or to it. */
function openChallenge(role: Role): Challenge | null {
  const { challenge } = latestOf(role);
  const isOpen = challenge && role.world.nowSec() < challenge.time + rows('Game')[0].QCTimeout;
  return isOpen ? challenge : null;
}
const isOutside = (role: Role) => placeOf(role).type === POS_TYPE_NODE && !isTravelling(role);
const isFree = (role: Role) => isOnline(role) && !openChallenge(role) && !partOf(role).battle;

function challenge(from: Role, to: Role): Challenge {
  need(from !== to && isFree(from));
  need(isOnline(to), 'ERR_QC_ROLE_NOT_ONLINE');
  need(isOutside(to), 'ERR_QC_DEFENDER_WRONG_POS');
  need(isOutside(from) && from.addr === to.addr, 'ERR_QC_ATTACKER_NOT_IN_NODE');
  need(isFree(to), 'ERR_QC_DEFENDER_BUSY');
  const made = { from, to, time: from.world.nowSec() };
  latestOf(from).challenge = latestOf(to).challenge = made;
  to.push('NET_PUSH_QC_REQUEST', { qcRoleID: from.id, qcRoleName: from.name, qcTime: made.time });
  return made;
}

/** False when one of the two has got into another fight meanwhile. The challenger is told here. */
function answer({ from, to }: Challenge, selection: boolean): boolean {
  latestOf(from).challenge = latestOf(to).challenge = null;
  const isPossible = !selection || (isFree(from) && isFree(to));
  const errorCode = isPossible ? 0 : new Refusal('ERR_QC_DEFENDER_BUSY').code;
  from.push('NET_PUSH_QC_RESPONSE', { errorCode, selection });
  if (selection && isPossible) fightPlayer(from, to, BATTLE_TYPE_QC);
  return isPossible;
}

/** A stranger comes to the player's place, if need be, and challenges. */
export function challengeByStranger(role: Role): void {
  const free = strangersOf(role.world).filter(isFree);
  const stranger = free.find(({ addr }) => addr === role.addr) ?? free[0];
  if (!stranger || !isFree(role) || !isOutside(role)) return;
  stranger.addr = role.addr;
  challenge(stranger, role);
}

export const duels: Area = {
  requests: {
    NET_RPC_QC_REQUEST({ role, world }, { roleID }) {
      const { to, time } = challenge(role, roleWithID(world, roleID));
      return { qcRoleName: to.name, qcTime: time };
    },
    NET_RPC_QC_RESPONSE({ role }, { selection }) {
      const open = openChallenge(role);
      need(open?.to === role, 'ERR_QC_TIMEOUT');
      need(answer(open, selection), 'ERR_QC_DEFENDER_BUSY');
    },
  },

  roleInfo(role) {
    const open = openChallenge(role);
    if (!open) return { qc: { qcStatus: QC_STATUS_NONE } };
    const isAsked = open.to === role;
    const other = isAsked ? open.from : open.to;
    const qcStatus = isAsked ? QC_STATUS_RESPONDING : QC_STATUS_REQUESTING;
    return { qc: { qcStatus, qcTime: open.time, qcRoleID: other.id, qcRoleName: other.name } };
  },

  /** Strangers accept every challenge, except loners. */
  passTime(world) {
    for (const stranger of strangersOf(world)) {
      const open = openChallenge(stranger);
      if (open?.to !== stranger || world.nowSec() < open.time + THINKING || !isOnline(open.from)) continue;
      answer(open, !!membershipOf(stranger).leagueID);
    }
  },
};
