import { Label } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { textColor } from 'ui/textColor';

/** Somebody's name. It becomes a link once there is a dialog about people. */
export class NPCLabelView extends Label {
  static readonly WIDTH = 80;
  static readonly HEIGHT = 30;

  private m_userData: number | null = null;

  constructor() {
    super();
    this.size(NPCLabelView.WIDTH, NPCLabelView.HEIGHT);
    Object.assign(this, { fontSize: 24, bold: true, color: textColor.name });
  }

  setUserData(npcId: number | null): void {
    this.m_userData = npcId;
    if (npcId === null) return Log.error('NPCLabelView.setUserData():null npcId');
    this.text = G2DataMgr.inst().lookupNPCName(npcId);
  }
  getUserData(): number | null {
    return this.m_userData;
  }
}
