import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** A monster tide: announced, on its way to a node, then there until it is consumed or moves on. */
export class InfoMonsterTide {
  private m_id = '';
  private m_createTime = 0;
  private m_startTime = 0;
  private m_configID = 0;
  private m_lv = 0;
  private m_status = 0;
  private m_nodeID = 0;
  /** The amount that the server told last. */
  consumedAmount = 0;

  initFromPb(message: Messages['MonsterTide']): void {
    this.m_id = message.id;
    this.m_createTime = message.createTime;
    this.m_startTime = message.startTime;
    this.m_configID = message.configID;
    this.m_lv = message.lv;
    this.m_status = message.status;
    this.m_nodeID = message.nodeID;
    this.consumedAmount = message.amount;
  }

  getID(): string {
    return this.m_id;
  }
  /** Server time in seconds, like the start time. */
  getCreateTime(): number {
    return this.m_createTime;
  }
  getStartTime(): number {
    return this.m_startTime;
  }
  setStartTime(seconds: number): void {
    this.m_startTime = seconds;
  }
  getConfigID(): number {
    return this.m_configID;
  }
  getLv(): number {
    return this.m_lv;
  }
  /** One of `MONSTER_TIDE_STATUS_...`. */
  getStatus(): number {
    return this.m_status;
  }
  setStatus(status: number): void {
    this.m_status = status;
  }
  getNodeID(): number {
    return this.m_nodeID;
  }

  /** Its row of the table of levels; null, with a line in the log, when there is none. */
  lookupConfig(): Row<'MonsterTideLv'> | null {
    const row = G2DataMgr.inst().monsterTideLv(this.m_configID, this.m_lv);
    const level = `${this.m_configID}, lv:${this.m_lv}`;
    if (!row) Log.error(`InfoMonsterTide.lookupConfig():can't find monsterTideLvConfig with id:${level}`);
    return row;
  }
  /** Seconds until it arrives or, once there, until it moves on. It stays at 0 until the server says that it did. */
  getRemainTime(): number {
    const row = this.lookupConfig();
    if (!row) return 0;
    const ends: Record<number, number> = {
      [Const.MONSTER_TIDE_STATUS_WAITTING]: this.m_createTime + row.WaitTime,
      [Const.MONSTER_TIDE_STATUS_RUNNING]: this.m_startTime + row.LastTime,
    };
    const end = ends[this.m_status];
    if (end === undefined) {
      Log.error(`InfoMonsterTide.getRemainTime():invalid status:${this.m_status}`);
      return 0;
    }
    return Math.max(0, end - Common.getEstimateServerTime());
  }
}
