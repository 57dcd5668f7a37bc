/*
 * Shows a person's name as an underlined label of fixed size, and opens the dialog about that
 * person when it is tapped.
 */
import { Label } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { textColor } from 'ui/textColor';

/** A person's name. A tap on it tells more about the person. */
export class NPCLabelView extends Label {
  /**
   * MapRegionView_Goto lays out its table of people with these two sizes, so a change here also
   * moves the labels there.
   */
  static readonly WIDTH = 80;
  static readonly HEIGHT = 30;

  private m_userData: number | null = null;

  constructor() {
    super();
    this.size(NPCLabelView.WIDTH, NPCLabelView.HEIGHT);
    Object.assign(this, { fontSize: 24, bold: true, underline: true, color: textColor.name });
    // A tap before an id has been set does nothing.
    this.on('click', this, () => this.m_userData !== null && G2NPCMgr.inst().showNPCInfoDialog(this.m_userData));
  }

  setUserData(npcId: number | null): void {
    this.m_userData = npcId;
    // The null is stored all the same, so taps stop working, while the old name stays on show.
    if (npcId === null) return Log.error('NPCLabelView.setUserData():null npcId');
    this.text = G2DataMgr.inst().lookupNPCName(npcId);
  }
  getUserData(): number | null {
    return this.m_userData;
  }
}
