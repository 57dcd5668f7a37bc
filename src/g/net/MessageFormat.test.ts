import protobuf from 'protobufjs';
import { expect, it } from 'vitest';
import { MessageFormat } from './MessageFormat';

const { root } = protobuf.parse(`syntax = "proto3";
enum Sign { NONE = 0; MINUS = -1; }
message All {
  int32 a = 1; uint32 b = 2; sint32 c = 3; int64 d = 4; fixed64 e = 5; float f = 6; double g = 7; bool h = 8;
  string i = 9; bytes j = 10; Sign k = 11; All l = 12; optional int32 m = 13;
  repeated int32 n = 14; repeated int64 o = 15; repeated string p = 16; repeated Sign q = 17; repeated All r = 18;
  map<string, int32> s = 19; map<int32, All> t = 536870911;
}
message Few { string i = 9; repeated int32 n = 14 [packed = false]; }`);
root.resolveAll();
const [all, few] = ['All', 'Few'].map(name => root.lookupType(name));

const FULL = {
  ...{ a: -1, b: 4_000_000_000, c: -2, d: -(2 ** 40), e: 2 ** 50, f: 0.5, g: -0.1, h: true },
  ...{ i: '苍垣', j: new Uint8Array([0, 255]), k: -1, l: { a: 300, l: {} }, m: 0 },
  ...{ n: [0, 300, -1], o: [2 ** 40, -1], p: ['', 'b'], q: [-1, 0], r: [{}, { n: [1] }] },
  ...{ s: { x: 0, y: 5 }, t: { 7: {}, [-7]: { i: 'c' } } },
};
/**
 * The library's own reader, for pages that let it make code. Its result is cloned, because it gives bytes a class of
 * Node's.
 */
const byLibrary = (bytes: Uint8Array) =>
  structuredClone(all.toObject(all.decode(bytes), { defaults: true, longs: Number }));

it.each([{}, FULL])('understands the library and is understood by it', record => {
  const bytes = new Uint8Array(all.encode(record).finish());
  expect(MessageFormat.of(all).decode(bytes)).toEqual(byLibrary(bytes));
  expect(byLibrary(MessageFormat.of(all).encode(record))).toEqual(byLibrary(bytes));
});

it('joins the parts of a message that comes in several', () => {
  const parts = [
    FULL,
    { l: { b: 1, l: { i: 'b', n: [2], s: { y: 1 } } } },
    { l: { l: { a: 2, n: [3], s: { z: 2 } } } },
  ];
  const bytes = new Uint8Array(Buffer.concat(parts.map(part => all.encode(part).finish())));
  expect(MessageFormat.of(all).decode(bytes)).toEqual(byLibrary(bytes));
});

it('skips what it does not know, and takes numbers of a list one by one or in one piece', () => {
  const known = { i: FULL.i, n: FULL.n };
  expect(MessageFormat.of(few).decode(MessageFormat.of(all).encode(FULL))).toEqual(known);
  expect(MessageFormat.of(all).decode(MessageFormat.of(few).encode(known))).toMatchObject(known);
});

it('loses no message to half a character', () => {
  expect(byLibrary(MessageFormat.of(all).encode({ i: '苍\ud83d', a: 1 }))).toMatchObject({ i: '苍\ufffd', a: 1 });
  const line = new Uint8Array([9 * 8 + 2, 2, 65, 0xf0, 8, 1]); // an "A" and the beginning of another one, then `a`
  expect(MessageFormat.of(all).decode(line)).toMatchObject({ i: expect.stringMatching(/^A/), a: 1 });
});

it('refuses a message that breaks off within a field, wherever that is', () => {
  const bytes = MessageFormat.of(all).encode(FULL);
  const isRefused = (read: () => unknown) => {
    try {
      read();
      return false;
    } catch {
      return true;
    }
  };
  for (let length = 0; length < bytes.length; length++) {
    const part = bytes.subarray(0, length);
    expect(isRefused(() => MessageFormat.of(all).decode(part))).toBe(isRefused(() => byLibrary(part)));
  }
});
