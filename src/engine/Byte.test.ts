import { expect, it } from 'vitest';
import { Byte } from './Byte';

it('writes little-endian and reads a view that begins in the middle of its buffer', () => {
  const byte = new Byte(12);
  byte.writeUint32(0xfffffffe);
  byte.writeUint32(1);
  byte.writeBytes(new Uint8Array([7, 8]));
  expect([...byte.bytes]).toEqual([254, 255, 255, 255, 1, 0, 0, 0, 7, 8, 0, 0]);
  const middle = new Byte(byte.bytes.subarray(4, 10));
  expect([middle.readUint32(), [...middle.readRest()]]).toEqual([1, [7, 8]]);
});
