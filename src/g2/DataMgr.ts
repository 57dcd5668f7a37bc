import { BattleTables } from './data/BattleTables';

export type { Cells, Row, TableId } from './data/rows';
export { ACCOUNT_TABLES, GAME_FILES, GAME_TABLES } from './data/tables';

/**
 * The configuration tables: read-only rows, and every question that the game asks of them.
 *
 * One class in several files, each adding one area to the one before it. In `data/`, from the ground up:
 * `TableIds` names, `TableStore` loading and generic lookups, then `SystemTables`, `ItemTables`, `RoleTables`,
 * `GeneTables`, `WorldTables`, `CampTables`, `StoryTables`, `PetTables`, `MistTables`, `LeagueTables`, `ShopTables`,
 * `BattleTables`. `data/rows/` has the columns, `data/tables.ts` the files.
 */
export class G2DataMgr extends BattleTables {
  private static s_inst: G2DataMgr | null = null;

  static inst(): G2DataMgr {
    G2DataMgr.s_inst ??= new G2DataMgr();
    return G2DataMgr.s_inst;
  }

  /**
   * Builds all derived fields and indexes, after every load of the game tables. The rows may still carry those of the
   * session before, so each step starts from nothing.
   */
  postProcess(): void {
    this.postProcessGame();
    this.postProcessNodeGrid();
    this.postProcessNode();
    this.postProcessResponse();
    this.postProcessTipIcon();
    this.postProcessKnowledge();
    this.postProcessSkill();
    this.postProcessCampNode();
    this.postProcessCampFurn();
    this.postProcessCampNodeSkins();
    this.postProcessQuest();
    this.postProcessGuides();
    this.postProcessMonsterTide();
    this.postProcessNPC();
    this.postProcessDay7();
    this.postProcessLeague();
    this.postProcessPet();
    this.postProcessProperties();
    this.postProcessItem();
    this.postProcessZaiju();
    this.postProcessFurnSkin();
    this.postProcessMist();
    this.postProcessGene();
  }
  private postProcessGame(): void {
    this.sumPetExps();
    this.spreadLeagueSLRewards();
  }

  /** Tables outlive the session, so nothing ends here. */
  deinit(): void {}
}
