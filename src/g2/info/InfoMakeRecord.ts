import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import type { Messages } from 'g2/define/messages.gen';

/** An order at a work table. */
export class InfoMakeRecord {
  private m_id = '';
  private m_creator = '';
  private m_creatorName = '';
  private m_createTime = 0;
  private m_makeTime = 0;
  private m_configID = 0;
  private m_count = 0;
  private m_status = 0;

  initFromPb(message: Maybe<Messages['MakeRecord']>): void {
    if (!message) return;
    this.m_id = message.id;
    this.m_creator = message.creator;
    this.m_creatorName = message.creatorName;
    this.m_createTime = message.createTime;
    this.m_makeTime = message.makeTime;
    this.m_configID = message.configID;
    this.m_count = message.count;
    this.m_status = message.status;
  }

  getId(): string {
    return this.m_id;
  }
  /** Id of the role that placed the order. */
  getCreator(): string {
    return this.m_creator;
  }
  getCreatorName(): string {
    return this.m_creatorName;
  }
  getCreateTime(): number {
    return this.m_createTime;
  }
  /** Row of MakeRecipe. */
  getConfigID(): number {
    return this.m_configID;
  }
  getCount(): number {
    return this.m_count;
  }
  /** One of `MAKE_RECORD_STATUS_...`. */
  getStatus(): number {
    return this.m_status;
  }
  setStatus(status: number): void {
    this.m_status = status;
  }
  getRemainSeconds(): number {
    return Math.max(0, this.m_createTime + this.m_makeTime - Common.getEstimateServerTime());
  }
}
