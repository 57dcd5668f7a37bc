import { readdirSync, readFileSync } from 'node:fs';
import { Const } from 'g2/define/Const';
import { COMMAND_IDS } from 'g2/define/commands';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import ts from 'typescript';
import { expect, it } from 'vitest';
import { atlases, files } from '../../../art/contents';
import { pieces } from '../../../art/furniture/pieces';
import { PLANT_FOOT } from '../../../art/furniture/plants';
import { effects } from '../../../art/sound/effects';
import type { Cells, TableId } from './rows';
import { TableIds } from './TableIds';
import { ACCOUNT_TABLES, GAME_TABLES } from './tables';

// One check over the tables that the client ships: a typing mistake in them would reach the player.

type AnyRow = Record<string, unknown> & { ID: number };
const ENTRIES = [...ACCOUNT_TABLES, ...GAME_TABLES];
const FILES = ENTRIES.map(({ url }) => JSON.parse(readFileSync(`public/${url}`, 'utf8')) as Record<string, AnyRow[]>);
const TABLES = Object.fromEntries(ENTRIES.flatMap(({ id }, i) => id.map(table => [table, FILES[i][table]]))) as Record<
  TableId,
  AnyRow[]
>;
const IDS = Object.fromEntries(
  Object.entries(TABLES).map(([table, rows]) => [table, new Set(rows?.map(row => row.ID))]),
);

/** Columns that hold ids of another table, 0 standing for none. `Pairs` hold them at every other place. */
const REFERENCES: { [T in TableId]?: { [column in keyof Cells[T]]?: TableId | { pairs: TableId } } } = {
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

  BattleUnit: { AttackAudio: 'Audio' },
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

/** Tables whose rows are levels of something: owner, level, and the first level. */
const LEVELS: [TableId, string, string, number][] = [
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
const PROGRAMS: [RegExp, TableId][] = [
  [/\b(?:BAG_UPDATE|BAG_ADD_EX|BAG_ADD_EX_1|CHK_ITEM):(\d+)/g, 'Item'],
  [/\bUPDATE_WALLET:(\d+)/g, 'Wallet'],
  [/\bKNOWLEDGE_(?:INC_EXP|CHK_LV|UNLOCK):(\d+)/g, 'Knowledge'],
  [/\bUPDATE_NPC_RS:(\d+)/g, 'NPC'],
  [/\bDRESS_UNLOCK:(\d+)/g, 'Dress'],
  [/\bZAIJU_UNLOCK:(\d+)/g, 'Zaiju'],
  [/\bCREATE_PET:(\d+)/g, 'Pet'],
  [/\bAFFAIR_RAISE:(\d+)/g, 'Affair'],
  [/\bBLACKSCREEN:(\d+)/g, 'BlackScreen'],
  [/(?<=\bRecipes@=>[\d;]*)\b(\d+)/g, 'MakeRecipe'],
  [/(?<=\bPlants@=>[\d;]*)\b(\d+)/g, 'Plant'],
  [/\bWeatherID@=>(\d+)/g, 'Weather'],
];

const known = (table: TableId, id: number) => IDS[table].has(table === 'Item' ? Const.getItemCfgIDBase(id) : id);

/** Every text in the tables, with its place. */
function* texts(): Generator<[place: string, text: string]> {
  for (const [table, rows] of Object.entries(TABLES)) {
    for (const row of rows) {
      for (const [column, cell] of Object.entries(row)) {
        for (const text of [cell].flat()) if (typeof text === 'string') yield [`${table} ${row.ID} ${column}`, text];
      }
    }
  }
}

it('has every table in one file, under a name that the code knows', () => {
  const names = Object.entries(TableIds).flatMap(([name, table]) => (name.startsWith('TABLE_ID_') ? [table] : []));
  expect(ENTRIES.flatMap(({ id }) => id).sort()).toEqual(names.sort());
  expect(Object.entries(TABLES).flatMap(([table, rows]) => (Array.isArray(rows) ? [] : [table]))).toEqual([]);
  expect(readdirSync('public/data').sort()).toEqual(ENTRIES.map(({ url }) => url.slice('data/'.length)).sort());
  expect(TABLES.Game).toHaveLength(1);
});

it('has the columns of the row types, all of them and no others', () => {
  const source = ["import type { Cells } from './rows';"];
  for (const [table, rows] of Object.entries(TABLES)) {
    source.push(`export const ${table}: Cells['${table}'][] = [`, ...rows.map(row => `${JSON.stringify(row)},`), '];');
  }
  expect(typeErrors('src/g2/data/shipped.check.ts', source)).toEqual([]);
});

it('names only ids that exist, and each id once', () => {
  const wrong: string[] = [];
  for (const [table, columns] of Object.entries(REFERENCES)) {
    for (const row of TABLES[table as TableId]) {
      for (const [column, target] of Object.entries(columns)) {
        const cell = [row[column]].flat() as number[];
        const [of, ids] =
          typeof target === 'string' ? [target, cell] : [target!.pairs, cell.filter((_, i) => i % 2 === 0)];
        for (const id of ids) if (id && !known(of, id)) wrong.push(`${table} ${row.ID} ${column}: no ${of} ${id}`);
      }
    }
  }
  for (const [place, text] of texts()) {
    for (const [pattern, table] of PROGRAMS) {
      for (const [, id] of text.matchAll(pattern))
        if (!known(table, Number(id))) wrong.push(`${place}: no ${table} ${id}`);
    }
  }
  for (const { ID, ObjType, ObjId } of TABLES.NodeObj)
    if (ObjType === Const.ENTITY_TYPE_NPC && !known('NPC', ObjId as number))
      wrong.push(`NodeObj ${ID}: no NPC ${ObjId}`);
  const commands = new Set<number>(Object.values(COMMAND_IDS));
  for (const { ID, NetCmd } of TABLES.Response)
    if (!commands.has(NetCmd as number)) wrong.push(`Response ${ID}: no command ${NetCmd}`);
  for (const { id, configType } of ENTRIES) {
    for (const table of configType === TableIds.CONFIG_TYPE_DIC ? id : []) {
      if (IDS[table].size < TABLES[table].length) wrong.push(`${table}: an ID twice`);
    }
  }
  expect(wrong).toEqual([]);
});

it('names only costs and rewards that the client can show', () => {
  const shown = [...texts()].filter(([place, text]) => /(Cost|Reward)s?$/.test(place) && text);
  const pieces = shown.flatMap(([place, text]) => text.split(';').map(piece => [place, piece]));
  // Those of affairs say what happens: only the server reads them.
  const unknown = pieces.filter(
    ([place, piece]) => !place.endsWith(' InteractionRewards') && !InfoRoleProgram.createRoleCommandFromString(piece),
  );
  expect(unknown).toEqual([]);
});

it('lets players get all that can be worn, built in or thrown', () => {
  const all = [...texts()].map(([, text]) => text);
  const recipes = new Set(all.flatMap(text => text.match(/(?<=\bRecipes@=>[\d;]*)\b\d+/g) ?? []).map(Number));
  const given = all.flatMap(text => text.match(/(?<=\bBAG_UPDATE:[-\d,]*)\b\d{5,}(?=,\d)/g) ?? []).map(Number);
  const sources = new Set([
    ...TABLES.MakeRecipe.filter(({ ID }) => recipes.has(ID)).map(({ ItemID }) => ItemID),
    ...TABLES.QuestActivityReward.map(({ RewardItem }) => RewardItem),
    ...[...given, ...TABLES.NPCShop.map(({ ItemID }) => Number(ItemID))].map(Const.getItemCfgIDBase),
  ]);
  const kinds = [...TABLES.ItemEquip, ...TABLES.ItemEmbedPart, ...TABLES.ItemThrow].map(({ ID }) => ID);
  expect(kinds.filter(id => !sources.has(id))).toEqual([]);
});

it('gives something for each upgrade of furniture, and for each knowledge', () => {
  const functionsOf = (row?: AnyRow) => Object.entries(row ?? {}).filter(([column]) => column.startsWith('FuncParam'));
  const sizesOf = (row?: AnyRow) => `${functionsOf(row)}`.replace(/<=@Recipes@=>[\d;]*|@C_\w+/g, '');
  const rows = TABLES.CampFurnLv;
  const below = ({ FurnId, Lv }: AnyRow) => rows.find(row => row.FurnId === FurnId && row.Lv === Number(Lv) - 1);
  const gives = (row: AnyRow) => /Recipes@=>\d/.test(`${functionsOf(row)}`) || sizesOf(row) !== sizesOf(below(row));
  expect(rows.filter(row => !gives(row)).map(({ ID }) => ID)).toEqual([]);

  const asked = [...texts()].flatMap(([, text]) => [...text.matchAll(/\bKNOWLEDGE_CHK_LV:(\d+)/g)].map(([, id]) => id));
  expect(TABLES.Knowledge.filter(({ ID }) => !asked.includes(`${ID}`)).map(({ ID }) => ID)).toEqual([]);
});

it('numbers levels without gaps: they are found by position', () => {
  const wrong: string[] = [];
  for (const [table, owner, level, first] of LEVELS) {
    const levels = new Map<unknown, number[]>();
    for (const row of TABLES[table]) levels.set(row[owner], [...(levels.get(row[owner]) ?? []), row[level] as number]);
    for (const [id, numbers] of levels) {
      if (numbers.sort((a, b) => a - b).some((number, i) => number !== first + i))
        wrong.push(`${table} of ${id}: ${numbers}`);
    }
  }
  expect(wrong).toEqual([]);
});

it('names only texts that exist', () => {
  const folder = 'content/lang/CN';
  const lang = new Set(
    readdirSync(folder).flatMap(name => Object.keys(JSON.parse(readFileSync(`${folder}/${name}`, 'utf8')))),
  );
  const named = [...texts()].flatMap(([place, text]) =>
    (text.match(/@(?:C|D|UI)_\w+/g) ?? []).map(id => `${place}: ${id}`),
  );
  expect(named.length).toBeGreaterThan(0);
  expect(named.filter(entry => !lang.has(entry.split(': ')[1]))).toEqual([]);
});

/** Folders that readers put before the names in these columns. */
const FOLDERS: Record<string, string> = {
  'Item Icon': 'item/icon/',
  'Item SmallIcon': 'item/icon/',
  'RoleTalent Icon': 'talent/',
  'Dress MaleIcon': 'item/icon/',
  'Dress FemaleIcon': 'item/icon/',
  'Node WeatherBg': 'ui/',
  'LeagueBuilding Pic': 'league/league_camp_building/',
  'MonsterTideLv DlgPic': 'monster_tide/',
  'MonsterTideLv MapIconPic': 'monster_tide/',
};

/** Columns that hold only what is between. */
const AROUND: Record<string, [folder: string, ending: string]> = {
  'GeneSlotTypeLv Icon': ['gene/slot_icon/', '.png'],
  'Mist MapIcon': ['mist/map_icons/', '.png'],
  'MistDiffculty BgPic': ['mist/bg_pics/', '.jpg'],
  'MistDiffculty EnterPic': ['mist/enter_pics/', '.jpg'],
  'MistDiffculty EndPic': ['mist/end_pics/', '.png'],
  'MistNode Pic': ['mist/node_pics/', '.png'],
  'MistNode Icon': ['mist/node_icons/', '.png'],
  'MistBuff Icon': ['mist/buff_icons/', '.png'],
};

it('names only pictures and sounds that exist, in folders that hold any', () => {
  const packed = atlases('.');
  const made = new Set([
    ...[...files('.'), ...Object.values(packed).flat()].map(({ path }) => path),
    ...Object.keys(packed),
    ...Object.keys(effects).map(name => `sound/${name}.wav`),
    ...readdirSync('art/sound').map(name => `sound/${name}`),
  ]);
  const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/') + 1);
  const folders = new Set([...made].map(folderOf));
  const missing: string[] = [];
  for (const [place, text] of texts()) {
    const [table, , column] = place.split(' ');
    const [folder, ending] = AROUND[`${table} ${column}`] ?? [FOLDERS[`${table} ${column}`] ?? '', ''];
    const path = folder + text + ending;
    if (/\.(png|jpg|atlas|wav|mp3)$/.test(path) && folders.has(folderOf(path)) && !made.has(path))
      missing.push(`${place}: ${path}`);
  }
  expect(missing).toEqual([]);
});

it('puts furniture and its plants where their pictures mean it', () => {
  for (const { ID, FurnId, Anchor } of TABLES.CampFurnLv)
    expect([ID, Anchor]).toEqual([ID, pieces[FurnId as number].pivot]);
  for (const { GrowingPicPrivot, CompletePicPrivot } of TABLES.Plant)
    expect([GrowingPicPrivot, CompletePicPrivot]).toEqual([PLANT_FOOT, PLANT_FOOT]);
});

/** What the compiler says about one more file of the project, each with the line that it is about. */
function typeErrors(path: string, lines: string[]): string[] {
  const { config } = ts.readConfigFile('tsconfig.json', ts.sys.readFile);
  const { options } = ts.parseJsonConfigFileContent({ ...config, include: [], files: [path] }, ts.sys, '.');
  const file = ts.createSourceFile(path, lines.join('\n'), ts.ScriptTarget.ES2021);
  const compiler = ts.createCompilerHost(options);
  const { getSourceFile } = compiler;
  compiler.getSourceFile = (name, ...rest) => (name.endsWith(path) ? file : getSourceFile(name, ...rest));
  const program = ts.createProgram([path], { ...options, incremental: false, tsBuildInfoFile: undefined }, compiler);
  return program.getSemanticDiagnostics(file).map(({ messageText, start }) => {
    const reason = ts.flattenDiagnosticMessageText(messageText, '\n').split('\n').pop()!;
    return `${reason.trim().slice(0, 200)} ${lines[file.getLineAndCharacterOfPosition(start!).line].slice(0, 80)}`;
  });
}
