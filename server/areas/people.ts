// What players are told about others, and whom they find near them.
import type { Area } from '../area';

export const people: Area = {};
