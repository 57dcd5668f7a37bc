/** A level, and the experience since it began. */
export interface Level {
  lv: number;
  exp: number;
}

/**
 * Experience beyond the end of a level counts for the next; at the highest one it stays full. `maxExp` is the
 * experience that a level needs, and 0 for one that doesn't exist.
 */
export function grow({ lv, exp }: Level, gain: number, maxExp: (lv: number) => number): Level {
  const [sum, max] = [exp + gain, maxExp(lv)];
  if (sum < max) return { lv, exp: sum };
  return maxExp(lv + 1) ? grow({ lv: lv + 1, exp: 0 }, sum - max, maxExp) : { lv, exp: max };
}
