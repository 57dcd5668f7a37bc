import { Pool, Sprite } from 'engine';
import { expect, it } from 'vitest';

it('has one owner for what is given back twice, and none for what was destroyed', () => {
  const [float, dead] = [new Sprite(), new Sprite()];
  Pool.recover('float', float);
  Pool.recover('float', float);
  Pool.recover('float', dead);
  dead.destroy();
  const taken = [1, 2].map(() => Pool.getByClass('float', Sprite));
  expect(taken[0]).toBe(float);
  expect([float, dead]).not.toContain(taken[1]);
});
