/*
 * Keeps what the server last told of a plant and works out how long it still has to grow. Apart
 * from that remaining time, the getters return stored values. The status is stored too and isn't
 * derived from the time, so it changes only through a new message or `setStatus`.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import type { Messages } from 'g2/define/messages.gen';

/** The plant in one slot of a planter. */
export class InfoPlant {
  private m_configID = 0;
  private m_plantTime = 0;
  private m_growTime = 0;
  private m_fertilizeCount = 0;
  private m_status = 0;
  private m_ownerID = '';
  ownerName = '';

  initFromPb(message: Maybe<Messages['Plant']>): void {
    if (!message) return Log.error('InfoPlant.initFormPb():null _pb.');
    this.m_configID = message.configId;
    this.m_plantTime = message.plantTime;
    this.m_growTime = message.growTime;
    this.m_fertilizeCount = message.fertilizeCount;
    this.m_status = message.status;
    this.m_ownerID = message.ownerId;
    this.ownerName = message.ownerName;
  }

  /** Row of Plant. */
  getConfigID(): number {
    return this.m_configID;
  }
  getPlantTime(): number {
    return this.m_plantTime;
  }
  getGrowTime(): number {
    return this.m_growTime;
  }
  getFertilizeCount(): number {
    return this.m_fertilizeCount;
  }
  /** One of `PLANT_STATUS_...`. */
  getStatus(): number {
    return this.m_status;
  }
  setStatus(status: number): void {
    this.m_status = status;
  }
  /** Id of the role that planted it, and may harvest it. */
  getOwnerID(): string {
    return this.m_ownerID;
  }
  /**
   * Planted at 1000 with 600 to grow, it has 100 left at 1500 and 0 from 1600 on, never a negative
   * number. All three times must be in the same unit.
   */
  getRemainTime(): number {
    return Math.max(0, this.m_plantTime + this.m_growTime - Common.getEstimateServerTime());
  }
}
