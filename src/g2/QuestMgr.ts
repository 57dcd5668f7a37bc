import { type Callback, call, Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { commonResponse } from 'g2/game/responses';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Reply } from './define/commands';
import { G2EventMgr } from './EventMgr';
import { G2GuideMgr } from './GuideMgr';
import { InfoQuestRecord } from './info/InfoQuestRecord';
import { InfoRoleProgram } from './info/InfoRoleProgram';
import type { InfoRoleQuest } from './info/InfoRoleQuest';
import { TEXT } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2NPCMgr } from './NPCMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TalkMgr } from './TalkMgr';

/** Quests: the player's list with its progress, and the talks in which people hand them out and take them back. */
export class G2QuestMgr extends Manager {
  static readonly QUEST_NAME_COLOR = '#cabdad';

  init(): void {
    this.onPush(G2NetMgr.NETCMD_QUEST_ACCEPTED_PUSH, this.onAccepted);
    this.onPush(G2NetMgr.NETCMD_QUEST_PROGRESS_UPDATE_PUSH, ({ questCfgID, newProgress, oldProgress }) =>
      this.setQuestProgress(questCfgID, newProgress, oldProgress),
    );
    this.onPush(G2NetMgr.NETCMD_QUEST_RESET_PUSH, ({ timeInterval }) => this.questReset(timeInterval));
    this.onPush(G2NetMgr.NETCMD_QUEST_ACTIVITY_POINT_UPDATE_PUSH, ({ newVal, oldVal }) =>
      this.setActivityPoint(newVal, oldVal),
    );
    this.onPush(G2NetMgr.NETCMD_QUEST_ACTIVE_UPDATE_PUSH, ({ questCfgID, active }) =>
      this.setQuestActive(questCfgID, active),
    );
    this.onPush(G2NetMgr.NETCMD_QUEST_COMMIT_PUSH, this.onCommitted);
  }

  /** Null while no role plays. */
  getRoleQuestInfo(): InfoRoleQuest | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getRoleQuestInfo() ?? null;
  }
  /** Like `getRoleQuestInfo`, but logs the asker's name when no role plays. */
  private quests(asker: string): InfoRoleQuest | null {
    const quests = this.getRoleQuestInfo();
    if (!quests) Log.error(`QuestMgr.${asker}():null questInfo`);
    return quests;
  }

  // Progress of quests

  static caculateQuestStatus(questCfgID: number, progress: number): number {
    const done = progress >= G2DataMgr.inst().getQuestMaxProgress(questCfgID);
    return done ? Const.ROLE_QUEST_STATUS_DONE : Const.ROLE_QUEST_STATUS_PENDING;
  }
  getQuestStatus(questCfgID: number): number {
    const record = this.quests('getQuestStatus')?.pendingQuests.get(questCfgID);
    if (record) return G2QuestMgr.caculateQuestStatus(questCfgID, record.progress);
    Log.error(`QuestMgr.getQuestStatus():can't find pending quest with id:${questCfgID}`);
    return Const.ROLE_QUEST_STATUS_UNKNOWN;
  }
  isPendingExist(questCfgID: number): boolean {
    return !!this.getRoleQuestInfo()?.pendingQuests.get(questCfgID);
  }
  isQuestComplete(questCfgID: number): boolean {
    return this.isPendingExist(questCfgID) && this.getQuestStatus(questCfgID) === Const.ROLE_QUEST_STATUS_DONE;
  }
  isQuestAvaliable(questCfgID: number): boolean {
    if (this.isPendingExist(questCfgID)) return false;
    const [row, quests] = [found(questCfgID), this.getRoleQuestInfo()];
    if (!row || !quests) return false;
    if (row.PreQuestID && !quests.hasEverDone(row.PreQuestID)) return false;
    if (row.MaxComplete && quests.getCompleteCount(questCfgID) >= row.MaxComplete) return false;
    const needsFriend = row.RSLimit && row.IssueNPC > 0;
    return !needsFriend || G2NPCMgr.inst().getNPCRSLevel(row.IssueNPC) >= row.RSLimit;
  }

  // Quests that people have for the player. Given lists are added to.

  getNPCCompleteQuest(npcCfgID: number, out: number[]): void {
    if (!out) return Log.error('QuestMgr.getNPCCompleteQuest():null _out');
    for (const { configID, progress } of this.getRoleQuestInfo()?.pendingQuests.values ?? []) {
      const isDone = G2QuestMgr.caculateQuestStatus(configID, progress) === Const.ROLE_QUEST_STATUS_DONE;
      if (found(configID)?.CompleteNPC === npcCfgID && isDone) out.push(configID);
    }
  }
  getNPCAvaliableQuest(npcCfgID: number, out: number[]): void {
    if (!out) return Log.error('QuestMgr.getNPCAvaliableQuest():null _out');
    out.push(
      ...G2DataMgr.inst()
        .getNPCIssueQuests(npcCfgID)
        .filter(id => this.isQuestAvaliable(id)),
    );
  }
  /** A quest to hand in counts before one to accept. */
  getNPCQuestStatus(npcCfgID: number): number {
    const quests: number[] = [];
    this.getNPCCompleteQuest(npcCfgID, quests);
    if (quests.length) return Const.NPC_QUEST_STATUS_COMPLETE;
    this.getNPCAvaliableQuest(npcCfgID, quests);
    return quests.length ? Const.NPC_QUEST_STATUS_AVALIABLE : Const.NPC_QUEST_STATUS_NONE;
  }
  getNPCQuestStatusByQuestID(questCfgID: number): number {
    if (this.isQuestComplete(questCfgID)) return Const.NPC_QUEST_STATUS_COMPLETE;
    return this.isQuestAvaliable(questCfgID) ? Const.NPC_QUEST_STATUS_AVALIABLE : Const.NPC_QUEST_STATUS_NONE;
  }

  /**
   * A person with a quest for the player, and the place; people at the player's place come first. Null when there is
   * none.
   */
  findIssuer(): { npcID: number; nodeID: number } | null {
    const here = G2RoleMgr.inst().getMyRoleNodeID();
    const hasQuest = ({ npcID }: { npcID: number }) =>
      this.getNPCQuestStatus(npcID) === Const.NPC_QUEST_STATUS_AVALIABLE;
    const issuers = G2NPCMgr.inst().getAllVisibleNPCS().filter(hasQuest);
    return issuers.find(({ nodeID }) => nodeID === here) ?? issuers[0] ?? null;
  }

  /** One of `QUEST_CATEGORY_...`. */
  listRecordsByCategory(category: number): InfoQuestRecord[] {
    const records = this.quests('listRecordsByCategory')?.pendingQuests.values ?? [];
    return records.filter(({ configID }) => G2DataMgr.inst().getQuestCategory(configID) === category);
  }
  /** Lowest first: to hand in, under way, done for today. */
  static getSortNum({ configID, progress, active }: InfoQuestRecord): number {
    const isDone = G2QuestMgr.caculateQuestStatus(configID, progress) === Const.ROLE_QUEST_STATUS_DONE;
    return (active ? (isDone ? 0 : 100_000_000) : 200_000_000) + configID;
  }

  // Talks about a quest

  playQuestTalk(questCfgID: number): void {
    const row = found(questCfgID);
    if (!row) return;
    const status = this.getNPCQuestStatusByQuestID(questCfgID);
    const options = new Dictionary<number, string>();
    let reward: InfoRoleProgram | null = null;
    if (status === Const.NPC_QUEST_STATUS_AVALIABLE) {
      options.set(Const.QUEST_TALK_OPTION_ACCEPT, TEXT(row.AcceptOption));
      options.set(Const.QUEST_TALK_OPTION_REJECT, TEXT(row.RejectOption));
      reward = new InfoRoleProgram(row.CommitReward);
    } else if (status === Const.NPC_QUEST_STATUS_COMPLETE) {
      options.set(Const.QUEST_TALK_OPTION_COMMIT, TEXT(row.SubmitOption));
      options.set(Const.QUEST_TALK_OPTION_EXIT, '离开');
    } else return Log.error(`QuestMgr.playQuestTalk():invalid status:${status} questCfgID:${questCfgID}`);
    const talkID = reward ? row.IssueTalk : row.CompleteTalk;
    const onTalk = (quest: number, type: string, params: unknown) => this.onTalkEvent(quest, type, params);
    G2TalkMgr.inst().playTalk(`talks/${talkID}.json`, options, reward, questCfgID, onTalk);
  }
  private onTalkEvent(questCfgID: number, type: string, params: any): void {
    if (type === G2TalkMgr.TALK_EVENT_OPTION) {
      if (Number(params) === Const.QUEST_TALK_OPTION_ACCEPT) this.accept(questCfgID);
      if (Number(params) === Const.QUEST_TALK_OPTION_COMMIT) this.commit(questCfgID);
    } else if (type === G2TalkMgr.TAKE_EVENT_FRAME && params.lastFrame) {
      G2GuideMgr.inst().run((guides, _guide, running, step) => {
        if (step === 3 && lastsAsLongAsTalk(running)) guides.nextStep();
      });
    }
  }

  // Notices as rich text; null when the quest has none.

  static formatAcceptedMsg(questCfgID: number): string | null {
    const name = coloredName(questCfgID);
    return name && `接受了新的任务:${name}`;
  }
  static formatCompleteMsg(questCfgID: number): string | null {
    const name = coloredName(questCfgID);
    return name && G2DataMgr.inst().lookupQuest(questCfgID)?.Type ? `任务 ${name} 已完成` : null;
  }

  // Requests. But for a fetched box, quests change with the server's pushes alone.

  accept(questCfgID: number): void {
    if (!questCfgID) return Log.error('QuestMgr.accept():null _questCfgID');
    const command = G2NetMgr.NET_RPC_QUEST_ACCEPT;
    const step = (reply: Reply<typeof command>) => {
      if (commonResponse(command, reply)) return;
      G2GuideMgr.inst().run((guides, _guide, running, step) => {
        if (step !== 4) return;
        if (running === G2GuideMgr.GUIDE_ID_1_ACCEPT_QUEST) guides.startGuide(G2GuideMgr.GUIDE_ID_2_BACK_HOME);
        else if (running === G2GuideMgr.GUIDE_ID_14_ACCEPT_QUEST) guides.startGuide(G2GuideMgr.GUIDE_ID_15_MAP);
      });
    };
    this.ask(command, { questCfgID }, step, { overlay: false, silent: true });
  }
  commit(questCfgID: number): void {
    const command = G2NetMgr.NET_RPC_QUEST_COMMIT;
    const step = (reply: Reply<typeof command>) => commonResponse(command, reply);
    this.ask(command, { questCfgID }, step, { silent: true });
  }
  commitAllDaily(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_QUEST_COMMIT_ALL_DAILY, null, () => call(complete));
  }
  fetchActivityReward(activityPoint: number): void {
    this.ask(G2NetMgr.NET_RPC_QUEST_FETCH_ACTIVITY_REWARD, { activityPoint }, () =>
      this.setActivityRewardFetched(activityPoint, true),
    );
  }

  // Changes to the role's quests, each with its event

  private onAccepted({ recordInfo }: Reply<typeof G2NetMgr.NETCMD_QUEST_ACCEPTED_PUSH>): void {
    const quests = this.quests('onAccepted');
    if (!quests || !recordInfo) return Log.error('QuestMgr.onAccepted():null recordInfo');
    const record = new InfoQuestRecord();
    record.initFromOBJ(recordInfo);
    quests.addPending(record);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_ACCPTED, record);
  }
  setQuestProgress(questCfgID: number, progress: number, oldProgress: number | null = null): void {
    const record = this.pending(questCfgID);
    if (!record) return;
    const old = oldProgress ?? record.progress;
    record.progress = progress;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_PROGRESS_UPDATE, [questCfgID, old, progress]);
  }
  setQuestActive(questCfgID: number, active: boolean): void {
    const record = this.pending(questCfgID);
    if (!record) return;
    record.active = active;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_ACTIVE_UPDATE, [questCfgID, active]);
  }
  private pending(questCfgID: number): InfoQuestRecord | null {
    const record = this.quests('pending')?.pendingQuests.get(questCfgID);
    if (!record) Log.error(`QuestMgr:can't find pending quest with id:${questCfgID}`);
    return record ?? null;
  }

  private onCommitted({ configID, clientShowTip }: Reply<typeof G2NetMgr.NETCMD_QUEST_COMMIT_PUSH>): void {
    const quests = this.quests('onCommitted');
    if (!quests) return;
    this.questEnd(configID);
    quests.updateCounter(configID, 1);
    quests.addHistory(configID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_COMMITED, [configID, clientShowTip]);
    G2GuideMgr.inst().run((guides, guide, running, step) => {
      const { GUIDE_ID_10_COMMIT_QUEST, GUIDE_ID_13_COMMIT_QUEST, GUIDE_ID_16_AMI, GUIDE_AMI_QUEST_ID } = G2GuideMgr;
      if (running === GUIDE_ID_10_COMMIT_QUEST && step === 4) guides.startGuide(G2GuideMgr.GUIDE_ID_11_EXPLORE);
      else if (running === GUIDE_ID_13_COMMIT_QUEST && step === 4) {
        guides.startGuide(G2GuideMgr.GUIDE_ID_14_ACCEPT_QUEST);
      } else if (configID === GUIDE_AMI_QUEST_ID && guide < GUIDE_ID_16_AMI) guides.startGuide(GUIDE_ID_16_AMI);
    });
  }
  questEnd(questCfgID: number): void {
    const [row, quests] = [found(questCfgID), this.quests('questEnd')];
    if (!row || !quests) return;
    if (row.EndMode === Const.QUEST_END_MODE_DELETE) quests.removePending(questCfgID);
    if (row.EndMode !== Const.QUEST_END_MODE_RESET_AND_LOCK) return;
    this.setQuestProgress(questCfgID, 0);
    this.setQuestActive(questCfgID, false);
  }
  /** Resets quests when a new day begins, or another of `TIME_INTERVAL_...`. */
  questReset(interval: number): void {
    const quests = this.quests('questReset');
    if (!quests) return;
    quests.resetCounter(interval);
    for (const questCfgID of [...quests.pendingQuests.keys]) {
      const row = found(questCfgID);
      if (row?.ActiveReset === interval) this.setQuestActive(questCfgID, true);
      if (row?.ProgressReset === interval) this.setQuestProgress(questCfgID, 0);
    }
    if (interval === Const.TIME_INTERVAL_DAILY) {
      this.setActivityPoint(0);
      this.clearActivityRewardFetched();
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_RESET, [interval]);
  }

  // Rewards of daily quests

  getActivityPoint(): number {
    return this.getRoleQuestInfo()?.activityPoint ?? 0;
  }
  setActivityPoint(points: number, oldPoints: number | null = null): void {
    const quests = this.quests('setActivityPoint');
    const old = oldPoints ?? quests?.activityPoint;
    if (!quests || old === points) return;
    quests.activityPoint = points;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_ACTIVITY_POINT_UPDATE, [old!, points]);
  }
  isActivityRewardFetched(activityPoint: number): boolean {
    return this.quests('isActivityRewardFetched')?.isActivityRewardFetched(activityPoint) ?? false;
  }
  setActivityRewardFetched(activityPoint: number, fetched: boolean): void {
    const quests = this.quests('setActivityRewardFetched');
    if (!quests || quests.isActivityRewardFetched(activityPoint) === fetched) return;
    quests.setActivityRewardFetched(activityPoint, fetched);
    const event = G2EventMgr.EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_UPDATE;
    G2EventMgr.inst().event(event, [activityPoint, fetched]);
  }
  clearActivityRewardFetched(): void {
    const quests = this.quests('clearActivityRewardFetched');
    if (!quests) return;
    quests.clearActivityRewardFetched();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_CLEAR);
  }
}

/** The third step of some guides lasts as long as the talk. */
function lastsAsLongAsTalk(guide: number | null): boolean {
  const guides: (number | null)[] = [
    G2GuideMgr.GUIDE_ID_1_ACCEPT_QUEST,
    G2GuideMgr.GUIDE_ID_10_COMMIT_QUEST,
    G2GuideMgr.GUIDE_ID_13_COMMIT_QUEST,
    G2GuideMgr.GUIDE_ID_14_ACCEPT_QUEST,
  ];
  return guides.includes(guide);
}

function found(questCfgID: number) {
  const row = G2DataMgr.inst().lookupQuest(questCfgID);
  if (!row) Log.error(`QuestMgr:can't find quest config with id:${questCfgID}`);
  return row;
}
function coloredName(questCfgID: number): string | null {
  const quest = found(questCfgID);
  return quest && `<font color='${G2QuestMgr.QUEST_NAME_COLOR}'>${TEXT(quest.Name)}</font>`;
}
