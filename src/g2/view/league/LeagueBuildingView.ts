import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { LeagueBuildingViewUI } from 'ui/league/LeagueBuildingViewUI';

/** A house of the league's camp, as large as its picture. */
export class LeagueBuildingView extends LeagueBuildingViewUI {
  private m_userData = 0;

  constructor() {
    super();
    this.ui_pic.on('loaded', this, this.arrange);
  }
  setUserData(buildingID: number): void {
    this.m_userData = buildingID;
    this.refreshView();
  }

  refreshView(): void {
    const id = this.m_userData;
    const league = G2LeagueMgr.inst().getDetailInfo();
    const building = G2DataMgr.inst().lookupLeagueBuilding(id);
    if (!league || !building) {
      return Log.error(`LeagueBuildingView.refreshView():null league detail or building config with id:${id}`);
    }
    const [anchorX, anchorY] = building.PicAnchor;
    const [x, y] = building.PicPos;
    Object.assign(this, { anchorX, anchorY, x, y });
    const { unlock, unlockLv } = G2LeagueMgr.checkBuildingUnlock(league.lv, id);
    const name = TEXT(building.Name);
    this.ui_name.text = unlock ? name : TEXT_F('@C_LEAGUEBUILD_REFRESH', name, unlockLv);
    this.ui_name.color = unlock ? '#FFFFFF' : '#FF0000';
    this.ui_lock.visible = !unlock;
    this.ui_pic.skin = G2LeagueMgr.getBuildingPicPath(building.Pic);
    this.arrange();
  }
  private arrange(): void {
    const { width, height } = this.ui_pic;
    this.size(width, height);
    this.ui_lock.pos(width / 2, height / 2);
    this.ui_name.width = this.ui_labelBg.width = width;
    this.ui_name.pos(width / 2, height);
    this.ui_labelBg.pos(width / 2, height + 4);
  }
}
