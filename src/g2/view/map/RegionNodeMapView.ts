import { Tween } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { RegionNodeMapViewUI } from 'ui/map/RegionNodeMapViewUI';

const BLINK_MS = 1000;

/** A region on the map of its world. The role's own one glows. */
export class RegionNodeMapView extends RegionNodeMapViewUI {
  private m_regionId: number | null = null;

  constructor() {
    super();
    this.on('undisplay', this, this.stopEffect);
  }

  setUserData(regionId: number): void {
    this.m_regionId = regionId;
    this.refreshView();
  }
  getUserData(): number | null {
    return this.m_regionId;
  }

  refreshView(): void {
    const region = this.m_regionId === null ? null : G2DataMgr.inst().lookupRegion(this.m_regionId);
    if (!region)
      return Log.error(`RegionNodeMapView.refreshView():can't find region config with id:${this.m_regionId}`);
    this.m_iconImg.skin = region.WorldIcon;
    this.pos(region.X, region.Y);
    this.m_nameLabel.text = TEXT(region.Name);
    this.m_effect.visible = G2WorldMgr.inst().myRegionPos() === region.ID;
    this.stopEffect();
    if (this.m_effect.visible) this.playEffect();
  }

  playEffect(): void {
    this.blink1();
  }
  stopEffect(): void {
    Tween.clear(this.m_effect);
  }
  private blink1(): void {
    Tween.to(this.m_effect, { alpha: 0 }, BLINK_MS, null, () => this.blink2());
  }
  private blink2(): void {
    Tween.to(this.m_effect, { alpha: 1 }, BLINK_MS, null, () => this.blink1());
  }
}
