import type { Messages } from 'g2/define/messages.gen';
import type { Requests, Sent } from './gateway';
import type { Command } from './programs';
import type { Role } from './role';
import type { World } from './world';

/** One area of the game server: its requests, and its part of the data that a role gets on entering the game. */
export interface Area {
  requests?: Requests;
  /** Commands of role programs that the area carries out. */
  commands?: Record<string, Command>;
  /** The area's part of a role's public data. */
  brief?: (role: Role) => Sent<Messages['RoleBrief']>;
  roleInfo?: (role: Role) => Sent<Messages['Role']>;
  gameData?: (role: Role) => Sent<Messages['GameData']>;
  /** Runs after each request of a role, before its reply, for effects that follow from any change. */
  settle?: (role: Role) => void;
  /** Runs every few seconds, for changes that come with time. */
  passTime?: (world: World) => void;
}
