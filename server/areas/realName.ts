// The service that keeps players' real names. Identity numbers stay in the encoded form in which they come.
import { randomUUID } from 'node:crypto';
import type { Messages } from 'g2/define/messages.gen';
import type { Service } from '../http';
import { need, stateOf, type World } from '../world';

const recordsOf = stateOf((_world: World) => new Map<string, Messages['RealName']>());

export const hasRealName = (world: World, accountID: string | null) => recordsOf(world).has(accountID ?? '');

/** Whether this person owns the account. Without a record nobody does. */
export function isPerson(world: World, accountID: string, identity: string, realName: string): boolean {
  const known = recordsOf(world).get(accountID);
  return known ? known.identity === encode(identity) && known.realName === realName : !identity && !realName;
}

/** The signs of a number, and their replacements in clients' requests. */
const [PLAIN, ENCODED] = ['0123456789Xx', 'kqzvbwmhtyrs'];
const encode = (identity: string) => [...identity].map(sign => ENCODED[PLAIN.indexOf(sign)] ?? sign).join('');

export const realName: Service = {
  get: ({ accountID }: { accountID: string }, world) => ({ smrzInfo: recordsOf(world).get(accountID) ?? null }),

  exist: ({ accountID }: { accountID: string }, world) => ({ exist: hasRealName(world, accountID) }),

  reg({ accountID, identity, realName }: { accountID: string; identity: string; realName: string }, world) {
    const records = recordsOf(world);
    need(!records.has(accountID), 'ERR_SMRZ_ACCOUNT_USED');
    need(![...records.values()].some(record => record.identity === identity), 'ERR_SMRZ_IDENTITY_USED');
    const smrzInfo = { id: randomUUID(), identity, realName, time: `${world.nowSec()}`, pi: '' };
    records.set(accountID, smrzInfo);
    return { smrzInfo };
  },
};
