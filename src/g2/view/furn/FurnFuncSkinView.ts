import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { G2ViewMgr } from 'g2/ViewMgr';
import { FurnFuncSkinViewUI } from 'ui/furn/FurnFuncSkinViewUI';
import { FurnNodeSkinItemView } from './FurnNodeSkinItemView';
import type { FurnLook } from './FurnThumbPicView';

const SKINS = { columns: 2, gapX: 73, gapY: 68, top: 20 };

/** Looks of the furniture: that of its level, and its skins. */
export class FurnFuncSkinView extends FurnFuncSkinViewUI {
  private m_userData!: InfoCampFurn;
  private m_itemViews: FurnNodeSkinItemView[] = [];
  /** 0 stands for the look of its level. */
  private m_selectedSkinID = 0;

  constructor() {
    super();
    this.ui_saveBtn.on('click', this, this.saveBtnClick);
    this.on('display', this, this.onEnter);
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  onEnter(): void {
    this.refreshListView();
    this.defaultSelect();
    this.refreshSelectView();
  }
  refreshListView(): void {
    const shape = { ...SKINS, minWidth: this.ui_listView.width };
    this.m_itemViews = fillList(this.ui_listView, shape, this.looks, look => {
      const view = new FurnNodeSkinItemView();
      view.setUserData(look);
      view.on('click', this, () => this.onItemViewClick(look));
      return view;
    });
  }
  private get looks(): FurnLook[] {
    const [furnCfgID, furnLV] = [this.m_userData.getConfigID(), this.m_userData.getLv()];
    const kind = G2DataMgr.inst().lookupCampFurn(furnCfgID);
    if (!kind) Log.error(`FurnFuncSkinView.refreshListView():can't find furn config with id:${furnCfgID}`);
    return kind ? [{ furnCfgID, furnLV }, ...(kind.Skins?.array() ?? []).map(skinID => ({ skinID }))] : [];
  }
  defaultSelect(): void {
    this.m_selectedSkinID = this.m_userData.skinID;
  }
  refreshSelectView(): void {
    for (const view of this.m_itemViews) view.selected((view.getUserData().skinID ?? 0) === this.m_selectedSkinID);
  }

  onItemViewClick({ skinID = 0 }: FurnLook): void {
    if (!skinID || G2FurnSkinMgr.inst().isSkinUnlock(skinID)) this.select(skinID);
    else G2FurnSkinMgr.inst().showUnlockDialog(skinID);
  }
  select(skinID: number): void {
    this.m_selectedSkinID = skinID;
    this.refreshSelectView();
  }
  saveBtnClick(): void {
    const done = () => G2ViewMgr.inst().tip('修改成功');
    G2FurnSkinMgr.inst().rpcSetSkin(this.m_userData.getID(), this.m_selectedSkinID, done);
  }
}
