import { Image } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { CreateCampNodeDialogItemUI } from 'ui/camp/CreateCampNodeDialogItemUI';

/** How kinds of rooms stand in a dialog. */
export const ROOM_KINDS = { width: 250, height: 155, columns: 2, gapX: 58, gapY: 12, top: 90 };

/** A kind of room, by its picture. */
export class CreateCampNodeDialogItemView extends CreateCampNodeDialogItemUI {
  private m_userData = 0;

  constructor() {
    super();
    const mask = new Image('ui/round_mask.png');
    mask.size(this.ui_thumb.width, this.ui_thumb.height);
    this.ui_thumb.mask = mask;
  }

  /** Row of CampNode. */
  setUserData(campNodeCfgID: number): void {
    this.m_userData = campNodeCfgID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }
  refreshView(): void {
    const level = G2DataMgr.inst().campNodeLv(this.m_userData, 1);
    if (level) this.ui_thumb.skin = level.Thumb;
    else {
      const what = `configID:${this.m_userData} lv:1`;
      Log.error(`CreateCampNodeDialogItemView.refreshView():can't find camp node lv config with ${what}`);
    }
  }
  select(selected: boolean): void {
    this.ui_bgSelect.visible = selected;
    this.ui_bgUnSelect.visible = !selected;
  }
}
