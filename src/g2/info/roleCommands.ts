/*
 * Declares commands of role programs, many of them as plain descriptions that simpleRoleCommand
 * turns into base classes. From such a description follow the fields, the merge key, the merging
 * and scaling of the amount, and the display modes in which the command shows; a mode that isn't
 * given shows nothing. ROLE_COMMANDS then leads from a name in a program's text to the class,
 * whose new object still has to read its parameters.
 */
import { Const } from 'g2/define/Const';
import { InfoRoleCommandBagAddEx, InfoRoleCommandBagAddEx1 } from './InfoRoleCommandBagAddEx';
import { InfoRoleCommandBagUpdate } from './InfoRoleCommandBagUpdate';
import { InfoRoleCommandCreatePet } from './InfoRoleCommandCreatePet';
import { InfoRoleCommandRechargeFF } from './InfoRoleCommandRechargeFF';
import type { RoleCommand } from './RoleCommand';
import { ALWAYS, GAIN, LOSS, simpleRoleCommand } from './simpleRoleCommand';

// Every command that a role program may hold.

export class InfoRoleCommandPropertyUpdate extends simpleRoleCommand({
  name: Const.ROLE_CMD_PROPERTY_UPDATE,
  fields: ['propertyType', 'updateValue'],
  amount: 'updateValue',
  require: LOSS,
  reward: GAIN,
  update: ALWAYS,
}) {}

/** The property must be at least this high. */
export class InfoRoleCommandPropertyGETChk extends simpleRoleCommand({
  name: Const.ROLE_CMD_PROPERTY_GET_CHK,
  fields: ['propertyType', 'propertyValue'],
  amount: 'propertyValue',
  merge: 'greater',
  require: GAIN,
}) {}

/**
 * Gains for the same knowledge add up, as sum is the rule when merge isn't given.
 */
export class InfoRoleCommandKnowledgeIncExp extends simpleRoleCommand({
  name: Const.ROLE_CMD_KNOWLEDGE_INC_EXP,
  fields: ['knowledgeCfgID', 'incExp'],
  amount: 'incExp',
  reward: ALWAYS,
  update: ALWAYS,
}) {}

/** The knowledge must have at least this level. */
export class InfoRoleCommandKnowledgeChkLv extends simpleRoleCommand({
  name: Const.ROLE_CMD_KNOWLEDGE_CHK_LV,
  fields: ['knowledgeCfgID', 'lv'],
  amount: 'lv',
  merge: 'greater',
  fixed: true,
  require: ALWAYS,
}) {}

/** A change of an NPC's friendship with the role. */
export class InfoRoleCommandUpdateNPCRs extends simpleRoleCommand({
  name: Const.ROLE_CMD_UPDATE_NPC_RS,
  fields: ['npcID', 'rs'],
  amount: 'rs',
  reward: ALWAYS,
  update: ALWAYS,
}) {}

/** The item must lie in the bag or be worn. */
export class InfoRoleCommandChkBagEquip extends simpleRoleCommand({
  name: Const.ROLE_CMD_CHK_BAG_EQUIP,
  fields: ['itemCfgID'],
  require: ALWAYS,
}) {}

/**
 * Shows only as a reward and only above 0: amounts of 5 and -5 for one wallet merge to 0 and show
 * nothing.
 */
export class InfoRoleCommandUpdateWallet extends simpleRoleCommand({
  name: Const.ROLE_CMD_UPDATE_WALLET,
  fields: ['walletID', 'dt'],
  amount: 'dt',
  reward: GAIN,
}) {}

/**
 * Without an amount, a second unlock of the same dress merges without effect, and multiply changes
 * nothing.
 */
export class InfoRoleCommandDressUnlock extends simpleRoleCommand({
  name: Const.ROLE_CMD_DRESS_UNLOCK,
  fields: ['dressID'],
  reward: ALWAYS,
  strict: { className: 'InfoRoleCommandDressUnlock', missing: 'invalid params length' },
}) {}

/**
 * The only field is the amount, so it can't serve as the subject. With single the key is the bare
 * name, and 10 and 20 merge to 30; otherwise the differing amounts would give differing keys.
 */
export class InfoRoleCommandPetIncExp extends simpleRoleCommand({
  name: Const.ROLE_CMD_PET_INC_EXP,
  fields: ['exp'],
  single: true,
  amount: 'exp',
  reward: ALWAYS,
  update: ALWAYS,
  strict: { className: 'InfoRoleCommandPetIncExp', missing: 'invalid params' },
}) {}

/**
 * ALWAYS is needed for display, since a command without an amount is tested with 0, which GAIN
 * would refuse.
 */
export class InfoRoleCommandZaijuUnlock extends simpleRoleCommand({
  name: Const.ROLE_CMD_ZAIJU_UNLOCK,
  fields: ['configID'],
  reward: ALWAYS,
  update: ALWAYS,
  strict: { className: 'InfoRoleCommandZaijuUnlock', missing: 'invalid params' },
}) {}

/**
 * A command must stand in this list to be found by name. The order matters only if two classes had
 * the same name, when the later one would win.
 */
const CLASSES: (new () => RoleCommand)[] = [
  InfoRoleCommandPropertyUpdate,
  InfoRoleCommandPropertyGETChk,
  InfoRoleCommandBagUpdate,
  InfoRoleCommandBagAddEx,
  InfoRoleCommandBagAddEx1,
  InfoRoleCommandKnowledgeIncExp,
  InfoRoleCommandKnowledgeChkLv,
  InfoRoleCommandUpdateNPCRs,
  InfoRoleCommandChkBagEquip,
  InfoRoleCommandUpdateWallet,
  InfoRoleCommandRechargeFF,
  InfoRoleCommandDressUnlock,
  InfoRoleCommandPetIncExp,
  InfoRoleCommandCreatePet,
  InfoRoleCommandZaijuUnlock,
];

/** Classes of commands, by the names in a program's text. */
export const ROLE_COMMANDS = new Map(CLASSES.map(each => [new each().getCommandName(), each]));
