/*
 * Answers questions about camps, rooms, furniture, recipes and plants from the config tables.
 * Plain lookups go straight to a table by id, while those about levels, unlocks and skins rest on
 * indexes that the postProcess methods build: two dictionaries of level lists kept here, and
 * fields written onto the rows themselves. Those methods must run after their tables are loaded
 * and before anything reads the indexes. For furniture, the cells of each level are parsed first,
 * then recipes and plants are gathered over its levels.
 */
import { Dictionary } from 'engine';
import { EMPTY_ANY_ARRAY } from 'g/common/convert';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { levelsByOwner, listOf, missing } from './indexes';
import type { Row } from './rows';
import * as cells from './structCells';
import { WorldTables } from './WorldTables';

/** Camps, rooms, furniture, recipes and plants. */
export abstract class CampTables extends WorldTables {
  /**
   * Owner id to its level rows, where level n stands at index n - 1. Both dictionaries are empty
   * until the postProcess methods fill them.
   */
  private m_campNodeLvs = new Dictionary<number, Row<'CampNodeLv'>[]>();
  private m_campFurnLvs = new Dictionary<number, Row<'CampFurnLv'>[]>();

  lookupCamp(id: number): Row<'Camp'> | null {
    return this.lookupDic('Camp', id);
  }
  /** Levels of access that a player may choose, behind those already in the list. */
  getSelectableCampAuth(target: number[] | null = null): number[] {
    // A list passed in is extended in place and returned; without one the caller gets a new array.
    const ids = target ?? [];
    for (const row of this.getDic('CampAuth').values) if (row.Selectable) ids.push(row.ID);
    return ids;
  }

  lookupCampNode(id: number): Row<'CampNode'> | null {
    return this.lookupDic('CampNode', id);
  }
  lookupCampNodeName(id: number): string {
    return this.nameOf(this.lookupCampNode(id));
  }
  lookupCampNodeSkin(id: number): Row<'CampNodeSkin'> | null {
    return this.lookupDic('CampNodeSkin', id);
  }
  campNodeLv(id: number, lv: number): Row<'CampNodeLv'> | null {
    // Levels count from 1: lv 1 reads index 0, while 0 or a level past the last finds nothing and
    // gives null.
    return this.m_campNodeLvs.get(id)?.[lv - 1] ?? null;
  }
  campNodeMaxLv(id: number): number {
    return this.m_campNodeLvs.get(id)?.length ?? 0;
  }

  lookupCampFurn(id: number): Row<'CampFurn'> | null {
    return this.lookupDic('CampFurn', id);
  }
  lookupCampFurnName(id: number): string {
    return this.nameOf(this.lookupCampFurn(id));
  }
  lookupCampFurnLvName(id: number, lv: number): string {
    return this.nameOf(this.campFurnLv(id, lv));
  }
  lookupFurnSkin(id: number): Row<'FurnSkin'> | null {
    return this.lookupDic('FurnSkin', id);
  }
  campFurnLv(id: number, lv: number): Row<'CampFurnLv'> | null {
    return this.m_campFurnLvs.get(id)?.[lv - 1] ?? null;
  }
  campFurnMaxLv(id: number): number {
    return this.m_campFurnLvs.get(id)?.length ?? 0;
  }
  isFurnSupportFunc(id: number, lv: number, funcID: number): boolean {
    const level = this.campFurnLv(id, lv);
    const what = `id:${id}, lv:${lv}`;
    // False has three causes: no such level, a level without functions, or one that lacks funcID.
    // The first two also hand a message to missing().
    if (!level) return missing(`DataMgr.isFurnSupportFunc():can't find furn lv config with config ${what}`, false);
    if (!level.FuncMap) return missing(`DataMgr.isFurnSupportFunc():null funcMap with config ${what}`, false);
    return level.FuncMap.contain(funcID);
  }

  lookupMakeRecipe(id: number): Row<'MakeRecipe'> | null {
    return this.lookupDic('MakeRecipe', id);
  }
  lookupCampFurnMakeCategoryName(id: number): string {
    return this.nameOf(this.lookupDic('MakeCategory', id));
  }
  /** Categories of a furniture's recipes, in tab order; null when it has none. */
  getFurnMakeCategorys(furnID: number): readonly number[] | null {
    const categories = this.lookupCampFurn(furnID)?.makeCategoryReceips?.keys;
    return categories?.length ? categories : null;
  }
  /** Recipes of one category, those of higher levels included. */
  getFurnMakeRecipes(furnID: number, categoryID: number): readonly number[] | null {
    const furn = this.lookupCampFurn(furnID);
    if (!furn) return missing(`DataMgr.getFurnMakeRecipes():can't find furn config with id:${furnID}`, null);
    // Null without a message when the furniture exists but has no recipes in this category.
    return furn.makeCategoryReceips?.get(categoryID) ?? null;
  }
  /** Furniture level that unlocks a recipe; 0 when the furniture never makes it. */
  getRecipeUnlockLv(recipeID: number, furnID: number): number {
    const furn = this.lookupCampFurn(furnID);
    if (!furn) return missing(`DataMgr.getRecipeUnlockLv():can't find furn config with id:${furnID}`, 0);
    // An unknown id, furniture without recipes and a recipe it never lists all give 0, but the
    // last passes silently.
    if (!furn.makeRecipeTable)
      return missing(`DataMgr.getRecipeUnlockLv():null makeTable with furn config id:${furnID}`, 0);
    return furn.makeRecipeTable.get(recipeID) ?? 0;
  }

  lookupPlant(id: number): Row<'Plant'> | null {
    return this.lookupDic('Plant', id);
  }
  /**
   * The fallback is a shared empty array, hence the readonly result: a caller that needs to change
   * the list must copy it.
   */
  getFurnPlants(furnID: number): readonly number[] {
    return (
      this.lookupCampFurn(furnID)?.plantList ??
      missing(`DataMgr.getFurnPlants():null plantList with furn config id:${furnID}`, EMPTY_ANY_ARRAY)
    );
  }
  /** Furniture level that unlocks a plant; 0 when it never grows there. */
  getPlantUnlockLv(plantID: number, furnID: number): number {
    const furn = this.lookupCampFurn(furnID);
    if (!furn) return missing(`DataMgr.getPlantUnlockLv():can't find furn config with id:${furnID}`, 0);
    if (!furn.plantTable) return missing(`DataMgr.getPlantUnlockLv():null plantTable with furn config id:${furnID}`, 0);
    return furn.plantTable.get(plantID) ?? 0;
  }

  protected postProcessCampNode(): void {
    this.m_campNodeLvs = levelsByOwner(this.getDic('CampNodeLv').values, row => row.CampNodeID);
  }
  protected postProcessCampNodeSkins(): void {
    // Cleared first, so that a second run doesn't keep ids from the first. Rooms without a skin
    // stay undefined.
    for (const room of this.getDic('CampNode').values) room.Skins = undefined;
    for (const { ID, CampNodeID } of this.getDic('CampNodeSkin').values) {
      const room = this.lookupCampNode(CampNodeID);
      // Set is the project's own class with put and contain, not the built-in one. It is made when
      // the room's first skin turns up.
      if (room) (room.Skins ??= new Set()).put(ID);
      else Log.error(`G2DataMgr.postProcessCampNodeSkins():can't find camp node config with id:${CampNodeID}`);
    }
  }
  protected postProcessFurnSkin(): void {
    for (const furn of this.getDic('CampFurn').values) furn.Skins = undefined;
    for (const { ID, FurnID } of this.getDic('FurnSkin').values) {
      const furn = this.lookupCampFurn(FurnID);
      if (furn) (furn.Skins ??= new Set()).put(ID);
      else Log.error(`DataMgr.postProcessFurnSkin():can't find furn config with id:${FurnID}`);
    }
  }

  protected postProcessCampFurn(): void {
    const levels = this.getDic('CampFurnLv').values;
    // Must come before the collecting below, which reads the FuncParamMakeST and FuncParamPlantST
    // that this fills in.
    for (const level of levels) readFunctions(level);
    this.m_campFurnLvs = levelsByOwner(levels, row => row.FurnId);
    for (const furn of this.getDic('CampFurn').values) {
      const ownLevels = this.m_campFurnLvs.get(furn.ID) ?? [];
      this.collectRecipes(furn, ownLevels);
      collectPlants(furn, ownLevels);
    }
  }
  /** Each level lists what it adds. */
  private collectRecipes(furn: Row<'CampFurn'>, levels: readonly Row<'CampFurnLv'>[]): void {
    furn.makeRecipeTable = unlockLevels(levels, level => level.FuncParamMakeST?.Recipes);
    // Stays undefined together with makeRecipeTable; the loop then has no ids, so the non-null
    // assertion inside it holds.
    furn.makeCategoryReceips = furn.makeRecipeTable && new Dictionary();
    for (const id of furn.makeRecipeTable?.keys ?? []) {
      const recipe = this.lookupMakeRecipe(id);
      // A recipe without a row is left out of the categories but keeps its entry in
      // makeRecipeTable, so getRecipeUnlockLv still finds its level.
      if (recipe) listOf(furn.makeCategoryReceips!, recipe.Category).push(id);
      else Log.error(`DataMgr.postProcessCampFurn():can't find recipe config with id:${id}`);
    }
  }
}

function collectPlants(furn: Row<'CampFurn'>, levels: readonly Row<'CampFurnLv'>[]): void {
  furn.plantTable = unlockLevels(levels, level => level.FuncParamPlantST?.Plants);
  furn.plantList = furn.plantTable?.keys;
}

/** Id to the lowest level that lists it; undefined when no level has such a list. */
function unlockLevels(
  levels: readonly Row<'CampFurnLv'>[],
  added: (level: Row<'CampFurnLv'>) => number[] | null | undefined,
): Dictionary<number, number> | undefined {
  const unlocks = new Dictionary<number, number>();
  for (const level of levels) {
    // The first level to list an id wins, so levels must come in ascending order. With level 1
    // listing 5 and 6, and level 2 listing 6 and 7, the result is 5 to 1, 6 to 1 and 7 to 2.
    for (const id of added(level) ?? []) if (!unlocks.get(id)) unlocks.set(id, level.Lv);
  }
  // An empty list is truthy, so a level that has one yields an empty dictionary instead of
  // undefined.
  return levels.some(added) ? unlocks : undefined;
}

function readFunctions(level: Row<'CampFurnLv'>): void {
  level.FuncMap = Set.valueOfArray(level.Funcs);
  level.FuncParamEnterST = read(level.FuncParamEnter, new cells.FurnFuncParamEnter());
  level.FuncParamBoxST = read(level.FuncParamBox, new cells.FurnFuncParamBox());
  level.FuncParamMakeST = read(level.FuncParamMake, new cells.FurnFuncParamMake());
  level.FuncParamPlantST = read(level.FuncParamPlant, new cells.FurnFuncParamPlant());
  level.FuncParamPetContainerST = read(level.FuncParamPetContainer, new cells.FurnFuncParamPetContainer());
  level.FuncParamCollectorST = read(level.FuncParamCollector, new cells.FurnFuncCollector());
}

/**
 * parseStructData fills the record in place. An absent or empty cell gives undefined, so a level
 * without parameters differs from one with a record of defaults.
 */
function read<R extends cells.StructRecord>(cell: string | undefined, record: R): R | undefined {
  if (!cell) return undefined;
  cells.parseStructData(cell, record);
  return record;
}
