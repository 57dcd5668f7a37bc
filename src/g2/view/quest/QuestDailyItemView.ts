import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2Theme } from 'g2/Theme';
import { QuestDailyItemUI } from 'ui/quest/QuestDailyItemUI';
import { isDone, questOf, showProgress } from './questProgress';

/** A daily quest with its progress. Once handed in, it is done for today. */
export class QuestDailyItemView extends QuestDailyItemUI {
  private m_userData: InfoQuestRecord | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_desHTML);
    this.m_desHTML.style.color = '#cabdad';
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_PROGRESS_UPDATE, this.onEventQuestProgressUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_ACTIVE_UPDATE, this.onEventQuestActiveUpdate);
  }
  setUserData(record: InfoQuestRecord): void {
    this.m_userData = record;
    this.refreshView();
    this.refreshProgressView();
    this.refreshStatusView();
    this.refreshActiveView();
  }

  refreshView(): void {
    const quest = questOf(this.m_userData);
    if (!quest) return;
    const { m_name, ui_activityPointReward } = this;
    m_name.text = TEXT(quest.Name);
    this.m_desHTML.innerHTML = TEXT(quest.DesHtml);
    ui_activityPointReward.visible = quest.CommitActivityPoint > 0;
    ui_activityPointReward.text = TEXT_F('@C_QUESTDAILY_REFRESH1', quest.CommitActivityPoint);
    ui_activityPointReward.x = m_name.x + m_name.width + 30;
  }
  refreshProgressView(): void {
    const quest = questOf(this.m_userData);
    if (!quest) return;
    if (this.m_userData!.active)
      return showProgress(this.m_progress, this.m_userData!, quest.Type, '#00FF00', '#FFFFFF');
    this.m_progress.visible = true;
    this.m_progress.text = TEXT('@C_QUESTDAILY_REFRESH5');
    this.m_progress.color = G2Theme.COLOR_FULLFILL;
    this.ui_fetchBtn.visible = false;
    this.ui_isfetchedImg.visible = true;
  }
  refreshStatusView(): void {
    if (!this.m_userData?.active) return;
    this.ui_fetchBtn.visible = true;
    this.ui_isfetchedImg.visible = false;
    const canFetch = isDone(this.m_userData);
    this.ui_fetchBtn.touch = canFetch ? 'auto' : 'off';
    this.ui_fetchBtn.disabled = !canFetch;
  }
  refreshActiveView(): void {
    this.ui_activeMask.visible = !this.m_userData?.active;
  }

  /** Hands in all daily quests that are done, not only this one. */
  onFetchBtnClick(): void {
    G2QuestMgr.inst().commitAllDaily();
  }
  onEventQuestProgressUpdate(questCfgID: number, oldProgress: number, newProgress: number): void {
    if (questCfgID !== this.m_userData?.configID) return;
    this.refreshProgressView();
    const wasDone = G2QuestMgr.caculateQuestStatus(questCfgID, oldProgress) === Const.ROLE_QUEST_STATUS_DONE;
    const isNowDone = G2QuestMgr.caculateQuestStatus(questCfgID, newProgress) === Const.ROLE_QUEST_STATUS_DONE;
    if (wasDone !== isNowDone) this.refreshStatusView();
  }
  onEventQuestActiveUpdate(questCfgID: number): void {
    if (questCfgID !== this.m_userData?.configID) return;
    this.refreshActiveView();
    this.refreshProgressView();
    this.refreshStatusView();
  }
}
