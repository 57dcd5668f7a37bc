import * as cells from './cells';
import * as characters from './characters';
import * as clocks from './clocks';
import * as convert from './convert';
import * as durations from './durations';
import * as geometry from './geometry';
import * as http from './http';
import * as numbers from './numbers';
import * as objects from './objects';
import * as screen from './screen';
import * as texts from './texts';
import * as touch from './touch';

/** The base helpers under one short name, written by topic. */
export const Common = {
  ...convert,
  ...texts,
  ...clocks,
  ...durations,
  ...numbers,
  ...cells,
  ...geometry,
  ...touch,
  ...objects,
  ...screen,
  ...http,
  ...characters,
  // A getter, because the table is built late: a copy would stay empty.
  get urlEncodeTable() {
    return characters.urlEncodeTable;
  },
  get urlDecodeTable() {
    return characters.urlDecodeTable;
  },
  get identityEncodeTable() {
    return characters.identityEncodeTable;
  },
  get identityDecodeTable() {
    return characters.identityDecodeTable;
  },
};
