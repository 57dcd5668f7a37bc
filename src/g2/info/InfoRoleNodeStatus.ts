import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The role's knowledge of the world: one of `ROLE_NODE_STATUS_...` for each node, and the regions it has found. */
export class InfoRoleNodeStatus {
  private readonly m_status = new Dictionary<number, number>();
  /** Regions with a node that is not hidden. A region once found stays on the map until the next entry. */
  private readonly m_regionStatus = new Dictionary<number, true>();

  initFromPb(message: Maybe<Messages['RoleNodeStatus']>): void {
    if (!message) return;
    Common.convert2Array2Dictionary(message.nodeIdList, message.nodeStatusList, this.m_status);
    this.updateRegionStatus();
  }

  getNodeStatus(nodeID: number): number {
    return this.m_status.get(nodeID) ?? Const.ROLE_NODE_STATUS_HIDE;
  }
  getIsRegionUnlock(regionID: number): boolean {
    return this.m_regionStatus.get(regionID) ?? false;
  }
  /** The live list of the nodes that the server has told of. */
  getNodeIdList(): readonly number[] {
    return this.m_status.keys;
  }
  setStatus(nodeID: number, status: number): void {
    this.m_status.set(nodeID, status);
    this.updateRegionStatusByNodeStatus(nodeID, status);
  }

  updateRegionStatusByNodeStatus(nodeID: number, status: number): void {
    if (status === Const.ROLE_NODE_STATUS_HIDE) return;
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (node) this.m_regionStatus.set(node.Region, true);
    else Log.error(`InfoRoleNodeStatus:updateRegionStatusByNodeStatus():can't find node config with id:${nodeID}`);
  }
  updateRegionStatus(): void {
    this.m_regionStatus.clear();
    for (const nodeID of this.getNodeIdList()) {
      this.updateRegionStatusByNodeStatus(nodeID, this.getNodeStatus(nodeID));
    }
  }
}
