import { expect, it, vi } from 'vitest';
import { storage } from './storage';

it('gives back values, and null for what is absent, removed or unreadable', () => {
  storage.set('doc', { list: [1, '二'] });
  expect(storage.get('doc')).toEqual({ list: [1, '二'] });
  storage.remove('doc');
  localStorage.setItem('broken', '{"list":[1');
  expect([storage.get('doc'), storage.get('broken')]).toEqual([null, null]);
});

it('lets the game go on where the browser keeps nothing', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const refuse = () => {
    throw new Error('SecurityError');
  };
  vi.stubGlobal('localStorage', { getItem: refuse, setItem: refuse, removeItem: refuse });
  storage.set('doc', 1);
  storage.remove('doc');
  expect(storage.get('doc')).toBeNull();
  expect(error).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});
