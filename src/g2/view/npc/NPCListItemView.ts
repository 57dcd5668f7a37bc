import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { NPCListItemUI } from 'ui/npc/NPCListItemUI';

/** A person, with the place where the player can go to meet them. */
export interface NPCPlace {
  npcID: number;
  nodeID: number;
}

export class NPCListItemView extends NPCListItemUI {
  private m_userData: NPCPlace | null = null;

  constructor() {
    super();
    this.ui_detailBtn.on('click', this, this.onDetailBtnClick);
    this.ui_giveBtn.on('click', this, this.onGiveBtnClick);
    this.ui_transBtn.on('click', this, this.onTransBtnClick);
  }
  setUserData(place: NPCPlace): void {
    this.m_userData = place;
    this.refreshView();
    this.refreshBtnView();
  }

  refreshView(): void {
    const { npcID, nodeID } = this.m_userData!;
    const npc = G2DataMgr.inst().lookupNPC(npcID);
    if (!npc) return Log.error(`NPCListItemView.refreshView():can't find npc config with id:${npcID}`);
    const level = G2NPCMgr.getNPCRSName(G2NPCMgr.inst().getNPCRSLevel(npcID));
    this.ui_name.text = `${TEXT(npc.Name)} (${level})`;
    this.ui_addr.text = G2WorldMgr.getWorldRegionNodeStr(nodeID);
  }
  refreshBtnView(): void {
    const ext = G2DataMgr.inst().lookupNPCExt(this.m_userData!.npcID);
    this.ui_giveBtn.visible = !!ext?.Favorites?.size();
    this.ui_transBtn.visible = !!ext?.Shops?.size();
  }

  onDetailBtnClick(): void {
    if (this.m_userData) G2NPCMgr.inst().showNPCInfoDialog(this.m_userData.npcID);
    else Log.error('NPCListItemView.onDetailBtnClick():null userData');
  }
  onGiveBtnClick(): void {
    if (this.m_userData) G2NPCMgr.inst().showNPCFavoriteDialog(this.m_userData.npcID);
    else Log.error('NPCListItemView.onGiveBtnClick():null userData');
  }
  onTransBtnClick(): void {
    if (this.m_userData) G2NPCMgr.inst().showShopDialog(this.m_userData.npcID);
    else Log.error('NPCListItemView.onTransBtnClick():null userData');
  }
}
