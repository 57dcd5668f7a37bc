import { type Point, Sprite } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { borderPoint, directionTo } from './borders';

/** A way on the map of a region. One that leads into another region ends at the map's border. */
export class PathMapView extends Sprite {
  private m_userData: [pathID: number, regionID: number] | null = null;
  private m_fromPixelPoint: Point = { x: 0, y: 0 };
  private m_toPixelPoint: Point = { x: 0, y: 0 };
  private m_orientation: Point = { x: 0, y: 0 };
  private m_adjacentToOtherRegion = false;
  private m_adjacentRegionID = 0;
  private m_adjacentNodeID = 0;

  constructor() {
    super();
    this.alpha = 0.7;
  }

  setUserData(data: [pathID: number, regionID: number]): void {
    this.m_userData = data;
    this.caculate();
    this.refreshGraphics();
  }
  getUserData(): [pathID: number, regionID: number] | null {
    return this.m_userData;
  }

  isAdjacentToOtherRegion(): boolean {
    return this.m_adjacentToOtherRegion;
  }
  getAdjacentRegionID(): number {
    return this.m_adjacentRegionID;
  }
  getAdjacentNodeID(): number {
    return this.m_adjacentNodeID;
  }
  /** A point this far beyond the end of the line, or before it for a negative length. */
  getAdjacentPixelPoint(len: number): Point {
    const { m_toPixelPoint: end, m_orientation: orientation } = this;
    return { x: end.x + len * orientation.x, y: end.y + len * orientation.y };
  }

  private caculate(): void {
    const [pathID, regionID] = this.m_userData ?? [];
    if (pathID === undefined || regionID === undefined) return;
    const tables = G2DataMgr.inst();
    const path = tables.lookupDic('Path', pathID);
    let from = path && tables.lookupNode(path.Node1);
    let to = path && tables.lookupNode(path.Node2);
    if (!from || !to) return Log.error(`PathMapView.caculate():can't find the nodes of path:${pathID}`);
    const leaves = from.Region !== to.Region;
    if (leaves && to.Region === regionID) [from, to] = [to, from];
    const own = tables.lookupRegion(from.Region);
    const other = tables.lookupRegion(to.Region);
    if (!own || !other) return Log.error(`PathMapView.caculate():can't find the regions of path:${pathID}`);

    this.m_fromPixelPoint = { x: from.X, y: from.Y };
    this.m_toPixelPoint = leaves ? borderPoint(from, own, other) : { x: to.X, y: to.Y };
    this.m_orientation = directionTo(this.m_fromPixelPoint, this.m_toPixelPoint);
    this.m_adjacentToOtherRegion = leaves;
    this.m_adjacentRegionID = leaves ? to.Region : 0;
    this.m_adjacentNodeID = leaves ? to.ID : 0;
  }
  private refreshGraphics(): void {
    const { m_fromPixelPoint: from, m_toPixelPoint: to } = this;
    this.graphics.clear();
    Common.drawDotLine(this.graphics, from.x, from.y, to.x, to.y, '#555555', 5, 50, 20);
  }
}
