import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';

/** Fields that hold a secret, in the document and in replies of the account server. */
const SECRETS = ['password', 'aplPassword', 'loginToken', 'accessToken', 'refreshToken', 'token'];

/** Begins every protected value. No password or token has a blank in it. */
const MARK = 'sealed ';

/** Null while the device has given no key: then no secret is kept, and none can be read. */
let cipher: ReturnType<typeof cipherOf> | null = null;

function cipherOf(key: Uint8Array) {
  return managedNonce(xchacha20poly1305)(key);
}

/** From now on secrets are protected with this key of 32 bytes. */
export function useKey(key: Uint8Array | null): void {
  cipher = key && cipherOf(key);
}

/** A copy of JSON data in which each secret, at any depth, has become what `change` makes of it. */
export function mapSecrets<Data>(data: Data, change: (secret: unknown) => unknown): Data {
  return JSON.parse(JSON.stringify(data, (name, value) => (SECRETS.includes(name) ? change(value) : value)));
}

/** The form in which a secret may be stored. An empty one and a protected one stay as they are. */
export function seal(secret: unknown): unknown {
  if (typeof secret !== 'string' || !secret || secret.startsWith(MARK)) return secret;
  if (!cipher) return '';
  return MARK + bytesToHex(cipher.encrypt(utf8ToBytes(secret)));
}

/** The secret itself. Earlier releases stored secrets in clear text. One that can't be read any more is empty. */
export function unseal(stored: unknown): unknown {
  if (typeof stored !== 'string' || !stored.startsWith(MARK)) return stored;
  try {
    return cipher ? bytesToUtf8(cipher.decrypt(hexToBytes(stored.slice(MARK.length)))) : '';
  } catch {
    return '';
  }
}
