import { type Picture, picture } from '../draw/picture';
import { roadside, wardrobe, workshop } from '../gear/grounds';
import { readyWeapons, SPECIAL_WEAPON_SIZE } from '../gear/specialWeapons';
import { VEHICLE_SIZE, vehicles } from '../gear/vehicles';

/** Vehicles, special weapons and clothes as large as dialogs show them, and the grounds behind them. */
export const gear = (): Picture[] => [
  ...Object.entries(vehicles).map(([name, draw]) =>
    picture(`vehicle/${name}.png`, VEHICLE_SIZE.width, VEHICLE_SIZE.height, draw()),
  ),
  ...Object.entries(readyWeapons).map(([name, draw]) =>
    picture(`special_weapon/pic/${name}.png`, SPECIAL_WEAPON_SIZE.width, SPECIAL_WEAPON_SIZE.height, draw()),
  ),
  picture('ui/bg_specialweapon.jpg', 554, 420, workshop(554, 420)),
  picture('ui/bg_zaiju.jpg', 554, 420, roadside(554, 420)),
  picture('ui/bg_dress.jpg', 569, 715, wardrobe(569, 715)),
];
