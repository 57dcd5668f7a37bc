/*
 * Serves the configuration of mist zones and buffs by id, and by difficulty or level within them.
 * postProcessMist collects the difficulty and level rows from their flat tables into sorted arrays
 * on the owning zone or buff. The getters then take entry n - 1 for number n, so they depend on
 * that step having run and on numbers without gaps.
 */
import { Log } from 'g/common/Log';
import { missing, sortBy } from './indexes';
import { PetTables } from './PetTables';
import type { Row } from './rows';

/** Zones of the mist, their difficulties, nodes and buffs. Difficulties and levels count from 1. */
export abstract class MistTables extends PetTables {
  lookupMist(id: number): Row<'Mist'> | null {
    return this.lookupDic('Mist', id);
  }
  lookupMistName(id: number): string {
    return this.nameOf(this.lookupMist(id));
  }
  lookupMistMaxDifficulty(mistID: number): number {
    const mist = this.lookupMist(mistID);
    return mist
      ? mist.Difficulties.length
      : missing(`DataMgr.lookupMistMaxDifficulty can't find mistCfg with id:${mistID}`, 0);
  }
  /**
   * Difficulty 1 is entry 0. Zero and numbers past the end hit no entry and give null with a
   * report, as does an unknown zone.
   */
  lookupMistDifficulty(mistID: number, difficulty: number): Row<'MistDiffculty'> | null {
    const mist = this.lookupMist(mistID);
    if (!mist) return missing(`DataMgr.lookupMistDifficulty can't find mistCfg with id:${mistID}`, null);
    return (
      mist.Difficulties[difficulty - 1] ?? missing(`DataMgr.lookupMistDifficulty invalid index:${difficulty - 1}`, null)
    );
  }
  lookupMistDifficultyName(mistID: number, difficulty: number): string {
    return this.nameOf(this.lookupMistDifficulty(mistID, difficulty));
  }
  getMistMaxRound(mistID: number, difficulty: number): number {
    // An unknown difficulty and one without round nodes both count as 0 rounds.
    return this.lookupMistDifficulty(mistID, difficulty)?.RoundNodeConfigs?.length ?? 0;
  }

  lookupMistNode(id: number): Row<'MistNode'> | null {
    return this.lookupDic('MistNode', id);
  }
  lookupMistNodeName(id: number): string {
    return this.nameOf(this.lookupMistNode(id));
  }
  lookupMistStory(id: number): Row<'MistStory'> | null {
    return this.lookupDic('MistStory', id);
  }

  lookupMistBuff(id: number): Row<'MistBuff'> | null {
    return this.lookupDic('MistBuff', id);
  }
  /** The name of a buff. It stands in the rows of its levels; the first one counts. */
  lookupMistBuffName(id: number): string {
    return this.nameOf(this.lookupMistBuff(id)?.Lvs[0] ?? null);
  }
  getMistBuffType(id: number): number {
    return this.lookupMistBuff(id)?.Type ?? missing(`DataMgr.getMistBuffType can't find buffCfg with id:${id}`, 0);
  }
  mistBuffLvs(id: number): readonly Row<'MistBuffLv'>[] | null {
    const buff = this.lookupMistBuff(id);
    return buff ? buff.Lvs : missing(`DataMgr.mistBuffLvs can't find buffCfg with id:${id}`, null);
  }
  getMistBuffMaxLv(id: number): number {
    // The count equals the highest level because levels start at 1 and follow each other.
    return this.mistBuffLvs(id)?.length ?? 0;
  }
  lookupMistBuffLv(id: number, lv: number): Row<'MistBuffLv'> | null {
    const lvs = this.mistBuffLvs(id);
    // An unknown buff is reported twice, once by mistBuffLvs and once here with the level that was
    // asked for.
    if (!lvs) return missing(`DataMgr.lookupMistBuffLv can't find lvs with buffCfgID:${id} lv:${lv}`, null);
    return lvs[lv - 1] ?? missing(`DataMgr.lookupMistBuffLv invalid index:${lv - 1}`, null);
  }

  protected postProcessMist(): void {
    const mists = this.getDic('Mist').values;
    // Starting from empty arrays keeps a second run from adding the same rows again.
    for (const mist of mists) mist.Difficulties = [];
    for (const row of this.getDic('MistDiffculty').values) {
      const mist = this.lookupMist(row.MistCfgID);
      if (mist) mist.Difficulties.push(row);
      else Log.error(`DataMgr.postProcessMist can't find mistCfg with configID:${row.MistCfgID}`);
    }
    // Sorting waits until all rows are in, since the table may list them in any order. Position
    // and number agree only without gaps: difficulties 1, 2, 4 would put 4 where 3 is looked up.
    for (const mist of mists) sortBy(mist.Difficulties, row => row.Diffculty);

    const buffs = this.getDic('MistBuff').values;
    for (const buff of buffs) buff.Lvs = [];
    // A level row whose buff is unknown is passed over without a log entry, unlike a difficulty
    // row without its zone.
    for (const row of this.getDic('MistBuffLv').values) this.lookupMistBuff(row.BuffCfgID)?.Lvs.push(row);
    for (const buff of buffs) sortBy(buff.Lvs, row => row.Lv);
  }
}
