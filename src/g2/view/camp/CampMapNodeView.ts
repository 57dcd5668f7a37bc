import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { CampMapNodeViewUI } from 'ui/camp/CampMapNodeViewUI';

const NAME_LENGTH = 6;

/** A room on the map of its camp. */
export class CampMapNodeView extends CampMapNodeViewUI {
  static readonly WIDTH = 329;
  static readonly HEIGHT = 220;
  private m_userData!: InfoCampNodeDetail;

  setUserData(room: InfoCampNodeDetail): void {
    this.m_userData = room;
    this.refreshView();
  }
  getUserData(): InfoCampNodeDetail {
    return this.m_userData;
  }

  refreshView(): void {
    const { name, skinID, leagueAuth, leagueEntry } = this.m_userData;
    const skin = G2DataMgr.inst().lookupCampNodeSkin(skinID);
    if (!skin) return Log.error(`CampMapNodeView.refreshView():can't find camp node skin with id:${skinID}`);
    this.m_thumb.visible = skin.ShowInnerPic;
    if (skin.ShowInnerPic) this.m_thumb.skin = skin.Thumb;
    if (skin.CellBgPic) this.m_bgImg.skin = skin.CellBgPic;
    this.size(this.m_bgImg.width || CampMapNodeView.WIDTH, this.m_bgImg.height || CampMapNodeView.HEIGHT);
    this.m_thumb.pos(this.width / 2, this.height / 2);
    this.m_nameLabel.text = Common.cutString(name, NAME_LENGTH, '...');
    this.ui_authTip1.visible = leagueAuth === Const.CAMP_AUTH_LOW || leagueAuth === Const.CAMP_AUTH_HIGH;
    this.ui_authTip2.visible = leagueAuth === Const.CAMP_AUTH_HIGH;
    this.ui_entryTip.visible = leagueEntry;
  }
}
