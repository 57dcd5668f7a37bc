/*
 * Looks up NPCs, quests, guides, help texts and mazes, and ties them together. Rows that refer to
 * an NPC or a guide sit in tables of their own; the postProcess methods turn those references
 * round, so that an NPC knows its quests, gifts and goods and a guide knows its steps. Quest lists
 * are stored on the NPC rows, the other results in private dictionaries that are rebuilt on each
 * run. The getters for these links give useful answers only after that.
 */
import { Dictionary } from 'engine';
import { EMPTY_ANY_ARRAY } from 'g/common/convert';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import * as Const from 'g2/define/constants';
import { CampTables } from './CampTables';
import { listOf, missing } from './indexes';
import type { Row } from './rows';

/** Gifts, goods and quests of an NPC; a field is absent when there are none. */
export interface NPCExt {
  /** Ids of the gifts that it likes, and of its goods. */
  Favorites?: Set<number>;
  Shops?: Set<number>;
  /**
   * Taken over from the rank list row of the NPC, not copied.
   */
  RankList?: number[];
}

/** People, quests, guides, help, mazes. */
export abstract class StoryTables extends CampTables {
  /**
   * NPC id -> its extras, with an entry for every NPC in the table.
   */
  private m_npcExtTable = new Dictionary<number, NPCExt>();
  /**
   * Guide id -> its steps in table order.
   */
  private m_guides = new Dictionary<number, Row<'Guides'>[]>();

  lookupNPC(id: number): Row<'NPC'> | null {
    return this.lookupDic('NPC', id);
  }
  lookupNPCName(id: number): string {
    return this.nameOf(this.lookupNPC(id));
  }
  lookupNPCExt(id: number): NPCExt | null {
    // Null means that the NPC is unknown; one without gifts, goods or rank list has an empty
    // object.
    return this.m_npcExtTable.get(id) ?? null;
  }
  lookupNPCFavorite(id: number): Row<'NPCFavorite'> | null {
    return this.lookupDic('NPCFavorite', id);
  }
  lookupNPCShop(id: number): Row<'NPCShop'> | null {
    return this.lookupDic('NPCShop', id);
  }
  lookupNPCRankList(npcID: number): Row<'NPCRankList'> | null {
    return this.lookupDic('NPCRankList', npcID);
  }
  lookupRankingList(id: number): Row<'RankingList'> | null {
    return this.lookupDic('RankingList', id);
  }
  /** Quests that an NPC hands out, and those that it takes in. */
  getNPCIssueQuests(npcID: number): readonly number[] {
    // The lists on the row stay null for an NPC without quests, so callers get an empty list here
    // and can loop without a check.
    return this.lookupNPC(npcID)?.issueQuests ?? EMPTY_ANY_ARRAY;
  }
  getNPCCompleteQuests(npcID: number): readonly number[] {
    return this.lookupNPC(npcID)?.completeQuests ?? EMPTY_ANY_ARRAY;
  }

  /** Value at which each relationship level begins; the last entry closes the list. */
  getNPCRsArray(): readonly number[] | null {
    return this.lookupGame('NPCRS');
  }
  getNPCRsMaxLevel(): number {
    const values = this.getNPCRsArray();
    // The list holds one closing entry and levels count from 0, hence minus 2: with 0, 100, 300,
    // 600 the highest level is 2. A single entry would give -1 and is raised to 0.
    return values?.length ? Math.max(0, values.length - 2) : missing('G2DataMgr.getNPCRsMaxLevel():empty npcRS', 0);
  }
  getNPCRsAtLevel(level: number): number {
    return this.getNPCRsArray()?.[level] ?? missing(`G2DataMgr.getNPCRsAtLevel():invalid _level:${level}.`, 0);
  }

  lookupQuest(id: number): Row<'Quest'> | null {
    return this.lookupDic('Quest', id);
  }
  lookupQuestName(id: number): string {
    return this.nameOf(this.lookupQuest(id));
  }
  getQuestCategory(id: number): number {
    return (
      this.lookupQuest(id)?.Category ?? missing(`DataMgr.getQuestCategory():can't find quest cfg with id:${id}`, 0)
    );
  }
  /** Progress at which a quest is done; NaN, which no progress reaches, for unknown ones. */
  getQuestMaxProgress(id: number): number {
    const quest = this.lookupQuest(id);
    if (!quest) return missing(`DataMgr:can't find quest cfg with id:${id}`, NaN);
    // Where the goal stands depends on the type. One-off conditions are done at 1, a variable
    // quest has its goal in the first parameter, and quests that count kills, fights or items have
    // it in the second. A type not listed here gives NaN, like an unknown quest.
    switch (quest.Type) {
      case Const.QUEST_TYPE_NONE:
      case Const.QUEST_TYPE_KNOWLEDGE_LV:
      case Const.QUEST_TYPE_NPC_RS:
        return 1;
      case Const.QUEST_TYPE_VARIABLE_INT:
        return quest.IntParams[0];
      case Const.QUEST_TYPE_KILL_MONSTER:
      case Const.QUEST_TYPE_FIGHT_MONSTER:
      case Const.QUEST_TYPE_COLLECT:
      case Const.QUEST_TYPE_DEFEAT_NPC:
        return quest.IntParams[1];
      default:
        return NaN;
    }
  }
  lookupQuestActivityReward(points: number): Row<'QuestActivityReward'> | null {
    return this.lookupDic('QuestActivityReward', points);
  }
  /** Activity points that open a box each. */
  listQuestActivityIds(): number[] {
    return this.getDic('QuestActivityReward').keys.slice();
  }
  getMaxActivityPoint(): number {
    // The extra 0 is the answer for an empty table.
    return Math.max(0, ...this.listQuestActivityIds());
  }

  getGuideSteps(guideID: number): readonly Row<'Guides'>[] | null {
    return this.m_guides.get(guideID) ?? null;
  }
  getGuideMaxStep(guideID: number): number {
    return this.getGuideSteps(guideID)?.length ?? 0;
  }
  /** Steps count from 1. */
  getGuide(guideID: number, step: number): Row<'Guides'> | null {
    const steps = this.getGuideSteps(guideID);
    if (!steps) return missing(`G2DataMgr.getGuide():can't find guide with _guideID:${guideID}.`, null);
    // A step past the end is reported, while step 0 falls through to index -1 and gives null
    // silently.
    if (step > steps.length)
      return missing(`G2DataMgr.getGuide():_step superpass maxStep:${step}, ${steps.length}.`, null);
    return steps[step - 1] ?? null;
  }

  lookupHelp(id: number): Row<'Help'> | null {
    return this.lookupDic('Help', id);
  }
  lookupMaze(id: number): Row<'Maze'> | null {
    return this.lookupDic('Maze', id);
  }
  lookupMazeDocument(id: number): Row<'MazeDocument'> | null {
    return this.lookupDic('MazeDocument', id);
  }
  lookupMsgIcon(id: number): Row<'MsgIcon'> | null {
    return this.lookupDic('MsgIcon', id);
  }

  protected postProcessQuest(): void {
    // All lists are reset before quests are handed out, or a second run would append each quest
    // again.
    for (const npc of this.getDic('NPC').values) {
      npc.issueQuests = null;
      npc.completeQuests = null;
    }
    for (const quest of this.getDic('Quest').values) {
      // An NPC id of 0 means that the quest has no NPC on that side. The two sides are
      // independent, so one quest can appear with two NPCs, or in both lists of the same one.
      if (quest.IssueNPC) this.postProcessQuestInstallIssueNPC(quest.IssueNPC, quest.ID);
      if (quest.CompleteNPC) this.postProcessQuestInstallCompleteNPC(quest.CompleteNPC, quest.ID);
    }
  }
  private postProcessQuestInstallIssueNPC(npcID: number, questID: number): void {
    const npc = this.lookupNPC(npcID);
    // The list is created with the first quest. For an unknown NPC the quest is logged and left
    // out of the lists, but stays in the quest table.
    if (npc) (npc.issueQuests ??= []).push(questID);
    else Log.error(`DataMgr:can't find npc config with id:${npcID}`);
  }
  private postProcessQuestInstallCompleteNPC(npcID: number, questID: number): void {
    const npc = this.lookupNPC(npcID);
    if (npc) (npc.completeQuests ??= []).push(questID);
    else Log.error(`DataMgr:can't find npc config with id:${npcID}`);
  }

  protected postProcessGuides(): void {
    this.m_guides = new Dictionary();
    // Steps of one guide share its ID, so the rows are read as an array and gathered per ID.
    // Nothing sorts them: the order in the table decides which step is 1.
    for (const row of this.getArray('Guides')) listOf(this.m_guides, row.ID).push(row);
  }

  protected postProcessNPC(): void {
    this.m_npcExtTable = new Dictionary();
    // Every NPC needs its entry before the loops below, because extOf only finds entries and never
    // creates them.
    for (const id of this.getDic('NPC').keys) this.m_npcExtTable.set(id, {});
    for (const { ID, NPCID } of this.getDic('NPCFavorite').values) {
      const npc = this.extOf(NPCID);
      if (npc) (npc.Favorites ??= new Set()).put(ID);
    }
    for (const { ID, NPCID } of this.getDic('NPCShop').values) {
      const npc = this.extOf(NPCID);
      if (npc) (npc.Shops ??= new Set()).put(ID);
    }
    for (const { ID, RankList } of this.getDic('NPCRankList').values) {
      // Here the row's own ID is the NPC's id, whereas gifts and goods name their NPC in NPCID.
      const npc = this.extOf(ID);
      if (npc) npc.RankList = RankList;
    }
  }
  /**
   * Finds the entry to fill, or reports the id and gives null, upon which the loops above skip
   * that row and go on.
   */
  private extOf(npcID: number): NPCExt | null {
    return this.lookupNPCExt(npcID) ?? missing(`G2DataMgr.postProcessNPCTable():invalid npc config id:${npcID}`, null);
  }
}
