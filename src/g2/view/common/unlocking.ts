// Looks that are unlocked before they are worn: a table row names the condition, a dialog shows it.
import type { Sprite } from 'engine';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Unlock } from 'g2/data/rows/cells';
import { Const } from 'g2/define/Const';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import type { UnlockConditions } from 'ui/common/unlocking';
import { RoleChangesView } from './RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from './roleChangesSchemes';

/** For costs that what lies in the camp may pay, too: in the middle of their place. */
export function addCostView(place: Sprite, columns?: number): RoleChangesView {
  const view = place.addChild(new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS(columns)));
  view.anchorX = 0.5;
  view.x = place.width / 2;
  return view;
}

/** Of all four, only the one that the row names. */
export function showUnlockCondition(places: UnlockConditions, cost: RoleChangesView, row: Unlock): void {
  places.ui_unlockByCap.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_CAP;
  places.ui_unlockByCost.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_COST;
  places.ui_unlockByTotalRecharge.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_TOTAL_RECHARGE;
  places.ui_unlockByCustom.visible = row.UnlockType === Const.DRESS_UNLOCK_TYPE_CUSTOM;

  places.ui_unlockCap.text = String(row.UnlockCap);
  if (row.UnlockCost) cost.displayProgram(new InfoRoleProgram(row.UnlockCost));
  const recharge = G2DataMgr.inst().lookupTotalRecharge(row.UnlockTotalRecharge);
  places.ui_unlockTotalRecharge.text = recharge ? TEXT_F('@C_DRESSUNLOCK_REFRESH', recharge.TotalRecharge) : '';
  places.ui_unlockCustom.text = TEXT(row.UnlockDes) ?? '';
}

/** Before a condition is shown: items in the camp may have changed. */
export function syncForUnlock(row: Unlock, step: () => void): void {
  if (row.UnlockType === Const.DRESS_UNLOCK_TYPE_COST) G2CampMgr.inst().syncCISS(step);
  else step();
}
/** Items go by a plan that the player agrees to. All else is for the server to judge: `unlock` gets null. */
export function payForUnlock(row: Unlock, unlock: (ops: InfoCISSOps | null) => void): void {
  if (row.UnlockType !== Const.DRESS_UNLOCK_TYPE_COST) return unlock(null);
  G2CampMgr.inst().cissCostProcess(new InfoRoleProgram(row.UnlockCost), 1, unlock);
}
