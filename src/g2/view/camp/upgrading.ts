import type { Button, Dialog } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { withStock } from './withStock';

interface Upgraded {
  lv: number;
  maxLv: number;
  /** The row of the next level, which may cost nothing. */
  next: { Cost?: string } | null;
}
type UpgradeDialog = Dialog & { ui_upgradeBtn: Button; refreshView(): void };

/**
 * Lets a dialog raise a thing level by level, up to the highest. The returned function draws the dialog anew after each
 * new level.
 */
export function letUpgrade(
  dialog: UpgradeDialog,
  look: () => Upgraded | null,
  upgrade: (payment: InfoCISSOps) => void,
): () => void {
  const show = () => withStock(dialog, () => dialog.refreshView());
  dialog.on('display', dialog, show);
  dialog.ui_upgradeBtn.on('click', dialog, () => {
    const next = look()?.next;
    if (!next) return Log.error(`${dialog.constructor.name}:nothing to upgrade, or no next level`);
    G2CampMgr.inst().cissCostProcess(new InfoRoleProgram(next.Cost), 1, upgrade);
  });
  return () => {
    const upgraded = look();
    if (upgraded && upgraded.lv >= upgraded.maxLv) dialog.close();
    else show();
  };
}
