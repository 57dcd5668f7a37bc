import { timer } from 'engine';
import { useKey } from './secrets';

const STORE = 'keys';
const NAME = 'localstorage';

/** No key store needs longer, but some never answer. */
const PATIENCE_MS = 3000;

/**
 * Fetches the key for passwords and tokens on this device, before anything reads the document. The native shell has it
 * from the phone's key store. A browser makes it from a key that no script can read and that never leaves this browser;
 * over plain http it has none. Without a key the game goes on and keeps no secrets; a late one still protects new ones.
 */
export function loadDeviceKey(complete: () => void): void {
  const key = deviceKey().then(useKey, error => console.error('This device keeps no key:', error));
  const patience = new Promise<void>(resolve => timer.once(PATIENCE_MS, null, resolve));
  Promise.race([key, patience]).then(complete);
}

async function deviceKey(): Promise<Uint8Array> {
  const secretKey = globalThis.nativeShell?.secretKey;
  return secretKey ? Uint8Array.from(atob(secretKey), char => char.charCodeAt(0)) : browserKey();
}

async function browserKey(): Promise<Uint8Array> {
  const store = await openStore();
  let kept = await store('readonly', keys => keys.get(NAME));
  if (!kept) {
    const fresh = await crypto.subtle.generateKey({ name: 'HMAC', hash: 'SHA-256' }, false, ['sign']);
    // Another page of the game may have been faster: then its key counts.
    await store('readwrite', keys => keys.add(fresh, NAME)).catch(() => {});
    kept = await store('readonly', keys => keys.get(NAME));
  }
  return new Uint8Array(await crypto.subtle.sign('HMAC', kept as CryptoKey, new TextEncoder().encode(NAME)));
}

async function openStore() {
  const open = indexedDB.open('g2', 1);
  open.onupgradeneeded = () => open.result.createObjectStore(STORE);
  const database = await result(open);
  return (mode: IDBTransactionMode, ask: (keys: IDBObjectStore) => IDBRequest) =>
    result(ask(database.transaction(STORE, mode).objectStore(STORE)));
}

function result<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
