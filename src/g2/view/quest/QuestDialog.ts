import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { TEXT } from 'g2/lang/LangMgr';
import { QuestDialogUI } from 'ui/quest/QuestDialogUI';
import { QuestDailyView } from './QuestDailyView';
import { QuestNormalView } from './QuestNormalView';

/** The player's quests, and those of the day. */
export class QuestDialog extends QuestDialogUI {
  private readonly m_tab = new Tab();
  private readonly m_stack = new ViewStack();

  constructor() {
    super();
    this.m_stack.addInnerView(new QuestNormalView());
    this.m_stack.addInnerView(new QuestDailyView());
    this.m_stack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    this.ui_stackPH.addChild(this.m_stack);
    const button = { skin: 'ui/tab_107.png', width: 189, height: 58, labelPadding: '5,0,0,0' };
    const buttons = ['@C_QUEST_INIT1', '@C_QUEST_INIT2'].map(label => ({ ...button, label: TEXT(label) }));
    this.m_tab.init(buttons, Tab.HORIZONTAL, 5, '#939075,#939075,#dad3c2,#dad3c2', 24, 1);
    this.ui_tabPH.addChild(this.m_tab);
    this.m_stack.follow(this.m_tab);
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.onCloseBtnClick);
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.quest.QuestDialog', QuestDialog);
