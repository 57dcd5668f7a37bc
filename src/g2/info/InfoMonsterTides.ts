/*
 * Keeps the monster tides in two dictionaries that have to change together: one from tide ID to
 * tide, the other from node to tide ID. Additions go through installMonsterTide and removals
 * through uninstallMonsterTide, while a lookup by node first finds the ID and then the tide. A
 * tide must keep its node for as long as it is installed, because uninstallMonsterTide reads the
 * node from the tide to find the entry.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoMonsterTide } from './InfoMonsterTide';

/** All monster tides of the world, one at a node. */
export class InfoMonsterTides {
  private m_monsterTides = new Dictionary<string, InfoMonsterTide>();
  private m_idsByNode = new Dictionary<number, string>();

  initFromPb(message: Maybe<Messages['MonsterTides']>): void {
    // Both are renewed before the check, so a missing message leaves no tides instead of the old
    // ones.
    this.m_monsterTides = new Dictionary();
    this.m_idsByNode = new Dictionary();
    if (!message) return Log.error('InfoMonsterTides.initFromPb():null _pb');
    for (const tidePb of message.list) {
      const tide = new InfoMonsterTide();
      tide.initFromPb(tidePb);
      this.installMonsterTide(tide);
    }
  }

  lookupMonsterTideByID(monsterTideID: string): InfoMonsterTide | null {
    return this.m_monsterTides.get(monsterTideID) ?? null;
  }
  lookupMonsterTideByNodeID(nodeID: number): InfoMonsterTide | null {
    const id = this.m_idsByNode.get(nodeID);
    return id === undefined ? null : this.lookupMonsterTideByID(id);
  }

  addMonsterTideInfo(tide: InfoMonsterTide): void {
    this.installMonsterTide(tide);
  }
  /** Null when it isn't there. */
  removeMonsterTideInfo(monsterTideID: string): InfoMonsterTide | null {
    const tide = this.lookupMonsterTideByID(monsterTideID);
    if (tide) this.uninstallMonsterTide(tide);
    else Log.error(`InfoMonsterTides.removeMonsterTideInfo():can't find monster tide info with id:${monsterTideID}`);
    return tide;
  }

  installMonsterTide(tide: InfoMonsterTide): void {
    this.m_monsterTides.set(tide.getID(), tide);
    this.m_idsByNode.set(tide.getNodeID(), tide.getID());
  }
  /** The next tide may have been announced for the node before this one was gone: then the node is that one's. */
  uninstallMonsterTide(tide: InfoMonsterTide): void {
    // If tide a and then tide b are installed for node 5, the entry of node 5 is b: removing a
    // leaves it alone, removing b clears it.
    if (this.m_idsByNode.get(tide.getNodeID()) === tide.getID()) this.m_idsByNode.remove(tide.getNodeID());
    this.m_monsterTides.remove(tide.getID());
  }
}
