import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** A number above 0 is shown inside the dot. */
export interface RedSpotStatus {
  show: boolean;
  num: number;
}
interface RedSpotInfo {
  /** Null for a dot that was only read. */
  handler: (() => RedSpotStatus) | null;
  forceHide: boolean;
}

/**
 * Red dots: something new waits behind a button. An area that changes a dot's answer calls `update`. When the player
 * has seen news with a time, the area calls `setRead`; for a lasting state it calls `forceHide`, which holds until the
 * next `update`.
 */
export class G2RedSpotMgr extends Manager {
  private readonly m_redSpots = new Dictionary<string, RedSpotInfo>();

  init(): void {}
  override deinit(): void {
    super.deinit();
    this.m_redSpots.clear();
  }

  initRedSpot(id: string, handler: () => RedSpotStatus): void {
    if (id == null) return Log.error('RedSpotMgr.initRedSpot():null _id');
    if (!handler) return Log.error('RedSpotMgr.initRedSpot():null _handler');
    this.m_redSpots.set(id, { handler, forceHide: false });
  }
  getStatus(id: string): RedSpotStatus {
    const info = this.m_redSpots.get(id);
    return info?.handler && !info.forceHide ? info.handler() : { show: false, num: 0 };
  }

  update(id: string): void {
    const info = this.m_redSpots.get(id);
    if (info) info.forceHide = false;
    this.tellStatus(id);
  }
  forceHide(id: string): void {
    const info = this.m_redSpots.get(id);
    if (!info) return Log.error(`RedSpotMgr.forceHide():can't find redSpotInfo with id:${id}`);
    if (info.forceHide) return;
    info.forceHide = true;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_RED_SPOT_FORCE_HIDE, [id]);
  }
  /** The newest of the news may be stamped a little ahead of the clock that is estimated here. */
  setRead(id: string, newest = 0): void {
    if (!this.m_redSpots.get(id)) this.m_redSpots.set(id, { handler: null, forceHide: false });
    this.setLatestReadTime(id, Math.max(newest, Common.getEstimateServerTime()));
    this.tellStatus(id);
  }
  clearRedSpot(id: string): void {
    if (this.m_redSpots.remove(id)) this.tellStatus(id);
  }
  private tellStatus(id: string): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_RED_SPOT_STATUS_UPDATE, [id]);
  }

  // Times of the role's latest looks, in seconds of the server's clock. Kept on the device.

  /** 0: never. */
  getLatestReadTime(id: string): number {
    return this.loadLocalStorage()?.[id] ?? 0;
  }
  setLatestReadTime(id: string, time: number): void {
    this.saveLocalStorage({ ...this.loadLocalStorage(), [id]: time });
  }
  loadLocalStorage(): Record<string, number> | null {
    const roleID = G2RoleMgr.inst().getMyID();
    return (roleID && LocalStorageMgr.inst().getModel()?.getRedSpots(roleID)) || null;
  }
  saveLocalStorage(times: Record<string, number>): void {
    const roleID = G2RoleMgr.inst().getMyID();
    if (!roleID) return;
    LocalStorageMgr.inst().getModel()?.setRedSpots(roleID, times);
    LocalStorageMgr.inst().save();
  }
}
