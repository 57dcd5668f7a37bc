import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoNPCShop } from 'g2/info/InfoNPCShop';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { NPCShopBuyPlanItemUI } from 'ui/npc/NPCShopBuyPlanItemUI';
import { goodsLine, offerOf, priceScheme } from './offers';

interface Offer {
  npcShopCfgID: number;
  /** Shared by all rows: each counts its own purchases there. */
  npcShopInfo: InfoNPCShop;
}

/** An offer that the player buys regularly. */
export class NPCShopBuyPlanItemView extends NPCShopBuyPlanItemUI {
  private m_userData: Offer | null = null;
  private readonly m_itemView = new ItemView();
  private readonly m_costView = new RoleChangesView(197, priceScheme());

  constructor() {
    super();
    this.ui_phIcon.addChild(this.m_itemView);
    this.ui_phCost.addChild(this.m_costView);
    G2Theme.initHtmlDivElement(this.ui_htmlName);
    this.ui_htmlName.style.fontSize = 24;
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
    this.ui_deleteBtn.on('click', this, this.onDeleteBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_NPC_SHOP_BUY, this.onEventNpcShopBuy);
  }
  override get userData(): Offer | null {
    return this.m_userData;
  }
  override set userData(data: Offer | null) {
    this.m_userData = data;
    this.refreshNameView();
    this.refreshInfoView();
  }

  private get offer() {
    return this.m_userData && offerOf(this.m_userData.npcShopCfgID, 'NPCShopBuyPlanItemView:');
  }
  refreshNameView(): void {
    const { offer } = this;
    if (offer) this.ui_htmlName.innerHTML = goodsLine(offer, this.m_userData!.npcShopInfo);
  }
  refreshInfoView(): void {
    const { offer } = this;
    if (!offer) return;
    this.ui_fromLabel.text = TEXT_F('@C_MAILDETAL_REFRESH2', G2DataMgr.inst().lookupNPCName(offer.NPCID));
    if (!G2DataMgr.inst().lookupItem(offer.ItemID)) {
      return Log.error(`NPCShopBuyPlanItemView.refreshInfoView():can't find item config with id:${offer.ItemID}`);
    }
    this.m_itemView.setUserData(offer.ItemID);
    this.m_costView.displayProgram(new InfoRoleProgram(offer.Cost), Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE);
  }

  onEventNpcShopBuy(npcShopCfgID: number, count: number): void {
    if (npcShopCfgID !== this.m_userData?.npcShopCfgID) return;
    this.m_userData.npcShopInfo.addBuyCount(npcShopCfgID, count);
    this.refreshNameView();
  }
  onBuyBtnClick(): void {
    if (!this.m_userData) return;
    const { npcShopCfgID, npcShopInfo } = this.m_userData;
    G2ViewMgr.inst().showDialogAbout('g2.view.npc.NPCShopBuyBatchDialog', [npcShopCfgID, npcShopInfo]);
  }
  onDeleteBtnClick(): void {
    if (this.m_userData) G2NPCMgr.inst().removeNpcShopBuyPlan(this.m_userData.npcShopCfgID);
  }
}
