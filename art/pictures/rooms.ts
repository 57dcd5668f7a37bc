import { type Picture, picture } from '../draw/picture';
import { HEIGHT, WIDTH } from '../rooms/fittings';
import { rooms } from '../rooms/rooms';
import { thumb } from '../rooms/thumb';

/** Rooms without furniture, as players stand in them. */
export const roomGrounds = (): Picture[] =>
  rooms().map(({ id, empty }) => picture(`camp/node/bg/${id}.jpg`, WIDTH, HEIGHT, empty));

/** The same rooms, lived in, for lists. */
export const roomThumbs = (): Picture[] =>
  rooms().map(({ id, lived }) => picture(`node/bg_thumb/${id}.png`, 210, 130, thumb(210, 130, lived)));
