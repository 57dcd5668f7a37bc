/*
 * Keeps a dot visible as long as at least one pending quest of the player has the done status. A
 * full check of the pending quests runs on display and when a quest is accepted or committed; a
 * progress event leads to one only if it changes the status of its quest.
 */
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RedSpotUI } from 'ui/red_spot/RedSpotUI';

/** Shown while a quest is done and can be handed in. */
export class QuestRedSpotView extends RedSpotUI {
  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QUEST_ACCPTED, this.refreshView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QUEST_COMMITED, this.refreshView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QUEST_PROGRESS_UPDATE, this.onEventQuestProgressUpdate);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const quests = G2RoleMgr.inst().getMyRoleInfo()?.getRoleQuestInfo();
    if (!quests) return Log.error('QuestRedSpotView.refreshView():null roleQuestInfo');
    this.visible = quests.pendingQuests.keys.some(
      (questID: number) => G2QuestMgr.inst().getQuestStatus(questID) === Const.ROLE_QUEST_STATUS_DONE,
    );
  }
  private onEventQuestProgressUpdate(questID: number, oldProgress: number, newProgress: number): void {
    // With a target of 5, a move from 4 to 5 changes the status and refreshes the dot, while 5 to
    // 6 is done on both sides and spares the walk through the pending quests.
    const statusAt = (progress: number) => G2QuestMgr.caculateQuestStatus(questID, progress);
    if (statusAt(oldProgress) !== statusAt(newProgress)) this.refreshView();
  }
}
