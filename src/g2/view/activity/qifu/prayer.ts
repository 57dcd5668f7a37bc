import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import type { InfoRoleQifu } from 'g2/info/InfoRoleQifu';
import { G2QifuMgr } from 'g2/QifuMgr';

/** The role's prayers, and the event that they belong to. */
export function findPrayer(table = 'qifu'): { info: InfoRoleQifu; row: Row<'Qifu'> } | null {
  const info = G2QifuMgr.inst().getRoleQifuInfo();
  const row = info && G2DataMgr.inst().lookupQifu(info.configID);
  if (info && row) return { info, row };
  Log.error(info ? `can't find ${table} config with id:${info.configID}` : 'null of roleQifuInfo');
  return null;
}

/** The number of tokens for prayers that the bag holds. */
export const countTokens = ({ ItemID }: Row<'Qifu'>): number => G2BagMgr.inst().countItemByConfigID(ItemID);
