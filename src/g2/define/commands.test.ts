/*
 * Holds the COMMANDS table against the messages of the protocol schema, in both directions.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { COMMANDS } from './commands';

const schema = readFileSync('public/proto/game.proto', 'utf8');
/**
 * The pattern is tied to the start of a line, so indented messages are not collected.
 */
const messages = new Set([...schema.matchAll(/^message (\w+)/gm)].map(([, name]) => name));
const rows = Object.entries(COMMANDS);

it('has a message for every command that the client uses', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const sources = files.filter(file => /\.ts$/.test(file) && !/(\.test|commands)\.ts$/.test(file));
  const code = sources.map(file => readFileSync(`src/${file}`, 'utf8')).join('');
  // Only names written out as G2NetMgr.NAME count as used; a command reached in another way is not
  // checked.
  const used = new Set([...code.matchAll(/\bG2NetMgr\.([A-Z][A-Z0-9_]+)\b/g)].map(([, name]) => name));
  // The first element of an entry is no message name, and empty names are passed over.
  const missing = rows.flatMap(([name, [, ...names]]) =>
    names.filter(message => used.has(name) && message && !messages.has(message)).map(message => `${name}: ${message}`),
  );
  expect(missing).toEqual([]);
});

it('has a command for every message that travels by itself', () => {
  const known = new Set<string>(rows.flatMap(([, [, ...names]]) => names));
  expect([...messages].filter(name => name.startsWith('NetPack_') && !known.has(name))).toEqual([]);
});
