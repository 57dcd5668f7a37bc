import { fillList } from 'g/ui/fillList';
import { Tab } from 'g/ui/Tab';
import { G2DataMgr } from 'g2/DataMgr';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { TabViewKnowledgeUI } from 'ui/node/role/TabViewKnowledgeUI';
import { KnowledgeItemView } from './tabviewknowledge/KnowledgeItemView';

const ROWS = { gapY: 6, top: 35 };
/** Sorts unknown knowledge behind all others. */
const UNKNOWN = 1_000_000;

/** All knowledge of the game, by category; the role's own comes first. */
export class TabViewKnowledge extends TabViewKnowledgeUI {
  /** The first tab shows everything, the others a category each. */
  private readonly m_tab = new Tab();

  constructor() {
    super();
    const categories = G2DataMgr.inst().getDic('KnowledgeCategory').values;
    const all = { skin: 'ui/tab_107.png', label: TEXT('@C_ALL') };
    const buttons = [all, ...categories.map(({ TabSkin, Name }) => ({ skin: TabSkin, label: TEXT(Name) }))];
    const sized = buttons.map(button => ({ ...button, width: 150, height: 58 }));
    this.m_tab.init(sized, Tab.HORIZONTAL, 5, '#939075,#939075,#dad3c2,#dad3c2', 24, 1, '#000000');
    this.ui_tabPH.addChild(this.m_tab);
    this.m_tab.select(0, false);
    this.m_tab.selectHandler = () => {
      this.refreshListView();
      this.ui_listPanel.scrollTo(0, 0);
    };
    this.on('display', this, this.refreshListView);
  }

  refreshListView(): void {
    const ids = [...G2DataMgr.inst().getKnowledgeIdArrayByCategory(this.m_tab.selectedIndex ?? 0)];
    ids.sort((a, b) => this.sortNum(a) - this.sortNum(b));
    fillList(this.ui_listView, ROWS, ids, id => {
      const view = new KnowledgeItemView();
      view.setUserData(id);
      view.on('click', this, this.__onKnowlegdeItemClick, [id]);
      return view;
    });
  }
  sortNum(knowledgeId: number): number {
    return knowledgeId + (G2KnowledgeMgr.inst().hasKnowledge(knowledgeId) ? 0 : UNKNOWN);
  }
  private __onKnowlegdeItemClick(knowledgeId: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.node.role.tabviewknowledge.KnowledgeDialog', knowledgeId);
  }
}
