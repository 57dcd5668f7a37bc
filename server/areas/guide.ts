// The guides for new roles. The next guide follows from the role's real deeds, so that after any login the right one
// goes on.
import { getItemCfgIDBase } from 'g2/define/constants';
import type { Area } from '../area';
import { campsOwnedBy, type Furniture, homeOf } from '../camp/camps';
import { carryOut } from '../programs';
import { placeOf, type Role } from '../role';
import { lookup, rows } from '../tables';
import { stateOf } from '../world';
import { countItems, type Item, itemsOf } from './bag';
import { wornNow } from './equips';
import { isTravelling, nodeOf } from './node';
import { beginWithoutQuests, fulfilQuest, giveQuest, hasDoneQuest, hasQuest } from './quests';
import { readySkills } from './skills';

/** The first weapon is made at a work table of the own home; a smith improves the axe. */
const [RIFLE, WORK_TABLE, AXE] = [10001, 40, 10018];
/** A weapon better than both, made at a better table. */
const FIRE_AXE = 10002;
const [GET_A_RIFLE, FIRST_SHOT, MEDICINE, GET_AN_AXE] = [14, 1, 2, 7];
/** Gear that keeps blows off is made at a table of the second level, to which a quest leads. */
const BETTER_TABLE = { quest: 15, lv: 2 };
const SKILLS_AT_FIRST = 2;
/** A foe that a new role can beat. */
const FIRST_FOE = 1;
/** The place to which the beginner's camp moves. */
const OLD_LOCUST = 9;
const [READY_TO_FIGHT, LAST] = [10, 17];

/** Roles without guides have finished all of them. */
const guideOf = stateOf((_role: Role) => ({ finished: LAST, hasMet: true, hasFought: true }));

const isKind =
  (kind: number) =>
  ({ configId }: Item) =>
    getItemCfgIDBase(configId) === kind;
const wears = (role: Role, kind: number) => wornNow(role).some(isKind(kind));
const hasImproved = (role: Role, kind: number) =>
  [...itemsOf(role), ...wornNow(role)].filter(isKind(kind)).some(({ modifyP, rank }) => modifyP > 0 || rank > 1);
const homeFurniture = (role: Role) => homeOf(role).camp.rooms.flatMap(({ furns }) => furns);
const hasWorkTable = (role: Role) => homeFurniture(role).some(({ kind }) => kind === WORK_TABLE);
const hasBetterTable = (role: Role) =>
  campsOwnedBy(role)
    .flatMap(({ rooms }) => rooms.flatMap(({ furns }) => furns))
    .some(({ kind, lv }) => kind === WORK_TABLE && lv >= BETTER_TABLE.lv);
const isRifleOrdered = ({ orders }: Furniture) =>
  orders.some(({ configID }) => lookup('MakeRecipe', configID)?.ItemID === RIFLE);
const hasRifle = (role: Role) => wears(role, RIFLE) || countItems(role, RIFLE) > 0;
const hasOrderedRifle = (role: Role) => homeFurniture(role).some(isRifleOrdered);
const hasLostAxe = (role: Role) => hasDoneQuest(role, GET_AN_AXE) && !wears(role, AXE) && !countItems(role, AXE);

/** The deed that ends each guide. The seventh leads into the eighth. */
const DEEDS: [guide: number, isDone: (role: Role) => boolean][] = [
  [1, role => hasQuest(role, GET_A_RIFLE)],
  [2, role => !!placeOf(role).campID || hasWorkTable(role) || hasRifle(role)],
  [3, role => hasWorkTable(role) || hasRifle(role)],
  [4, role => hasRifle(role) || hasOrderedRifle(role)],
  [5, hasRifle],
  [6, role => wears(role, RIFLE)],
  [8, role => readySkills(role).length > SKILLS_AT_FIRST || hasDoneQuest(role, GET_A_RIFLE)],
  [9, role => !placeOf(role).campID],
  [10, role => hasDoneQuest(role, GET_A_RIFLE)],
  [11, role => guideOf(role).hasMet],
  [12, role => guideOf(role).hasFought],
  [13, role => hasDoneQuest(role, FIRST_SHOT)],
  [14, role => hasQuest(role, MEDICINE)],
  [15, role => isTravelling(role) || nodeOf(role) !== rows('Node')[0].ID],
  [16, role => hasImproved(role, AXE) || hasLostAxe(role)],
  [LAST, role => campsOwnedBy(role).some(({ nodeID }) => nodeID === OLD_LOCUST)],
];

const [BEFORE_RIFLE, RIFLE_WORN] = [3, 6];
function hasLostRifle(role: Role): boolean {
  const { finished } = guideOf(role);
  return finished > BEFORE_RIFLE && finished < RIFLE_WORN && !hasRifle(role) && !hasOrderedRifle(role);
}

/** Preparations for single guides, beyond the tables. */
const THEN: Record<number, (role: Role) => void> = {
  6: role => fulfilQuest(role, GET_A_RIFLE),
  10: role => giveQuest(role, FIRST_SHOT),
  12: role => fulfilQuest(role, FIRST_SHOT),
};

/** Starts the guides for a new role: it has nothing better than a club. */
export function lead(role: Role): void {
  Object.assign(guideOf(role), { finished: 0, hasMet: false, hasFought: false });
  carryOut(role, `BAG_UPDATE:${RIFLE},-1,${FIRE_AXE},-1`);
  beginWithoutQuests(role);
}

export const learnsToFight = (role: Role) => guideOf(role).finished >= READY_TO_FIGHT && !guideOf(role).hasFought;
/** The encounter of a role that is to learn fighting, until its first victory, unless the place has another. */
export function foeToMeet(role: Role): number | null {
  if (!learnsToFight(role)) return null;
  guideOf(role).hasMet = true;
  return FIRST_FOE;
}
export function winFirstFight(role: Role): void {
  if (!learnsToFight(role)) return;
  Object.assign(guideOf(role), { hasMet: true, hasFought: true }); // it may have met another foe
  settle(role);
}

/**
 * Ends guides one after the other. A role only goes back if it loses the rifle before ever carrying it: it makes
 * another.
 */
function settle(role: Role): void {
  if (hasLostRifle(role)) finish(role, BEFORE_RIFLE);
  for (const [guide, isDone] of DEEDS) {
    if (guide <= guideOf(role).finished) continue;
    if (!isDone(role)) return;
    finish(role, guide);
    THEN[guide]?.(role);
  }
}
function finish(role: Role, newGuide: number): void {
  const own = guideOf(role);
  role.push('NET_PUSH_GUIDE_UPDATE', { oldGuide: own.finished, newGuide });
  own.finished = newGuide;
}

export const guide: Area = {
  settle(role) {
    settle(role);
    if (hasBetterTable(role)) fulfilQuest(role, BETTER_TABLE.quest);
  },
  roleInfo: role => ({ guide: guideOf(role).finished }),
};
