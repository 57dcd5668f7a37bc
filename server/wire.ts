// The language of the game server: frames, and the messages in them by the client's own schema.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import protobuf from 'protobufjs';

const HEADER_SIZE = 12;
const SCHEMA = join(import.meta.dirname, '../public/proto/game.proto');

export interface Frame {
  command: number;
  /** The number of the answered request; 0 for messages that the server sends by itself. */
  sequence: number;
  body: Uint8Array;
}

export function packFrame({ command, sequence, body }: Frame): Buffer {
  const header = Buffer.alloc(HEADER_SIZE);
  header.writeUInt32LE(body.length, 0);
  header.writeUInt32LE(command, 4);
  header.writeUInt32LE(sequence, 8);
  return Buffer.concat([header, body]);
}

export function unpackFrame(data: Buffer): Frame {
  if (data.length < HEADER_SIZE) throw new Error(`a frame of ${data.length} bytes`);
  return { command: data.readUInt32LE(4), sequence: data.readUInt32LE(8), body: data.subarray(HEADER_SIZE) };
}

export class Schema {
  private readonly root: protobuf.Namespace;

  constructor(text = readFileSync(SCHEMA, 'utf8')) {
    this.root = protobuf.parse(text, { keepCase: true }).root.resolveAll();
  }

  encode(message: string, fields: object): Uint8Array {
    const type = this.root.lookupType(`game.${message}`);
    const problem = type.verify(fields);
    if (problem) throw new Error(`${message}: ${problem}`);
    return type.encode(fields).finish();
  }

  decode(message: string, body: Uint8Array): object {
    const type = this.root.lookupType(`game.${message}`);
    return type.toObject(type.decode(body), { defaults: true, arrays: true });
  }

  /** The field with the result of a request: `error` or `errorCode`. */
  resultField(message: string): string | undefined {
    const { fields } = this.root.lookupType(`game.${message}`);
    return ['error', 'errorCode'].find(name => name in fields);
  }
}
