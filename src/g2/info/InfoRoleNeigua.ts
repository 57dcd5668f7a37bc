import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

type Saved = Messages['Neigua'];

/** Settings of auto-play. Dialogs change a copy and write it back with `assign`. */
export class InfoRoleNeigua implements Saved {
  autoExplore = false;
  nightStopExplore = false;
  autoRecoverEng = false;
  engThreshold = 0;
  autoRecoverHug = false;
  hugThreshold = 0;
  stopWhileBagFull = false;
  autoDropWhiteEquips = false;
  autoDropGreenEquips = false;
  autoApplyTeamReq = false;
  movebackInBattle = false;
  battleWaitTime = 0;
  autoRequestAss = false;
  autoHeal = false;
  autoHealThreshold = 0;

  /** These two are not saved: the node, and which of its options are chosen there. */
  nodeID = 0;
  readonly nodeOptions = new Set<number>();

  initFromObj(message: Maybe<Saved>): void {
    if (!message) return Log.error('InfoRoleNeigua.initFromObj():null _obj.');
    Object.assign(this, message);
  }
  /** The settings in the form that the server keeps. */
  toOBJ(): Saved {
    const { nodeID, nodeOptions, ...saved } = this;
    return saved;
  }

  assign(other: Maybe<InfoRoleNeigua>): void {
    if (!other) return;
    Object.assign(this, other.toOBJ());
    this.nodeID = other.nodeID;
    const options = [...other.nodeOptions.array()];
    this.nodeOptions.clear();
    this.nodeOptions.mergeArray(options);
  }
  isEqual(other: Maybe<InfoRoleNeigua>): boolean {
    const mine = this.toOBJ();
    return !!other && (Object.keys(mine) as (keyof Saved)[]).every(name => mine[name] === other[name]);
  }
}
