import { expect, it } from 'vitest';
import { Common } from './Common';

it('identity numbers come back from their encoded form', () => {
  const encoded = Common.encodeIdentity('11010519491231002X');
  expect(encoded).not.toMatch(/\d/);
  expect(Common.decodeIdentity(encoded)).toBe('11010519491231002X');
});
