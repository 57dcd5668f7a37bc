/*
 * Switches between two views that share one place: a list for ordinary categories and a slot view
 * for skills. Both are created with the dialog and stay its children; choosing a tab changes which
 * is visible and gives the list its category.
 */
import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { Const } from 'g2/define/Const';
import { MistBuffDialogUI } from 'ui/mist/MistBuffDialogUI';
import { textColor } from 'ui/textColor';
import { MistBuffListView } from './MistBuffListView';
import { MistBuffSkillView } from './MistBuffSkillView';
import { G2MistMgr } from './MistMgr';

const { MIST_BUFF_CATEGORY_END, MIST_BUFF_CATEGORY_SKILL, MIST_BUFF_CATEGORY_START } = Const;

/** The buffs of a run, by category; skills stand in their slots. */
export class MistBuffDialog extends MistBuffDialogUI {
  private readonly m_tab = new Tab();
  /**
   * Field initialisers run before the constructor's body, so both views exist when the first tab
   * is selected there.
   */
  private readonly m_listView = this.ui_viewPH.addChild(new MistBuffListView());
  private readonly m_skillView = this.ui_viewPH.addChild(new MistBuffSkillView());

  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
    this.initTabView();
  }
  /** The position of a tab is the number of its category. */
  private initTabView(): void {
    const tabs = [];
    // The end category is included. Since positions are used as categories, a gap in the numbers
    // would shift the tabs after it.
    for (let category = MIST_BUFF_CATEGORY_START; category <= MIST_BUFF_CATEGORY_END; category++) {
      const label = G2MistMgr.inst().getBuffCategoryName(category);
      tabs.push({ label, skin: 'ui/tab_107.png', width: 100, height: 60, labelPadding: '5,0,0,0' });
    }
    this.m_tab.init(tabs, Tab.HORIZONTAL, 1, textColor.tab, 25, 2);
    // The handler is set before the first select, so that this selection also reaches the views.
    this.m_tab.selectHandler = (category: number) => this.buffCategoryTabSelected(category);
    this.m_tab.select(MIST_BUFF_CATEGORY_START);
    this.ui_tabPH.addChild(this.m_tab);
  }

  buffCategoryTabSelected(category: number): void {
    const isSkill = category === MIST_BUFF_CATEGORY_SKILL;
    this.m_skillView.visible = isSkill;
    this.m_listView.visible = !isSkill;
    // The list keeps its old category while the skills are shown, and gets a new one when an
    // ordinary tab is chosen.
    if (!isSkill) this.m_listView.userData = category;
  }
}
registerView('g2.mist.MistBuffDialog', MistBuffDialog);
