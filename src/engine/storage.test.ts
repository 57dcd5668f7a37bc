import { expect, it } from 'vitest';
import { storage } from './storage';

it('gives back values, and null for what is absent, removed or unreadable', () => {
  storage.set('doc', { list: [1, '二'] });
  expect(storage.get('doc')).toEqual({ list: [1, '二'] });
  storage.remove('doc');
  localStorage.setItem('broken', '{"list":[1');
  expect([storage.get('doc'), storage.get('broken')]).toEqual([null, null]);
});
