import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import type { InfoNPCShop } from 'g2/info/InfoNPCShop';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2Theme } from 'g2/Theme';
import { CountPicker } from 'g2/view/common/CountPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { NPCShopBuyBatchDialogUI } from 'ui/npc/NPCShopBuyBatchDialogUI';
import { buyableTimes, offerOf, type ShopItem } from './offers';

const LIMIT_TEXTS: Record<number, string> = {
  [Const.NPC_SHOP_COUNT_RESET_BY_DAY]: '@C_NPCSHOPBUYBATCH_DAILYLIMIT',
  [Const.NPC_SHOP_COUNT_RESET_BY_WEEK]: '@C_NPCSHOPBUYBATCH_WEEKLIMIT',
};

/** Buys an offer as often as the player chooses, can pay and may. The caller counts the purchases. */
export class NPCShopBuyBatchDialog extends NPCShopBuyBatchDialogUI {
  private m_userData!: ShopItem;
  /** The cost of one purchase. */
  private m_costProgram: InfoRoleProgram | null = null;
  private readonly m_shopItemIconView = new ItemView();
  private readonly m_costItemIconView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS());
  private readonly m_countPicker = new CountPicker(this.ui_slider, this.ui_btnSub, this.ui_btnPlus, count => {
    this.ui_count.text = `${count}`;
    this.ui_sliderView.disabled = this.ui_buyBtn.disabled = !count;
  });

  constructor() {
    super();
    this.ui_shopItemView.addChild(this.m_shopItemIconView);
    this.ui_costItemView.addChild(this.m_costItemIconView);
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    Object.assign(this.ui_desHTML.style, { fontSize: 18, stroke: 2 });
    for (const closer of [this.ui_closeBtn, this.ui_cancelBtn]) closer.on('click', this, this.close);
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
    this.on('display', this, this.onEnter);
  }
  setUserData(data: ShopItem): void {
    this.m_userData = data;
  }
  getUserData(): ShopItem {
    return this.m_userData;
  }
  getNPCShopCfgID(): number {
    return this.m_userData[0];
  }
  getNPCShopInfo(): InfoNPCShop {
    return this.m_userData[1];
  }

  onEnter(): void {
    const offer = offerOf(this.getNPCShopCfgID(), 'NPCShopBuyBatchDialog.onEnter():');
    if (!offer) return;
    this.m_costProgram = new InfoRoleProgram(offer.Cost);
    G2CampMgr.inst().syncCISS(() => {
      if (!this.displayedInStage) return;
      this.refreshView();
      this.refreshProgresSliderView();
    });
  }
  refreshView(): void {
    const asker = 'NPCShopBuyBatchDialog.refreshView():';
    const offer = offerOf(this.getNPCShopCfgID(), asker);
    if (!offer) return;
    this.m_shopItemIconView.setUserData(offer.ItemID);
    const item = G2DataMgr.inst().lookupItem(offer.ItemID);
    if (!item) return Log.error(`${asker}can't find item config with id:${offer.ItemID}`);
    this.ui_name.text = TEXT(item.Name);
    const isLimited = offer.CountLimit > 0;
    const limit = LIMIT_TEXTS[offer.CountReset] ?? '@C_NPCSHOPBUYBATCH_LIMIT';
    this.ui_remainCount.text = isLimited ? TEXT_F(limit, offer.CountLimit) : TEXT('@C_NPCSHOPBUYBATCH_UNLIMIT');
    this.ui_buyCount.visible = isLimited;
    this.ui_buyCount.text = TEXT_F('@C_NPCSHOPBUYBATCH_ALREADYBUY', this.getAlreayBuyCount());
    this.ui_desHTML.innerHTML = TEXT(item.Des);
    this.m_costItemIconView.displayProgram(this.m_costProgram!);
  }
  refreshProgresSliderView(): void {
    this.m_countPicker.setMax(this.getMaxBuyCount());
  }
  getAlreayBuyCount(): number {
    return this.getNPCShopInfo().getBuyCount(this.getNPCShopCfgID());
  }
  getMaxBuyCount(): number {
    const offer = G2DataMgr.inst().lookupNPCShop(this.getNPCShopCfgID());
    return offer && this.m_costProgram ? buyableTimes(offer, this.getNPCShopInfo(), this.m_costProgram) : 0;
  }

  onBuyBtnClick(): void {
    const [id, { count }] = [this.getNPCShopCfgID(), this.m_countPicker];
    G2CampMgr.inst().cissCostProcess(this.m_costProgram, count, (ops: InfoCISSOps) =>
      G2NPCMgr.inst().shopBuy(id, count, ops, () => this.close()),
    );
  }
}
registerView('g2.view.npc.NPCShopBuyBatchDialog', NPCShopBuyBatchDialog);
