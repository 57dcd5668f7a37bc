import { Log } from 'g/common/Log';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { CampNodeSkinItemViewUI } from 'ui/camp/CampNodeSkinItemViewUI';
import { CampNodeThumbPicView } from './CampNodeThumbPicView';

export class CampNodeSkinItemView extends CampNodeSkinItemViewUI {
  private readonly m_thumbView = new CampNodeThumbPicView(this.ui_skinPH.width, this.ui_skinPH.height);
  private m_userData = 0;

  constructor() {
    super();
    this.ui_skinPH.addChild(this.m_thumbView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_CAMP_NODE_SKIN_UNLOCK, this.onEventCampNodeSkinUnlock);
  }

  setUserData(skinCfgID: number): void {
    this.m_userData = skinCfgID;
    this.refreshView();
    this.refreshLockView();
  }
  getUserData(): number {
    return this.m_userData;
  }
  refreshView(): void {
    const skin = G2DataMgr.inst().lookupCampNodeSkin(this.m_userData);
    if (!skin) return Log.error(`CampNodeSkinItemView.refreshView():can't find skin config with id:${this.m_userData}`);
    this.m_thumbView.setUserData(skin.ID);
    this.ui_nameLabel.text = TEXT(skin.Name);
  }
  refreshLockView(): void {
    this.ui_lock.visible = !G2CampNodeSkinsMgr.inst().isSkinUnlock(this.m_userData);
  }
  setSelect(select: boolean): void {
    this.ui_select.visible = select;
  }

  onEventCampNodeSkinUnlock(skinCfgID: number): void {
    if (skinCfgID === this.m_userData) this.refreshLockView();
  }
}
