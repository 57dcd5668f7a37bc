import { Dictionary, type Label, type Sprite } from 'engine';
import { expect, test, vi } from 'vitest';
import { type GraphScheme, MGraphView } from './MGraphView';

const COLOR = '#ffffff';
const scheme: GraphScheme = {
  radius: 100,
  dims: ['生命', '防御', '攻击'].map((name, i) => ({ id: i + 1, name, max: 10 })),
  startAng: 270,
  baseAlpha: 0.5,
  baseColor: COLOR,
  dataAlpha: 0.7,
  dataFillColor: COLOR,
  dataLineColor: COLOR,
  nameColor: COLOR,
  nameSize: 20,
  valueColor: COLOR,
  valueSize: 18,
  fixPoint: 1,
};
function values(...pairs: [id: number, value: number][]): Dictionary<number, number> {
  const made = new Dictionary<number, number>();
  for (const [id, value] of pairs) made.set(id, value);
  return made;
}
/** Rounds without a negative nought. */
const whole = (n: number) => Math.round(n) || 0;
const labels = (layer: Sprite) =>
  (layer.children as Label[]).map(({ text, x, y, anchorX, anchorY }) => [text, whole(x), whole(y), anchorX, anchorY]);
const outline = (layer: Sprite) => layer.graphics.outline?.map(({ x, y }) => [whole(x), whole(y)]);

test('names stand outside of the frame, values inside; values follow their axes', () => {
  const graph = new MGraphView();
  graph.setScheme(scheme);
  const [, data, numbers, names] = graph.children;
  expect([graph.width, graph.height, names.x, names.y]).toEqual([200, 200, 100, 100]);
  expect(labels(names)).toEqual([
    ['生命', 0, -100, 0.5, 1],
    ['防御', 87, 50, 0, 0],
    ['攻击', -87, 50, 1, 0],
  ]);
  graph.setData(values([1, 10], [2, 5], [3, 2.34]));
  expect(labels(numbers)).toEqual([
    ['10.0', 0, -100, 0.5, 0],
    ['5.0', 43, 25, 1, 1],
    ['2.3', -20, 12, 0, 1],
  ]);
  const shape = [
    [0, -100],
    [43, 25],
    [-20, 12],
  ];
  expect(outline(data)).toEqual(shape);

  const error = vi.spyOn(console, 'error').mockReturnValue();
  graph.setData(values([1, 5], [9, 1], [2, 1]));
  expect(error.mock.lastCall).toEqual(["[error]:MGraphView.setData():can't find dim object with id:9"]);
  expect([outline(data), labels(numbers)[0][0], labels(numbers)[1][0]]).toEqual([shape, '5.0', '5.0']);
  error.mockRestore();
});

test('axes along the edges of the screen centre their names; two make an open frame', () => {
  const graph = new MGraphView();
  const dims = [1, 2, 3, 4].map(id => ({ id, name: `${id}`, max: 1 }));
  graph.setScheme({ ...scheme, startAng: 0, dims });
  const [base, , , names] = graph.children;
  const anchors = labels(names).map(([, , , x, y]) => [x, y]);
  expect(anchors).toEqual([
    [0, 0.5],
    [0.5, 0],
    [1, 0.5],
    [0.5, 1],
  ]);
  const frame = () => base.graphics.toElement().querySelector('polyline')!.getAttribute('points')!.split(' ').length;
  expect(frame()).toBe(5);
  graph.setScheme({ ...scheme, dims: dims.slice(0, 2) });
  expect([frame(), names.children.length]).toEqual([2, 2]);
});
