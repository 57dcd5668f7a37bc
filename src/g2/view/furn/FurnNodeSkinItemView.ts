import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { FurnNodeSkinItemViewUI } from 'ui/furn/FurnNodeSkinItemViewUI';
import { type FurnLook, FurnThumbPicView } from './FurnThumbPicView';

/** One look of a piece of furniture: a skin, or that of its level. */
export class FurnNodeSkinItemView extends FurnNodeSkinItemViewUI {
  private readonly m_thumbView = new FurnThumbPicView();
  private m_userData: FurnLook = {};

  constructor() {
    super();
    this.ui_skinPH.addChild(this.m_thumbView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_SKIN_UNLOCK, this.onEventFurnSkinUnlock);
  }

  setUserData(look: FurnLook): void {
    this.m_userData = look;
    this.refreshView();
    this.refreshLockView();
  }
  getUserData(): FurnLook {
    return this.m_userData;
  }
  refreshView(): void {
    const { skinID, furnCfgID = 0 } = this.m_userData;
    const tables = G2DataMgr.inst();
    this.m_thumbView.setUserData(this.m_userData);
    this.ui_nameLabel.text = skinID
      ? (TEXT(tables.lookupFurnSkin(skinID)?.Name) ?? '')
      : tables.lookupCampFurnName(furnCfgID);
  }
  refreshLockView(): void {
    const { skinID } = this.m_userData;
    this.ui_lock.visible = !!skinID && !G2FurnSkinMgr.inst().isSkinUnlock(skinID);
  }
  selected(selected: boolean): void {
    this.ui_select.visible = selected;
  }

  onEventFurnSkinUnlock(skinCfgID: number): void {
    if (skinCfgID === this.m_userData.skinID) this.refreshLockView();
  }
}
