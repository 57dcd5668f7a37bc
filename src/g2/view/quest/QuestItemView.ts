import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { QuestItemViewUI } from 'ui/quest/QuestItemViewUI';
import { questOf, showProgress } from './questProgress';

/** A quest in the list. */
export class QuestItemView extends QuestItemViewUI {
  private m_userData: InfoQuestRecord | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_desHTML);
    this.m_desHTML.style.color = '#cabdad';
  }
  setUserData(record: InfoQuestRecord): void {
    this.m_userData = record;
    this.refreshView();
    this.refreshProgressView();
  }
  refreshView(): void {
    const quest = questOf(this.m_userData);
    if (!quest) return;
    this.m_name.text = TEXT(quest.Name);
    this.m_desHTML.innerHTML = TEXT(quest.DesHtml);
  }
  refreshProgressView(): void {
    const quest = questOf(this.m_userData);
    if (quest) showProgress(this.m_progress, this.m_userData!, quest.Type, '#cabdad', '#FFFFFF');
  }
}
