import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT, textOf } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2Theme } from 'g2/Theme';
import { DlgPicView } from 'g2/view/common/DlgPicView';
import { NPCInfoDialogUI } from 'ui/npc/NPCInfoDialogUI';

/** Known facts about a person, who may be far away. */
export class NPCInfoDialog extends NPCInfoDialogUI {
  private m_userData = 0;
  private readonly m_dlgPicView = new DlgPicView();

  constructor() {
    super();
    this.m_dlgPicView.anchorX = 1;
    this.addChild(this.m_dlgPicView.pos(290, -20));
    G2Theme.initHtmlDivElement(this.m_desLabel);
    this.m_desLabel.style.color = '#c3b7a7';
    this.ui_closeBtn.on('click', this, this.close);
    this.on('display', this, this.onEnter);
  }
  setUserData(npcID: number): void {
    this.m_userData = npcID;
  }
  getUserData(): number {
    return this.m_userData;
  }
  onEnter(): void {
    this.refreshView();
    this.refreshRSView();
  }

  refreshView(): void {
    const npc = G2DataMgr.inst().lookupNPC(this.m_userData);
    if (!npc) return Log.error(`NPCInfoDialog.refreshView():can't find npc config with id:${this.m_userData}`);
    this.m_desLabel.innerHTML = textOf(npc.Des) + this.goodsText();
    this.m_dlgPicView.setUserData(InfoOutlook.ofConfig(npc.Outlook));
    this.m_dlgPicView.setName(TEXT(npc.Name));
  }
  /** The person's favourite gifts and goods. Rows that the tables don't have are left out. */
  private goodsText(): string {
    const tables = G2DataMgr.inst();
    const ext = tables.lookupNPCExt(this.m_userData);
    if (!ext) return '';
    const liked = (ext.Favorites?.array() ?? []).map(id => nameOf(tables.lookupNPCFavorite(id)));
    const sold = (ext.Shops?.array() ?? []).map(id => {
      const offer = tables.lookupNPCShop(id);
      const name = nameOf(offer);
      return name && `${name}(${G2NPCMgr.getNPCRSName(offer!.NPCRSLimit)})`;
    });
    return `<br>${part('@C_NPCINFO_REFRESH1', liked)}${part('@C_NPCINFO_REFRESH2', sold)}`;
  }
  refreshRSView(): void {
    this.m_txtRS.text = G2NPCMgr.getNPCRSName(G2NPCMgr.inst().getNPCRSLevel(this.m_userData));
  }
}
registerView('g2.view.npc.NPCInfoDialog', NPCInfoDialog);

function nameOf(goods: { ItemID: number } | null): string {
  const item = goods && G2DataMgr.inst().lookupItem(goods.ItemID);
  return item ? TEXT(item.Name) : '';
}
function part(heading: string, names: string[]): string {
  const known = names.filter(Boolean).join('、');
  return names.length ? `<br>${TEXT(heading)}<br><font color='#ffd27a' style='stroke:2'>${known}</font>` : '';
}
