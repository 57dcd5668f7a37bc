import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { QuestDetailDialogUI } from 'ui/quest/QuestDetailDialogUI';
import { showProgress } from './questProgress';

/** A quest with its story, its progress and its reward. */
export class QuestDetailDialog extends QuestDetailDialogUI {
  private m_userData: InfoQuestRecord | null = null;
  private readonly m_rewardView: RoleChangesView;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_desHTML);
    this.m_desHTML.style.color = '#c5b8a9';
    const { m_rewardPanel } = this;
    this.m_rewardView = m_rewardPanel.addChild(new RoleChangesView(m_rewardPanel.width, ROLE_CHANGES_SCHEME_REWARD()));
    for (const closer of [this.ui_closeBtn, this.ui_closeBtn1]) closer.on('click', this, this.close);
  }
  setUserData(record: InfoQuestRecord): void {
    this.m_userData = record;
    this.refreshView();
  }
  getUserData(): InfoQuestRecord | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('QuestDetailDialog.refreshView():null userData');
    const row = G2DataMgr.inst().lookupQuest(this.m_userData.configID);
    if (!row) {
      return Log.error(`QuestDetailDialog.refreshView():can't find quest config with id:${this.m_userData.configID}`);
    }
    this.ui_title.text = TEXT(row.Name);
    this.m_desHTML.innerHTML = TEXT(row.DesHtml);
    this.m_rewardView.displayProgram(new InfoRoleProgram(row.CommitReward));
    showProgress(this.m_progress, this.m_userData, row.Type, '#00FF00', '#c5b8a9');
  }
}
registerView('g2.view.quest.QuestDetailDialog', QuestDetailDialog);
