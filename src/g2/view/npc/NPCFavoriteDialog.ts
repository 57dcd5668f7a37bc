/*
 * Lists the gifts that a person likes, under a line about the friendship. setUserData fills in the
 * title, the friendship and the rows at once, without waiting for the display. A friendship event
 * for the same person rewrites only that line, and the rows stay as they are.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { NPCFavoriteDialogUI } from 'ui/npc/NPCFavoriteDialogUI';
import { NPCFavoriteItemVeiw } from './NPCFavoriteItemVeiw';
import { relationshipHtml } from './offers';

const ROWS = { gapY: 15 };

/** The favourite gifts of a person. */
export class NPCFavoriteDialog extends NPCFavoriteDialogUI {
  private m_userData = 0;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_htmlRs);
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_NPC_RS_UPDATE, npcID => {
      if (npcID === this.m_userData) this.refreshRsView();
    });
  }
  setUserData(npcID: number): void {
    // Stored first, because both refresh methods below read the ID from the field.
    this.m_userData = npcID;
    this.ui_title.text = TEXT_F('@C_NPCFAVORITE_REFRESHTITLE', G2DataMgr.inst().lookupNPCName(npcID));
    this.refreshRsView();
    this.refreshItemViews();
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshRsView(): void {
    // Two text keys for the same line: one for a friendship at the top level, one for a level
    // below it.
    const [atTop, below] = ['@C_NPCFAVORITE_REFRESHRS1', '@C_NPCFAVORITE_REFRESHRS2'];
    this.ui_htmlRs.innerHTML = relationshipHtml(this.m_userData, atTop, below);
  }
  refreshItemViews(): void {
    const ext = G2DataMgr.inst().lookupNPCExt(this.m_userData);
    if (!ext) Log.error(`NPCFavoriteDialog.refreshItemViews():can't find npc ext config with id:${this.m_userData}`);
    // Runs even after the logged error, with an empty array, so that no rows of the previous
    // person remain in the list.
    fillList(this.ui_listView, ROWS, ext?.Favorites?.array() ?? [], favorite => {
      const row = new NPCFavoriteItemVeiw();
      row.setUserData(favorite);
      return row;
    });
  }
}
registerView('g2.view.npc.NPCFavoriteDialog', NPCFavoriteDialog);
