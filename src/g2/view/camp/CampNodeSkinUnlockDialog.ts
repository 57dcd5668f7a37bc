import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampNodeSkinsMgr } from 'g2/CampNodeSkinsMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { addCostView, payForUnlock, showUnlockCondition, syncForUnlock } from 'g2/view/common/unlocking';
import { CampNodeSkinUnlockDialogUI } from 'ui/camp/CampNodeSkinUnlockDialogUI';
import { CampNodeThumbPicView } from './CampNodeThumbPicView';

declare module 'engine' {
  interface Views {
    'g2.view.camp.CampNodeSkinUnlockDialog': typeof CampNodeSkinUnlockDialog;
  }
}

/** What a look of rooms takes before it can be chosen. */
export class CampNodeSkinUnlockDialog extends CampNodeSkinUnlockDialogUI {
  private readonly m_thmbPicView = new CampNodeThumbPicView(this.ui_thumbPH.width, this.ui_thumbPH.height);
  private readonly m_costView = addCostView(this.ui_unlockByCost);
  private m_userData = 0;

  constructor() {
    super();
    this.ui_thumbPH.addChild(this.m_thmbPicView);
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
  private get row(): Row<'CampNodeSkin'> | null {
    const row = G2DataMgr.inst().lookupCampNodeSkin(this.m_userData);
    if (!row) Log.error(`CampNodeSkinUnlockDialog:can't find skin config with id:${this.m_userData}`);
    return row;
  }

  onEnter(): void {
    const { row } = this;
    if (row) syncForUnlock(row, () => this.displayedInStage && this.refreshView(row));
  }
  refreshView(row: Row<'CampNodeSkin'>): void {
    this.ui_name.text = TEXT(row.Name);
    this.m_thmbPicView.setUserData(row.ID);
    showUnlockCondition(this, this.m_costView, row);
  }
  onUnlockBtnClick(): void {
    const { row } = this;
    if (!row) return;
    payForUnlock(row, ops =>
      G2CampNodeSkinsMgr.inst().rpcUnlockSkin(row.ID, ops, () => {
        G2ViewMgr.inst().tip('解锁成功');
        this.close();
      }),
    );
  }
}
registerView('g2.view.camp.CampNodeSkinUnlockDialog', CampNodeSkinUnlockDialog);
