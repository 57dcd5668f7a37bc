import { createView, type Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Rec } from 'g2/define/records';
import { G2ItemMgr } from 'g2/ItemMgr';
import { InfoFloat } from 'g2/info/InfoFloat';
import { InfoRoleChange } from 'g2/info/InfoRoleChange';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

// What the player is told of changes to the role: lines that float up, and a dialog for what an item or a prayer gave.

const tables = () => G2DataMgr.inst();

function float(html: string | null): void {
  if (html) G2ViewMgr.inst().float(html);
}
function floatChange(type: string, ...params: unknown[]): void {
  G2ViewMgr.inst().floatWithInfoArray(InfoFloat.parseRoleChange(InfoRoleChange.valueOf(type, ...params)));
}
function showGift(title: string, program: InfoRoleProgram): void {
  if (program.isEmpty()) return;
  const dialog = createView('g2.view.common.GiftDialog', TEXT(title));
  dialog.setUserData(program);
  G2ViewMgr.inst().showDialog(dialog, false);
}

// Properties, items, currencies

type PropertyChanges = Dictionary<number, { oldValue: number; newValue: number }>;

export function floatOnPropertyUpdate(changes: PropertyChanges, _reason: number, clientShowTip: boolean): void {
  if (!clientShowTip) return;
  changes.keys.forEach((id, i) => {
    if (id === Const.PROPERTY_HUG || id === Const.PROPERTY_HLYZ_R) return;
    const { oldValue, newValue } = changes.values[i];
    floatChange(Const.ROLE_CMD_PROPERTY_UPDATE, id, newValue - oldValue);
  });
}

const GIFT_REASONS: number[] = [Const.REASON_ITEM_USE, Const.REASON_QIFU, Const.REASON_QIFU_FETCH_REWARD];

interface CountUpdate {
  itemId: string;
  oldCount: number;
  newCount: number;
}

export function onEventItemBagUpdate(
  newItems: Rec<'InfoItem'>[],
  updates: CountUpdate[],
  deletedItems: Rec<'InfoItem'>[],
  reason: number,
): void {
  const changed = updates.flatMap(({ itemId, oldCount, newCount }) => {
    const item = G2BagMgr.inst().queryItemInfo(itemId);
    return item ? [{ id: item.getConfigID(), count: newCount - oldCount }] : [];
  });
  const gained = newItems.map(item => ({ id: item.getConfigID(), count: item.getCount() }));
  const lost = deletedItems.map(item => ({ id: item.getConfigID(), count: -item.getCount() }));

  if (GIFT_REASONS.includes(reason)) {
    const program = new InfoRoleProgram();
    for (const { id, count } of [...gained, ...changed]) if (count > 0) program.pushItemUpdate(id, count);
    showGift('@C_GAMEMGR_NEWITEMTITLE', program);
  }
  for (const { id, count } of [...gained, ...changed, ...lost]) floatChange(Const.ROLE_CMD_BAG_UPDATE, id, count);
}

export function floatOnItemDurabilityUpdate(item: Rec<'InfoItem'>, oldDurability: number, newDurability: number): void {
  if (oldDurability && !newDurability) float(G2ItemMgr.getItemBreakHtml(item.getConfigID()));
}

export function floatOnRoleWalletUpdate(walletID: number, oldValue: number, newValue: number): void {
  const wallet = found('Wallet', walletID);
  const sign = newValue < oldValue ? '-' : '+';
  if (wallet) float(`${TEXT(wallet.Name)} ${sign} ${Math.abs(newValue - oldValue)}`);
}

// Knowledge and skills

export function floatOnKnowledgeCreate(knowledge: Rec<'InfoRoleKnowledge'>): void {
  const row = found('Knowledge', knowledge.getId());
  if (row) float(TEXT_F('@C_GAMEMGR_KNOWLEDGECREATE', TEXT(row.Name)));
}
export function floatOnKnowledgeLvExpUpdate(
  id: number,
  oldLv: number,
  newLv: number,
  oldExp: number,
  newExp: number,
): void {
  const knowledge = found('Knowledge', id);
  if (!knowledge || newLv < oldLv) return;
  if (newLv > oldLv) float(TEXT_F('@C_GAMEMGR_KNOWLEDGEUPDATE', TEXT(knowledge.Name), newLv));
  floatChange(Const.ROLE_CMD_KNOWLEDGE_INC_EXP, id, newLv > oldLv ? newExp : newExp - oldExp);
}

export function floatOnSkillCreate(skill: Rec<'InfoRoleSkill'> | null): void {
  if (!skill) return Log.error('null _skillInfo.');
  const row = found('Skill', skill.getID());
  if (row) float(TEXT_F(forSkill('@C_MSSMGR_SKILLCREATE', row.Type), TEXT(row.Name)));
}
export function floatOnSkillLvExpUpdate(skillID: number, oldLv: number, newLv: number, expChange: number): void {
  const row = found('Skill', skillID);
  if (!row) return;
  if (expChange > 0) float(TEXT_F('@C_GAMEMGR_SKILLEXPCHANGE', TEXT(row.Name), expChange));
  if (newLv !== oldLv) float(TEXT_F(forSkill('@C_MSSMGR_SKILLLVEXPUPDATE2', row.Type), TEXT(row.Name), newLv));
}
/** Specialisations have texts of their own. */
const forSkill = (textID: string, type: number) => (type === Const.SKILL_TYPE_ZJ ? `${textID}_ZJ` : textID);

// Quests and the map

export function floatOnQuestAccepted(quest: Rec<'InfoQuestRecord'>): void {
  float(G2QuestMgr.formatAcceptedMsg(quest.configID));
}
export function floatOnQuestProgressUpdate(questID: number, oldProgress: number, newProgress: number): void {
  const isDone = (progress: number) =>
    G2QuestMgr.caculateQuestStatus(questID, progress) === Const.ROLE_QUEST_STATUS_DONE;
  if (!isDone(oldProgress) && isDone(newProgress)) float(G2QuestMgr.formatCompleteMsg(questID));
}
export function floatOnQuestCommit(questID: number, clientShowTip: boolean): void {
  const quest = clientShowTip && found('Quest', questID);
  if (quest) float(TEXT_F('@C_GAMEMGR_QUESTCOMMIT', TEXT(quest.Name)));
}
export function floatOnNodeStatusUpdate(nodeID: number, oldStatus: number, newStatus: number): void {
  if (newStatus !== Const.ROLE_NODE_STATUS_UNLOCKED || newStatus === oldStatus) return;
  const node = found('Node', nodeID);
  if (node) float(TEXT_F('@C_INFOROLECHANGE_REWARDHTML3', TEXT(node.Name)));
}

// Things unlocked

export function floatOnMonthCardUpdate(): void {
  float(TEXT('@C_GAMEMGR_MONTHCARD'));
}
export function floatOnRoleDressLockStatusUpdate(dressID: number, oldStatus: number, newStatus: number): void {
  if (oldStatus !== Const.DRESS_LOCKED || newStatus !== Const.DRESS_UNLOCKED) return;
  float(TEXT_F('@C_GAMEMGR_UNLOCKOUTLOOK', tables().lookupDressName(dressID)));
}
export function floatOnZaijuUnlock(zaijuID: number): void {
  const zaiju = found('Zaiju', zaijuID);
  if (zaiju) float(TEXT_F('@C_GAMEMGR_ZAIJUUNLOCK', TEXT(zaiju.Name)));
}
export function floatOnFurnSkinUnlock(skinID: number): void {
  const skin = found('FurnSkin', skinID);
  if (!skin) return;
  float(TEXT_F('@C_FURN_SKIN_UNLOCK_TIP', tables().lookupCampFurnName(skin.FurnID), TEXT(skin.Name)));
}
export function onEventPetCreate(pet: Rec<'InfoPet'>, reason: number): void {
  if (reason !== Const.REASON_ITEM_USE) return;
  const program = new InfoRoleProgram();
  program.pushCreatePet(pet.configID, pet.lv, pet.quality, pet.growth);
  showGift('@C_GAMEMGR_NEWPETTITLE', program);
}

type NamedTable = 'Wallet' | 'Knowledge' | 'Skill' | 'Quest' | 'Node' | 'Zaiju' | 'FurnSkin';

function found<Table extends NamedTable>(table: Table, id: number) {
  const row = tables().lookupDic(table, id);
  if (!row) Log.error(`GameMgr:can't find ${table} config with id:${id}`);
  return row;
}
