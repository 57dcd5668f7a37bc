// Leaderboards.
import type { Area } from '../area';

export const rankings: Area = {};
