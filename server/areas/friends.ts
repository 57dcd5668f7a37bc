// Friends and blacklists, and who asks to be a friend.
import type { Area } from '../area';

export const friends: Area = {};
