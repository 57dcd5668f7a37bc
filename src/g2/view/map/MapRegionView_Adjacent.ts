import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { MapRegionView_AdjacentUI } from 'ui/map/MapRegionView_AdjacentUI';

/** Stands where a way leaves the map, and leads to the map beyond. */
export class MapRegionView_Adjacent extends MapRegionView_AdjacentUI {
  private m_userData = 0;

  setUserData(regionID: number): void {
    this.m_userData = regionID;
    this.m_name.text = TEXT(G2DataMgr.inst().lookupRegion(regionID)?.Name ?? '');
  }
  getUserData(): number {
    return this.m_userData;
  }
}
