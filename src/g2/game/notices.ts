/*
 * Turns events about the role into messages on the screen. Some handlers get a finished text and
 * float it as html; others describe the change as an InfoRoleChange, which InfoFloat parses into
 * floats. Gains meant for a dialog are gathered in an InfoRoleProgram first. A null text floats
 * nothing and an empty program opens no dialog, so handlers can pass both on unchecked. No state
 * is kept between events.
 */
import { createView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Rec } from 'g2/define/records';
import { InfoFloat } from 'g2/info/InfoFloat';
import { InfoRoleChange } from 'g2/info/InfoRoleChange';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import * as texts from './changeTexts';

// Messages to the player about changes to the role: lines that float up, and a dialog for gains from an item or a
// prayer.

function float(html: string | null): void {
  if (html) G2ViewMgr.inst().float(html);
}
function floatChange(type: string, ...params: unknown[]): void {
  G2ViewMgr.inst().floatWithInfoArray(InfoFloat.parseRoleChange(InfoRoleChange.valueOf(type, ...params)));
}
function showGift(title: string, program: InfoRoleProgram): void {
  if (program.isEmpty()) return;
  // The view is created by its name, so the dialog's class is not imported here. The program is
  // set before showDialog so that the dialog has its content when it opens.
  const dialog = createView('g2.view.common.GiftDialog', TEXT(title));
  dialog.setUserData(program);
  G2ViewMgr.inst().showDialog(dialog, false);
}
/**
 * Floats the text about an event. The text function is looked up only when the event comes: this file may load before
 * it.
 */
const floating =
  <Args extends any[]>(text: () => (...args: Args) => string | null) =>
  (...args: Args): void =>
    float(text()(...args));

// Properties, items, currencies

const { PROPERTY_HUG, PROPERTY_HLYZ_R } = Const;

/**
 * The list given to propertyChanges names the properties to leave out, such as PROPERTY_HUG, whose
 * changes are not told even when clientShowTip is true.
 */
export function floatOnPropertyUpdate(changes: texts.PropertyChanges, _reason: number, clientShowTip: boolean): void {
  if (!clientShowTip) return;
  for (const { id, change } of texts.propertyChanges(changes, [PROPERTY_HUG, PROPERTY_HLYZ_R])) {
    floatChange(Const.ROLE_CMD_PROPERTY_UPDATE, id, change);
  }
}

const GIFT_REASONS: number[] = [Const.REASON_ITEM_USE, Const.REASON_QIFU, Const.REASON_QIFU_FETCH_REWARD];

/**
 * Merges the three lists into signed changes and uses them twice: a stack that goes from 5 to 8
 * counts 3, a deleted stack of 6 counts -6. The dialog depends on the reason, the floating lines
 * do not.
 */
export function onEventItemBagUpdate(
  newItems: Rec<'InfoItem'>[],
  updates: texts.CountUpdate[],
  deletedItems: Rec<'InfoItem'>[],
  reason: number,
): void {
  const changes = texts.itemChanges(newItems, updates, deletedItems);
  if (GIFT_REASONS.includes(reason)) {
    const program = new InfoRoleProgram();
    // Losses and zero changes stay out of the program. If using an item only consumed something,
    // the program is empty and showGift does nothing.
    for (const { id, count } of changes) if (count > 0) program.pushItemUpdate(id, count);
    showGift('@C_GAMEMGR_NEWITEMTITLE', program);
  }
  for (const { id, count } of changes) floatChange(Const.ROLE_CMD_BAG_UPDATE, id, count);
}

export const floatOnItemDurabilityUpdate = floating(() => texts.itemBroken);
export const floatOnRoleWalletUpdate = floating(() => texts.walletChanged);

// Knowledge and skills

export const floatOnKnowledgeCreate = floating(() => texts.knowledgeCreated);
export function floatOnKnowledgeLvExpUpdate(
  id: number,
  oldLv: number,
  newLv: number,
  oldExp: number,
  newExp: number,
): void {
  const knowledge = texts.found('Knowledge', id);
  // An unknown id or a fall in level is passed over in silence.
  if (!knowledge || newLv < oldLv) return;
  if (newLv > oldLv) float(TEXT_F('@C_GAMEMGR_KNOWLEDGEUPDATE', TEXT(knowledge.Name), newLv));
  // After a rise in level newExp itself is the gain, because oldExp was counted on the lower
  // level. From 10 to 25 on the same level the gain is 15; from level 2 with 10 to level 3 with 0
  // it is 0.
  floatChange(Const.ROLE_CMD_KNOWLEDGE_INC_EXP, id, newLv > oldLv ? newExp : newExp - oldExp);
}

export const floatOnSkillCreate = floating(() => texts.skillCreated);
/**
 * One event can give two lines, experience before level: a gain of 50 that lifts a skill from
 * level 1 to 3 tells of both. Where no level was reached the text is null and float drops it.
 */
export function floatOnSkillLvExpUpdate(skillID: number, oldLv: number, newLv: number, expChange: number): void {
  const row = texts.found('Skill', skillID);
  if (!row) return;
  if (expChange > 0) float(TEXT_F('@C_GAMEMGR_SKILLEXPCHANGE', TEXT(row.Name), expChange));
  float(texts.skillLvReached(skillID, oldLv, newLv));
}

// Quests and the map

export const floatOnQuestAccepted = floating(() => texts.questAccepted);
export const floatOnQuestProgressUpdate = floating(() => texts.questDone);
export const floatOnQuestCommit = floating(() => texts.questCommitted);
export const floatOnNodeStatusUpdate = floating(() => texts.nodeUnlocked);

// Unlocked looks and vehicles

export const floatOnMonthCardUpdate = floating(() => texts.monthCardUpdated);
export function floatOnRoleDressLockStatusUpdate(dressID: number, oldStatus: number, newStatus: number): void {
  if (!texts.isDressUnlocked(oldStatus, newStatus)) return;
  float(TEXT_F('@C_GAMEMGR_UNLOCKOUTLOOK', G2DataMgr.inst().lookupDressName(dressID)));
}
export function floatOnZaijuUnlock(zaijuID: number): void {
  const zaiju = texts.found('Zaiju', zaijuID);
  if (zaiju) float(TEXT_F('@C_GAMEMGR_ZAIJUUNLOCK', TEXT(zaiju.Name)));
}
export const floatOnFurnSkinUnlock = floating(() => texts.furnSkinUnlocked);
/**
 * A pet opens the dialog only when it came from using an item; for other reasons nothing is shown
 * here.
 */
export function onEventPetCreate(pet: Rec<'InfoPet'>, reason: number): void {
  if (reason !== Const.REASON_ITEM_USE) return;
  const program = new InfoRoleProgram();
  program.pushCreatePet(pet.configID, pet.lv, pet.quality, pet.growth);
  showGift('@C_GAMEMGR_NEWPETTITLE', program);
}
