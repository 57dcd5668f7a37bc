/**
 * What game, tables and servers agree on: every constant, and the lookups that turn one into a name, colour or picture.
 * Names come back as language ids, for `TEXT`. A module, not a class: what is not used costs nothing.
 */
export * as Const from './lookups';
