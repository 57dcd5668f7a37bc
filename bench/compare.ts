/**
 * Milliseconds of one run: the best of many. Both functions run in turns, so that they meet the same state of the
 * machine.
 */
export function compare(ours: () => unknown, bare: () => unknown, rounds = 60): { ours: number; baseline: number } {
  const best = { ours: Number.POSITIVE_INFINITY, baseline: Number.POSITIVE_INFINITY };
  const time = (run: () => unknown) => {
    const start = performance.now();
    run();
    return performance.now() - start;
  };
  for (let round = 0; round < rounds; round++) {
    best.ours = Math.min(best.ours, time(ours));
    best.baseline = Math.min(best.baseline, time(bare));
  }
  return best;
}
