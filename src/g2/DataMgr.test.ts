import { host, loop } from 'engine';
import { afterEach, beforeEach, describe, expect, it, type MockInstance, vi } from 'vitest';
import { files } from '../engine/files';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { type SomeRows, useTables } from './testing/tables';

let errors: MockInstance;
beforeEach(() => {
  errors = vi.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => vi.restoreAllMocks());

const logged = () => errors.mock.calls.map(([text]) => String(text));

describe('load', () => {
  const dic = (url: string, ...id: string[]) => ({ id, url, configType: G2DataMgr.CONFIG_TYPE_DIC }) as never;

  /** Loads for real, from these files. */
  async function load(served: Record<string, unknown>, entries: never[], handler = vi.fn()) {
    vi.spyOn(files, 'text').mockImplementation(async url =>
      url in served ? JSON.stringify(served[url]) : Promise.reject(new Error('404')),
    );
    const tables = new G2DataMgr();
    tables.load(entries, handler);
    await new Promise(resolve => setTimeout(resolve));
    loop.frame(0);
    return { tables, handler };
  }

  it('keeps the tables that a file has and logs the one that it lacks', async () => {
    const twice = [
      { ID: 2, Url: 'a' },
      { ID: 1, Url: 'b' },
      { ID: 2, Url: 'c' },
    ];
    const { tables, handler } = await load({ 'a.json': { Audio: twice, Help: [] } }, [
      dic('a.json', 'Audio', 'Mail', 'Help'),
    ]);
    expect(handler).toHaveBeenCalledOnce();
    expect(tables.getDic('Audio').keys).toEqual([2, 1]);
    expect(tables.lookupAudio(2)).toMatchObject({ Url: 'c' });
    expect([0, -1, 3].map(id => tables.lookupAudio(id))).toEqual([null, null, null]);
    expect(logged()).toEqual(["[error]:G2DataMgr.load():can't find data Obj with id:Mail"]);
  });

  it('stops at a missing file and tells the error hook: what came before stays, the handler never runs', async () => {
    const hook = vi.fn();
    host.onError = hook;
    const served = { 'first.json': { Audio: [{ ID: 1 }] }, 'last.json': { Help: [{ ID: 1 }] } };
    const entries = [dic('first.json', 'Audio'), dic('gone.json', 'Mail'), dic('last.json', 'Help')];
    const { tables, handler } = await load(served, entries);
    host.onError = null;
    expect(hook.mock.calls[0][0]).toContain("can't get json data with url:gone.json");
    expect(handler).not.toHaveBeenCalled();
    expect([tables.lookupAudio(1), tables.lookupHelp(1)]).toEqual([{ ID: 1 }, null]);
  });
});

const LEVELS = [1, 2, 3].map(Lv => ({ Lv }));

describe('postProcess', () => {
  it('gives the same on rows that still carry the fields of the session before', () => {
    const rows: SomeRows = {
      Region: [{ ID: 1 }, { ID: 2 }],
      Node: [
        { ID: 11, Region: 1, NodeObjTableID: 1, WeatherID: [4], WeatherBg: ['rain.png'] },
        { ID: 12, Region: 1 },
        { ID: 21, Region: 9 },
      ],
      NodeObj: [
        { ID: 1, ObjType: Const.ENTITY_TYPE_NPC, ObjId: 7 },
        { ID: 2, ObjType: Const.ENTITY_TYPE_NPC, ObjId: 7 },
        { ID: 3, ObjType: Const.ENTITY_TYPE_RES, ObjId: 8 },
      ],
      NodeObjTable: [{ ID: 1, ObjIDs: [1, 2, 3, 99] }],
      NodePetGoout: [{ ID: 12 }, { ID: 404 }],
      Mist: [{ ID: 5, RegionID: 2 }],
      MistDiffculty: [3, 1, 2].map(Diffculty => ({ ID: Diffculty, MistCfgID: 5, Diffculty, Name: `难${Diffculty}` })),
      NPC: [{ ID: 7 }],
      Quest: [
        { ID: 70, IssueNPC: 7, CompleteNPC: 7 },
        { ID: 71, IssueNPC: 7 },
        { ID: 72, IssueNPC: 404 },
      ],
      NPCShop: [
        { ID: 1, NPCID: 7 },
        { ID: 2, NPCID: 404 },
        { ID: 3, NPCID: 7 },
      ],
      Skill: [
        { ID: 1, Type: Const.SKILL_TYPE_ROLE, RoleBackground: 0 },
        { ID: 2, Type: Const.SKILL_TYPE_ROLE, RoleBackground: 3 },
        { ID: 3, Type: Const.SKILL_TYPE_ZJ, ZJParentID: 1 },
      ],
      SkillLv: LEVELS.map(row => ({ ...row, ID: row.Lv, SkillId: 1, Requires: row.Lv === 1 ? '' : 'X' })).reverse(),
      CampNode: [{ ID: 1 }],
      CampNodeSkin: [
        { ID: 10, CampNodeID: 1 },
        { ID: 11, CampNodeID: 404 },
        { ID: 12, CampNodeID: 1 },
      ],
      Pet: [{ ID: 1 }],
      PetEvoLv: [2, 0, 1].map(EvoLV => ({
        ID: EvoLV,
        PetCfgID: 1,
        EvoLV,
        Talent: EvoLV * 10,
        DisplayInDialog: EvoLV !== 1,
      })),
      PetOutlook: [{ ID: 4, PetID: 1 }],
      LeagueMaterial: [{ ID: 1 }],
      LeagueDonate: [{ ID: 1, MaterialID: 1, ItemID: Const.getItemCfgIDBinding(40001), Ratio: 2 }],
      Guides: [
        { ID: 1, Close: 0 },
        { ID: 2, Close: 0 },
        { ID: 1, Close: 5 },
      ],
      Day7: [{ ID: 3 }, { ID: 1 }, { ID: 2 }],
    };
    const tables = useTables(rows);
    const derived = () => ({
      regions: tables
        .getDic('Region')
        .values.map(({ NodeIds, PetGooutNodeArray, Mists }) => [NodeIds, PetGooutNodeArray, Mists]),
      petRegions: tables.regionEnablePetGoout,
      npcs: [11, 12].map(id => tables.getNPCSInNode(id)?.array()),
      weather: [tables.getWeatherBg(11, 4), tables.getWeatherBg(11, 1)],
      quests: [tables.getNPCIssueQuests(7), tables.getNPCCompleteQuests(7)],
      shop: tables.lookupNPCExt(7)?.Shops?.array(),
      skills: [tables.copyRoleSkillIds(null, 3), tables.getZJSkills(1), tables.skillMaxLv(1)],
      conditions: [1, 2].map(lv => !!tables.skillLv(1, lv)?.RequiresProgram),
      skins: tables.lookupCampNode(1)?.Skins?.array(),
      pet: [
        tables.petMaxEvoLv(1),
        tables.petTalent(1, 2),
        tables.lookupPet(1)?.EvoOutlooks,
        tables.lookupPet(1)?.PetOutlooks,
      ],
      mist: [tables.lookupMistMaxDifficulty(5), tables.lookupMistDifficultyName(5, 1)],
      donate: tables.lookupLeagueDonate(1, Const.getItemCfgIDBinding(40001))?.Ratio,
      guide: [tables.getGuideMaxStep(1), tables.getGuide(1, 2)?.Close],
      days: tables.getDay7IdList(),
    });
    const first = derived();
    expect(first).toEqual({
      regions: [
        [[11, 12], [12], null],
        [[], null, [5]],
      ],
      petRegions: [1],
      npcs: [[7], []],
      weather: ['ui/rain.png', ''],
      quests: [[70, 71], [70]],
      shop: [1, 3],
      skills: [[1, 2], [3], 3],
      conditions: [false, true],
      skins: [10, 12],
      pet: [2, 20, [2, 0], [4]],
      mist: [3, '难1'],
      donate: 2,
      guide: [2, 5],
      days: [1, 2, 3],
    });
    expect(logged()).toEqual(expect.arrayContaining([expect.stringContaining("can't find npc config with id:404")]));
    tables.postProcess();
    expect(derived()).toEqual(first);
  });

  it('reads what furniture does, makes and grows from its levels', () => {
    const tables = useTables({
      CampFurn: [{ ID: 1 }, { ID: 2 }, { ID: 3 }],
      CampFurnLv: [
        { ID: 2, FurnId: 1, Lv: 2, Funcs: [3], FuncParamMake: 'QueueSize@=>2<=@Recipes@=>13;11' },
        { ID: 1, FurnId: 1, Lv: 1, Funcs: [3, 9], FuncParamMake: ' QueueSize @=> 1 <=@ Recipes @=> 12 ; 11 ' },
        { ID: 3, FurnId: 2, Lv: 1, Funcs: [4], FuncParamPlant: 'Slot@=>2<=@SlotPoss@=>79;21;148;21<=@Plants@=>6;1' },
        { ID: 4, FurnId: 3, Lv: 1, Funcs: [2], FuncParamBox: 'nonsense<=@Cap@=>many' },
      ],
      MakeRecipe: [
        { ID: 11, Category: 2 },
        { ID: 12, Category: 1 },
        { ID: 13, Category: 1 },
      ],
    });
    expect(tables.campFurnLv(1, 1)?.FuncParamMakeST).toEqual({ QueueSize: 1, Recipes: [12, 11] });
    expect([tables.campFurnMaxLv(1), tables.getFurnMakeCategorys(1)]).toEqual([2, [1, 2]]);
    expect([1, 2, 3].map(category => tables.getFurnMakeRecipes(1, category))).toEqual([[12, 13], [11], null]);
    expect([11, 12, 13, 14].map(recipe => tables.getRecipeUnlockLv(recipe, 1))).toEqual([1, 1, 2, 0]);
    expect([tables.getFurnPlants(2), tables.getPlantUnlockLv(6, 2), tables.getPlantUnlockLv(7, 2)]).toEqual([
      [6, 1],
      1,
      0,
    ]);
    expect([1, 9].map(func => tables.isFurnSupportFunc(1, 1, func))).toEqual([false, true]);
    expect(tables.campFurnLv(3, 1)?.FuncParamBoxST?.Cap).toBeNaN();
    expect([tables.getFurnMakeCategorys(2), tables.getFurnPlants(1)]).toEqual([null, []]);
  });

  it('refuses a donation of a base item: nobody holds one', () => {
    expect(() =>
      useTables({ LeagueMaterial: [{ ID: 1 }], LeagueDonate: [{ ID: 1, MaterialID: 1, ItemID: 40001 }] }),
    ).toThrow('40001');
  });
});

describe('getters', () => {
  const id = { weapon: 10001, unbound: Const.getItemCfgIDUnbinding(10001), bound: Const.getItemCfgIDBinding(10001) };
  const make = () =>
    useTables({
      Game: [
        {
          PetExps: [100, 200, 300],
          PetGrowthMax: [5, 6, 7],
          PetReleaseQualityUpdates: ['a', 'b', 'c'],
          SkillSlotsUnlockLv: [1, 3],
          LeagueSLWaveScores: [10, 20, 30],
          LeagueSLRewardSpans: [1, 3, 10],
          LeagueSLRewards: ['first', 'second', 'third', 'rest'],
          GeneSlotMutateCosts: ['x', 'y'],
          NPCRS: [0, 10, 20, 30, 40, 50],
          MaxModifyP: [100, 300],
          PetExpItemHi: 10001,
          PetExpItemHiInc: 9,
        },
      ],
      Item: [{ ID: id.weapon, Name: '老猎枪', Tags: ['GUN'] }],
      ItemEquip: [{ ID: id.weapon, Property: [7, 11, 0, 0, 0, 8, 12, 0, 0, 0], MaxModifyP: [50] }],
      Pet: [
        { ID: 1, Foods: [id.weapon, 5], PetSkillSlotInit: 2, PetSkillSlotUnlockLv: [10, 20], MaxGrowth: [1] },
        { ID: 2 },
      ],
      Quest: [
        { ID: 1, Type: Const.QUEST_TYPE_COLLECT, IntParams: [id.weapon, 20] },
        { ID: 2, Type: Const.QUEST_TYPE_VARIABLE_INT, IntParams: [5] },
        { ID: 3, Type: Const.QUEST_TYPE_NPC_RS, IntParams: [] },
        { ID: 4, Type: Const.QUEST_TYPE_DEFEAT_NPC, IntParams: [7, 3] },
        { ID: 5, Type: 99, IntParams: [1, 1] },
      ],
      QuestActivityReward: [{ ID: 30 }, { ID: 90 }, { ID: 60 }],
      GeneSlotType: [{ ID: 1 }],
      GeneSlotTypeLv: [
        {
          ID: 1,
          SlotTypeCfgID: 1,
          Lv: 1,
          GenPropertyIds: [31, 32],
          GenPropertySections: Array.from({ length: 18 }, (_, i) => i + 1),
        },
      ],
      ErrorCode: [{ ID: 20014, ErrorMsg: '名字不行' }],
      NodeGrid: [{ ID: 1, PosTable: [1, 2, 3, 4, 5] }],
    });

  // Below the first, the first or one inside, the last, past the last.
  it.each<[string, (tables: G2DataMgr, n: number) => unknown, number[], unknown[]]>([
    ['getPetUpgradeNeedExp', (t, n) => t.getPetUpgradeNeedExp(n), [0, 1, 3, 4], [0, 100, 300, 0]],
    ['getPetTotalExpByLv', (t, n) => t.getPetTotalExpByLv(n), [0, 1, 4, 5], [0, 0, 600, 0]],
    ['getPetGrowthMax', (t, n) => t.getPetGrowthMax(n), [-1, 0, 2, 3], [0, 5, 7, 0]],
    ['getPetReleaseQualityUpdate', (t, n) => t.getPetReleaseQualityUpdate(n), [0, 1, 3, 5], ['', 'a', 'c', 'c']],
    ['getSkillSlotUnlockLv', (t, n) => t.getSkillSlotUnlockLv(n), [0, 1, 2, 3], [0, 1, 3, 0]],
    ['getLeagueSLWaveScore', (t, n) => t.getLeagueSLWaveScore(n), [0, 2, 3, 7], [0, 20, 30, 30]],
    [
      'getLeagueSLReward',
      (t, n) => t.getLeagueSLReward(n),
      [0, 1, 2, 3, 4, 10, 11],
      ['', 'first', 'second', 'second', 'third', 'third', 'rest'],
    ],
    ['getGeneMutateCostStr', (t, n) => t.getGeneMutateCostStr(n), [0, 1, 2, 3], [null, 'x', 'y', null]],
    ['getNPCRsAtLevel', (t, n) => t.getNPCRsAtLevel(n), [-1, 0, 5, 6], [0, 0, 50, 0]],
    ['getPetSkillSlotUnlockLv', (t, n) => t.getPetSkillSlotUnlockLv(1, n), [0, 2, 3, 4, 5], [1, 1, 10, 20, 20]],
    ['getEquipMaxModifyP', (t, n) => t.getEquipMaxModifyP(id.bound, n), [0, 1, 2, 3], [0, 100, 300, 0]],
    ['lookupGeneSlotTypeLv', (t, n) => t.lookupGeneSlotTypeLv(1, n)?.Lv ?? null, [0, 1, 2], [null, 1, null]],
    ['getGenePropertyMaxValue', (t, n) => t.getGenePropertyMaxValue(1, 1, n), [31, 32, 33], [8, 17, 0]],
    ['getQuestMaxProgress', (t, n) => t.getQuestMaxProgress(n), [1, 2, 3, 4, 5, 6], [20, 5, 1, 3, NaN, NaN]],
    ['getPetMaxGrowth', (t, n) => t.getPetMaxGrowth(1, n), [0, 1], [1, 0]],
    [
      'errorMsg',
      (t, n) => t.errorMsg(n),
      [0, -20014, 20014, -20251],
      ['', '名字不行', '名字不行', 'error_code:-20251'],
    ],
  ])('%s', (_, get, numbers, answers) => {
    const tables = make();
    expect(numbers.map(n => get(tables, n))).toEqual(answers);
  });

  it('takes an item id in any form', () => {
    const tables = make();
    for (const form of [id.weapon, id.bound, id.unbound]) {
      expect([tables.lookupItemName(form), tables.getPetFoodInc(1, form), tables.getPetItemExp(form)]).toEqual([
        '老猎枪',
        5,
        9,
      ]);
      expect(tables.getEquipDisplayProperties(form)?.values).toEqual([11, 12]);
    }
    expect(tables.getItemTagSet('GUN')?.array()).toEqual([id.weapon]);
  });

  it('answers something usable for what does not exist', () => {
    const tables = make();
    expect([tables.lookupItemName(1), tables.lookupName('NONSENSE', 1), tables.lookupWalletName(1)]).toEqual([
      '???',
      '???',
      '???',
    ]);
    expect([
      tables.getPetFoodIds(404),
      tables.getPetSkillSlotCount(404),
      tables.petMaxEvoLv(2),
      tables.lookupPetEvoLv(2, 0),
    ]).toEqual([[], 0, 0, null]);
    expect([
      tables.getMaxActivityPoint(),
      tables.getNPCRsMaxLevel(),
      tables.getGuide(9, 1),
      tables.lookupNodePosTable(1),
    ]).toEqual([
      90,
      4,
      null,
      [
        { x: 1, y: 2 },
        { x: 3, y: 4 },
      ],
    ]);
  });

  it('stands tables without a single row', () => {
    const tables = useTables({});
    expect([
      tables.getMaxActivityPoint(),
      tables.getMaxDay7(),
      tables.getLeagueMaxLv(),
      tables.getPetMaxLv(),
      tables.getLeagueSLReward(1),
      tables.lookupGame('MaxRoles'),
    ]).toEqual([0, 0, 0, 1, '', null]);
  });
});
