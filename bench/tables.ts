// Configuration tables of a real game's size: 50 files, 30,000 rows.
import { readFileSync } from 'node:fs';
import { call, loader } from 'engine';
import { G2DataMgr, GAME_TABLES } from 'g2/DataMgr';
import type { TableId } from 'g2/data/rows';
import { compare } from './compare';

type Make = (i: number) => Record<string, unknown>;

/** Rows of each big table, and the columns that post-processing reads in them. All other tables share the rest. */
const ROWS: Partial<Record<TableId, [count: number, make: Make]>> = {
  Game: [1, () => JSON.parse(readFileSync(new URL('../public/data/game.json', import.meta.url), 'utf8')).Game[0]],
  NodeGrid: [40, () => ({ PosTable: Array.from({ length: 24 }, (_, i) => i * 30) })],
  Region: [30, () => ({})],
  Node: [
    600,
    i => ({ Region: (i % 30) + 1, NodeObjTableID: i, WeatherID: [4, 5, 6], WeatherBg: ['a.png', 'b.png', 'c.png'] }),
  ],
  NodeObj: [1800, i => ({ ObjType: (i % 3) + 1, ObjId: (i % 400) + 1 })],
  NodeObjTable: [600, i => ({ ObjIDs: [i, i + 1, i + 2, i + 3], PosIds: [0, 1, 2, 3] })],
  NPC: [400, () => ({})],
  NPCShop: [1500, i => ({ NPCID: (i % 400) + 1 })],
  NPCFavorite: [1200, i => ({ NPCID: (i % 400) + 1 })],
  Quest: [1500, i => ({ IssueNPC: (i % 400) + 1, CompleteNPC: (i % 300) + 1 })],
  Item: [3000, i => ({ Tags: ['FOOD', `TAG${i % 40}`] })],
  ItemEquip: [1800, () => ({ EmbedTypes: ['GUN', 'BOW'], Property: Array(20).fill(7) })],
  ItemEmbedPart: [300, () => ({ Property: [7, 1, 8, 2, 9, 3] })],
  Skill: [500, i => ({ Type: (i % 3) + 1, RoleBackground: i % 5, ZJParentID: (i % 100) + 1 })],
  SkillLv: [3000, i => ({ SkillId: (i % 500) + 1, Lv: Math.ceil(i / 500), Requires: 'CHK_ENEMY:3;CHK_AMMO:1' })],
  KnowledgeLv: [800, i => ({ KnowledgeId: (i % 40) + 1, Lv: Math.ceil(i / 40) })],
  CampFurn: [150, () => ({})],
  CampFurnLv: [
    1200,
    i => ({
      FurnId: (i % 150) + 1,
      Lv: Math.ceil(i / 150),
      Funcs: [3, 9],
      FuncParamMake: `QueueSize@=>3<=@Recipes@=>${i};${i + 1}`,
    }),
  ],
  MakeRecipe: [1300, i => ({ Category: (i % 8) + 1 })],
  Pet: [120, () => ({ BaseProperties: [7, 100, 31, 10], Foods: [30001, 5, 30002, 3] })],
  PetEvoLv: [700, i => ({ PetCfgID: (i % 120) + 1, EvoLV: Math.floor((i - 1) / 120), DisplayInDialog: i % 2 === 0 })],
  MistBuff: [250, () => ({})],
  MistBuffLv: [1200, i => ({ BuffCfgID: (i % 250) + 1, Lv: Math.ceil(i / 250) })],
  Mist: [20, i => ({ RegionID: i })],
  MistDiffculty: [100, i => ({ MistCfgID: (i % 20) + 1, Diffculty: Math.ceil(i / 20) })],
  NodePetGoout: [200, () => ({})],
  NPCRankList: [20, () => ({ RankList: [1, 2] })],
  PetOutlook: [300, i => ({ PetID: (i % 120) + 1 })],
  CampNode: [10, () => ({})],
  CampNodeSkin: [60, i => ({ CampNodeID: (i % 10) + 1 })],
  FurnSkin: [300, i => ({ FurnID: (i % 150) + 1 })],
  GeneSlotType: [20, () => ({})],
  GeneSlotTypeLv: [
    200,
    i => ({
      SlotTypeCfgID: (i % 20) + 1,
      Lv: Math.ceil(i / 20),
      GenPropertyIds: [1, 2],
      GenPropertySections: Array(18).fill(5),
    }),
  ],
  LeagueMaterial: [20, () => ({})],
  LeagueDonate: [400, i => ({ MaterialID: (i % 20) + 1, ItemID: 100_040_000 + i })],
  LeagueLv: [15, () => ({ DailyDonateMaterialIds: [1, 2, 3], DailyDonateLimits: [10, 20, 30] })],
  Affair: [2500, () => ({ InteractionNames: ['@D_AFFAIR_INTERACTION_NAME_ATK', '@D_AFFAIR_INTERACTION_NAME_LEAVE'] })],
};
const TOTAL = 30_000;

/** Columns that every row of a real table has: texts, a picture, a role program, some numbers. */
const row = (table: string, ID: number, own: object) => ({
  ID,
  Name: `@D_${table.toUpperCase()}_NAME_${ID}`,
  Des: `@D_${table.toUpperCase()}_DES_${ID}`,
  Icon: `${table.toLowerCase()}/icon/${ID}.png`,
  Cost: 'BAG_UPDATE:40001,-5;BAG_UPDATE:40002,-3',
  UnlockType: ID % 4,
  UnlockCap: 100,
  Lv: 1,
  ...own,
});

/** The files as texts, by path. */
export function bigTables(): Record<string, string> {
  const tables = GAME_TABLES.flatMap(({ id }) => id);
  const planned = Object.values(ROWS).reduce((sum, [count]) => sum + count, 0);
  const others = Math.floor((TOTAL - planned) / (tables.length - Object.keys(ROWS).length));
  const make = (table: TableId) => {
    const [count, own] = ROWS[table] ?? [others, () => ({})];
    return Array.from({ length: count }, (_, i) => row(table, i + 1, own(i + 1)));
  };
  return Object.fromEntries(
    GAME_TABLES.map(({ id, url }) => [
      url,
      JSON.stringify({ Tool: '', Version: '', ...Object.fromEntries(id.map(table => [table, make(table)])) }),
    ]),
  );
}

/** Parsing, registering and indexing, beside bare parsing of the same texts. */
export function tables() {
  const texts = bigTables();
  const { load, get } = loader;
  const { info } = console;
  loader.load = (_, complete) => call(complete, true);
  loader.get = <T>(url: string) => JSON.parse(texts[url]) as T;
  console.info = () => {};
  const ours = () => {
    const manager = new G2DataMgr();
    manager.load(GAME_TABLES);
    manager.postProcess();
  };
  const times = compare(ours, () => Object.values(texts).map(text => JSON.parse(text)));
  Object.assign(loader, { load, get });
  console.info = info;
  return { 'size (MB)': Object.values(texts).join('').length / 1e6, 'load and index': { ...times, most: 3 } };
}
