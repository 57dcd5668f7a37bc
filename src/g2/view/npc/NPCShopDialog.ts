import { Dictionary, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import type { NPCExt } from 'g2/data/StoryTables';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoNPCShop } from 'g2/info/InfoNPCShop';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { NPCShopDialogUI } from 'ui/npc/NPCShopDialogUI';
import { NPCShopItem } from './NPCShopItem';
import { relationshipHtml } from './offers';

const ROWS = { gapY: 19 };

/** A person's goods, as of the time when the dialog opened. A purchase changes its own row. */
export class NPCShopDialog extends NPCShopDialogUI {
  private m_userData!: [npcCfgID: number, npcShopInfo: InfoNPCShop];
  /** Offer -> row. */
  private readonly m_itemViews = new Dictionary<number, NPCShopItem>();

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_rs);
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.onCloseBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_NPC_SHOP_BUY, this.onEventNPCShopBuy);
  }
  setUserData(data: [npcCfgID: number, npcShopInfo: InfoNPCShop]): void {
    this.m_userData = data;
    this.refreshView();
    this.refreshItemViews();
  }
  getUserData(): [npcCfgID: number, npcShopInfo: InfoNPCShop] {
    return this.m_userData;
  }
  getNPCCfgID(): number {
    return this.m_userData[0];
  }
  getNPCShopInfo(): InfoNPCShop {
    return this.m_userData[1];
  }

  refreshView(): void {
    const npc = this.getNPCCfg();
    if (!npc) return;
    this.ui_title.text = TEXT_F('@C_NPCSHOP_REFRESH4', TEXT(npc.Name));
    this.ui_rs.innerHTML = relationshipHtml(npc.ID, '@C_NPCSHOP_REFRESH5', '@C_NPCSHOP_REFRESH6');
  }
  private getNPCCfg(): Row<'NPC'> | null {
    const npc = G2DataMgr.inst().lookupNPC(this.getNPCCfgID());
    if (!npc) Log.error(`NPCShopDialog.getNpcCfg():can't find npc config with id:${this.getNPCCfgID()}.`);
    return npc;
  }
  private getNPCCfgExt(): NPCExt | null {
    const ext = G2DataMgr.inst().lookupNPCExt(this.getNPCCfgID());
    if (!ext) Log.error(`NPCShopDialog.getNPCCfgExt():can't find npc ext config with id:${this.getNPCCfgID()}.`);
    return ext;
  }
  refreshItemViews(): void {
    const offers = this.getNPCCfgExt()?.Shops?.array() ?? [];
    this.m_itemViews.clear();
    fillList(this.ui_listView, ROWS, offers, offer => {
      const row = new NPCShopItem();
      row.setUserData([offer, this.getNPCShopInfo()]);
      this.m_itemViews.set(offer, row);
      return row;
    });
  }

  onEventNPCShopBuy(npcShopCfgID: number, count: number): void {
    const row = this.m_itemViews.get(npcShopCfgID);
    if (!row || (G2DataMgr.inst().lookupNPCShop(npcShopCfgID)?.CountLimit ?? 0) <= 0) return;
    this.getNPCShopInfo().addBuyCount(npcShopCfgID, count);
    row.refreshView();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.npc.NPCShopDialog', NPCShopDialog);
