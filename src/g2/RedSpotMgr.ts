import { Manager } from 'g2/Manager';

/** Red dots: something new waits behind a button. */
export class G2RedSpotMgr extends Manager {
  initRedSpot(_id: string, _status: () => { show: boolean; num: number }): void {}
  update(_id: string): void {}
  getLatestReadTime(_id: string): number {
    return 0;
  }
}
