import { stag } from '../mist/stag';
import * as beasts from './beasts';
import * as dead from './dead';
import * as raiders from './raiders';

/**
 * Whole figures, each one picture in the figures' box, by the names of their files. Their clothes can't be exchanged.
 */
export const monsters: Record<string, () => string> = {
  zombie: () => dead.zombie(false),
  zombie_fat: () => dead.zombie(true),
  walker: dead.walker,
  runner: dead.runner,
  bloated: dead.bloated,
  armoured: dead.armoured,
  crawler: dead.crawler,
  hound: beasts.hound,
  boar: beasts.boar,
  crow: beasts.crow,
  brute: raiders.brute,
  gunner: raiders.gunner,
  stag,
};
