/*
 * Fixes table name and row type for lookups by id in the battle tables; each method passes the id
 * to the inherited lookupDic and returns its row or null.
 */
import type { Row } from './rows';
import { ShopTables } from './ShopTables';

/** Buffs, effects and monsters of the battles. */
export abstract class BattleTables extends ShopTables {
  lookupBattleBuff(id: number): Row<'BattleBuff'> | null {
    return this.lookupDic('BattleBuff', id);
  }
  lookupBattlePosEffect(id: number): Row<'BattlePosEffect'> | null {
    return this.lookupDic('BattlePosEffect', id);
  }
  lookupBattleUnit(id: number): Row<'BattleUnit'> | null {
    return this.lookupDic('BattleUnit', id);
  }
}
