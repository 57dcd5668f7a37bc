// Messages of the game server through `GProtobuf`, beside the bare library doing the same.
import { readFileSync } from 'node:fs';
import { GProtobuf } from 'g/net/GProtobuf';
import { PROTO_FILE } from 'g2/define/commands';
import type { Role } from 'g2/define/messages.gen';
import protobuf from 'protobufjs';
import { compare } from './compare';

const NAME = 'game.Role';

/** About 100 KB: the bag of somebody who throws nothing away. */
function bigRole(): Partial<Role> {
  // An item fills one of two lists: i = 4 has six numbers in `properties` and no `embeds`, i = 5
  // has four in `embeds` and no `properties`.
  const items = Array.from({ length: 1700 }, (_, i) => ({
    id: `5f3c9a${100000 + i}`,
    configId: 200040000 + i,
    count: i % 99,
    durability: 17200,
    rank: 1 + (i % 3),
    properties: i % 4 ? [] : [11, 46.5, 12, 58, 31, 1200],
    modifyP: 0,
    embeds: i % 4 ? [] : [1, 530, 2, 540],
    lock: i % 7 === 0,
  }));
  const properties = Array.from({ length: 160 }, (_, i) => i * 1.5);
  const mails = Array.from({ length: 60 }, (_, i) => ({
    id: `${i}`,
    title: '废土来信',
    content: '天黑之前回到营地，别忘了锁门。'.repeat(8),
    senderName: '守林人',
    attach: 'BAG_UPDATE:40109,5',
    isRead: false,
    isAttachFetch: false,
    createTime: 1700000000 + i,
    expireSeconds: 604800,
  }));
  return { id: '1', name: '远行者', items, mails, properties };
}

export function messages() {
  const schema = readFileSync(new URL('../public/proto/game.proto', import.meta.url), 'utf8');
  // Has to come before the calls below, which ask for the schema under this same key.
  GProtobuf.addSchema(PROTO_FILE, schema);
  // Without `keepCase` protobufjs would rename snake_case fields to camelCase, and the names would
  // no longer be those of the schema.
  const type = protobuf.parse(schema, { keepCase: true }).root.lookupType(NAME);
  const role = bigRole();
  // Both decoders read these same bytes from the bare library, so a difference between the
  // encoders can't reach the decode result.
  const bytes = type.encode(role).finish();
  const encode = compare(
    () => GProtobuf.encode(PROTO_FILE, NAME, role),
    () => type.encode(role).finish(),
  );
  // With `defaults` the bare side also has to fill in absent fields.
  const decode = compare(
    () => GProtobuf.decode(PROTO_FILE, NAME, bytes),
    () => type.toObject(type.decode(bytes), { defaults: true }),
  );
  return { kilobytes: bytes.length / 1024, encode: { ...encode, most: 1.5 }, decode: { ...decode, most: 1.5 } };
}
