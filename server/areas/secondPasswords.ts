// The second password, which guards what can't be undone.
import type { Area } from '../area';

export const secondPasswords: Area = {};
