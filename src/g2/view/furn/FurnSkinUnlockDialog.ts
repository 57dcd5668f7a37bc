import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { G2FurnSkinMgr } from 'g2/FurnSkinMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addCostView, payForUnlock, showUnlockCondition, syncForUnlock } from 'g2/view/common/unlocking';
import { FurnSkinUnlockDialogUI } from 'ui/furn/FurnSkinUnlockDialogUI';
import { FurnThumbPicView } from './FurnThumbPicView';

declare module 'engine' {
  interface Views {
    'g2.view.furn.FurnSkinUnlockDialog': typeof FurnSkinUnlockDialog;
  }
}

/** What a look of furniture takes before it can be chosen. */
export class FurnSkinUnlockDialog extends FurnSkinUnlockDialogUI {
  private readonly m_furnThumbPicView = new FurnThumbPicView();
  private readonly m_costView = addCostView(this.ui_unlockByCost, 5);
  private m_userData = 0;

  constructor() {
    super();
    const { m_furnThumbPicView: picture, ui_thumbPH: place } = this;
    picture.scaleX = picture.scaleY = place.width / picture.width;
    place.addChild(picture);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_unlockBtn.on('click', this, this.onUnlockBtnClick);
    this.on('display', this, this.onEnter);
  }
  setUserData(skinCfgID: number): void {
    this.m_userData = skinCfgID;
  }
  getUserData(): number {
    return this.m_userData;
  }
  private get row(): Row<'FurnSkin'> | null {
    const row = G2DataMgr.inst().lookupFurnSkin(this.m_userData);
    if (!row) Log.error(`FurnSkinUnlockDialog:can't find skin config with id:${this.m_userData}`);
    return row;
  }

  onEnter(): void {
    const { row } = this;
    if (row) syncForUnlock(row, () => this.displayedInStage && this.refreshView(row));
  }
  refreshView(row: Row<'FurnSkin'>): void {
    this.ui_name.text = TEXT(row.Name);
    this.m_furnThumbPicView.setUserData({ skinID: row.ID });
    showUnlockCondition(this, this.m_costView, row);
  }
  onUnlockBtnClick(): void {
    const { row } = this;
    if (!row) return;
    payForUnlock(row, ops =>
      G2FurnSkinMgr.inst().rpcUnlockSkin(row.ID, ops, () => {
        G2ViewMgr.inst().tip('解锁成功');
        this.close();
      }),
    );
  }
}
registerView('g2.view.furn.FurnSkinUnlockDialog', FurnSkinUnlockDialog);
