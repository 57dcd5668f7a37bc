import * as cells from './cells';
import * as clocks from './clocks';
import * as convert from './convert';
import * as geometry from './geometry';
import * as numbers from './numbers';
import * as pooling from './pooling';
import * as screen from './screen';
import * as texts from './texts';
import * as touch from './touch';

/** The base helpers under one short name, written by topic. */
export const Common = {
  ...convert,
  ...texts,
  ...clocks,
  ...numbers,
  ...cells,
  ...geometry,
  ...touch,
  ...pooling,
  ...screen,
};
