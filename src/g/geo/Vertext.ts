import { Dictionary } from 'engine';
import type { StringBuffer } from 'g/common/StringBuffer';
import type { Edge, GraphID } from './Edge';

/** The weight of a missing edge. */
export const INFINITE = 999999;

export class Vertext {
  /** Id of the neighbour -> edge. */
  readonly edges = new Dictionary<GraphID, Edge>();

  /** `idx` counts the vertices of the graph in order of adding. */
  constructor(
    readonly id: GraphID,
    readonly idx: number,
  ) {}

  getWeight(toId: GraphID): number {
    return this.edges.get(toId)?.getWeight() ?? INFINITE;
  }
  toString(buffer: StringBuffer): void {
    buffer.append(`id:${this.id} idx:${this.idx}\n路径(${this.edges.keys.length}):\n`);
    for (const edge of this.edges.values) {
      edge.toString(buffer);
      buffer.append('\n');
    }
  }
}
