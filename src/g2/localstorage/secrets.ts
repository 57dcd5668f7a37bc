import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, randomBytes, utf8ToBytes } from '@noble/ciphers/utils.js';

/** Fields that hold one, in the document and in replies of the account server. */
const SECRETS = ['password', 'aplPassword', 'loginToken', 'accessToken', 'refreshToken', 'token'];

/** Begins every protected value. No password or token has a blank in it. */
const MARK = 'sealed ';

/** Until the device's own key is known, one that nobody can read the values with after this run. */
let cipher = cipherOf(randomBytes(32));

function cipherOf(key: Uint8Array) {
  return managedNonce(xchacha20poly1305)(key);
}

/** From now on secrets are protected with this key of 32 bytes. */
export function useKey(key: Uint8Array): void {
  cipher = cipherOf(key);
}

/** A copy of JSON data in which each secret, at any depth, has become what `change` makes of it. */
export function mapSecrets<Data>(data: Data, change: (secret: unknown) => unknown): Data {
  return JSON.parse(JSON.stringify(data, (name, value) => (SECRETS.includes(name) ? change(value) : value)));
}

/** The form in which a secret may be stored. Nothing stays nothing. */
export function seal(secret: unknown): unknown {
  if (typeof secret !== 'string' || !secret) return secret;
  return MARK + bytesToHex(cipher.encrypt(utf8ToBytes(secret)));
}

/** The secret itself. Earlier releases stored it as it is; one that can't be read any more is empty. */
export function unseal(stored: unknown): unknown {
  if (typeof stored !== 'string' || !stored.startsWith(MARK)) return stored;
  try {
    return bytesToUtf8(cipher.decrypt(hexToBytes(stored.slice(MARK.length))));
  } catch {
    return '';
  }
}
