import { Dictionary } from 'engine';
import { convert2Array2Dictionary } from 'g/common/convert';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import * as Const from 'g2/define/constants';
import { GeneTables } from './GeneTables';
import { levelsByOwner, missing } from './indexes';
import type { Row } from './rows';

export interface GridPoint {
  x: number;
  y: number;
}

/** Regions and nodes with their objects, time, weather and monster tides. */
export abstract class WorldTables extends GeneTables {
  /** Regions with a node to which pets can be sent; null before the tables are processed. */
  regionEnablePetGoout: number[] | null = null;
  private m_nodeGrids: Dictionary<number, GridPoint[]> | null = null;
  private m_monsterTideLvs = new Dictionary<number, Row<'MonsterTideLv'>[]>();

  lookupWorldName(id: number): string {
    return this.nameOf(this.lookupDic('World', id));
  }
  lookupRegion(id: number): Row<'Region'> | null {
    return this.lookupDic('Region', id);
  }
  getNodesInRegion(regionID: number): readonly number[] | null {
    return this.lookupRegion(regionID)?.NodeIds ?? null;
  }
  lookupNode(id: number): Row<'Node'> | null {
    return this.lookupDic('Node', id);
  }
  lookupNodeName(id: number): string {
    return this.nameOf(this.lookupNode(id));
  }
  /** Ids of the NPCs that stand in a node. */
  getNPCSInNode(nodeID: number): Set<number> | null {
    const node = this.lookupNode(nodeID);
    return node ? node.extNPCIDS : missing(`DataMgr.getNPCSInNode():can't find node config with id:${nodeID}`, null);
  }
  /** Picture over a node while a weather lasts; empty for none. */
  getWeatherBg(nodeID: number, weatherID: number): string {
    const node = this.lookupNode(nodeID);
    if (!node) return missing(`DataMgr.getWeatherBg():can't find node config with nodeID:${nodeID}`, '');
    const picture = node.weatherBgTable.get(weatherID);
    return picture ? `ui/${picture}` : '';
  }
  lookupNodeObj(id: number): Row<'NodeObj'> | null {
    return this.lookupDic('NodeObj', id);
  }
  lookupNodeObjTable(id: number): Row<'NodeObjTable'> | null {
    return this.lookupDic('NodeObjTable', id);
  }
  /** Places of a node grid, by position id. */
  lookupNodePosTable(gridID: number): readonly GridPoint[] | null {
    return this.m_nodeGrids?.get(gridID) ?? null;
  }

  lookupNodePetGoout(nodeID: number): Row<'NodePetGoout'> | null {
    return this.lookupDic('NodePetGoout', nodeID);
  }
  isNodeEnablePetGoout(nodeID: number): boolean {
    return this.lookupNodePetGoout(nodeID) !== null;
  }
  /** The table's own list: copy it before you sort it. */
  getPetGooutEnableNodesWithRegionID(regionID: number): readonly number[] | null {
    const region = this.lookupRegion(regionID);
    if (!region)
      return missing(`DataMgr.getPetGooutEnableNodesWithRegionID():can't find region config with id:${regionID}`, null);
    return region.PetGooutNodeArray;
  }

  lookupNodeTBattle(nodeID: number): Row<'NodeTBattle'> | null {
    return this.lookupDic('NodeTBattle', nodeID);
  }
  /** Seconds that a phase of a node's territory battle lasts. */
  getTBattleTimeByStatus(nodeID: number, status: number): number {
    const battle = this.lookupNodeTBattle(nodeID);
    if (!battle)
      return missing(`DataMgr.getTBattleTimeByStatus():can't find node tbattle config with nodeID:${nodeID}`, 0);
    if (status === Const.TBATTLE_STATUS_ENROLL) return battle.TBattleEnrollTime;
    if (status === Const.TBATTLE_STATUS_PREPARE) return battle.TBattlePrepareTime;
    if (status === Const.TBATTLE_STATUS_FIGHTING) return battle.TBattleFightingTime;
    return 0;
  }

  /** Key: the hour of the day. */
  lookupTime(hour: number): Row<'Time'> | null {
    return this.lookupDic('Time', hour);
  }
  lookupWeather(id: number): Row<'Weather'> | null {
    return this.lookupDic('Weather', id);
  }
  monsterTideLv(monsterTideID: number, lv: number): Row<'MonsterTideLv'> | null {
    return this.m_monsterTideLvs.get(monsterTideID)?.[lv - 1] ?? null;
  }

  protected postProcessNodeGrid(): void {
    this.m_nodeGrids = new Dictionary();
    for (const { ID, PosTable = [] } of this.getDic('NodeGrid').values) {
      const points: GridPoint[] = [];
      for (let i = 0; i + 1 < PosTable.length; i += 2) points.push({ x: PosTable[i], y: PosTable[i + 1] });
      this.m_nodeGrids.set(ID, points);
    }
  }

  protected postProcessNode(): void {
    for (const region of this.getDic('Region').values) {
      region.NodeIds = [];
      region.PetGooutNodeArray = null;
      region.Mists = null;
    }
    for (const node of this.getDic('Node').values) {
      this.regionOf(node)?.NodeIds.push(node.ID);
      node.extNPCIDS = this.npcsOf(node);
      node.weatherBgTable = convert2Array2Dictionary(node.WeatherID, node.WeatherBg);
    }
    this.findPetGooutNodes();
    for (const { ID, RegionID } of this.getDic('Mist').values) {
      const region = this.lookupRegion(RegionID);
      if (region) (region.Mists ??= []).push(ID);
      else Log.error(`DataMgr.postProcessNode: can't find regionCfg with id:${RegionID}`);
    }
  }
  private findPetGooutNodes(): void {
    for (const nodeID of this.getDic('NodePetGoout').keys) {
      const node = this.lookupNode(nodeID);
      if (!node) Log.error(`DataMgr.postProcessNode():can't find nodeCfg with id:${nodeID}`);
      const region = node && this.regionOf(node);
      if (region) (region.PetGooutNodeArray ??= []).push(nodeID);
    }
    const regions = this.getDic('Region').values.filter(region => region.PetGooutNodeArray);
    this.regionEnablePetGoout = regions.map(region => region.ID);
  }
  private regionOf(node: Row<'Node'>): Row<'Region'> | null {
    const region = this.lookupRegion(node.Region);
    return region ?? missing(`DataMgr.postProcessNode():can't find regionCfg with id:${node.Region}`, null);
  }
  private npcsOf(node: Row<'Node'>): Set<number> {
    const npcs = new Set<number>();
    for (const id of this.lookupNodeObjTable(node.NodeObjTableID)?.ObjIDs ?? []) {
      const object = this.lookupNodeObj(id);
      if (!object) Log.error(`DataMgr.postProcessNode():can't find node obj config with config id:${id}`);
      else if (object.ObjType === Const.ENTITY_TYPE_NPC) npcs.put(object.ObjId);
    }
    return npcs;
  }

  protected postProcessMonsterTide(): void {
    this.m_monsterTideLvs = levelsByOwner(this.getDic('MonsterTideLv').values, row => row.MonsterTideID);
  }
}
