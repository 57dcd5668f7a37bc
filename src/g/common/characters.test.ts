import { expect, it } from 'vitest';
import { Common } from './Common';

it('identity numbers and addresses come back from their encoded forms', () => {
  const encoded = Common.encodeIdentity('11010519491231002X');
  expect(encoded).not.toMatch(/\d/);
  expect(Common.decodeIdentity(encoded)).toBe('11010519491231002X');
  Common.initUrlEncodeDecodeTable();
  const list = 'https://a.example:81/|https://b.example/|https://c.example/';
  expect(Common.decode1(Common.convertWithTable(list, Common.urlEncodeTable!))).toBe(list);
});
