import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { DijkstraPathFinder } from 'g/geo/DijkstraPathFinder';
import { Graphics } from 'g/geo/Graphics';
import { PathFindResult } from 'g/geo/PathFindResult';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2DataMgr } from './DataMgr';
import type { GridPoint } from './data/WorldTables';
import { Manager } from './Manager';
import { G2NodeMgr } from './NodeMgr';
import { G2RoleMgr } from './RoleMgr';

/** The world as the role knows it: regions, their nodes, and the ways over those that are unlocked. */
export class G2WorldMgr extends Manager {
  private m_regionNodeMap = new Dictionary<number, number[]>();
  private m_worldRegionMap = new Dictionary<number, number[]>();
  /** Unlocked nodes, joined by the rows of Path. Empty until the first entry. */
  private m_worldGraphics = new Graphics();
  private readonly m_worldPathFinder = new DijkstraPathFinder();

  init(): void {
    const tables = G2DataMgr.inst();
    const [regions, nodes] = [tables.getDic('Region'), tables.getDic('Node')];
    this.m_regionNodeMap = idsByOwner(regions.keys, nodes.values, node => node.Region);
    this.m_worldRegionMap = idsByOwner(tables.getDic('World').keys, regions.values, region => region.WorldId);
  }
  override deinit(): void {
    super.deinit();
    this.m_worldGraphics.clear();
  }

  // Regions and nodes, in the order of their tables. Don't change these lists.

  getNodeIdArrayByRegionId(regionID: number): readonly number[] | null {
    return this.m_regionNodeMap.get(regionID) ?? null;
  }
  getRegionIdArrayByWorldId(worldID: number): readonly number[] | null {
    return this.m_worldRegionMap.get(worldID) ?? null;
  }
  /** Regions with a node that the role knows. */
  getVisibleRegionIdArrayByWorldId(worldID: number): number[] {
    const found = G2NodeMgr.inst().getRoleNodeStatusInfo();
    return (this.getRegionIdArrayByWorldId(worldID) ?? []).filter(regionID => found?.getIsRegionUnlock(regionID));
  }
  /** The role's region; on a journey the one where it began. */
  myRegionPos(): number | null {
    return G2DataMgr.inst().lookupNode(G2RoleMgr.inst().getMyRoleNodeID())?.Region ?? null;
  }

  // Ways

  get worldGraphics(): Graphics {
    return this.m_worldGraphics;
  }
  /** Draws the unlocked nodes anew, at every entry. Their order decides between equal ways. */
  initWorldGraphics(): void {
    this.m_worldGraphics = new Graphics();
    const nodes = G2NodeMgr.inst().getRoleNodeStatusInfo()?.getNodeIdList() ?? [];
    for (const nodeID of nodes) if (isUnlocked(nodeID)) this.m_worldGraphics.addVertext(nodeID);
    this.addPaths();
  }
  /** Adds a node that is unlocked later. Nothing leaves the graph before the next entry. */
  addUnlockedNode(nodeID: number): void {
    this.m_worldGraphics.addVertext(nodeID);
    this.addPaths(nodeID);
  }
  /** Joins unlocked nodes: all of them, or one with its neighbours. */
  private addPaths(nodeID?: number): void {
    for (const { ID, Node1, Node2, EngCost } of G2DataMgr.inst().getDic('Path').values) {
      const counts = nodeID === undefined || nodeID === Node1 || nodeID === Node2;
      if (counts && isUnlocked(Node1) && isUnlocked(Node2)) this.m_worldGraphics.setEdge(ID, Node1, Node2, EngCost);
    }
  }

  /**
   * The cheapest way. `find` is false for a node that can't be reached, as where the role has never been, and for the start
   * itself.
   */
  worldFindPath(startNodeID: number, endNodeID: number): PathFindResult<number> {
    const isKnown = (nodeID: number) => !!this.m_worldGraphics.lookupVertext(nodeID);
    if (!isKnown(startNodeID) || !isKnown(endNodeID)) return new PathFindResult();
    return this.m_worldPathFinder.find(this.m_worldGraphics, startNodeID, endNodeID);
  }
  lookupPathIdWithNodeIds(fromNodeID: number, toNodeID: number): number | null {
    const edge = this.m_worldGraphics.lookupVertext(fromNodeID)?.edges.get(toNodeID);
    return edge ? (edge.getID() as number) : null;
  }
  /** Whether the role may go this way, and the energy that it costs. The same node twice stands for staying there. */
  checkPath(path: Maybe<readonly number[]>): { check: boolean; engCost: number } {
    const rejected = { check: false, engCost: 0 };
    if (!path || path.length < 2) return rejected;
    if (path.length === 2 && path[0] === path[1]) return { check: true, engCost: 0 };
    let engCost = 0;
    for (let i = 1; i < path.length; i++) {
      const pathID = this.lookupPathIdWithNodeIds(path[i - 1], path[i]);
      const row = pathID === null ? null : G2DataMgr.inst().lookupDic('Path', pathID);
      if (!row) return rejected;
      engCost += row.EngCost;
    }
    return { check: true, engCost };
  }

  // The role's place

  /** Places for people and things in the role's node, by position id. */
  getPosTable(): readonly GridPoint[] | null {
    const [roles, tables] = [G2RoleMgr.inst(), G2DataMgr.inst()];
    const node = roles.getMyRolePosType() === Const.POS_TYPE_NODE && tables.lookupNode(roles.getMyRoleNodeID());
    if (!node) return null;
    return tables.lookupNodePosTable(node.NodeGridId > 0 ? node.NodeGridId : (tables.lookupGame('NodeGridId') ?? 0));
  }
  /** Radiation at the role's place; only nodes have any. */
  getRad(): number {
    const addr = G2RoleMgr.inst().getMyRoleInfo()?.getAddr();
    if (!addr) return nothing('WorldMgr.getRad():null addr', 0);
    if (addr.getPosType() !== Const.POS_TYPE_NODE) return 0;
    const node = G2DataMgr.inst().lookupNode(addr.getNodeID());
    return node?.Rad ?? nothing(`WorldMgr.getRad():can't find node config with id:${addr.getNodeID()}`, 0);
  }

  /** "world-region-node" in words. */
  static getWorldRegionNodeStr(nodeID: number): string {
    const tables = G2DataMgr.inst();
    const missing = (what: string, id: number) =>
      nothing(`WorldMgr.getWorldRegionNodeStr():can't find ${what} config with id:${id}`, '');
    const node = tables.lookupNode(nodeID);
    if (!node) return missing('node', nodeID);
    const region = tables.lookupRegion(node.Region);
    if (!region) return missing('region', node.Region);
    const world = tables.lookupDic('World', region.WorldId);
    if (!world) return missing('world', region.WorldId);
    return [world, region, node].map(row => TEXT(row.Name)).join('-');
  }
}

const isUnlocked = (nodeID: number) => G2NodeMgr.inst().getNodeStatus(nodeID) === Const.ROLE_NODE_STATUS_UNLOCKED;

/** Every owner has a list, even an empty one. Rows without an owner are left out. */
function idsByOwner<R extends { ID: number }>(
  owners: readonly number[],
  rows: readonly R[],
  ownerOf: (row: R) => number,
) {
  const lists = new Dictionary<number, number[]>();
  for (const owner of owners) lists.set(owner, []);
  for (const row of rows) lists.get(ownerOf(row))?.push(row.ID);
  return lists;
}

function nothing<T>(reason: string, answer: T): T {
  Log.error(reason);
  return answer;
}
