/*
 * Shows the maze's documents as a list of tabs with the text of the selected one beside it.
 * setUserData builds the tabs from the maze's config row, found documents first, and selects the
 * first tab. Clicks then go through select, which moves the highlight and swaps the text.
 */
import { Dictionary, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { MazeDocumentDialogUI } from 'ui/maze/MazeDocumentDialogUI';
import { MazeDocumentTabViewUI } from 'ui/maze/MazeDocumentTabViewUI';
import type { InfoRoleMaze } from './InfoRoleMaze';

/** Sorts locked documents after all others. */
const LOCKED_LATER = 100_000;

/** Papers that the role has found in the maze. */
export class MazeDocumentDialog extends MazeDocumentDialogUI {
  private m_userData: InfoRoleMaze | null = null;
  private readonly m_tabs = new Dictionary<number, MazeDocumentTabViewUI>();
  /** 0: none. */
  private m_selectedID = 0;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
  }
  setUserData(maze: InfoRoleMaze | null): void {
    this.m_userData = maze;
    this.refreshTabs();
    // refreshTabs must have run, since it fills m_tabs. Without tabs nothing is selected and the
    // text is left alone.
    if (this.m_tabs.keys.length) this.select(this.m_tabs.keys[0]);
  }

  private refreshTabs(): void {
    const maze = this.m_userData;
    const row = maze && G2DataMgr.inst().lookupMaze(maze.configID);
    if (!row) return Log.error(`MazeDocumentDialog.refreshTabs():no maze config with id:${maze?.configID}`);
    // With ids 1, 2 and 3 of which only 3 is found, the sort keys are 100001, 100002 and 3, giving
    // the order 3, 1, 2. This holds while ids stay below 100000.
    const sortNum = (id: number) => (maze.isDocumentUnlock(id) ? id : id + LOCKED_LATER);
    // Sorts a copy, because sort works in place and would reorder the shared config row.
    const ids = [...row.DocumentIds].sort((a, b) => sortNum(a) - sortNum(b));
    // The list ends before the first id without a config row: for 3, 1, 2 with 1 missing, only 3
    // is shown. So makeTab can rely on finding its row.
    const missing = ids.findIndex(id => !this.lookup(id));
    fillList(this.ui_listView, { gapY: 6 }, missing < 0 ? ids : ids.slice(0, missing), id => this.makeTab(id, maze));
  }
  private makeTab(id: number, maze: InfoRoleMaze): MazeDocumentTabViewUI {
    const tab = new MazeDocumentTabViewUI();
    const isOpen = maze.isDocumentUnlock(id);
    tab.ui_btn.label = TEXT(isOpen ? this.lookup(id)!.Name : '@C_LOCK_DOCUMENT_TAB_NAME');
    tab.ui_btn.gray = tab.ui_lock.visible = !isOpen;
    if (!isOpen) tab.ui_btn.labelPadding = '0,0,0,40';
    tab.ui_btn.on('click', this, this.select, [id]);
    this.m_tabs.set(id, tab);
    return tab;
  }
  private lookup(id: number) {
    const row = G2DataMgr.inst().lookupMazeDocument(id);
    if (!row) Log.error(`MazeDocumentDialog.lookup():can't find document config with id:${id}`);
    return row;
  }

  private select(id: number): void {
    // mark acts on m_selectedID, so the old tab is cleared before the id changes. At first the id
    // is 0, which has no tab, and nothing happens.
    this.mark(false);
    this.m_selectedID = id;
    this.mark(true);
    const isOpen = this.m_userData!.isDocumentUnlock(id);
    this.ui_contentHTML.innerHTML = isOpen ? this.lookup(id)!.Content : TEXT('@C_NOT_FIND_DOCUMENT_TIP');
    this.ui_contentPanel.scrollTo(0, 0);
  }
  private mark(selected: boolean): void {
    const tab = this.m_tabs.get(this.m_selectedID);
    if (tab) tab.ui_selected.visible = tab.ui_btn.selected = selected;
  }
}
registerView('g2.maze.MazeDocumentDialog', MazeDocumentDialog);
