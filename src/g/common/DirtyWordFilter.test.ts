import { expect, it, vi } from 'vitest';
import { DirtyWordFilter } from './DirtyWordFilter';

it.each([
  ['ab', 'xaby', 'x**y'],
  ['ab', 'xay', 'xay'],
  ['ab abc', 'abc', '**c'],
  ['ab bc', 'abc', '**c'],
  ['abcd bc', 'abc', 'a**'],
  ['abcd', 'abc', 'abc'],
  ['ab', 'abab', '****'],
  ['Ab', 'ab', 'ab'],
  ['aab', 'aaab', 'a***'],
  ['ab', '', ''],
])('with %s listed, %s becomes %s', (words, text, filteredWord) => {
  const filter = new DirtyWordFilter();
  filter.init(['', ...words.split(' ')]);
  expect(filter.filterWord(text)).toEqual({ hasDirty: text !== filteredWord, filteredWord });
});

it('lets every text pass without a list, and takes longer masks', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const filter = new DirtyWordFilter();
  filter.init([]);
  expect(filter.filterWord('ab')).toEqual({ hasDirty: false, filteredWord: 'ab' });
  expect(errors).toHaveBeenCalledOnce();
  filter.init(['ab']);
  filter.init([]);
  expect(filter.filterWord('ab', '##').filteredWord).toBe('####');
});
