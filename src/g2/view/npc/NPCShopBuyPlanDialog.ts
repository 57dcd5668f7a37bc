import { Dictionary, registerView, timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2Errors } from 'g2/define/Errors';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import type { InfoNPCShop } from 'g2/info/InfoNPCShop';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NPCShopBuyPlanDialogUI } from 'ui/npc/NPCShopBuyPlanDialogUI';
import { NPCShopBuyPlanItemView } from './NPCShopBuyPlanItemView';
import { buyableTimes, offerOf, remainingBuys } from './offers';

const CELL = { width: 680, height: 146, gap: 15 };
/** Sorts offers with purchases left today or this week before all others. */
const FIRST = 1_000_000_000;

/** Offers that the player buys regularly. One button buys all of them that can be paid, one after the other. */
export class NPCShopBuyPlanDialog extends NPCShopBuyPlanDialogUI {
  /** Milliseconds between two purchases. */
  static readonly exchage_wait_time = 1000;

  override userData: InfoNPCShop | null = null;
  /** Offer -> row, in the order of the player's list. */
  private readonly m_itemTable = new Dictionary<number, NPCShopBuyPlanItemView>();
  private m_exchageList: number[] = [];
  private m_exchangeIndex = -1;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_exChangeBtn.on('click', this, this.onExchangeBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_REMOVE_NPC_SHOP_BUY_PLAN, this.onEventRemoveNpcShopBuyPlan);
    this.on('display', this, this.onEnter);
  }

  onEnter(): void {
    G2ViewMgr.inst().showLoading();
    G2CampMgr.inst().syncCISSWithErrorCode((code: number) => {
      G2ViewMgr.inst().hideLoading();
      if (G2NetMgr.detectError(code) || !this.displayedInStage) return;
      this.initItemNodes();
      this.layoutItemNodes();
    });
  }
  onCloseBtnClick(): void {
    this.close();
  }

  // The list

  getNpcShopBuyPlanList(): readonly number[] {
    return G2RoleMgr.inst().getMyRoleInfo()?.npcShopBuyPlan.array() ?? [];
  }
  initItemNodes(): void {
    const { userData: npcShopInfo } = this;
    if (!npcShopInfo) return Log.error('NPCShopBuyPlanDialog.initItemNodes():null userData');
    this.ui_listView.destroyChildren();
    this.m_itemTable.clear();
    for (const npcShopCfgID of this.getNpcShopBuyPlanList()) {
      const row = this.ui_listView.addChild(new NPCShopBuyPlanItemView());
      row.userData = { npcShopCfgID, npcShopInfo };
      this.m_itemTable.set(npcShopCfgID, row);
    }
  }
  layoutItemNodes(): void {
    const { ui_listPanel: panel, ui_listView } = this;
    const key = (id: number) => id + (this.hasRemainBuyCount(id) ? FIRST : 0);
    const ids = [...this.m_itemTable.keys].sort((a, b) => key(b) - key(a));
    panel.visible = ids.length > 0;
    this.ui_noneShopTip.visible = !panel.visible;
    const { width, height, gap } = CELL;
    const { length } = ids;
    const table = Common.tableLayout(0, 0, 0, 0, 0, gap, width, height, 1, length, panel.width, panel.height);
    for (const [i, { x, y }] of table.poss.entries()) this.m_itemTable.get(ids[i])!.pos(x, y);
    ui_listView.size(table.width, table.height);
  }
  onEventRemoveNpcShopBuyPlan(npcShopCfgID: number): void {
    const row = this.m_itemTable.get(npcShopCfgID);
    if (!row) return;
    row.destroy();
    this.m_itemTable.remove(npcShopCfgID);
    this.layoutItemNodes();
  }

  // Limits

  /** Whether an offer with a limit can still be bought. */
  hasRemainBuyCount(npcShopCfgID: number): boolean {
    const offer = offerOf(npcShopCfgID, 'NPCShopBuyPlanDialog.hasRemainBuyCount():');
    return !!offer && !!this.userData && remainingBuys(offer, this.userData) > 0;
  }
  caculateMaxBuyCount(npcShopCfgID: number): number {
    const offer = offerOf(npcShopCfgID, 'NPCShopBuyPlanDialog.caculateMaxBuyCount():');
    return offer && this.userData ? buyableTimes(offer, this.userData, new InfoRoleProgram(offer.Cost)) : 0;
  }
  canPutintoExchangeQueue(npcShopCfgID: number): boolean {
    return this.caculateMaxBuyCount(npcShopCfgID) > 0;
  }

  // Buying all of them

  prepareExchangeQueue(): void {
    this.m_exchageList = this.m_itemTable.keys.filter(id => this.canPutintoExchangeQueue(id));
  }
  onExchangeBtnClick(): void {
    this.prepareExchangeQueue();
    if (!this.m_exchageList.length) return G2ViewMgr.inst().tip(TEXT('@C_NPCSHOP_BUYPLAN_NOT_REMAIN_COUNT'));
    this.startExchangeDisplay();
    this.m_exchangeIndex = -1;
    this.buyStep();
  }
  private buyStep(): void {
    const id = this.m_exchageList[++this.m_exchangeIndex];
    this.buyOne(id, code => {
      tellResult(id, code);
      const isLast = this.m_exchangeIndex === this.m_exchageList.length - 1;
      if (isLast || code === G2Errors.ERR_BAG_INSUFFICIENT_SPACE) this.stopExchangeDisplay();
      else timer.once(NPCShopBuyPlanDialog.exchage_wait_time, this, this.buyStep);
    });
  }
  /** Pays with the items that are left by now: earlier purchases may have used some up. */
  buyOne(npcShopCfgID: number, complete: (errorCode: number) => void): void {
    G2CampMgr.inst().syncCISSWithErrorCode((code: number) => {
      if (code !== GErrors.OK) return complete(code);
      const count = this.caculateMaxBuyCount(npcShopCfgID);
      if (count < 1) return complete(G2Errors.ERR_INSUFFICIENT_ITEM);
      const cost = new InfoRoleProgram(G2DataMgr.inst().lookupNPCShop(npcShopCfgID)!.Cost);
      const buy = (ops: InfoCISSOps) => G2NPCMgr.inst().shopBuyWithErrorCode(npcShopCfgID, count, ops, complete);
      G2CampMgr.inst().cissCostProcess(cost, count, buy, true);
    });
  }
  /** The purchases go on when a talk closes the dialog, but not after a logout, which uncovers the screen by itself. */
  startExchangeDisplay(): void {
    G2EventMgr.inst().on(G2EventMgr.EVENT_ID_LOGOUT, this, this.endExchange);
    G2ViewMgr.inst().showLoading();
  }
  stopExchangeDisplay(): void {
    this.endExchange();
    G2ViewMgr.inst().hideLoading();
  }
  private endExchange(): void {
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_LOGOUT, this, this.endExchange);
    timer.clear(this, this.buyStep);
  }
}

function tellResult(npcShopCfgID: number, code: number): void {
  const tables = G2DataMgr.inst();
  const offer = offerOf(npcShopCfgID, 'NPCShopBuyPlanDialog.buyStep():');
  if (!offer) return;
  const names = [tables.lookupNPCName(offer.NPCID), tables.lookupItemName(offer.ItemID)];
  const failure = () => TEXT_F('兑换来自${}的${}失败:${}', ...names, tables.lookupErrorCodeMsg(code));
  G2ViewMgr.inst().tip(code === GErrors.OK ? TEXT_F('@C_NPCSHOP_BUYPLAN_COMPLETE_TIP', ...names) : failure());
}
registerView('g2.view.npc.NPCShopBuyPlanDialog', NPCShopBuyPlanDialog);
