import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoTBattleBrief } from './InfoTBattleBrief';

/** All battles for places that are under way, by place. */
export class InfoTBattleBriefs {
  /** Null until the server has sent them: that is not the same as none. */
  tbattles: Dictionary<number, InfoTBattleBrief> | null = null;

  initFromObj(message: Messages['TBattles']): void {
    this.tbattles = new Dictionary();
    for (const battle of message.tbattles) {
      const brief = new InfoTBattleBrief();
      brief.initFromObj(battle);
      this.add(brief);
    }
  }
  add(brief: Maybe<InfoTBattleBrief>): void {
    if (!brief) return Log.error('InfoTBattleBriefs.add():nil _tbattleInfo.');
    this.tbattles?.set(brief.nodeID, brief);
  }
  lookup(nodeID: number): InfoTBattleBrief | null {
    if (!this.tbattles) Log.error('InfoTBattleBriefs.lookup():null tbattles');
    return this.tbattles?.get(nodeID) ?? null;
  }
  remove(nodeID: number): void {
    if (!this.tbattles) return Log.error('InfoTBattleBriefs.remove():null this.tbattles');
    this.tbattles.remove(nodeID);
  }
}
