// Limits of the time that minors play.
import type { Area } from '../area';

export const playTime: Area = {};
