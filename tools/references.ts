// How rows of tables hang together: what the check of a world follows.
import type { Cells, TableId } from '../src/g2/data/rows';

type Texts<C> = { [K in keyof C]-?: C[K] extends string | undefined ? K : never }[keyof C];
type MayBeEmpty<C> = Exclude<Texts<C>, 'Name'>;
/** A row as a file may have it. */
export type WrittenRow<T extends TableId> = Omit<Cells[T], MayBeEmpty<Cells[T]>> & {
  [K in MayBeEmpty<Cells[T]>]?: Cells[T][K] | null;
};

/** Columns that hold ids of another table, 0 standing for none. `Pairs` hold them at every other place. */
export type Reference = TableId | { pairs: TableId };
export const REFERENCES: { [T in TableId]?: { [column in keyof Cells[T]]?: Reference } } = {
  Region: { WorldId: 'World' },
  Node: {
    Region: 'Region',
    NodeGridId: 'NodeGrid',
    NodeObjTableID: 'NodeObjTable',
    Camp: 'Camp',
    WeatherID: 'Weather',
  },
  Path: { Node1: 'Node', Node2: 'Node' },
  NodePetGoout: { ID: 'Node' },
  NodeTBattle: { ID: 'Node', EnrollCost: { pairs: 'LeagueMaterial' } },
  NodeObjTable: { ObjIDs: 'NodeObj' },
  Affair: { Outlook: 'Outlook', Audio: 'Audio', InteractionAudios: 'Audio', InteractionDrops: 'Drop' },
  Explore: { NodeID: 'Node', AffairIDs: 'Affair' },
  MonsterTideLv: { MonsterTideID: 'MonsterTide' },

  Property: { HelpID: 'Help', MaxProperty: 'Property' },
  Background: { MainKnowledgeID: 'Knowledge' },
  RoleTalent: { Property: { pairs: 'Property' } },
  Knowledge: { Category: 'KnowledgeCategory', PreKnowledge: 'Knowledge' },
  KnowledgeLv: { KnowledgeId: 'Knowledge' },
  Skill: { RoleBackground: 'Background', ZJParentID: 'Skill', Audio: 'Audio' },
  SkillLv: { SkillId: 'Skill' },
  NielianType: { MaleDefault: 'Nielian', FemaleDefault: 'Nielian' },
  Nielian: { Type: 'NielianType', Avatar: 'Avatar' },
  Avatar: { AvatarParts: 'AvatarPart' },
  AvatarPart: { ConflictAvatars: 'AvatarPart' },
  Outlook: { Avatars: 'Avatar', Nielian: { pairs: 'NielianType' }, Equips: 'ItemEquip' },
  Dress: { MaleAvatar: 'Avatar', FemaleAvatar: 'Avatar', UnlockTotalRecharge: 'TotalRecharge' },
  GeneSlot: { SlotTypeCfgID: 'GeneSlotType' },
  GeneSlotTypeLv: { SlotTypeCfgID: 'GeneSlotType', HelpID: 'Help', GenPropertyIds: 'GeneProperty' },

  Item: { DecomposeItems: { pairs: 'Item' } },
  ItemEquip: { ID: 'Item', MaleAvatar: 'Avatar', FemaleAvatar: 'Avatar', Ammo: 'Item', AttackAudio: 'Audio' },
  ItemEmbedPart: { ID: 'Item', Property: { pairs: 'Property' } },
  ItemThrow: { ID: 'Item', SkillID: 'Skill' },
  ItemUse: { ID: 'Item' },
  SpecialWeapon: { MaleAvatar: 'Avatar', FemaleAvatar: 'Avatar', SkillIDs: 'Skill', Ammo: 'Item' },
  Zaiju: { Outlook: 'Outlook', ValueItems: { pairs: 'Item' }, UnlockTotalRecharge: 'TotalRecharge' },

  Camp: { CampNodeEnables: 'CampNode', NodeMappings: 'CampNode' },
  CampNode: { InitSkinID: 'CampNodeSkin' },
  CampNodeLv: { CampNodeID: 'CampNode', FurEnables: 'CampFurn' },
  CampNodeSkin: { CampNodeID: 'CampNode', UnlockTotalRecharge: 'TotalRecharge' },
  CampFurnLv: { FurnId: 'CampFurn' },
  FurnSkin: { FurnID: 'CampFurn', UnlockTotalRecharge: 'TotalRecharge' },
  MakeRecipe: { Category: 'MakeCategory', ItemID: 'Item' },
  Plant: { ItemID: 'Item' },

  NPC: { Outlook: 'Outlook' },
  NPCFavorite: { NPCID: 'NPC', ItemID: 'Item' },
  NPCShop: { NPCID: 'NPC', ItemID: 'Item' },
  NPCRankList: { ID: 'NPC', RankList: 'RankingList' },
  Quest: { IssueNPC: 'NPC', CompleteNPC: 'NPC', PreQuestID: 'Quest' },
  QuestActivityReward: { RewardItem: 'Item' },
  Maze: { DocumentIds: 'MazeDocument' },

  BattleUnit: { PetDrop: 'Pet', AttackAudio: 'Audio', Outlook: 'Outlook' },
  BattleGroup: { Units: 'BattleUnit' },
  Monster: { BattleGroup: 'BattleGroup' },
  Pata: { BattleGroup: 'BattleGroup' },

  Pet: { DefaultPetOutlook: 'PetOutlook', BaseProperties: { pairs: 'Property' }, Foods: { pairs: 'Item' } },
  PetOutlook: { PetID: 'Pet', Outlook: 'Outlook' },
  PetEvoLv: { PetCfgID: 'Pet', Talent: 'PetTalent', UnlockOutlook: 'PetOutlook' },
  PetTalent: { PropertyIds: 'Property' },

  Mist: { RegionID: 'Region' },
  MistDiffculty: { MistCfgID: 'Mist' },
  MistNode: { ClickStory: 'MistStory' },
  MistBuffLv: { BuffCfgID: 'MistBuff', EquipCfgID: 'ItemEquip', SkillCfgID: 'Skill' },
  MistStory: { Outlooks: 'Outlook' },

  LeagueLv: { UpgradeMaterialIds: 'LeagueMaterial', DailyDonateMaterialIds: 'LeagueMaterial' },
  LeagueDonate: { MaterialID: 'LeagueMaterial', ItemID: 'Item' },
  LeagueShop: { ItemID: 'Item' },
  Recharge: { WalletType: 'Wallet', FirstRewardItem: 'Item' },
  Day7: { MainItem: 'Item' },
  Qifu: { ItemID: 'Item' },

  Game: {
    AvatarMale: 'Avatar',
    AvatarFemale: 'Avatar',
    NewRoleBlackScreen: 'BlackScreen',
    NodeGridId: 'NodeGrid',
    ExploreAudio: 'Audio',
    BHAttackAudio: 'Audio',
    BattleDamageMaleSounds: 'Audio',
    BattleDamageFemaleSounds: 'Audio',
    PetExpItemHi: 'Item',
    PetExpItemLo: 'Item',
  },
};

/** Tables whose rows are levels of something, found by their place: owner, level, and the first level. */
export const LEVELS: [TableId, string, string, number][] = [
  ['KnowledgeLv', 'KnowledgeId', 'Lv', 1],
  ['SkillLv', 'SkillId', 'Lv', 1],
  ['CampNodeLv', 'CampNodeID', 'Lv', 1],
  ['CampFurnLv', 'FurnId', 'Lv', 1],
  ['MonsterTideLv', 'MonsterTideID', 'Lv', 1],
  ['GeneSlotTypeLv', 'SlotTypeCfgID', 'Lv', 1],
  ['MistDiffculty', 'MistCfgID', 'Diffculty', 1],
  ['MistBuffLv', 'BuffCfgID', 'Lv', 1],
  ['PetEvoLv', 'PetCfgID', 'EvoLV', 0],
  ['LeagueLv', '', 'ID', 1],
  ['Day7', '', 'ID', 1],
];

/** Ids in role programs and in the records of furniture cells. */
export const PROGRAMS: [RegExp, TableId][] = [
  [/\b(?:BAG_UPDATE|BAG_ADD_EX|BAG_ADD_EX_1|CHK_ITEM):(\d+)/g, 'Item'],
  [/\bUPDATE_WALLET:(\d+)/g, 'Wallet'],
  [/\bKNOWLEDGE_(?:INC_EXP|CHK_LV|UNLOCK):(\d+)/g, 'Knowledge'],
  [/\bUPDATE_NPC_RS:(\d+)/g, 'NPC'],
  [/\bDRESS_UNLOCK:(\d+)/g, 'Dress'],
  [/\bZAIJU_UNLOCK:(\d+)/g, 'Zaiju'],
  [/\bCREATE_PET:(\d+)/g, 'Pet'],
  [/\bAFFAIR_RAISE:(\d+)/g, 'Affair'],
  [/BATTLE_FIGHT_MONSTER:(\d+)/g, 'BattleGroup'], // also of HELP_BATTLE_FIGHT_MONSTER
  [/\bNODESTATUS_SET:(\d+)/g, 'Node'],
  [/\bBLACKSCREEN:(\d+)/g, 'BlackScreen'],
  [/(?<=\bRecipes@=>[\d;]*)\b(\d+)/g, 'MakeRecipe'],
  [/(?<=\bPlants@=>[\d;]*)\b(\d+)/g, 'Plant'],
  [/\bWeatherID@=>(\d+)/g, 'Weather'],
];
