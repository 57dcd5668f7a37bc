import { benches } from './benches';
import { fires } from './fires';
import { growing } from './growing';
import { nest } from './nest';
import { rest } from './rest';
import type { Piece } from './shapes';
import { storage } from './storage';
import { training } from './training';

/** Furniture by its rows in CampFurn. */
export const pieces: Record<number, Piece> = {
  10: rest.bed,
  20: storage.chest,
  30: benches.sawhorse,
  40: benches.workbench,
  50: fires.campfire,
  60: storage.medicine,
  70: fires.furnace,
  80: fires.rack,
  90: rest.mat,
  100: training.press,
  110: training.frame,
  120: training.bag,
  130: growing.planter,
  140: nest,
  150: growing.umbrella,
};
