import { Dictionary } from 'engine';
import type { StringBuffer } from 'g/common/StringBuffer';
import { Edge, type GraphID } from './Edge';
import { INFINITE, Vertext } from './Vertext';

/** A weighted graph without directions. It only grows, until it is cleared. */
export class Graphics {
  static readonly INFINITE = INFINITE;

  private readonly m_vertextDic = new Dictionary<GraphID, Vertext>();
  private readonly m_vertextArray: Vertext[] = [];
  private readonly m_edgeDic = new Dictionary<GraphID, Edge>();

  addVertext(id: GraphID): void {
    if (this.lookupVertext(id)) return;
    const vertext = new Vertext(id, this.getVertextCount());
    this.m_vertextDic.set(id, vertext);
    this.m_vertextArray.push(vertext);
  }
  /** A known edge gets the new weight and keeps its ends. */
  setEdge(id: GraphID, fromId: GraphID, toId: GraphID, weight: number): void {
    this.addVertext(fromId);
    this.addVertext(toId);
    const known = this.lookupEdge(id);
    if (known) return known.setWeight(weight);
    const edge = new Edge(id, fromId, toId, weight);
    this.m_edgeDic.set(id, edge);
    this.lookupVertext(fromId)!.edges.set(toId, edge);
    this.lookupVertext(toId)!.edges.set(fromId, edge);
  }

  getVertextCount(): number {
    return this.m_vertextArray.length;
  }
  /** Vertices in order of adding, for reading only. */
  getVertexts(): readonly Vertext[] {
    return this.m_vertextArray;
  }
  lookupVertext(id: GraphID): Vertext | null {
    return this.m_vertextDic.get(id) ?? null;
  }
  lookupVertextByIndex(idx: number): Vertext {
    return this.m_vertextArray[idx];
  }
  lookupEdge(id: GraphID): Edge | null {
    return this.m_edgeDic.get(id) ?? null;
  }
  getEdges(): Dictionary<GraphID, Edge> {
    return this.m_edgeDic;
  }
  clear(): void {
    this.m_vertextDic.clear();
    this.m_vertextArray.length = 0;
    this.m_edgeDic.clear();
  }
  reportVertext(buffer: StringBuffer): void {
    this.getVertexts().forEach((vertext, i) => {
      buffer.append(`[${i}]:`);
      vertext.toString(buffer);
      buffer.append('\n');
    });
  }
}
