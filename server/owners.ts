// Whose roles are whose.
import type { Role } from './role';
import { stateOf, type World } from './world';

/** The account and the game server that a role belongs to. Nobody owns strangers. */
export const ownerOf = stateOf((_role: Role) => ({ accountID: null as string | null, gameID: '' }));

export const rolesOf = (world: World, accountID: string): Role[] =>
  [...world.roles].filter(role => ownerOf(role).accountID === accountID);
