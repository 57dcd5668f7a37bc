import { Log } from 'g/common/Log';
import type { GraphID } from './Edge';
import { Graphics } from './Graphics';
import { type IPathFinder, PathFindResult } from './PathFindResult';

/** The state of one vertex in one search. */
class DijkstraFlg {
  /** Whether its shortest distance is certain. */
  find = false;
  /** The shortest distance so far. */
  weight = Graphics.INFINITE;
  /** The vertex before it, by index; -1 at the start. */
  prev = -1;
}

/** Finds the cheapest way. Among equal ways it takes the one whose vertices were added to the graph first. */
export class DijkstraPathFinder implements IPathFinder {
  /** There is no way from a vertex to itself: `find` stays false, and the path names the vertex twice. */
  find<ID extends GraphID>(graph: Graphics, startId: ID, endId: ID): PathFindResult<ID> {
    const result = new PathFindResult<ID>();
    const [start, end] = [startId, endId].map(id => graph.lookupVertext(id));
    if (!start || !end) {
      Log.error(`can't find vertext with id:${start ? endId : startId}`);
      return result;
    }
    if (start === end) {
      result.path = [startId, startId];
      return result;
    }

    const vertexts = graph.getVertexts();
    const flgs = vertexts.map(() => new DijkstraFlg());
    flgs[start.idx].weight = 0;
    for (let at = start.idx; at !== -1; at = nearest(flgs)) {
      const flg = flgs[at];
      flg.find = true;
      if (at === end.idx) {
        result.find = true;
        for (let i = at; i !== -1; i = flgs[i].prev) result.path.unshift(vertexts[i].id as ID);
        break;
      }
      for (const next of vertexts) {
        const known = flgs[next.idx];
        const weight = flg.weight + vertexts[at].getWeight(next.id);
        if (!known.find && weight < known.weight) {
          known.weight = weight;
          known.prev = at;
        }
      }
    }
    return result;
  }
}

/** The nearest vertex whose distance is not certain yet, the first of several; -1 when the others are out of reach. */
function nearest(flgs: readonly DijkstraFlg[]): number {
  let best = -1;
  let bound = Graphics.INFINITE;
  flgs.forEach((flg, i) => {
    if (flg.find || flg.weight >= bound) return;
    best = i;
    bound = flg.weight;
  });
  return best;
}
