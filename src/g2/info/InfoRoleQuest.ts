/*
 * Keeps the role's quest state in lookups by quest id: one message replaces all of it, and small
 * setters then change single entries. Handing in a quest concerns the pending records, the counts
 * and the history, but no method here links them, so a caller has to update each one. The counts
 * are reset according to the Quest table, while the fetched rewards are emptied by a call of their
 * own.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import { InfoQuestRecord } from './InfoQuestRecord';

/** The role's quests, and its rewards for the daily ones. */
export class InfoRoleQuest {
  /** Quests under way, in the order of acceptance. */
  readonly pendingQuests = new Dictionary<number, InfoQuestRecord>();
  /** Quest -> times that it was handed in since its counter was reset. */
  readonly counts = new Dictionary<number, number>();
  /** Quests that were ever handed in. */
  readonly historys = new Set<number>();
  activityPoint = 0;
  /** Reward boxes fetched today, by the points that they need. */
  readonly fetchedActivityRewards = new Set<number>();

  initFromOBJ(message: Maybe<Messages['RoleQuest']>): void {
    // Without a message the old state stays whole, because nothing has been cleared yet.
    if (!message) return Log.error('InfoRoleQuest.initFromOBJ():null _obj');
    this.pendingQuests.clear();
    for (const quest of message.pendings) {
      const record = new InfoQuestRecord();
      record.initFromOBJ(quest);
      this.addPending(record);
    }
    this.counts.clear();
    // The dictionary is passed in as the target, since the field is readonly and keeps the same
    // object for its whole life.
    Common.convertArray2Dictionary(message.counts, this.counts);
    this.historys.clear();
    this.historys.mergeArray(message.historys);
    this.activityPoint = message.activityPoint;
    this.fetchedActivityRewards.clear();
    this.fetchedActivityRewards.mergeArray(message.fetchedActivityRewards);
  }

  addPending(record: Maybe<InfoQuestRecord>): void {
    if (!record) return Log.error('InfoRoleQuest.addPending():null _record');
    // The key is the record's own configID, so a second record for the same quest replaces the
    // first.
    this.pendingQuests.set(record.configID, record);
  }
  removePending(questID: number): void {
    this.pendingQuests.remove(questID);
  }
  setProgress(questID: number, progress: number): void {
    const record = this.pendingQuests.get(questID);
    if (!record) return Log.error(`InfoRoleQuest.setProgress():can't find pending quest with id:${questID}`);
    record.progress = progress;
  }

  hasEverDone(questID: number): boolean {
    return this.historys.contain(questID);
  }
  addHistory(questID: number): void {
    this.historys.put(questID);
  }

  getCompleteCount(questID: number): number {
    return this.counts.get(questID) ?? 0;
  }
  updateCounter(questID: number, delta: number): void {
    // A delta of 0 is skipped, so that a quest without a count gets no entry in the keys that
    // resetCounter goes through.
    if (delta) this.counts.set(questID, this.getCompleteCount(questID) + delta);
  }
  /** Resets quests that count by this interval, one of `TIME_INTERVAL_...`. */
  resetCounter(interval: number): void {
    // The keys are copied first because entries are removed during the loop. A quest without
    // configuration is logged and keeps its count, as its interval can't be known.
    for (const questID of [...this.counts.keys]) {
      const quest = G2DataMgr.inst().lookupQuest(questID);
      if (!quest) Log.error(`InfoRoleQuest.resetCounter():can't find quest config with id:${questID}`);
      else if (quest.CounterReset === interval) this.counts.remove(questID);
    }
  }

  isActivityRewardFetched(points: number): boolean {
    return this.fetchedActivityRewards.contain(points);
  }
  setActivityRewardFetched(points: number, isFetched: boolean): void {
    if (isFetched) this.fetchedActivityRewards.put(points);
    else this.fetchedActivityRewards.remove(points);
  }
  clearActivityRewardFetched(): void {
    this.fetchedActivityRewards.clear();
  }
}
