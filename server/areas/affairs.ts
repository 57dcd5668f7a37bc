// Encounters of roles that explore, and their outcomes.
import { AFFAIR_TYPE_NORMAL, PROPERTY_ENG } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { enemyInField } from '../territory/field';
import { need, stateOf } from '../world';
import { foeToMeet } from './guide';
import { affairOfTide } from './monsterTide';
import { isTravelling, nodeOf } from './node';

interface Met {
  id: number;
  configID: number;
  /** The place of the affair. It doesn't move with the role. */
  addr: string;
  /** The action that has begun, with its time. */
  begun?: { index: number; since: number };
  /** The second action of an affair that stands in no table. */
  attack?: () => void;
}

const affairsOf = stateOf((_role: Role) => ({
  pending: null as Met | null,
  count: 0,
  /** Node -> number of searches, and the last encounter. */
  searches: new Map<number, { count: number; last: number }>(),
  /** Nodes whose special affair the role has found. It comes only once. */
  specials: new Set<number>(),
}));
const isSpecial = (configID: number) =>
  !!lookup('Affair', configID)?.InteractionRewards.some(reward => reward.includes('NODE_SA_COMPLETE'));

const rowOf = ({ configID }: Met) => lookup('Affair', configID)!;

function meet(role: Role, configID: number) {
  const affairs = affairsOf(role);
  affairs.pending = { id: ++affairs.count, configID, addr: role.addr };
  return { ID: affairs.pending.id, type: AFFAIR_TYPE_NORMAL, configID };
}

function meetSquad(role: Role, { message, attack }: NonNullable<ReturnType<typeof enemyInField>>) {
  const affairs = affairsOf(role);
  affairs.pending = { id: ++affairs.count, configID: 0, addr: role.addr, attack };
  return { ID: affairs.pending.id, ...message };
}

/**
 * The next encounter: each place shows all it has once, then again by chance, but never the same twice in a row. Null
 * for none.
 */
export function meetNext(role: Role) {
  const [{ searches, specials }, nodeID] = [affairsOf(role), nodeOf(role)];
  const enemy = enemyInField(role);
  if (enemy) return meetSquad(role, enemy);
  const tide = affairOfTide(role.world, nodeID);
  if (tide) return meet(role, tide);
  const foe = foeToMeet(role);
  if (foe) return meet(role, foe);
  const all = rows('Explore').find(({ NodeID }) => NodeID === nodeID)?.AffairIDs ?? [];
  const ids = specials.has(nodeID) ? all.filter(id => !isSpecial(id)) : all;
  const { count, last } = searches.get(nodeID) ?? { count: 0, last: 0 };
  const others = ids.filter(id => id !== last);
  const configID = all[count] ?? others[Math.floor(Math.random() * others.length)];
  searches.set(nodeID, { count: count + 1, last: configID });
  return configID ? meet(role, configID) : null;
}

function pendingOf(role: Role, affairID: number | undefined, index = 0): Met {
  const { pending } = affairsOf(role);
  need(pending?.id === affairID && pending && rowOf(pending).InteractionNames[index]);
  return pending;
}

/** A find by chance, in addition to the certain ones. */
function findIn(dropID: number): string | undefined {
  const { RandomUpdates = [] } = lookup('Drop', dropID) ?? {};
  return RandomUpdates[Math.floor(Math.random() * RandomUpdates.length)];
}

export const affairs: Area = {
  requests: {
    NET_RPC_AFFAIR_INTERACT_WAIT({ role }, { affairID, interactionIndex: index = 0 }) {
      pendingOf(role, affairID, index).begun = { index, since: role.world.now() };
    },

    NET_RPC_AFFAIR_INTERACT({ role }, { affairID, interactionIndex: index = 0 }) {
      const { pending } = affairsOf(role);
      if (pending?.attack && pending.id === affairID) {
        if (index) pending.attack();
        affairsOf(role).pending = null;
        return { errorCode: 0, clearAffair: true };
      }
      const affair = pendingOf(role, affairID, index);
      const row = rowOf(affair);
      const seconds = row.InteractionWaitSeconds[index] ?? 0;
      const since = affair.begun?.index === index ? affair.begun.since : role.world.now();
      need(role.world.now() >= since + seconds * 1000, 'ERR_OPERATION_TOO_FAST');
      const energy = `PROPERTY_UPDATE:${PROPERTY_ENG},${-(row.InteractionEngCosts[index] ?? 0)}`;
      const find = findIn(row.InteractionDrops[index]);
      const steps = [row.InteractionCosts[index], energy, row.InteractionRewards[index], find];
      carryOut(role, steps.filter(Boolean).join(';'));
      const affairs = affairsOf(role);
      if (affairs.pending === affair) affairs.pending = null; // the affair may have led to the next one
      return { errorCode: 0, clearAffair: true };
    },
  },

  commands: {
    /** "AFFAIR_RAISE:8" */
    AFFAIR_RAISE:
      (role, [[configID]]) =>
      () =>
        role.push('NET_PUSH_AFFAIR_RAISE', { affairInfo: meet(role, Number(configID)) }),
    /** Marks the special affair of the role's node as found. */
    NODE_SA_COMPLETE: role => () => {
      const nodeID = nodeOf(role);
      affairsOf(role).specials.add(nodeID);
      role.push('NET_PUSH_NODE_SA_COMPLETE', { nodeID });
    },
  },

  roleInfo: role => ({ nodeSpecialAffairs: [...affairsOf(role).specials] }),

  /** A role that sets out, or is at another place at once, leaves the affair behind. */
  settle(role) {
    const affairs = affairsOf(role);
    if (!affairs.pending || (affairs.pending.addr === role.addr && !isTravelling(role))) return;
    affairs.pending = null;
    role.push('NET_PUSH_AFFAIR_CLEAR_PENDING', null);
  },
};
