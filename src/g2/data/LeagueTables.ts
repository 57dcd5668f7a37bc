/*
 * Answers lookups on league configuration and works out donation limits, trial scores and rank
 * rewards. postProcessLeague hangs the donation rows on their materials and turns the limit lists
 * of each level into a dictionary; the donation getters read those results, so it has to run
 * before them. In the same way spreadLeagueSLRewards expands the compact spans into one reward per
 * rank, which getLeagueSLReward and the report then index directly.
 */
import { Dictionary } from 'engine';
import { convert2Array2Dictionary } from 'g/common/convert';
import { Log } from 'g/common/Log';
import * as Const from 'g2/define/constants';
import { missing } from './indexes';
import { MistTables } from './MistTables';
import type { Row } from './rows';

/** Leagues: levels, materials and donations, buildings, shop, rewards of the trial. */
export abstract class LeagueTables extends MistTables {
  /** Reward by rank; 0 holds that of all ranks behind the last. Null when no ranks are configured. */
  private m_leagueSLRewards: string[] | null = null;

  lookupLeagueLv(lv: number): Row<'LeagueLv'> | null {
    return this.lookupDic('LeagueLv', lv);
  }
  getLeagueMaxLv(): number {
    // The leading 0 covers an empty table, where Math.max without arguments would give -Infinity.
    return Math.max(0, ...this.getDic('LeagueLv').keys);
  }
  getLeagueMaxMember(lv: number): number {
    return (
      this.lookupLeagueLv(lv)?.MaxMember ??
      missing(`DataMgr.getLeagueMaxMember():can't find league lv config with lv:${lv}`, 0)
    );
  }
  lookupLeagueBuilding(id: number): Row<'LeagueBuilding'> | null {
    return this.lookupDic('LeagueBuilding', id);
  }
  lookupLeagueShop(id: number): Row<'LeagueShop'> | null {
    return this.lookupDic('LeagueShop', id);
  }
  getLeagueShopIDArray(): number[] {
    // The caller gets an array of its own, so sorting or changing it leaves the key list as it
    // was.
    return this.getDic('LeagueShop').keys.slice();
  }

  lookupLeagueMaterial(id: number): Row<'LeagueMaterial'> | null {
    return this.lookupDic('LeagueMaterial', id);
  }
  getAllLeagueMaterialIds(): number[] {
    return this.getDic('LeagueMaterial').keys.slice();
  }
  /** Items that can be given for a material, by item id: bound and unbound ids differ here. */
  getDonatetableWithLeagueMaterial(materialID: number | null): Dictionary<number, Row<'LeagueDonate'>> | null {
    // A null id skips the lookup but still ends in the report below, like an unknown id.
    const material = materialID === null ? null : this.lookupLeagueMaterial(materialID);
    if (material) return material.DonateTable;
    return missing(
      `DataMgr.getDonatetableWithLeagueMaterial():can't find league material config with id:${materialID}`,
      null,
    );
  }
  lookupLeagueDonate(materialID: number, itemCfgID: number): Row<'LeagueDonate'> | null {
    // An item that the material doesn't take gives null without a report; only an unknown material
    // is reported.
    return this.getDonatetableWithLeagueMaterial(materialID)?.get(itemCfgID) ?? null;
  }
  /** 0 stands for no limit. */
  getLeagueDonateDailyLimit(lv: number, materialID: number): number {
    const level = this.lookupLeagueLv(lv);
    if (!level) return missing(`DataMgr.getLeagueDonateDailyLimit():can't find league lv config with lv:${lv}`, 0);
    const limit = level.donateDailyLimitTable.get(materialID);
    return (
      limit ??
      missing(`DataMgr.getLeagueDonateDailyLimit():can't find material with lv:${lv} materialID:${materialID}`, 0)
    );
  }

  /** Points for the waves that a trial cleared. */
  getLeagueSLWaveScore(waves: number): number {
    const scores = this.lookupGame('LeagueSLWaveScores') ?? [];
    // Waves beyond the list earn its last score: with 3 scores, 5 waves read index 2. An empty
    // list gives index -1, and so 0.
    return waves <= 0 ? 0 : (scores[Math.min(waves, scores.length) - 1] ?? 0);
  }
  /** The last rank with a reward of its own. */
  getLeagueSLRewardMaxRank(): number {
    const spans = this.lookupGame('LeagueSLRewardSpans');
    if (!spans) return missing('DataMgr.getLeagueSLRewardMaxRank():null leagueSLRewardSpans', 0);
    return spans[spans.length - 1] ?? missing('DataMgr.getLeagueSLRewardMaxRank():empty leagueSLRewardSpans.', 0);
  }
  /** Empty for ranks without a reward, and for 0: not ranked. */
  getLeagueSLReward(rank: number): string {
    if (rank <= 0) return '';
    // Ranks past the last configured one share entry 0.
    const place = rank > this.getLeagueSLRewardMaxRank() ? 0 : rank;
    return this.m_leagueSLRewards?.[place] ?? '';
  }
  /** The whole table, for the developer. */
  reportLeagueSLRewards(): string {
    const rewards = this.m_leagueSLRewards;
    if (!rewards) return '';
    // Entry 0 is cut off here and printed last as [...], so index i belongs to rank i + 1.
    const ranks = rewards.slice(1).map((reward, i) => `[${i + 1}] => ${reward}\n`);
    return `${ranks.join('')}[...] => ${rewards[0]}`;
  }

  /**
   * Builds the table by rank from spans that name the last rank of each group. Spans 1, 3 with
   * rewards a, b, c give c, a, b, b: rank 1 gets a, ranks 2 and 3 get b, and c stands at 0 for
   * everyone behind.
   */
  protected spreadLeagueSLRewards(): void {
    // Cleared first, so that the early return leaves no rewards from a former run.
    this.m_leagueSLRewards = null;
    const maxRank = this.getLeagueSLRewardMaxRank();
    if (maxRank <= 0) return;
    const spans = this.lookupGame('LeagueSLRewardSpans') ?? [];
    const rewards = this.lookupGame('LeagueSLRewards') ?? [];
    // Only a list longer than the spans has a reward for the ranks behind; otherwise they get an
    // empty string.
    const byRank = [rewards.length > spans.length ? rewards[rewards.length - 1] : ''];
    let span = 0;
    for (let rank = 1; rank <= maxRank; rank++) {
      byRank.push(rewards[span] ?? '');
      // The span moves on after the push, because its number is the last rank that still belongs
      // to it.
      if (rank >= spans[span]) span++;
    }
    this.m_leagueSLRewards = byRank;
  }

  protected postProcessLeague(): void {
    // Each material gets a fresh table before the donations are read, so one without donations
    // ends up with an empty table instead of none.
    for (const material of this.getDic('LeagueMaterial').values) material.DonateTable = new Dictionary();
    for (const row of this.getDic('LeagueDonate').values) {
      if (Const.getItemCfgIDType(row.ItemID) === Const.ITEM_CFG_ID_TYPE_BASE) {
        Log.fatal(`DataMgr.postProcessLeague():配置了基础类型的物品ID:${row.ItemID}`);
      }
      // The row is stored under its material below, which relies on Log.fatal not returning when
      // the material is unknown.
      const material = this.lookupLeagueMaterial(row.MaterialID);
      if (!material)
        Log.fatal(`DataMgr.postProcessLeague():can't find league material config with id:${row.MaterialID}`);
      material.DonateTable.set(row.ItemID, row);
    }
    for (const level of this.getDic('LeagueLv').values) {
      level.donateDailyLimitTable = convert2Array2Dictionary(level.DailyDonateMaterialIds, level.DailyDonateLimits);
    }
  }
}
