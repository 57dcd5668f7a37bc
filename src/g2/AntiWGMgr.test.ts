/*
 * Checks `confound` with prepared random draws, so that the limits of chance, alpha and scale can
 * be hit exactly.
 */
import { Sprite } from 'engine';
import { afterEach, expect, test, vi } from 'vitest';
import { G2AntiWGMgr } from './AntiWGMgr';

afterEach(() => {
  G2AntiWGMgr.ENABLE = false;
  vi.restoreAllMocks();
});

test('looks change only when it is on, by chance and within limits', () => {
  const random = vi.spyOn(Math, 'random');
  const look = (draws: number[], ...how: [ratio?: number, changeAlpha?: boolean, changeScale?: boolean]) => {
    for (const draw of draws) random.mockReturnValueOnce(draw);
    const node = new Sprite();
    G2AntiWGMgr.inst().confound(node, ...how);
    return [node.alpha, node.scaleX, node.scaleY];
  };
  const same = [1, 1, 1];
  expect(look([])).toEqual(same);
  G2AntiWGMgr.inst().confound(null);
  G2AntiWGMgr.ENABLE = true;
  // 0.1999 draws 2000, just within the ratio of 2000, and 0 then gives the least scale. 0.2 draws
  // 2001 and changes nothing.
  expect(look([0.1999, 0])).toEqual([1, 0.95, 0.95]);
  expect(look([0.2])).toEqual(same);
  expect(look([0], 0)).toEqual(same);
  // A full ratio takes no draw for chance, so the first goes to alpha and the second to scale.
  expect(look([0, 0.99999], 10000, true)).toEqual([0.9, 1.05, 1.05]);
  expect(look([0], 5000, false, false)).toEqual(same);
});
