import { registerView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { skinUnlockDialog } from 'g2/view/common/unlocking';
import { FurnSkinUnlockDialogUI } from 'ui/furn/FurnSkinUnlockDialogUI';
import { FurnThumbPicView } from './FurnThumbPicView';

const COLUMNS = 5;

export class FurnSkinUnlockDialog extends skinUnlockDialog(
  FurnSkinUnlockDialogUI,
  id => G2DataMgr.inst().lookupFurnSkin(id),
  (id, ops, complete) => G2FurnSkinMgr.inst().rpcUnlockSkin(id, ops, complete),
  COLUMNS,
) {
  private readonly m_furnThumbPicView = this.ui_thumbPH.addChild(new FurnThumbPicView());

  constructor() {
    super();
    const { m_furnThumbPicView: picture, ui_thumbPH: place } = this;
    picture.scaleX = picture.scaleY = place.width / picture.width;
  }
  protected showPicture(skinID: number): void {
    this.m_furnThumbPicView.setUserData({ skinID });
  }
}
registerView('g2.view.furn.FurnSkinUnlockDialog', FurnSkinUnlockDialog);
