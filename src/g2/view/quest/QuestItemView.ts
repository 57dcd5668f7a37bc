import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { QuestItemViewUI } from 'ui/quest/QuestItemViewUI';
import { showProgress } from './questProgress';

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
  private get row() {
    if (!this.m_userData) {
      Log.error('QuestItemView:null user data');
      return null;
    }
    const row = G2DataMgr.inst().lookupQuest(this.m_userData.configID);
    if (!row) Log.error(`QuestItemView:can't find quest cfg with id:${this.m_userData.configID}`);
    return row;
  }
  refreshView(): void {
    const { row } = this;
    if (!row) return;
    this.m_name.text = TEXT(row.Name);
    this.m_desHTML.innerHTML = TEXT(row.DesHtml);
  }
  refreshProgressView(): void {
    const { row } = this;
    if (row) showProgress(this.m_progress, this.m_userData!, row.Type, '#cabdad', '#FFFFFF');
  }
}
