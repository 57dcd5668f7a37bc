import * as checks from './checks';
import * as contact from './contact';
import * as display from './display';
import * as outlook from './outlook';
import * as properties from './properties';
import * as serverTime from './serverTime';

/** The helpers that know the game, under the same short name as the base library's. */
export const Common = { ...checks, ...serverTime, ...display, ...outlook, ...properties, ...contact };
