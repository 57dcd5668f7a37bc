import { type Callback, call, registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { CostStock } from 'g2/info/InfoCostCollections';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { CostConfirmDialogUI } from 'ui/common/CostConfirmDialogUI';

/**
 * Shows the items that a payment will take from the camp, and their places, before it does. The handler gets the
 * answer.
 */
export class CostConfirmDialog extends CostConfirmDialogUI {
  private m_userData: readonly CostStock[] = [];
  private m_answered = false;

  constructor(private readonly m_handler: Callback) {
    super();
    G2Theme.initHtmlDivElement(this.ui_content);
    this.ui_yesBtn.on('click', this, this.onBtnClick, [true]);
    this.ui_noBtn.on('click', this, this.onBtnClick, [false]);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
  }

  setUserData(ops: readonly CostStock[]): void {
    this.m_userData = ops;
    this.refreshView();
  }
  refreshView(): void {
    this.ui_ignoreConfim.selected = false;
    this.ui_content.innerHTML = this.m_userData.map(lineOf).join('');
  }

  onBtnClick(selection: boolean): void {
    if (this.m_answered) return;
    this.m_answered = true;
    this.close();
    if (this.ui_ignoreConfim.selected) G2CampMgr.inst().setCissIgnoreConfirm(true);
    call(this.m_handler, selection);
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.common.CostConfirmDialog', CostConfirmDialog);

function lineOf({ furnID, itemCfgID, itemCount }: CostStock): string {
  const isUnbound = Const.getItemCfgIDType(itemCfgID) === Const.ITEM_CFG_ID_TYPE_UNBINGDING;
  const item = G2DataMgr.inst().lookupItemName(itemCfgID) + (isUnbound ? TEXT('@C_COSTCONFIRM_REFRESH') : '');
  return furnID ? `${placeOf(furnID)} ${item} - ${itemCount}<br>` : TEXT_F('@C_COSTCONFIRM_REFRESH2', item, itemCount);
}

/** The names of room and furniture; players may have given both. Unknown ones stay empty. */
function placeOf(furnID: string): string {
  const camp = G2CampMgr.inst().getCISSInfo();
  const furn = found(camp?.lookupFurn(furnID), `furnInfo with id:${furnID}`);
  const roomID = found(camp?.lookupNodeIDByFurnID(furnID), `nodeID with furnID:${furnID}`);
  const room = roomID ? found(camp?.lookupNode(roomID), `nodeInfo with nodeID:${roomID}`) : null;
  return `${Common.filterHtml(TEXT(room?.name ?? ''))}.${Common.filterHtml(furn?.getName() ?? '')}`;
}
function found<T>(thing: T, what: string): T {
  if (!thing) Log.error(`CostConfirmDialog.RefreshView:can't find ${what}`);
  return thing;
}
