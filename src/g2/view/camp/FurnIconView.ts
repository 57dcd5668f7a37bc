import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { FurnIconViewUI } from 'ui/camp/FurnIconViewUI';

/** A kind of furniture at one of its levels. */
export class FurnIconView extends FurnIconViewUI {
  static readonly WIDTH = 200;
  static readonly HEIGHT = 200;

  private m_userData: readonly number[] | null = null;

  /** [kind, level] */
  setUserData(kindAndLevel: readonly number[]): void {
    this.m_userData = kindAndLevel;
    this.refreshView();
  }
  getUserData(): readonly number[] | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('FurnIconView:null user data');
    if (this.m_userData.length < 2) return Log.error('FurnIconView:user data length < 2');
    const [kind, lv] = this.m_userData;
    const row = G2DataMgr.inst().campFurnLv(kind, lv);
    if (!row) return Log.error(`FurnIconView:can't find camp furn lv config with id:${kind} lv:${lv}`);
    this.m_icon.skin = row.Pic;
    this.m_icon.scaleX = this.m_icon.scaleY = row.ListScale;
  }
}
