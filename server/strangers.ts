// Other players, so that there is somebody to meet: they stand about in the world, and areas let them talk and answer.
import { GENDER_FEMAIL, GENDER_MALE } from 'g2/define/constants';
import { showDress } from './areas/dress';
import { knowledgeOf } from './areas/knowledge';
import { joinLeague } from './areas/leagues';
import { addressOfNode, Role } from './role';
import { rows } from './tables';
import { need, stateOf, type World } from './world';

interface Person {
  name: string;
  gender: number;
  /** Id of what they were before the long night. */
  past: number;
  lv: number;
  node: number;
  clothes: number[];
  isAway?: boolean;
  isLoner?: boolean;
}

const PEOPLE: Person[] = [
  { name: '林晚', gender: GENDER_FEMAIL, past: 2, lv: 9, node: 101, clothes: [50020, 70020] },
  { name: '周野', gender: GENDER_MALE, past: 3, lv: 14, node: 101, clothes: [10020, 50030, 70010] },
  { name: '小满', gender: GENDER_FEMAIL, past: 4, lv: 4, node: 101, clothes: [10050, 50060], isLoner: true },
  { name: '季风', gender: GENDER_MALE, past: 5, lv: 17, node: 102, clothes: [40020, 50040, 90030] },
  { name: '老海', gender: GENDER_MALE, past: 1, lv: 11, node: 104, clothes: [50050, 90020], isAway: true },
  { name: '南枝', gender: GENDER_FEMAIL, past: 1, lv: 12, node: 201, clothes: [10060, 50010, 70030] },
  { name: '石生', gender: GENDER_MALE, past: 3, lv: 7, node: 201, clothes: [10040, 50030], isLoner: true },
  { name: '阿绫', gender: GENDER_FEMAIL, past: 5, lv: 15, node: 301, clothes: [10030, 50040], isAway: true },
];

const peopleOf = stateOf((world: World) => PEOPLE.map((person, i) => ({ ...person, role: enter(world, person, i) })));

/** Made when first asked for. */
export const strangersOf = (world: World): Role[] => peopleOf(world).map(({ role }) => role);

export const isStranger = (role: Role) => strangersOf(role.world).includes(role);

/** Whoever lives in this world, player or not. */
export function roleWithID(world: World, id: string): Role {
  const role = [...world.roles].find(each => each.id === id);
  need(role);
  return role;
}
export function isOnline(role: Role): boolean {
  const stranger = peopleOf(role.world).find(person => person.role === role);
  return stranger ? !stranger.isAway : role.world.players.some(player => player.role === role);
}

function enter(world: World, { name, gender, past, lv, node, clothes, isLoner }: Person, i: number): Role {
  const role = new Role(world, name, gender, face(gender, i), past);
  role.addr = addressOfNode(node);
  for (const known of knowledgeOf(role).values()) known.lv = lv;
  showDress(role, clothes);
  if (!isLoner) joinLeague(role);
  return role;
}
/** No two alike. */
function face(gender: number, i: number): number[] {
  return rows('NielianType').flatMap(({ ID }) => {
    const pieces = rows('Nielian').filter(piece => piece.Type === ID && piece.Gender === gender);
    return [ID, pieces[(i * ID) % pieces.length].ID];
  });
}
