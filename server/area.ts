import type { Messages } from 'g2/define/messages.gen';
import type { Requests, Sent } from './gateway';
import type { Command } from './programs';
import type { Role } from './role';
import type { World } from './world';

/** One area of the game server: its requests, and its part of what a role gets on entering the game. */
export interface Area {
  requests?: Requests;
  /** What it carries out of role programs. */
  commands?: Record<string, Command>;
  /** Its part of what others are told about a role. */
  brief?: (role: Role) => Sent<Messages['RoleBrief']>;
  roleInfo?: (role: Role) => Sent<Messages['Role']>;
  gameData?: (role: Role) => Sent<Messages['GameData']>;
  /** Runs after each request of a role, before its reply, for what follows from any change. */
  settle?: (role: Role) => void;
  /** Runs every few seconds, for what changes by itself. */
  passTime?: (world: World) => void;
}
