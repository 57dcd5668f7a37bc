import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoCampNodeBrief } from 'g2/info/InfoCampNodeBrief';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { MemberCampEntryItemUI } from 'ui/league/MemberCampEntryItemUI';

/** A room through which a member lets the others into the camp. */
export class MemberCampEntryItemView extends MemberCampEntryItemUI {
  private m_userData!: InfoCampNodeBrief;

  constructor(private readonly m_pins: { isTopset(campNodeID: string): boolean }) {
    super();
  }
  setUserData(entry: InfoCampNodeBrief): void {
    this.m_userData = entry;
    this.refreshView();
    this.refreshTagView();
  }
  getUserData(): InfoCampNodeBrief {
    return this.m_userData;
  }
  getCampNodeID(): string {
    return this.m_userData.addr?.getCampNodeID() ?? '';
  }
  isMine(): boolean {
    return this.m_userData.ownerID === G2RoleMgr.inst().getMyID();
  }

  refreshView(): void {
    const { skinID, name, ownerName } = this.m_userData;
    const skin = G2DataMgr.inst().lookupCampNodeSkin(skinID);
    if (!skin) return Log.error(`MemberCampEntryItemView.refreshView():can't find skin config with id:${skinID}`);
    this.ui_thumb.skin = skin.Thumb;
    this.ui_campNodeName.text = TEXT(name);
    this.ui_ownerName.text = ownerName;
  }
  refreshTagView(): void {
    const isMine = this.isMine();
    this.ui_tagMine.visible = isMine;
    this.ui_tagTop.visible = !isMine && this.m_pins.isTopset(this.getCampNodeID());
  }
  select(selected: boolean): void {
    this.ui_select.visible = selected;
  }
}
