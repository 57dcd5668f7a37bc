import { choices } from './choices';
import { wears } from './wears';

/** Everything that figures are made of or wear. Some choices share an avatar, and some avatars a part. */
export const avatars = [...new Set([...choices.map(({ avatar }) => avatar), ...wears])];
export const parts = [...new Set(avatars.flatMap(({ parts }) => parts))];
