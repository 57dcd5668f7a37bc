// Maps are sent as flat lists, in messages and in cells of tables alike: key, value, key, value.

export const toPairs = (map: Map<number, number>): number[] => [...map].flat();

export function fromPairs<T>(list: readonly T[]): [key: T, value: T][] {
  return Array.from({ length: Math.floor(list.length / 2) }, (_, i) => [list[i * 2], list[i * 2 + 1]]);
}
