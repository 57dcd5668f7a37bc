import type { StringBuffer } from 'g/common/StringBuffer';

/** The id of a vertex or an edge; compared by value. */
export type GraphID = number | string;

/** Joins two vertices. Crossing it costs its weight in both directions. */
export class Edge {
  constructor(
    private readonly m_id: GraphID,
    private readonly m_from: GraphID,
    private readonly m_to: GraphID,
    private m_weight = 0,
  ) {}

  getID(): GraphID {
    return this.m_id;
  }
  getFrom(): GraphID {
    return this.m_from;
  }
  getTo(): GraphID {
    return this.m_to;
  }
  /** The other end. */
  getToId(fromId: GraphID): GraphID {
    return fromId === this.m_from ? this.m_to : this.m_from;
  }
  getWeight(): number {
    return this.m_weight;
  }
  setWeight(weight: number): void {
    this.m_weight = weight;
  }
  toString(buffer: StringBuffer): void {
    buffer.append(`id:${this.m_id} from:${this.m_from} to:${this.m_to} weight:${this.m_weight}`);
  }
}
