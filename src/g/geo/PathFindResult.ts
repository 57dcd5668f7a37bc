import type { StringBuffer } from 'g/common/StringBuffer';
import type { GraphID } from './Edge';
import type { Graphics } from './Graphics';

export class PathFindResult<ID extends GraphID = GraphID> {
  find = false;
  /** From start to end, both included. */
  path: ID[] = [];

  toString(buffer: StringBuffer): void {
    buffer.append(`是否找到:${this.find}\n路径:\n${this.path.join('->')}\n路径长度:${this.path.length}`);
  }
}

export interface IPathFinder {
  find<ID extends GraphID>(graph: Graphics, startId: ID, endId: ID): PathFindResult<ID>;
}
