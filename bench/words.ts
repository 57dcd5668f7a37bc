// The word filter with a real list, beside one regular expression of all words.
import { DirtyWordFilter } from 'g/common/DirtyWordFilter';
import { compare } from './compare';

const LINE = '今晚九点在旧城集市集合，一起去打尸潮，记得带够弹药和绷带，别迟到！谁还有多的燃烧瓶？';

/** Words of 2 to 8 characters, most of them Chinese; the same ones at every run. */
function manyWords(count: number): string[] {
  let seed = 1;
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const character = () => (random(10) ? 0x4e00 + random(3000) : 0x61 + random(26));
  return Array.from({ length: count }, () => String.fromCharCode(...Array.from({ length: 2 + random(7) }, character)));
}

export function words() {
  const list = manyWords(30_000);
  const filter = new DirtyWordFilter();
  const pattern = new RegExp(list.join('|'), 'g');
  filter.init(list);
  return {
    /** The first line builds a part of the filter, so it is included. */
    build: compare(
      () => {
        const fresh = new DirtyWordFilter();
        fresh.init(list);
        return fresh.filterWord(LINE);
      },
      () => LINE.replace(new RegExp(list.join('|'), 'g'), word => '*'.repeat(word.length)),
    ),
    line: compare(
      () => filter.filterWord(LINE),
      () => LINE.replace(pattern, word => '*'.repeat(word.length)),
    ),
  };
}
