import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { CampNodeThumbPicViewUI } from 'ui/camp/CampNodeThumbPicViewUI';

/** One look of a room. */
export class CampNodeThumbPicView extends CampNodeThumbPicViewUI {
  private m_userData: number | null = null;

  constructor(width: number | null = null, height: number | null = null) {
    super();
    for (const part of [this, this.ui_thumb, this.ui_frame]) part.size(width ?? this.width, height ?? this.height);
  }

  setUserData(skinCfgID: number): void {
    this.m_userData = skinCfgID;
    this.refreshView();
  }
  refreshView(): void {
    if (this.m_userData === null) return;
    const skin = G2DataMgr.inst().lookupCampNodeSkin(this.m_userData);
    if (skin) this.ui_thumb.skin = skin.Thumb;
    else Log.error(`CampNodeThumbPicView.refreshView():can't find skin config with id:${this.m_userData}`);
  }
}
