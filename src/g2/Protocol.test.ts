import { UNMARSHAL_STATUS_ERROR, UNMARSHAL_STATUS_OK } from 'g/net/GIProtocol';
import { Pack } from 'g/net/Pack';
import { expect, it } from 'vitest';
import { Protocol } from './Protocol';

const protocol = new Protocol();

it('writes little-endian numbers and reads back what it wrote', () => {
  const bytes = protocol.marshal(new Pack(0x80000001, new Uint8Array([7, 8]), 0xfffffffe))!;
  expect([...bytes]).toEqual([2, 0, 0, 0, 1, 0, 0, 0x80, 0xfe, 0xff, 0xff, 0xff, 7, 8]);
  const { status, pack } = protocol.unmarshal(bytes);
  expect([status, pack!.getCmd(), pack!.getSeqNum(), pack!.getBodySize(), ...pack!.getBody()]).toEqual([
    UNMARSHAL_STATUS_OK,
    0x80000001,
    0xfffffffe,
    2,
    7,
    8,
  ]);
  expect(protocol.marshal(new Pack(1, null, 2))).toHaveLength(Pack.HEADER_SIZE);
});

it('takes all that follows the header as the body, wherever the message lies in memory', () => {
  const memory = new Uint8Array(100).fill(9);
  const message = memory.subarray(20, 20 + Pack.HEADER_SIZE + 40);
  message.set([100, 0, 0, 0]);
  expect(protocol.unmarshal(message).pack!.getBodySize()).toBe(40);
  expect(protocol.unmarshal(message.subarray(0, 12)).pack!.getBody()).toBe(Pack.EMPTY_BUFFER);
  expect(protocol.unmarshal(new ArrayBuffer(11))).toEqual({ status: UNMARSHAL_STATUS_ERROR, pack: null });
});
