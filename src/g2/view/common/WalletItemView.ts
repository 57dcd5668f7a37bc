import { G2DataMgr } from 'g2/DataMgr';
import { WalletItemUI } from 'ui/common/WalletItemUI';
import { changeCell } from './changeCell';
import { found } from './RoleChangesCommonItemView';

/** An amount of a currency. */
export class WalletItemView extends changeCell(WalletItemUI, (view, change) => {
  const [id, amount] = [change.getParam(0), change.getParam(1)];
  const row = found('Wallet', id, G2DataMgr.inst().lookupWallet(id));
  if (!row) return;
  view.ui_icon.skin = row.Icon;
  view.ui_count.text = `${amount}`;
}) {}
