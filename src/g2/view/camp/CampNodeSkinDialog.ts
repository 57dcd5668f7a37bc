import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2CampMgr } from 'g2/CampMgr';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { CampNodeSkinDialogUI } from 'ui/camp/CampNodeSkinDialogUI';
import { CampNodeSkinItemView } from './CampNodeSkinItemView';

const SKINS = { columns: 2, gapX: 67, gapY: 63, left: 55, top: 46, bottom: 46 };

/** All skins for the room where the role is. */
export class CampNodeSkinDialog extends CampNodeSkinDialogUI {
  private m_itemViews: CampNodeSkinItemView[] = [];
  private m_selectedSkinCfgID = 0;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_saveBtn.on('click', this, this.onSaveBtnClick);
    this.on('display', this, this.onEnter);
  }

  onEnter(): void {
    this.refreshItemView();
    this.defaultSelect();
    this.refreshSelectView();
  }
  refreshItemView(): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    const skins = room && G2DataMgr.inst().lookupCampNode(room.getConfigID())?.Skins;
    if (!skins) Log.error('CampNodeSkinDialog.refreshItemView():no room, or no skins for it');
    this.m_itemViews = fillList(this.ui_listView, SKINS, skins?.array() ?? [], skinCfgID => {
      const view = new CampNodeSkinItemView();
      view.setUserData(skinCfgID);
      view.on('click', this, () => this.onItemClick(skinCfgID));
      return view;
    });
  }
  defaultSelect(): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (room) this.m_selectedSkinCfgID = room.skinID;
    else Log.error('CampNodeSkinDialog.defaultSelect():null campNodeInfo.');
  }
  refreshSelectView(): void {
    for (const view of this.m_itemViews) view.setSelect(view.getUserData() === this.m_selectedSkinCfgID);
  }

  onItemClick(skinCfgID: number): void {
    if (G2CampNodeSkinsMgr.inst().isSkinUnlock(skinCfgID)) this.select(skinCfgID);
    else G2CampNodeSkinsMgr.inst().showCampNodeSkinUnlockDialog(skinCfgID);
  }
  select(skinCfgID: number): void {
    this.m_selectedSkinCfgID = skinCfgID;
    this.refreshSelectView();
  }
  onSaveBtnClick(): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) return Log.error('CampNodeSkinDialog.onSaveBtnClick():null campNodeInfo.');
    if (room.skinID === this.m_selectedSkinCfgID) return this.close();
    G2CampNodeSkinsMgr.inst().rpcSetSkin(room.getID(), this.m_selectedSkinCfgID, () => this.close());
  }
}
registerView('g2.view.camp.CampNodeSkinDialog', CampNodeSkinDialog);
