/*
 * Holds the camps found at one node, one record for each camp ID, and replaces them all whenever a
 * new message is read.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoNearbyCampRecord } from './InfoNearbyCampRecord';

/** All camps at one node. */
export class InfoNearbyCamp {
  private m_nodeID = 0;
  private readonly m_records = new Dictionary<string, InfoNearbyCampRecord>();

  initFromPb(message: Maybe<Messages['NearbyCamps']>): void {
    if (!message) return Log.error('InfoNearbyCamp.initFromPb():null _pb.');
    this.m_nodeID = message.nodeID;
    this.m_records.clear();
    for (const each of message.records) {
      const record = new InfoNearbyCampRecord();
      record.initFromPb(each);
      // A later record with the same camp ID replaces the earlier one. Records without camp info
      // share a single key, so just the last of them stays.
      this.m_records.set(record.getCampInfo()?.getCampID() ?? '', record);
    }
  }

  getNodeID(): number {
    return this.m_nodeID;
  }
  getRecords(): readonly InfoNearbyCampRecord[] {
    return this.m_records.values;
  }
}
