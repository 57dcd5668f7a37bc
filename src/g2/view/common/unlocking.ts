// Looks that must be unlocked before they are worn: a table row names the condition, a dialog shows it.
import type { Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Unlock } from 'g2/data/rows/cells';
import { Const } from 'g2/define/Const';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { CampNodeSkinUnlockDialogUI } from 'ui/camp/CampNodeSkinUnlockDialogUI';
import type { UnlockConditions } from 'ui/common/unlocking';
import { RoleChangesView } from './RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from './roleChangesSchemes';

/** A view of costs that the camp's stores may help to pay, in the middle of its place. */
export function addCostView(place: Sprite, columns?: number): RoleChangesView {
  const view = place.addChild(new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS(columns), place));
  view.anchorX = 0.5;
  view.x = place.width / 2;
  return view;
}

/** Shows one of the four conditions: that of the row. */
export function showUnlockCondition(places: UnlockConditions, cost: RoleChangesView, row: Unlock): void {
  places.ui_unlockByCap.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_CAP;
  places.ui_unlockByCost.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_COST;
  places.ui_unlockByTotalRecharge.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_TOTAL_RECHARGE;
  places.ui_unlockByCustom.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_CUSTOM;

  places.ui_unlockCap.text = String(row.UnlockCap);
  if (row.UnlockCost) cost.displayProgram(new InfoRoleProgram(row.UnlockCost));
  const recharge = G2DataMgr.inst().lookupTotalRecharge(row.UnlockTotalRecharge);
  places.ui_unlockTotalRecharge.text = recharge ? TEXT_F('@C_DRESSUNLOCK_REFRESH', recharge.TotalRecharge) : '';
  places.ui_unlockCustom.text = row.UnlockDes ? TEXT(row.UnlockDes) : '';
}

/** Fetches the content of the camp's stores before a condition is shown, for it may have changed. */
export function syncForUnlock(row: Unlock, step: () => void): void {
  if (row.UnlockType === Const.DRESS_UNLOCK_TYPE_COST) G2CampMgr.inst().syncCISS(step);
  else step();
}
/**
 * The player agrees to a plan for costs in items. All other conditions are for the server to judge: `unlock` gets null.
 */
export function payForUnlock(row: Unlock, unlock: (ops: InfoCISSOps | null) => void): void {
  if (row.UnlockType !== Const.DRESS_UNLOCK_TYPE_COST) return unlock(null);
  G2CampMgr.inst().cissCostProcess(new InfoRoleProgram(row.UnlockCost), 1, unlock);
}

type Skin = Unlock & { ID: number; Name: string };

/**
 * The dialog that shows the condition for one look of a room or a piece of furniture, and unlocks it. `columns` is the
 * number of items in a row of the cost.
 */
export function skinUnlockDialog(
  Layout: typeof CampNodeSkinUnlockDialogUI,
  find: (skinCfgID: number) => Skin | null,
  unlock: (skinCfgID: number, ops: InfoCISSOps | null, complete: () => void) => void,
  columns?: number,
) {
  abstract class SkinUnlockDialog extends Layout {
    private readonly m_costView = addCostView(this.ui_unlockByCost, columns);
    private m_userData = 0;

    constructor() {
      super();
      this.ui_closeBtn.on('click', this, this.close);
      this.ui_unlockBtn.on('click', this, this.onUnlockBtnClick);
      this.on('display', this, this.onEnter);
    }
    protected abstract showPicture(skinCfgID: number): void;

    setUserData(skinCfgID: number): void {
      this.m_userData = skinCfgID;
    }
    getUserData(): number {
      return this.m_userData;
    }
    private get row(): Skin | null {
      const row = find(this.m_userData);
      if (!row) Log.error(`${this.constructor.name}:can't find skin config with id:${this.m_userData}`);
      return row;
    }

    onEnter(): void {
      const { row } = this;
      if (row) syncForUnlock(row, () => this.displayedInStage && this.refreshView(row));
    }
    refreshView(row: Skin): void {
      this.ui_name.text = TEXT(row.Name);
      this.showPicture(row.ID);
      showUnlockCondition(this, this.m_costView, row);
    }
    onUnlockBtnClick(): void {
      const { row } = this;
      if (!row) return;
      payForUnlock(row, ops =>
        unlock(row.ID, ops, () => {
          G2ViewMgr.inst().tip('解锁成功');
          this.close();
        }),
      );
    }
  }
  return SkinUnlockDialog;
}
