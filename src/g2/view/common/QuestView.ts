/*
 * Shows the name of one quest and a mark for its status. Setting the id looks up the table row and
 * then asks the quest manager for the status; if the id or the row is lacking, it logs and leaves
 * the look as it was.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { QuestViewUI } from 'ui/common/QuestViewUI';

/** A quest that somebody offers or takes back: "!" to accept, "?" to hand in. */
export class QuestView extends QuestViewUI {
  private m_userData: number | null = null;

  setUserData(questCfgID: number): void {
    this.m_userData = questCfgID;
    this.name = `quest${questCfgID}`;
    this.refreshView();
  }
  refreshView(): void {
    // An id of 0 counts as no data, too.
    if (!this.m_userData) return Log.error('QuestView:null user data');
    const row = G2DataMgr.inst().lookupQuest(this.m_userData);
    if (!row) return Log.error(`QuestView:can't find quest config with id:${this.m_userData}`);
    const status = G2QuestMgr.inst().getNPCQuestStatusByQuestID(this.m_userData);
    this.ui_tagExclamatory.visible = status === Const.NPC_QUEST_STATUS_AVALIABLE;
    // Any status but the available one gets the question mark, so exactly one mark is visible.
    this.ui_tagQuestion.visible = status !== Const.NPC_QUEST_STATUS_AVALIABLE;
    this.m_name.text = TEXT(row.Name);
  }
}
