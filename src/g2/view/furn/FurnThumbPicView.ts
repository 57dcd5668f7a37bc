import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { FurnThumbPicViewUI } from 'ui/furn/FurnThumbPicViewUI';

/** A kind of furniture at one of its levels, or one of its skins. */
export interface FurnLook {
  furnCfgID?: number;
  furnLV?: number;
  skinID?: number;
}

export class FurnThumbPicView extends FurnThumbPicViewUI {
  private m_userData: FurnLook | null = null;

  constructor(displayFrame = true) {
    super();
    this.ui_frame.visible = displayFrame;
  }

  setUserData(look: FurnLook): void {
    this.m_userData = look;
    this.refreshView();
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('FurnThumbPicView.refreshView():m_userData value is Null');
    const { furnCfgID = 0, furnLV = 0, skinID } = this.m_userData;
    const row = skinID ? G2DataMgr.inst().lookupFurnSkin(skinID) : G2DataMgr.inst().campFurnLv(furnCfgID, furnLV);
    if (!row) {
      const what = skinID ? `skin config with id:${skinID}` : `furn lv config with configID:${furnCfgID} lv:${furnLV}`;
      return Log.error(`FurnThumbPicView.refreshView():can't find ${what}`);
    }
    this.ui_pic.skin = row.Pic;
    this.ui_pic.scaleX = this.ui_pic.scaleY = row.ListScale;
  }
}
