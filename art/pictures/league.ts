import { one, type Row } from '../draw/picture';
import { passage, shop, warehouse } from '../places/leagueCamp';

/** Houses of a league's camp, by the names that their table gives. */
export const leagueHouses: Row[] = [
  ['passage', 300, 250, one(passage)],
  ['warehouse', 360, 300, one(warehouse)],
  ['shop', 280, 250, one(shop)],
];
