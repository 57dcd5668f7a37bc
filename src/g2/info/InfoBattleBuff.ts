/*
 * Ties a running effect to its config row and to the unit that bears it; init writes the three
 * numbers together, for direct callers and for initFromObj alike.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One effect on one unit of a battle. */
export class InfoBattleBuff {
  private m_buffID = 0;
  /**
   * Leads to the BattleBuff config row, whereas m_buffID is the key in a unit's table of effects.
   */
  private m_buffCfgID = 0;
  private m_unitIdx = 0;

  init(buffID: number, buffCfgID: number, unitIdx: number): void {
    this.m_buffID = buffID;
    this.m_buffCfgID = buffCfgID;
    this.m_unitIdx = unitIdx;
  }
  initFromObj(obj: Maybe<Messages['BattleBuff']>): void {
    if (!obj) return Log.error('InfoBattleBuff.initFromObj():null _obj');
    this.init(obj.buffID, obj.buffCfgID, obj.unitIdx);
  }

  getBuffID(): number {
    return this.m_buffID;
  }
  getBuffCfgID(): number {
    return this.m_buffCfgID;
  }
  getUnitIdx(): number {
    return this.m_unitIdx;
  }
}
