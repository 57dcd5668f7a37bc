import type { StringBuffer } from 'g/common/StringBuffer';
import type { GraphID } from './Edge';
import type { Graphics } from './Graphics';

export class PathFindResult {
  find = false;
  /** From start to end, both included. */
  path: GraphID[] = [];

  toString(buffer: StringBuffer): void {
    buffer.append(`是否找到:${this.find}\n路径:\n${this.path.join('->')}\n路径长度:${this.path.length}`);
  }
}

export interface IPathFinder {
  find(graph: Graphics, startId: GraphID, endId: GraphID): PathFindResult;
}
