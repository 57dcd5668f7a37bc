import { StringBuffer } from 'g/common/StringBuffer';
import { expect, it, vi } from 'vitest';
import { DijkstraPathFinder } from './DijkstraPathFinder';
import type { GraphID } from './Edge';
import { Graphics } from './Graphics';

function graphOf(...edges: [GraphID, GraphID, number][]): Graphics {
  const graph = new Graphics();
  edges.forEach(([from, to, weight], i) => {
    graph.setEdge(i + 1, from, to, weight);
  });
  return graph;
}
const path = (graph: Graphics, from: GraphID, to: GraphID) => {
  const result = new DijkstraPathFinder().find(graph, from, to);
  return [result.find, ...result.path];
};

it('takes the cheapest way, and of equal ones the first that was added', () => {
  const roads = graphOf([1000, 1009, 99], [1000, 1001, 30], [1001, 1008, 10], [1008, 1009, 30]);
  expect(path(roads, 1000, 1009)).toEqual([true, 1000, 1001, 1008, 1009]);
  expect(path(roads, 1009, 1000)).toEqual([true, 1009, 1008, 1001, 1000]);
  const letters = ['AB30', 'BC30', 'CE30', 'EF30', 'AH30', 'HF10', 'AD15', 'DC30'];
  const streets = graphOf(...letters.map(([a, b, ...n]): [string, string, number] => [a, b, Number(n.join(''))]));
  expect(path(streets, 'A', 'F')).toEqual([true, 'A', 'H', 'F']);
  expect(path(graphOf(['A', 'B', 1], ['B', 'D', 1], ['A', 'C', 1], ['C', 'D', 1]), 'A', 'D')).toEqual([
    true,
    'A',
    'B',
    'D',
  ]);
});

it('finds no way to nowhere, and none from a place to itself', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const graph = graphOf([1, 2, 5], [3, 4, 5], [2, 5, Graphics.INFINITE]);
  expect([path(graph, 1, 4), path(graph, 1, 5), path(graph, 1, 1), path(graph, 1, 9)]).toEqual([
    [false],
    [false],
    [false, 1, 1],
    [false],
  ]);
  expect(errors.mock.calls).toEqual([["[error]:can't find vertext with id:9"]]);
});

it('keeps the ends of a known edge, and uses the newer of two between the same places', () => {
  const graph = graphOf([1, 2, 5], [1, 2, 50], [1, 3, 20], [3, 2, 20]);
  expect(path(graph, 1, 2)).toEqual([true, 1, 3, 2]);
  graph.setEdge(2, 8, 9, 30);
  expect([graph.getVertextCount(), path(graph, 1, 2)]).toEqual([5, [true, 1, 2]]);
  const buffer = new StringBuffer();
  graph.lookupEdge(2)!.toString(buffer);
  expect(buffer.str).toBe('id:2 from:1 to:2 weight:30');
});
