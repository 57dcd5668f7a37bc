// The places of the world: those that a role has found, and its journeys.
import {
  PROPERTY_ENG,
  PROPERTY_MOV_ENG_DE,
  ROLE_NODE_STATUS_HIDE,
  ROLE_NODE_STATUS_LOCKED,
  ROLE_NODE_STATUS_UNLOCKED,
} from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import { addressOfNode, placeOf, type Role } from '../role';
import { rows } from '../tables';
import { need, stateOf } from '../world';
import { burnFuel } from './vehicles';

/** The node where a role is, or from which it set out. */
export const nodeOf = (role: Role): number => placeOf(role).nodeID;
/** Takes a role out of its camp. */
export function goOutside(role: Role): void {
  role.addr = addressOfNode(nodeOf(role));
}

const neighboursOf = (nodeID: number) =>
  rows('Path').flatMap(({ Node1, Node2 }) => (Node1 === nodeID ? [Node2] : Node2 === nodeID ? [Node1] : []));

/** Nodes seen from a node: the ends of its ways, and behind them others that are still closed. */
function seenFrom(nodeID: number): Map<number, number> {
  const near = neighboursOf(nodeID);
  return new Map([
    ...near.flatMap(neighboursOf).map(id => [id, ROLE_NODE_STATUS_LOCKED] as const),
    ...[nodeID, ...near].map(id => [id, ROLE_NODE_STATUS_UNLOCKED] as const),
  ]);
}

/** Node -> one of `ROLE_NODE_STATUS_...`. */
const foundBy = stateOf((role: Role) => seenFrom(nodeOf(role)));
const statusFor = (role: Role, nodeID: number) => foundBy(role).get(nodeID) ?? ROLE_NODE_STATUS_HIDE;
export const hasUnlocked = (role: Role, nodeID: number) => statusFor(role, nodeID) === ROLE_NODE_STATUS_UNLOCKED;

function setStatus(role: Role, nodeId: number, newStatus: number): void {
  const oldStatus = statusFor(role, nodeId);
  if (newStatus === oldStatus) return;
  foundBy(role).set(nodeId, newStatus);
  role.push('NETCMD_ROLE_NODE_STATUS_UPDATE_PUSH', { nodeId, oldStatus, newStatus });
}

/** The node to which a role is travelling; 0 for none. */
const journeyOf = stateOf((_role: Role) => ({ to: 0 }));
export const isTravelling = (role: Role) => journeyOf(role).to > 0;
export function endJourney(role: Role): void {
  journeyOf(role).to = 0;
}

const roadBetween = (from: number, to: number) =>
  rows('Path').find(({ Node1, Node2 }) => (Node1 === from && Node2 === to) || (Node1 === to && Node2 === from));

/** The energy for a way on foot, over nodes that the role has unlocked. */
function costOf(role: Role, path: number[]): number {
  const isOpen = path.every(id => hasUnlocked(role, id));
  const roads = path.slice(1).map((to, i) => roadBetween(path[i], to));
  need(path[0] === nodeOf(role) && isOpen && roads.length && !roads.includes(undefined));
  return roads.reduce((sum, road) => sum + road!.EngCost, 0);
}
/** Takes energy and fuel for a way. */
export function payForWay(role: Role, path: number[]): void {
  const cost = costOf(role, path);
  const saved = Math.min(10_000, role.properties.get(PROPERTY_MOV_ENG_DE) ?? 0);
  carryOut(role, `PROPERTY_UPDATE:${PROPERTY_ENG},${-Math.ceil((cost * (10_000 - saved)) / 10_000)}`);
  burnFuel(role, cost);
}

/** Puts the role at its new place, from where it finds others. */
export function arrive(role: Role, addr: string): void {
  role.addr = addr;
  for (const [id, status] of seenFrom(nodeOf(role))) if (status > statusFor(role, id)) setStatus(role, id, status);
}

export const node: Area = {
  requests: {
    NETCMD_NODE_GOTO_REQ({ role }, { path }) {
      const journey = journeyOf(role);
      need(!journey.to, 'ERR_OPERATION_TOO_FAST');
      payForWay(role, path);
      journey.to = path[path.length - 1];
      return { nodeId: journey.to, nodeEnterStatus: ROLE_NODE_STATUS_UNLOCKED };
    },

    NET_RPC_NODE_ENTER({ role }) {
      need(isTravelling(role));
      arrive(role, addressOfNode(journeyOf(role).to));
      endJourney(role);
    },

    NETCMD_NODE_LOAD_REQ: ({ role }) => ({ node: { nodeID: nodeOf(role) } }),
  },

  commands: {
    /** "NODESTATUS_SET:305,3" */
    NODESTATUS_SET: (role, calls) => () => {
      for (const [id, status] of calls) setStatus(role, Number(id), Number(status));
    },
  },

  roleInfo: role => {
    const found = foundBy(role);
    const { to } = journeyOf(role);
    return {
      nodeStatus: { nodeIdList: [...found.keys()], nodeStatusList: [...found.values()] },
      movingStatus: to > 0,
      movingDestNodeID: to,
    };
  },
};
