import { Dictionary } from 'engine';

export type CharacterTable = Dictionary<string, string>;

// The first half holds the characters to be replaced, the second half their replacements.
const URL_CHARACTERS = [...'abcdefghijklmnopqrstuvwxyz0123456789:/.-'];
export const urlEncodeArray = [...URL_CHARACTERS, ...[...URL_CHARACTERS].reverse()];
export const identityEncodeArray = [...'0123456789Xx', ...'kqzvbwmhtyrs'];

// Missing until first used.
export let urlEncodeTable: CharacterTable | null = null;
export let urlDecodeTable: CharacterTable | null = null;
export let identityEncodeTable: CharacterTable | null = null;
export let identityDecodeTable: CharacterTable | null = null;

export function initUrlEncodeDecodeTable(): void {
  if (urlEncodeTable && urlDecodeTable) return;
  [urlEncodeTable, urlDecodeTable] = buildPair(urlEncodeArray);
}
export function initIdentityEncodeDecodeTable(): void {
  if (identityEncodeTable && identityDecodeTable) return;
  [identityEncodeTable, identityDecodeTable] = buildPair(identityEncodeArray);
}

function buildPair(characters: string[]): [CharacterTable, CharacterTable] {
  const encode: CharacterTable = new Dictionary();
  const decode: CharacterTable = new Dictionary();
  const half = characters.length / 2;
  for (let i = 0; i < half; i++) {
    encode.set(characters[i], characters[i + half]);
    decode.set(characters[i + half], characters[i]);
  }
  return [encode, decode];
}

/** Characters that the table doesn't have stay unchanged. */
export function convertWithTable(text: string, table: CharacterTable): string {
  let result = '';
  for (let i = 0; i < text.length; i++) result += table.get(text[i]) ?? text[i];
  return result;
}

/** The form in which identity-card numbers are sent and kept. */
export function encodeIdentity(number: string): string {
  initIdentityEncodeDecodeTable();
  return convertWithTable(number, identityEncodeTable!);
}
export function decodeIdentity(text: string): string {
  initIdentityEncodeDecodeTable();
  return convertWithTable(text, identityDecodeTable!);
}

/** The plain fallback host list, fields parted by "|". It is stored as `convertWithTable` makes it with the URL table. */
export function decode1(text: string): string {
  initUrlEncodeDecodeTable();
  return convertWithTable(text, urlDecodeTable!);
}
