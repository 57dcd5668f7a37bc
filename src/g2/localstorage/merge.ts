import type { StoredAccount, StoredDocument, Values } from './ILocalStorage';

/**
 * The document to write: what is stored now, with all that this page has changed since it last knew it. Another page of
 * the game may have written meanwhile, and a newer release has members that this one does not know.
 */
export function mergeDocuments(
  stored: StoredDocument | null,
  known: StoredDocument,
  now: StoredDocument,
): StoredDocument {
  const merged = merge(
    stored ? withNamedAccounts(stored) : undefined,
    withNamedAccounts(known),
    withNamedAccounts(now),
  ) as Values;
  return { ...merged, accounts: Object.values(merged.accounts as Record<string, StoredAccount>) };
}

function merge(stored: unknown, known: unknown, now: unknown): unknown {
  if (!isRecord(stored) || !isRecord(now)) return stored !== undefined && isSame(known, now) ? stored : now;
  const before = isRecord(known) ? known : {};
  const merged: Values = {};
  for (const name in now) merged[name] = merge(stored[name], before[name], now[name]);
  for (const name in stored) if (!(name in now) && !(name in before)) merged[name] = stored[name];
  return merged;
}

/** Accounts keep their order: names that are whole numbers would be sorted. */
function withNamedAccounts(document: StoredDocument): Values {
  const accounts = Array.isArray(document.accounts) ? document.accounts : [];
  return {
    ...document,
    accounts: Object.fromEntries(accounts.flatMap(each => (each ? [[`id ${each.id}`, each]] : []))),
  };
}

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
