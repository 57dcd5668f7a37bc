import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { confirm } from 'g2/view/common/confirm';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { showUnlockCondition } from 'g2/view/common/unlocking';
import { DressUnlockDialogUI } from 'ui/dress/DressUnlockDialogUI';

/** Conditions that the player can't pay here: the server unlocks the dress when they are met. */
const GIVEN: number[] = [Const.DRESS_UNLOCK_TYPE_TOTAL_RECHARGE, Const.DRESS_UNLOCK_TYPE_CUSTOM];
const [PREVIEW_X, PREVIEW_X_ALONE] = [76, 257];

/** The condition for a dress. The player can try the dress on first. */
export class DressUnlockDialog extends DressUnlockDialogUI {
  private m_userData = 0;
  private readonly m_costView = new RoleChangesView(this.ui_unlockByCost.width, ROLE_CHANGES_SCHEME_REQUIRE());

  constructor() {
    super();
    this.ui_unlockByCost.addChild(this.m_costView);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_previewBtn.on('click', this, this.onPreviewBtnClick);
    this.ui_unlockBtn.on('click', this, this.onUnlockBtnClick);
  }
  setUserData(dressID: number): void {
    this.m_userData = dressID;
    this.refreshView();
    this.refreshCostView();
    this.refreshBtnView();
  }
  private get row(): Row<'Dress'> | null {
    const row = G2DataMgr.inst().lookupDress(this.m_userData);
    if (!row) Log.debug(`DressUnlockDialog:can't find dress config with id:${this.m_userData}`);
    return row;
  }

  refreshView(): void {
    this.ui_icon.skin = G2DressMgr.inst().getIconPath(this.m_userData) ?? '';
    this.ui_name.text = TEXT(this.row?.Name) ?? '';
  }
  refreshCostView(): void {
    const { row } = this;
    if (row) showUnlockCondition(this, this.m_costView, row);
  }
  refreshBtnView(): void {
    const isGiven = GIVEN.includes(this.row?.UnlockType ?? 0);
    this.ui_unlockBtn.visible = !isGiven;
    this.ui_previewBtn.x = isGiven ? PREVIEW_X_ALONE : PREVIEW_X;
  }

  onPreviewBtnClick(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_DRESS_PREVIEW, this.m_userData);
    this.close();
  }
  /** Costs in items are shown before they are taken; caps need a second yes. */
  onUnlockBtnClick(): void {
    const { row } = this;
    if (!row) return;
    const unlock = () => G2DressMgr.inst().unlock(row.ID, () => this.close());
    if (row.UnlockType !== Const.DRESS_UNLOCK_TYPE_CAP) return unlock();
    const question = TEXT_F('@C_DRESSUNLOCK_ONUNLCKBTN2', TEXT(row.Name), row.UnlockCap);
    confirm(question, unlock, '@C_DRESSUNLOCK_ONUNLCKBTN', '@C_CONFIRM_SURE2', '@C_CONFIRM_CANCAL');
  }
}
registerView('g2.view.dress.DressUnlockDialog', DressUnlockDialog);
