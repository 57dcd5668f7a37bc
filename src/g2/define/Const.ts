/**
 * Everything that game, tables and servers agree on: all constants, and lookups that turn one into a name, colour or
 * picture. Names come back as language ids, for `TEXT`. A module, not a class: unused parts cost nothing.
 */
export * as Const from './lookups';
