import type { GProtobuf } from './GProtobuf';

/**
 * `GProtobuf` for those who are there from the start. It comes with the game and fills this in: its library is a third of
 * what the client would begin with, and there are no messages before the game.
 */
export const codec = {} as Pick<typeof GProtobuf, 'encode' | 'decode'>;
