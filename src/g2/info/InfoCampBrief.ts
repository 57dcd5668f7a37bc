import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A camp, as lists show it. */
export class InfoCampBrief {
  private m_campID = '';
  private m_nodeID = 0;
  private m_name = '';
  /** Row of CampNodeSkin: its picture stands for the camp. */
  initCampNodeSkinID = 0;

  initFromPb(message: Maybe<Messages['CampBrief']>): void {
    if (!message) return Log.error('InfoCampBrief.initFromPb():null _pb.');
    this.m_campID = message.campID;
    this.m_nodeID = message.nodeID;
    this.m_name = message.name;
    this.initCampNodeSkinID = message.initCampNodeSkinID;
  }

  getCampID(): string {
    return this.m_campID;
  }
  getNodeID(): number {
    return this.m_nodeID;
  }
  getName(): string {
    return this.m_name;
  }
}
