/*
 * Shows one favourite gift as a row with icon, name, amount and gain in friendship, and opens the
 * give dialog for it.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { NPCFavoriteItemUI } from 'ui/npc/NPCFavoriteItemUI';

/** A favourite gift, with its effect on the friendship. */
export class NPCFavoriteItemVeiw extends NPCFavoriteItemUI {
  private m_userData = 0;
  private readonly m_itemView = new ItemView();

  constructor() {
    super();
    this.m_phIcon.addChild(this.m_itemView);
    // The ID is read at the click, so the button follows a later setUserData.
    this.ui_giveBtn.on('click', this, () => G2NPCMgr.inst().showNPCFavoriteGiveDialog(this.m_userData));
  }
  setUserData(favoriteID: number): void {
    this.m_userData = favoriteID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshView(): void {
    const favorite = G2DataMgr.inst().lookupNPCFavorite(this.m_userData);
    // A missing favourite leaves item empty as well, so the one check below covers both lookups.
    const item = favorite && G2DataMgr.inst().lookupItem(favorite.ItemID);
    if (!item) return Log.error(`NPCFavoriteItemVeiw.refreshView():can't find favorite with id:${this.m_userData}`);
    this.m_itemView.setUserData(favorite.ItemID);
    // An amount is added only when it is not 1: for 3 the name is followed by X 3. The friendship
    // below is for that whole amount, not for a single item.
    this.m_labelName.text = TEXT(item.Name) + (favorite.ItemCount === 1 ? '' : ` X ${favorite.ItemCount}`);
    this.m_labelRs.text = TEXT_F('@C_NPCFAVORITE_REFRESH', favorite.RS);
  }
}
