import type { DicId, ListId, TableId } from './rows';
import { TableIds } from './TableIds';

/** One table file: the tables to take from it and how they are kept. */
export interface LoadEntry {
  id: readonly TableId[];
  url: string;
  configType: number;
}

const dic = (file: string, ...id: DicId[]) => entry(file, TableIds.CONFIG_TYPE_DIC, id);
const list = (file: string, ...id: ListId[]) => entry(file, TableIds.CONFIG_TYPE_ARRAY, id);
const single = (file: string, id: 'Game') => entry(file, TableIds.CONFIG_TYPE_OBJ, [id]);

function entry(file: string, configType: number, id: TableId[]): LoadEntry {
  return { id, url: `data/${file}.json`, configType };
}

/** Loaded once, before the account screens. */
export const ACCOUNT_TABLES: readonly LoadEntry[] = [
  dic('error_code', 'ErrorCode'),
  list('dirtyword', 'DirtyWord'),
  dic('audio', 'Audio'),
];

/** Loaded at every entry into a game server. */
export const GAME_TABLES: readonly LoadEntry[] = [
  dic('affair', 'Affair'),
  dic('avatar', 'AvatarPart', 'Avatar', 'NielianType', 'Nielian'),
  dic('battle', 'BattleGroup', 'BattleUnit'),
  dic('battlebuff', 'BattleBuff'),
  dic('battleposeffect', 'BattlePosEffect'),
  dic('blackscreen', 'BlackScreen'),
  dic('camp', 'Camp', 'CampNode', 'CampNodeLv', 'CampNodeSkin', 'CampFurn', 'CampFurnLv', 'CampAuth', 'FurnSkin'),
  dic('day7', 'Day7'),
  dic('dress', 'Dress'),
  dic('drop', 'Drop'),
  dic('effect', 'Effect'),
  dic('explore', 'Explore'),
  single('game', 'Game'),
  dic('gene', 'GeneSlot', 'GeneSlotType', 'GeneSlotTypeLv', 'GeneProperty'),
  list('guides', 'Guides'),
  dic('help', 'Help'),
  dic('item', 'Item', 'ItemEquip', 'ItemEmbedPart', 'ItemThrow', 'ItemUse', 'SpecialWeapon'),
  dic('league', 'LeagueLv', 'LeagueMaterial', 'LeagueDonate', 'LeagueBuilding', 'LeagueShop'),
  dic('lvreward', 'LVReward'),
  dic('mail', 'Mail'),
  dic('makerecipe', 'MakeRecipe', 'MakeCategory'),
  dic('maze', 'Maze', 'MazeDocument'),
  dic('mist', 'Mist', 'MistDiffculty', 'MistNode', 'MistBuff', 'MistBuffLv', 'MistStory'),
  dic('monster', 'Monster'),
  dic('monstertide', 'MonsterTide', 'MonsterTideLv'),
  dic('msgicon', 'MsgIcon'),
  dic('nodeobj', 'NodeObj', 'NodeObjTable'),
  dic('npc', 'NPC', 'NPCFavorite', 'NPCShop', 'NPCRankList'),
  dic('outlook', 'Outlook'),
  dic('pata', 'Pata'),
  dic('pet', 'Pet', 'PetOutlook', 'PetEvoLv', 'PetTalent'),
  dic('plant', 'Plant'),
  dic('property', 'Property'),
  dic('qifu', 'Qifu'),
  dic('quest', 'Quest', 'QuestActivityReward'),
  dic('rankinglist', 'RankingList'),
  dic('reason', 'Reason'),
  dic('recharge', 'Recharge'),
  dic('response', 'Response'),
  dic('role', 'Background', 'RoleBuff', 'RoleTalent', 'Knowledge', 'KnowledgeCategory', 'KnowledgeLv'),
  dic('skill', 'Skill', 'SkillLv'),
  dic('time', 'Time'),
  dic('time_weather', 'Weather'),
  dic('tip_icon', 'TipIcon'),
  dic('totalrecharge', 'TotalRecharge'),
  dic('wallet', 'Wallet'),
  dic('world', 'World', 'Region', 'Node', 'Path', 'NodeGrid', 'NodePetGoout', 'NodeTBattle'),
  dic('zaiju', 'Zaiju'),
];

/** The build joins the files that a game begins with in one. Where it is missing, each comes by itself. */
export const GAME_FILES = 'data/all.json';
