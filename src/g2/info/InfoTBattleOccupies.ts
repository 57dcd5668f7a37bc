/*
 * Keeps one record per node of the league that holds it. A message replaces the whole table and
 * set changes a single node; both take the same way, so a key agrees with its record's nodeID.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoTBattleOccupy } from './InfoTBattleOccupy';

/** The holders of all places. */
export class InfoTBattleOccupies {
  readonly occupies = new Dictionary<number, InfoTBattleOccupy>();

  initFromObj(message: Maybe<Messages['TBattleOccupies']>): void {
    if (!message) return Log.error('InfoTBattleOccupies.initFromObj():null _obj');
    this.occupies.clear();
    for (const { nodeID, leagueName } of message.occupies) this.set(nodeID, leagueName);
  }
  get(nodeID: number): InfoTBattleOccupy | null {
    return this.occupies.get(nodeID) ?? null;
  }
  set(nodeID: number, leagueName: string): void {
    // Makes a new record instead of changing the old one, so a record fetched earlier keeps its
    // former name.
    this.occupies.set(nodeID, Object.assign(new InfoTBattleOccupy(), { nodeID, leagueName }));
  }
}
