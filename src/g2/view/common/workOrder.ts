import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoItem } from 'g2/info/InfoItem';

/**
 * Sorts gear for benches: the axe that new players learn with, then worn gear, then the rest. Later kinds come first.
 */
export function inWorkOrder(items: readonly InfoItem[]): InfoItem[] {
  const place = (item: InfoItem): number => {
    const kind = Const.getItemCfgIDBase(item.getConfigID());
    if (kind === G2GuideMgr.GUIDE_AMI_ITEM_CFG_ID) return 0;
    return (G2EquipMgr.inst().isEquipedInAnyPlan(item.getID()) ? 100_000_000 : 200_000_000) - kind;
  };
  return [...items].sort((a, b) => place(a) - place(b));
}
