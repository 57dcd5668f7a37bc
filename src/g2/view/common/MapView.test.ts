import { loader, stage } from 'engine';
import { pass } from 'engine/testing/time';
import { expect, it, onTestFinished, vi } from 'vitest';
import { MapView } from './MapView';

/** A map on stage, in a window of 700 by 900, and the batches of tiles that it has asked for. */
function showMap(gridW: number, gridH: number, cellW: number, cellH: number) {
  const load = vi.spyOn(loader, 'load').mockImplementation(() => {});
  const map = stage.addChild(new MapView());
  onTestFinished(() => {
    map.destroy();
    vi.restoreAllMocks();
  });
  const install = (path: string) => map.install(700, 900, gridW, gridH, cellW, cellH, path);
  install('p/');
  return { map, install, batches: load.mock.calls };
}
const camera = (map: MapView) => [map.barH.value, map.barV.value];

it.each([
  [1000, 1100, 650, 650],
  [0, 0, 0, 0],
  [9999, 9999, 800, 1100],
])('centres %d, %d within its edges', (x, y, left, top) => {
  const { map } = showMap(3, 2, 500, 1000);
  pass(16);
  map.setCameraCenter(x, y);
  expect(camera(map)).toEqual([left, top]);
});

it('waits a frame after each change of the map, and then shows the point that was asked for last', () => {
  const { map, install } = showMap(3, 2, 500, 1000);
  map.setCameraCenter(0, 0);
  map.setCameraCenter(1000, 1100);
  expect(camera(map)).toEqual([0, 0]);
  pass(16);
  expect(camera(map)).toEqual([650, 650]);

  map.setCameraCenter(0, 0);
  install('p/');
  pass(16);
  expect(camera(map)).toEqual([650, 650]);
});

it('draws the tiles of the map on show, however late others come, and keeps none off stage', () => {
  const { map, install, batches } = showMap(2, 2, 500, 500);
  const release = vi.spyOn(loader, 'release').mockImplementation(() => {});
  const ground = map.children[0].children[0];
  const drawn = vi.spyOn(ground.graphics, 'drawTexture').mockReturnThis();
  const complete = (batch: number) => (batches[batch][1] as () => void)();

  install('q/');
  const files = ['0_0', '1_0', '0_1', '1_1'];
  expect(release.mock.calls.flat()).toEqual(files.map(file => `p/${file}.jpg`));
  complete(0);
  expect(drawn).not.toHaveBeenCalled();
  complete(1);
  expect(drawn.mock.calls.map(([file, x, y]) => [file, x, y])).toEqual([
    ['q/0_0.jpg', 0, 0],
    ['q/1_0.jpg', 500, 0],
    ['q/0_1.jpg', 0, 500],
    ['q/1_1.jpg', 500, 500],
  ]);

  release.mockClear();
  map.removeSelf();
  expect(release.mock.calls.flat()).toEqual(files.map(file => `q/${file}.jpg`));
});
