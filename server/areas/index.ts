import type { Area } from '../area';
import { session } from './session';

/** Every area of the game server. A new one adds its line. */
export const AREAS: Area[] = [session];
