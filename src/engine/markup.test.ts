import { expect, test } from 'vitest';
import { parseMarkup } from './markup';

const look = { size: 20, color: '#ffffff' };
const parse = (markup: string) =>
  parseMarkup(markup, look).map(({ text, color, size, stroke, strokeColor }) =>
    [text, color, size, stroke, strokeColor].filter(value => value !== undefined && value !== 0).join(' '),
  );

test.each([
  ['一<br>二<BR/>三', ['一 #ffffff 20', '\n #ffffff 20', '二 #ffffff 20', '\n #ffffff 20', '三 #ffffff 20']],
  ['<font color=\'#f2a900\' size="24">一</font>二', ['一 #f2a900 24', '二 #ffffff 20']],
  ["<font style='fontSize:30; stroke:2;strokeColor:#b41b16'>一", ['一 #ffffff 30 2 #b41b16']],
  [
    '<font color=red>一<font size=30>二</font>三</font></font>四',
    ['一 red 20', '二 red 30', '三 red 20', '四 #ffffff 20'],
  ],
  ['&lt;b&gt;&amp;lt;&quot;&nbsp;&copy;', ['<b>&lt;"\u2005&copy; #ffffff 20']],
  ['1 < 2 <3', ['1 < 2 <3 #ffffff 20']],
  ['<font size=24>一<font color="', ['一<font color=" #ffffff 24']],
  ['一<b onclick="x()">二</b><script>三</script><!-- 四 -->', ['一 #ffffff 20', '二 #ffffff 20', '三 #ffffff 20']],
  ['<font color="red;background:url(x)" size="9999">一', ['一 #ffffff 20']],
])('%s', (markup, expected) => {
  expect(parse(markup)).toEqual(expected);
});

// Quadratic, these would take minutes: more than the patience of a test.
test.each([
  ['tags', '<font color="#ff0000">一'.repeat(40_000), 40_000],
  ['open brackets', '<'.repeat(1_000_000), 1],
  ['attributes', `<font ${'color="'.repeat(150_000)}>一`, 1],
  ['blanks', `<font color${' '.repeat(1_000_000)}>一`, 1],
])('a megabyte of %s is read in one go', (_, markup, runs) => {
  expect(parse(markup)).toHaveLength(runs);
});
