import { fillShell } from 'g/shell';
import { expect, it } from 'vitest';
import { Addr } from './Addr';

it('reads and writes the text of a place, ids as they are', () => {
  const texts = ['0', '1:104', '2:104.007.b', '3:104.007.b.0f9'];
  expect(texts.map(text => `${Addr.valueOfString(text)}`)).toEqual(texts);
  expect(`${Addr.valueOfString('3:1.2.3.4.5:6')}`).toBe('3:1.2.3.4');
  expect(Addr.valueOfString(null)).toBeNull();
});

it('changes only the fields of its type, and none for a broken text', () => {
  const addr = Addr.valueOfString('2:104.c.r')!;
  for (const broken of ['2:105', '3:1.2.3', '1', '4:1', 'x:1']) {
    expect(() => addr.initFromString(broken), broken).toThrow(`Addr:invalid _str:${broken}`);
  }
  expect(`${addr}`).toBe('2:104.c.r');
  addr.initFromString('1:9');
  expect([`${addr}`, addr.getCampID()]).toEqual(['1:9', 'c']);
  fillShell({ worldRegionNodeStr: nodeID => `节点${nodeID}` });
  expect([addr.toWorldRegionNodeStr(), new Addr().toWorldRegionNodeStr()]).toEqual(['节点9', '--']);
});
