import type { GProtobuf } from './GProtobuf';

/**
 * `GProtobuf` for files that load before the game. The game fills this in: the library is a third of what the client
 * would begin with, and there are no messages before the game.
 */
export const codec = {} as Pick<typeof GProtobuf, 'encode' | 'decode'>;
