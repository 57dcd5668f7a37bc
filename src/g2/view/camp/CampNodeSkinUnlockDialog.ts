import { registerView } from 'engine';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { skinUnlockDialog } from 'g2/view/common/unlocking';
import { CampNodeSkinUnlockDialogUI } from 'ui/camp/CampNodeSkinUnlockDialogUI';
import { CampNodeThumbPicView } from './CampNodeThumbPicView';

export class CampNodeSkinUnlockDialog extends skinUnlockDialog(
  CampNodeSkinUnlockDialogUI,
  id => G2DataMgr.inst().lookupCampNodeSkin(id),
  (id, ops, complete) => G2CampNodeSkinsMgr.inst().rpcUnlockSkin(id, ops, complete),
) {
  private readonly m_thmbPicView = this.ui_thumbPH.addChild(
    new CampNodeThumbPicView(this.ui_thumbPH.width, this.ui_thumbPH.height),
  );

  protected showPicture(skinCfgID: number): void {
    this.m_thmbPicView.setUserData(skinCfgID);
  }
}
registerView('g2.view.camp.CampNodeSkinUnlockDialog', CampNodeSkinUnlockDialog);
