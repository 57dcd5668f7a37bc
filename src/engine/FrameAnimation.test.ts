import { FrameAnimation, loader } from 'engine';
import { expect, it, vi } from 'vitest';
import { files } from './files';
import { pass, settle } from './testing/time';

const picture = (path: string) => ({ path, width: 2, height: 2, bands: [''] });
files.text = async url => {
  if (url !== 'hit.atlas') throw new Error('404');
  return JSON.stringify({
    pictures: [picture('hit/1.png'), picture('hit/2.png')],
    frames: ['hit/1.png', 'hit/2.png', 'hit/1.png'],
  });
};

it('waits for its atlas, shows each frame for its interval, completes once and can play again', async () => {
  const hit = new FrameAnimation('hit.atlas');
  const complete = vi.fn();
  hit.on('complete', null, complete);
  hit.interval = 90;
  hit.play();
  pass(500);
  await settle();
  pass(16);
  expect([hit.skin, complete.mock.calls.length]).toEqual(['hit/1.png', 0]);
  const shown = Array.from({ length: 3 }, () => {
    pass(90);
    return hit.skin;
  });
  expect(shown).toEqual(['hit/2.png', 'hit/1.png', 'hit/1.png']);
  pass(900);
  expect(complete).toHaveBeenCalledOnce();

  hit.stop();
  hit.play(true);
  for (let i = 0; i < 7; i++) pass(90);
  expect([hit.index, complete.mock.calls.length]).toEqual([1, 1]);
  hit.stop();
  expect(hit.index).toBe(0);
  expect(loader.get('hit.atlas')).toHaveLength(3);
});

it('ends at once when its atlas is missing', async () => {
  const hit = new FrameAnimation('none.atlas');
  const complete = vi.fn();
  hit.on('complete', null, complete);
  hit.play();
  await settle();
  pass(16);
  pass(100);
  expect(complete).toHaveBeenCalledOnce();
});
