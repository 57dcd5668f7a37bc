// Owners of roles.
import type { Role } from './role';
import { stateOf, type World } from './world';

/** The account and the game server to which a role belongs; strangers have none. */
export const ownerOf = stateOf((_role: Role) => ({ accountID: null as string | null, gameID: '' }));

export const rolesOf = (world: World, accountID: string): Role[] =>
  [...world.roles].filter(role => ownerOf(role).accountID === accountID);
