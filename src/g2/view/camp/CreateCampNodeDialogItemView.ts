import { Image, type Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { CreateCampNodeDialogItemUI } from 'ui/camp/CreateCampNodeDialogItemUI';
import { Choice } from './Choice';

const ROOM_KINDS = { width: 250, height: 155, columns: 2, gapX: 58, gapY: 12, top: 90 };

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

/** The kinds of rooms that can be built at a node. */
export class RoomChoice extends Choice<CreateCampNodeDialogItemView> {
  constructor(list: Sprite, onChange: () => void) {
    const makeCell = (kind: number) => {
      const view = new CreateCampNodeDialogItemView();
      view.setUserData(kind);
      return view;
    };
    super(list, ROOM_KINDS, makeCell, (view, isChosen) => view.select(isChosen), onChange);
  }
  showKindsAt(nodeID: number): void {
    const node = G2DataMgr.inst().lookupNode(nodeID);
    this.show(G2DataMgr.inst().lookupCamp(node?.Camp ?? 0)?.CampNodeEnables ?? []);
  }
}
