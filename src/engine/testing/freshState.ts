// All test files of a worker share the modules: loading them anew for each would take most of the time. Still every
// file finds the client as if just loaded. The state of all modules is noted before the file's own code runs, and put
// back after its last test: singletons, managers, caches, settings, the stage, without a line of their own.
import { afterAll, vi } from 'vitest';

type Holder = Record<PropertyKey, unknown>;
type Content = [key: PropertyKey, value: unknown][];

declare global {
  /** The variables, constants and classes of each loaded module. `tools/sharedModules.ts` has them tell. */
  var loadedModules: Holder[];
}
globalThis.loadedModules ??= [];

/** Runs at the top of each test file. */
export function keepState(): void {
  const count = loadedModules.length;
  const putBack = noteState(loadedModules);
  const dropFetches = ownFetches();
  afterAll(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    dropFetches();
    putBack();
    if (loadedModules.length === count) return;
    // A test has loaded more modules, and their registrations in others are gone now: the next file loads everything
    // anew.
    loadedModules.length = 0;
    vi.resetModules();
  });
}

/**
 * Fetches from now on belong to the present file. Those that haven't ended when it is done never do: they would set off
 * further loads in the midst of the next file.
 */
export function ownFetches(): () => void {
  const { fetch } = globalThis;
  let isDropped = false;
  globalThis.fetch = async (...request) => {
    try {
      return await fetch(...request);
    } finally {
      if (isDropped) await new Promise(() => {});
    }
  };
  return () => {
    isDropped = true;
    globalThis.fetch = fetch;
  };
}

/** Notes the state of everything that the modules lead to, and returns the function that puts it back. */
export function noteState(modules: Holder[]): () => void {
  const steps: (() => void)[] = [];
  const found = new Set<unknown>();
  for (const module of modules) {
    for (const [name, value] of Object.entries(module)) {
      found.add(value);
      steps.push(() => {
        if (module[name] !== value) module[name] = value;
      });
    }
  }
  const classes = new Set(found);
  for (const holder of found) {
    if (!isOwn(holder, classes)) continue;
    const content = contentOf(holder);
    for (const [, value] of content) found.add(value); // the loop also visits values added here
    steps.push(() => restore(holder, content));
  }
  return () => {
    for (const step of steps) step();
  };
}

/** Objects of the page and of libraries don't count. */
function isOwn(value: unknown, classes: Set<unknown>): value is Holder {
  if (typeof value === 'function' || Array.isArray(value) || value instanceof Map || value instanceof Set) return true;
  if (typeof value !== 'object' || value === null) return false;
  let type = Object.getPrototypeOf(value);
  if (type === null || type === Object.prototype) return true;
  while (type && !classes.has(type.constructor)) type = Object.getPrototypeOf(type);
  return type !== null;
}

function contentOf(holder: Holder): Content {
  if (holder instanceof Map) return [...holder];
  if (holder instanceof Set) return [...holder.entries()];
  const content: Content = [];
  for (const key of Reflect.ownKeys(holder)) {
    const property = Reflect.getOwnPropertyDescriptor(holder, key)!;
    if (property.writable) content.push([key, property.value]);
  }
  return content;
}

function restore(holder: Holder, content: Content): void {
  const present = contentOf(holder);
  const isSame = ([key, value]: Content[number], i: number) => key === content[i]?.[0] && value === content[i][1];
  if (present.length === content.length && present.every(isSame)) return;
  if (holder instanceof Map || holder instanceof Set) holder.clear();
  else for (const [key] of present) Reflect.deleteProperty(holder, key);
  for (const [key, value] of content) {
    if (holder instanceof Map) holder.set(key, value);
    else if (holder instanceof Set) holder.add(value);
    else holder[key] = value;
  }
}
