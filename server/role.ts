import { randomInt } from 'node:crypto';
import {
  GENDER_MALE,
  POS_TYPE_NODE,
  PROPERTY_BAG_CAP,
  PROPERTY_BH_ATK,
  PROPERTY_BH_ATK_RAG,
  PROPERTY_BH_ATK_SPD,
  PROPERTY_BH_CRIT,
  PROPERTY_BH_HIT,
  PROPERTY_CLE,
  PROPERTY_DISPLAY_THR_CRIT,
  PROPERTY_DISPLAY_THR_HIT,
  PROPERTY_ENG,
  PROPERTY_HP,
  PROPERTY_HUG,
  PROPERTY_MAX_CLE,
  PROPERTY_MAX_ENG,
  PROPERTY_MAX_HP,
  PROPERTY_MAX_HUG,
  PROPERTY_PET_CAP,
  PROPERTY_PK,
  PROPERTY_RAD_RES,
  PROPERTY_SKILL_UNLOCK,
} from 'g2/define/constants';
import type { Session } from './gateway';
import { rows } from './tables';
import type { World } from './world';

/** Properties of every new role. */
const PROPERTIES: [number, number][] = [
  [PROPERTY_HP, 300],
  [PROPERTY_MAX_HP, 300],
  [PROPERTY_HUG, 160],
  [PROPERTY_MAX_HUG, 200],
  [PROPERTY_ENG, 90],
  [PROPERTY_MAX_ENG, 100],
  [PROPERTY_CLE, 80],
  [PROPERTY_MAX_CLE, 100],
  [PROPERTY_BAG_CAP, 60],
  [PROPERTY_PET_CAP, 10],
  [PROPERTY_RAD_RES, 10],
  [PROPERTY_PK, 0],
  [PROPERTY_BH_ATK, 8],
  [PROPERTY_BH_ATK_SPD, 16],
  [PROPERTY_BH_CRIT, 500],
  [PROPERTY_BH_HIT, 9000],
  [PROPERTY_BH_ATK_RAG, 1],
  [PROPERTY_DISPLAY_THR_HIT, 9000],
  [PROPERTY_DISPLAY_THR_CRIT, 500],
  [PROPERTY_SKILL_UNLOCK, rows('Game')[0].SkillSlotsUnlockLv.filter(lv => lv <= 1).length],
];

/** A role of the game server, with the data that several areas need. Everything else is `stateOf` its area. */
export class Role {
  readonly id = String(randomInt(100_000_000, 1_000_000_000));
  readonly createTime: number;
  latestLoginTime = 0;
  readonly properties = new Map(PROPERTIES);
  /** Position as text; see `Addr` of the client. */
  addr = addressOfNode(rows('Node')[0]?.ID ?? 1);

  constructor(
    readonly world: World,
    public name: string,
    public gender: number,
    /** Pairs: part of the face, piece. */
    public nielian: number[],
    readonly backgroundId: number,
  ) {
    this.createTime = world.nowSec();
    world.roles.add(this);
  }

  /** Sends to the role's player, if one is there. */
  push: Session['push'] = (name, message) => {
    for (const player of this.world.players) if (player.role === this) player.push(name, message);
  };
}

/** Makes a stranger: with the first trade of the list and, unless one is given, the first face. */
export function makeRole(world: World, name: string, gender: number, face = firstFace(gender)): Role {
  return new Role(world, name, gender, face, rows('Background')[0].ID);
}
const firstFace = (gender: number) =>
  rows('NielianType').flatMap(({ ID, MaleDefault, FemaleDefault }) => [
    ID,
    gender === GENDER_MALE ? MaleDefault : FemaleDefault,
  ]);
/** A face by its number: those of one gender all differ. */
export function faceOf(gender: number, i: number): number[] {
  return rows('NielianType').flatMap(({ ID }) => {
    const pieces = rows('Nielian').filter(piece => piece.Type === ID && piece.Gender === gender);
    return [ID, pieces[(i * ID) % pieces.length].ID];
  });
}

export const addressOfNode = (nodeID: number) => `${POS_TYPE_NODE}:${nodeID}`;
/** The ids in a role's address; those that its type doesn't need are missing. */
export function placeOf({ addr }: Role) {
  const [type, ids = ''] = addr.split(':');
  const [nodeID, campID, roomID, furnID] = ids.split('.') as [string, ...(string | undefined)[]];
  return { type: Number(type), nodeID: Number(nodeID), campID, roomID, furnID };
}
