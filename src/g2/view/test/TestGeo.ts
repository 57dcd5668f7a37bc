import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { StringBuffer } from 'g/common/StringBuffer';
import { DijkstraPathFinder } from 'g/geo/DijkstraPathFinder';
import type { GraphID } from 'g/geo/Edge';
import { Graphics } from 'g/geo/Graphics';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TestDijkstraView } from './TestDijkstraView';

const [MIN_WEIGHT, MAX_WEIGHT] = [1, 100];

type EdgeRow = [from: GraphID, to: GraphID, weight: number];

/** Edges are numbered from 1 on. */
function build(vertexts: GraphID[], edges: EdgeRow[]): Graphics {
  const graph = new Graphics();
  for (const id of vertexts) graph.addVertext(id);
  for (const [i, [from, to, weight]] of edges.entries()) graph.setEdge(i + 1, from, to, weight);
  return graph;
}

/** Trials of the path finder. */
export class TestGeo {
  static testDijkstra(): void {
    Log.debug('DijkstraPathFind 测试开始');
    const ids = Array.from({ length: 10 }, (_, i) => 1000 + i);
    const graph = build(ids, [
      [1000, 1009, 99],
      [1000, 1001, 30],
      [1001, 1008, 10],
      [1008, 1009, 30],
    ]);
    const buffer = new StringBuffer();
    graph.reportVertext(buffer);
    buffer.append('寻路结果:\n');
    new DijkstraPathFinder().find(graph, 1000, 1009).toString(buffer);
    console.log(buffer.toString());
    Log.debug('DijkstraPathFind 测试结束');
  }

  static testDijkstraGraphics(): void {
    const graph = build(
      [...'ABCDEFGHIJKLMN'],
      [
        ['A', 'B', 30],
        ['B', 'C', 30],
        ['C', 'E', 30],
        ['E', 'F', 30],
        ['A', 'H', 30],
        ['H', 'F', 10],
        ['A', 'D', 15],
        ['D', 'C', 30],
      ],
    );
    const view = new TestDijkstraView();
    view.setGraphics(graph);
    G2ViewMgr.inst().showScene(view);
  }

  /** A graph with this many vertices, and this share of all ways between them. */
  static generateGraphics(vNum: number, pathRatio: number): Graphics {
    const graph = new Graphics();
    for (let id = 0; id < vNum; id++) graph.addVertext(id);
    const others = vNum - 1;
    // Each number stands for a way from one vertex to another.
    const candidates = new Uint32Array(vNum > 0 ? vNum * others : 0).map((_, i) => i);
    Log.debug(`顶点数:${vNum}`);
    Log.debug(`路径覆盖率:${pathRatio}`);
    Log.debug(`所有路径数:${candidates.length}`);
    const count = Math.min(candidates.length, Math.floor(candidates.length * pathRatio));
    Log.debug(`需产生的路径数:${count}`);
    let shown = 0;
    for (let i = 0; i < count; i++) {
      // Puts the last way into the place of the removed one: moving up all others would take minutes.
      const last = candidates.length - 1 - i;
      const at = Common.intRandWithRange(0, last);
      const from = Math.floor(candidates[at] / others);
      const to = candidates[at] % others;
      candidates[at] = candidates[last];
      graph.setEdge(i, from, to < from ? to : to + 1, Common.intRandWithRange(MIN_WEIGHT, MAX_WEIGHT));
      const progress = Math.floor((i * 100) / count);
      if (progress !== shown) Log.debug(`生成路径:${progress}%`);
      shown = progress;
    }
    Log.debug('生成路径结束');
    return graph;
  }

  static testDijkstraPerformance(vNum: number, pathRatio: number): void {
    const graph = TestGeo.generateGraphics(vNum, pathRatio);
    Log.debug('开始寻路');
    const start = Common.getMillisec();
    const { find, path } = new DijkstraPathFinder().find(graph, 0, vNum - 1);
    const time = Common.getMillisec() - start;
    Log.debug(`寻路完成,是否找到路径:${find} 路径长度:${path.length} 消耗时间:${time}\u3000毫秒`);
  }
}
