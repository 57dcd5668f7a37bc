// Other players, so that there is somebody to meet: they are at places of the world, and areas let them talk and
// answer.
import {
  GENDER_FEMAIL,
  GENDER_MALE,
  LEAGUE_ROLE_CHAIRMAN,
  LEAGUE_ROLE_VICE_CHAIRMAN,
  PROPERTY_PK,
} from 'g2/define/constants';
import { showDress } from './areas/dress';
import { wear } from './areas/equips';
import { knowledgeOf } from './areas/knowledge';
import { joinLeague } from './areas/leagues';
import { drive } from './areas/vehicles';
import { bringUp } from './pets/pets';
import { addressOfNode, faceOf, Role } from './role';
import { rows } from './tables';
import { need, stateOf, type World } from './world';

interface Person {
  name: string;
  gender: number;
  /** The id of their former trade. */
  past: number;
  lv: number;
  node: number;
  clothes: number[];
  isAway?: boolean;
  isLoner?: boolean;
  /** Their rank in the league; loners have none. */
  rank?: number;
  /** Guilt from attacks on others. */
  pk?: number;
}

const PEOPLE: Person[] = [
  { name: '林晚', gender: GENDER_FEMAIL, past: 2, lv: 9, node: 101, clothes: [50020, 70020] },
  { name: '周野', gender: GENDER_MALE, past: 3, lv: 14, node: 101, clothes: [10020, 50030, 70010] },
  { name: '小棠', gender: GENDER_FEMAIL, past: 4, lv: 4, node: 101, clothes: [10050, 50060], isLoner: true },
  {
    name: '季风',
    gender: GENDER_MALE,
    past: 5,
    lv: 17,
    node: 102,
    clothes: [40020, 50040, 90030],
    rank: LEAGUE_ROLE_CHAIRMAN,
  },
  { name: '老海', gender: GENDER_MALE, past: 1, lv: 11, node: 104, clothes: [50050, 90020], isAway: true },
  {
    name: '南枝',
    gender: GENDER_FEMAIL,
    past: 1,
    lv: 12,
    node: 201,
    clothes: [10060, 50010, 70030],
    rank: LEAGUE_ROLE_VICE_CHAIRMAN,
  },
  { name: '石生', gender: GENDER_MALE, past: 3, lv: 7, node: 201, clothes: [10040, 50030], isLoner: true },
  { name: '阿绫', gender: GENDER_FEMAIL, past: 5, lv: 15, node: 301, clothes: [10030, 50040], isAway: true },
  { name: '独眼', gender: GENDER_MALE, past: 3, lv: 16, node: 203, clothes: [40020, 50050], isLoner: true, pk: 180 },
  { name: '祁雨', gender: GENDER_FEMAIL, past: 2, lv: 6, node: 202, clothes: [10040, 50060, 70010], isLoner: true },
];
/** Pieces of gear, of which each stranger wears some. */
const GEAR = [10004, 10101, 10201, 10301, 10501, 10601, 10901];
/** Strangers from this level on drive a vehicle. */
const DRIVER_LV = 12;
const CONTRIBUTION_PER_LV = 85;

const peopleOf = stateOf((world: World) => PEOPLE.map((person, i) => ({ ...person, role: enter(world, person, i) })));

/** Made at the first call. */
export const strangersOf = (world: World): Role[] => peopleOf(world).map(({ role }) => role);

export const isStranger = (role: Role) => strangersOf(role.world).includes(role);

/** Any role of this world, with a player or without. */
export function roleWithID(world: World, id: string): Role {
  const role = [...world.roles].find(each => each.id === id);
  need(role);
  return role;
}
export function isOnline(role: Role): boolean {
  const stranger = peopleOf(role.world).find(person => person.role === role);
  return stranger ? !stranger.isAway : role.world.players.some(player => player.role === role);
}

function enter(world: World, person: Person, i: number): Role {
  const { name, gender, past, lv, node, clothes, isAway, isLoner, rank, pk = 0 } = person;
  const role = new Role(world, name, gender, faceOf(gender, i), past);
  role.addr = addressOfNode(node);
  for (const known of knowledgeOf(role).values()) known.lv = lv;
  role.properties.set(PROPERTY_PK, pk);
  showDress(role, clothes);
  wear(
    role,
    GEAR.filter((_kind, k) => (i + k) % 3),
  );
  bringUp(role, { kind: rows('Pet')[(i * 5 + 2) % rows('Pet').length].ID, lv, quality: 1 + (i % 4) });
  if (lv >= DRIVER_LV) drive(role, rows('Zaiju')[i % rows('Zaiju').length].ID);
  if (!isLoner) joinLeague(role, rank, lv * CONTRIBUTION_PER_LV);
  if (isAway) role.latestLoginTime = world.nowSec() - lv * 3600;
  return role;
}
