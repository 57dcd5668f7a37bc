import { type Picture, svg } from '../draw/picture';
import { city } from '../places/account';
import { clinic } from '../places/clinic';
import { road } from '../places/road';
import { shelter } from '../places/shelter';
import { station } from '../places/station';
import { street } from '../places/street';
import { fog, night, rain, snow, storm } from '../places/weather';
import { woods } from '../places/woods';

type Scene = (w: number, h: number) => string;

/** Large pictures, files of their own: path, width, height, drawing. */
const table: [path: string, width: number, height: number, scene: Scene][] = [
  ['account/bg.png', 750, 1334, city],
  ['account/game_list_bg.png', 750, 1334, road],
  ['role_list/bg.png', 750, 1334, shelter],
  ['node/bg/101.png', 750, 728, station],
  ['node/bg/202.png', 750, 728, street],
  ['node/bg/203.png', 750, 728, clinic],
  ['node/bg/301.png', 750, 728, woods],
  ['ui/weather/rain.png', 750, 728, rain],
  ['ui/weather/storm.png', 750, 728, storm],
  ['ui/weather/snow.png', 750, 728, snow],
  ['ui/weather/fog.png', 750, 728, fog],
  ['ui/weather/night.png', 750, 728, night],
];

export const places = (): Picture[] =>
  table.map(([path, width, height, scene]) => ({
    path,
    width,
    height,
    bands: [svg(width, height, scene(width, height))],
  }));
