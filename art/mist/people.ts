import { trunk } from '../figures/body';
import * as clothes from '../figures/clothes';
import { head, onHead, skins } from '../figures/face';
import * as headwear from '../figures/headwear';
import { drawn, partsOf } from '../figures/parts';
import { bust } from '../pictures/people';
import { lantern } from './air';

// People of the mist, down to their belts, in the figures' box.

/** The trader, whose face nobody has seen. */
export const trader = (): string =>
  drawn(
    [
      { body: trunk('male', skins[0]), head: onHead('male', head('male', skins[0])) },
      clothes.coat('male', '#5b4a3c', '#8a3f30', true),
      clothes.backpack('male', '#85693d'),
      { mask: onHead('male', headwear.gasMask()), hat: onHead('male', headwear.hood('#6a5544')) },
    ].map(drawings => ({ id: 0, parts: partsOf(0, '', drawings) })),
  );

/** The girl's looks, as they are when she speaks. */
const GIRL = {
  Gender: 2,
  Avatars: [100602],
  Nielian: [1, 1202, 2, 2211, 3, 3203, 4, 4201, 5, 5202],
  Equips: [10301, 10701, 10901],
};
export const girl = (): string => bust(GIRL) + lantern(342, 232, 1.9);
