/*
 * Pins down which texts `isDrawn` accepts, starting from a file with one small row.
 */
import { expect, it } from 'vitest';
import { figureFile, isDrawn } from './tableFile';

it('tells a file that an installation has changed from one that was only drawn', () => {
  const drawn = figureFile({ AvatarPart: [{ ID: 1, X: 20 }] });
  const ofEarlierRelease = drawn.replace(/"Drawn":"\w+",/, '');
  expect([drawn, ofEarlierRelease].map(isDrawn)).toEqual([true, true]);
  // A changed number, mere reformatting and a file without the known head all count as changed.
  expect([drawn.replace('20', '21'), JSON.stringify(JSON.parse(drawn), null, 2), '{}'].map(isDrawn)).toEqual([
    false,
    false,
    false,
  ]);
});
