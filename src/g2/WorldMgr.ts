import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';
import { G2DataMgr } from './DataMgr';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** The world as the role knows it: nodes, and the paths between them. */
export class G2WorldMgr extends Manager {
  init(): void {}

  /** Draws the map of unlocked nodes anew, at every entry. */
  initWorldGraphics(): void {}

  /** Radiation where the role is; only nodes have any. */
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

function nothing<T>(reason: string, answer: T): T {
  Log.error(reason);
  return answer;
}
