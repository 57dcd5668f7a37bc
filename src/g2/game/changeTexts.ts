import type { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Rec } from 'g2/define/records';
import { G2ItemMgr } from 'g2/ItemMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';

// Texts about changes to the role, for lines that float up and for those in the chat. Null when there is nothing to
// tell.

const tables = () => G2DataMgr.inst();
type NamedTable = 'Wallet' | 'Knowledge' | 'Skill' | 'Quest' | 'Node' | 'Zaiju' | 'FurnSkin' | 'Time' | 'Weather';

export function found<Table extends NamedTable>(table: Table, id: number) {
  const row = tables().lookupDic(table, id);
  if (!row) Log.error(`can't find ${table} config with id:${id}`);
  return row;
}

export type PropertyChanges = Dictionary<number, { oldValue: number; newValue: number }>;

export function propertyChanges(changes: PropertyChanges, unsaid: readonly number[]): { id: number; change: number }[] {
  return changes.keys.flatMap((id, i) => {
    const { oldValue, newValue } = changes.values[i];
    return unsaid.includes(id) ? [] : { id, change: newValue - oldValue };
  });
}

export interface CountUpdate {
  itemId: string;
  oldCount: number;
  newCount: number;
}
/** New stacks first, then those with another count, then those that are gone. */
export function itemChanges(
  newItems: Rec<'InfoItem'>[],
  updates: CountUpdate[],
  deletedItems: Rec<'InfoItem'>[],
): { id: number; count: number }[] {
  const changed = updates.flatMap(({ itemId, oldCount, newCount }) => {
    const item = G2BagMgr.inst().queryItemInfo(itemId);
    return item ? [{ id: item.getConfigID(), count: newCount - oldCount }] : [];
  });
  const gained = newItems.map(item => ({ id: item.getConfigID(), count: item.getCount() }));
  const lost = deletedItems.map(item => ({ id: item.getConfigID(), count: -item.getCount() }));
  return [...gained, ...changed, ...lost];
}

export function itemBroken(item: Rec<'InfoItem'>, oldDurability: number, newDurability: number): string | null {
  return oldDurability && !newDurability ? G2ItemMgr.getItemBreakHtml(item.getConfigID()) : null;
}
export function walletChanged(walletID: number, oldValue: number, newValue: number): string | null {
  const wallet = found('Wallet', walletID);
  return wallet && `${TEXT(wallet.Name)} ${newValue < oldValue ? '-' : '+'} ${Math.abs(newValue - oldValue)}`;
}

export function knowledgeCreated(knowledge: Rec<'InfoRoleKnowledge'>): string | null {
  const row = found('Knowledge', knowledge.getId());
  return row && TEXT_F('@C_GAMEMGR_KNOWLEDGECREATE', TEXT(row.Name));
}
/** Specialisations have texts of their own. */
const forSkill = (textID: string, type: number) => (type === Const.SKILL_TYPE_ZJ ? `${textID}_ZJ` : textID);
export function skillCreated(skill: Rec<'InfoRoleSkill'> | null): string | null {
  if (!skill) Log.error('null _skillInfo.');
  const row = skill && found('Skill', skill.getID());
  return row && TEXT_F(forSkill('@C_MSSMGR_SKILLCREATE', row.Type), TEXT(row.Name));
}
export function skillLvReached(skillID: number, oldLv: number, newLv: number): string | null {
  const row = newLv === oldLv ? null : found('Skill', skillID);
  return row && TEXT_F(forSkill('@C_MSSMGR_SKILLLVEXPUPDATE2', row.Type), TEXT(row.Name), newLv);
}

export const questAccepted = (quest: Rec<'InfoQuestRecord'>) => G2QuestMgr.formatAcceptedMsg(quest.configID);
export function questDone(questID: number, oldProgress: number, newProgress: number): string | null {
  const isDone = (progress: number) =>
    G2QuestMgr.caculateQuestStatus(questID, progress) === Const.ROLE_QUEST_STATUS_DONE;
  return !isDone(oldProgress) && isDone(newProgress) ? G2QuestMgr.formatCompleteMsg(questID) : null;
}
export function questCommitted(questID: number, clientShowTip: boolean): string | null {
  const quest = clientShowTip ? found('Quest', questID) : null;
  return quest && TEXT_F('@C_GAMEMGR_QUESTCOMMIT', TEXT(quest.Name));
}
export function nodeUnlocked(nodeID: number, oldStatus: number, newStatus: number): string | null {
  if (newStatus !== Const.ROLE_NODE_STATUS_UNLOCKED || newStatus === oldStatus) return null;
  const node = found('Node', nodeID);
  return node && TEXT_F('@C_INFOROLECHANGE_REWARDHTML3', TEXT(node.Name));
}

export const monthCardUpdated = () => TEXT('@C_GAMEMGR_MONTHCARD');
export const isDressUnlocked = (oldStatus: number, newStatus: number) =>
  oldStatus === Const.DRESS_LOCKED && newStatus === Const.DRESS_UNLOCKED;
export function furnSkinUnlocked(skinID: number): string | null {
  const skin = found('FurnSkin', skinID);
  return skin && TEXT_F('@C_FURN_SKIN_UNLOCK_TIP', tables().lookupCampFurnName(skin.FurnID), TEXT(skin.Name));
}
