// Friendly fights between players.
import type { Area } from '../area';

export const duels: Area = {};
