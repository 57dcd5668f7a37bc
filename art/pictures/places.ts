import type { Draw } from '../draw/picture';
import { city } from '../places/account';
import { clinic } from '../places/clinic';
import { road } from '../places/road';
import { shelter } from '../places/shelter';
import { station } from '../places/station';
import { street } from '../places/street';
import { fog, night, rain, snow } from '../places/weather';
import { woods } from '../places/woods';

const scene =
  (draw: (w: number, h: number) => string): Draw =>
  ({ w, h }) =>
    draw(w, h);

/** Large pictures, files of their own: path, width, height, drawing. */
export const places: [path: string, width: number, height: number, draw: Draw][] = [
  ['account/bg.png', 750, 1334, scene(city)],
  ['account/game_list_bg.png', 750, 1334, scene(road)],
  ['role_list/bg.png', 750, 1334, scene(shelter)],
  ['node/bg/station.png', 750, 728, scene(station)],
  ['node/bg/street.png', 750, 728, scene(street)],
  ['node/bg/woods.png', 750, 728, scene(woods)],
  ['node/bg/clinic.png', 750, 728, scene(clinic)],
  ['weather/rain.png', 750, 728, scene(rain)],
  ['weather/snow.png', 750, 728, scene(snow)],
  ['weather/fog.png', 750, 728, scene(fog)],
  ['weather/night.png', 750, 728, scene(night)],
];
