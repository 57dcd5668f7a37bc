import type { Area } from '../area';
import { body } from './body';
import { chat } from './chat';
import { node } from './node';
import { session } from './session';

/** Every area of the game server. A new one adds its line. */
export const AREAS: Area[] = [session, node, body, chat];
