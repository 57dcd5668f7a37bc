import { loop } from 'engine';

interface Timers {
  _tasks: { caller: unknown; method: () => void }[];
}

/** Fetches that are still under way don't count. */
const FETCH = 'Silence._tick';

/** Names of all nodes with a running timer or movement, except those that had one before. */
export function atWork(before: string[] = []): string[] {
  const nameOf = (owner: unknown) => (owner as object | null)?.constructor.name ?? '';
  const timers = [...loop.timers] as unknown as Timers[];
  const movements = loadedModules.flatMap(module => (module.movements ?? []) as { target: unknown; ended?: boolean }[]);
  const names = [
    ...timers.flatMap(({ _tasks }) => _tasks.map(({ caller, method }) => `${nameOf(caller)}.${method.name}`)),
    ...movements.filter(({ ended }) => !ended).map(({ target }) => nameOf(target)),
  ];
  for (const name of before) if (names.includes(name)) names.splice(names.indexOf(name), 1);
  return names.filter(name => name !== FETCH);
}
