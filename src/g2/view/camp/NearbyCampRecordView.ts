import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoNearbyCampRecord } from 'g2/info/InfoNearbyCampRecord';
import { TEXT } from 'g2/lang/LangMgr';
import { NearbyCampRecordUI } from 'ui/camp/NearbyCampRecordUI';

/** A camp that the role may try to enter: the server decides whom it lets in. */
export class NearbyCampRecordView extends NearbyCampRecordUI {
  private m_userData: InfoNearbyCampRecord | null = null;

  constructor() {
    super();
    this.ui_enterBtn.on('click', this, this.onEnterBtnClick);
  }

  setUserData(record: InfoNearbyCampRecord): void {
    this.m_userData = record;
    this.refreshView();
  }
  refreshView(): void {
    const camp = this.m_userData?.getCampInfo();
    this.m_nameLabel.text = camp?.getName() ?? '';
    this.m_ownerLabel.text = this.m_userData?.getOwnerRoleInfo()?.getName() ?? '';
    const skin = G2DataMgr.inst().lookupCampNodeSkin(camp?.initCampNodeSkinID ?? 0);
    if (!skin) {
      const id = camp?.initCampNodeSkinID;
      return Log.error(`NearbyCampDialog.refreshView():can't find camp node skin config with id:${id}`);
    }
    this.m_pic.skin = skin.Thumb;
    const right = this.m_userData!.getAuthCfgID();
    const name = right ? G2DataMgr.inst().lookupDic('CampAuth', right)?.Name : '@C_NEARBYCAMP_REFRESH';
    this.m_authLabel.text = TEXT(name) ?? '';
  }

  onEnterBtnClick(): void {
    const campID = this.m_userData?.getCampInfo()?.getCampID();
    if (campID) G2CampMgr.inst().enterCamp(campID);
  }
}
