import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The node where the role is, as the server last loaded it. */
export class InfoNode {
  private m_nodeID: number | null = null;

  initFromPb(message: Maybe<Messages['Node']>): void {
    if (!message) return Log.error('InfoNode:null _pb');
    this.clear();
    this.m_nodeID = message.nodeID;
  }
  clear(): void {
    this.m_nodeID = null;
  }

  getNodeID(): number | null {
    return this.m_nodeID;
  }
}
