import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { NPCShopItemUI } from 'ui/npc/NPCShopItemUI';
import { goodsLine, offerOf, priceScheme, remainingBuys, type ShopItem } from './offers';

const [LEFT, RIGHT] = [336, 499];

/** An offer in a person's shop. */
export class NPCShopItem extends NPCShopItemUI {
  private m_userData: ShopItem | null = null;
  private readonly m_itemView = new ItemView();
  private readonly m_costView = new RoleChangesView(300, priceScheme());

  constructor() {
    super();
    this.m_phIcon.addChild(this.m_itemView);
    this.m_phCost.addChild(this.m_costView);
    G2Theme.initHtmlDivElement(this.m_htmlName);
    this.m_htmlName.style.fontSize = 24;
    this.ui_buyBtn.on('click', this, this.onBuyBtnClick);
    this.ui_addShopBuyPlanBtn.on('click', this, this.onAddShopBuyPlanBtnClick);
  }
  setUserData(data: ShopItem): void {
    this.m_userData = data;
    this.refreshView();
  }
  getUserData(): ShopItem | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (this.m_userData?.length !== 2) return Log.error('NPCShopItem.refreshView():invalid this.m_userData.');
    const [id, shop] = this.m_userData;
    const offer = offerOf(id, 'NPCShopItem.refreshView():');
    if (!offer) return;
    this.m_itemView.setUserData(offer.ItemID);
    if (!G2DataMgr.inst().lookupItem(offer.ItemID)) {
      return Log.error(`NPCShopItem.refreshView():can't find item config with id:${offer.ItemID}`);
    }
    this.m_htmlName.innerHTML = goodsLine(offer, shop);
    this.m_costView.displayProgram(new InfoRoleProgram(offer.Cost), Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE);

    const isOpen = G2NPCMgr.inst().getNPCRSLevel(offer.NPCID) >= offer.NPCRSLimit;
    this.ui_lock.visible = !isOpen;
    this.m_labelRsLimit.text = TEXT_F('@C_NPCSHOP_REFRESH3', G2NPCMgr.getNPCRSName(offer.NPCRSLimit));
    const { ui_buyBtn, ui_addShopBuyPlanBtn } = this;
    ui_buyBtn.visible = isOpen && remainingBuys(offer, shop) !== 0;
    const isListed = G2RoleMgr.inst().getMyRoleInfo()?.npcShopBuyPlan.contain(id) ?? false;
    ui_addShopBuyPlanBtn.visible = isOpen && offer.EnableBuyPlan && !isListed;
    ui_addShopBuyPlanBtn.x = ui_buyBtn.visible ? LEFT : RIGHT;
  }

  onBuyBtnClick(): void {
    if (!this.m_userData) return;
    G2ViewMgr.inst().showDialogAbout('g2.view.npc.NPCShopBuyBatchDialog', this.m_userData);
  }
  onAddShopBuyPlanBtnClick(): void {
    if (!this.m_userData) return Log.error('NPCShopItem.onAddShopBuyPlanBtnClick： null userData');
    const [id] = this.m_userData;
    const offer = G2DataMgr.inst().lookupNPCShop(id);
    if (!offer) return Log.error(`NPCShopItem.onAddShopBuyPlanBtnClick：can't find npcShopCfg with id:${id}`);
    G2NPCMgr.inst().addNPCShopBuyPlan(id, () => {
      G2ViewMgr.inst().tip(`成功将${G2DataMgr.inst().lookupItemName(offer.ItemID)}添加至快捷交易列表`);
      if (this.displayedInStage) this.refreshView();
    });
  }
}
