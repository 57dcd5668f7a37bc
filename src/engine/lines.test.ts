import { expect, test } from 'vitest';
import { breakLines, type Run } from './lines';

const run = (text: string, size = 20): Run => ({ text, size, color: '#ffffff' });
const texts = (runs: Run[], maxWidth?: number) =>
  breakLines(runs, { maxWidth }).lines.map(line => line.runs.map(part => part.text).join(''));

// In Node a Chinese character is one font size wide, any other half of one.
test.each([
  ['between any two Chinese characters', ['一二三四五'], 60, ['一二三', '四五']],
  ['no closing punctuation first', ['一二三，四'], 60, ['一二', '三，四']],
  ['nor in another colour', ['一二', '三', '，四'], 60, ['一二', '三，四']],
  ['no opening bracket last', ['一二（三）'], 60, ['一二', '（三）']],
  ['words stay whole, over colours too', ['ab cd', 'ef gh'], 60, ['ab', 'cdef', 'gh']],
  ['the blank at a break is dropped', ['abcdef gh'], 60, ['abcdef', 'gh']],
  ['a word longer than a line', ['abcdefghij 一'], 60, ['abcdef', 'ghij', '一']],
  ['narrower than a character', ['一二'], 5, ['一', '二']],
  ['line feeds, also at the end', ['一\n\n二\n'], undefined, ['一', '', '二', '']],
  ['nothing', [''], 60, []],
])('breaks lines: %s', (_, parts, width, expected) => {
  expect(
    texts(
      parts.map(text => run(text)),
      width,
    ),
  ).toEqual(expected);
});

test('a line is 1.25 times its largest font high, rounded up; leading stands only between lines', () => {
  const block = breakLines([run('一\n二', 18), run('三', 30)], { leading: 7 });
  expect(block.lines.map(line => line.height)).toEqual([23, 38]);
  expect([block.width, block.height]).toEqual([48, 23 + 7 + 38]);
  expect(breakLines([run('一二')], { letterSpacing: 3 }).width).toBe(46);
});
