import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';

/** The gain of one property by a gene. */
export class InfoGeneProperty {
  configID = 0;
  /** Points, or hundredths of a percent. */
  value = 0;

  initFromObj(message: Maybe<Messages['GeneProperty']>): void {
    if (!message) return Log.error('InfoGeneProperty.initFormObj: null obj');
    this.configID = message.configID;
    this.value = message.value;
  }

  toString(): string {
    return `${G2DataMgr.inst().lookupGenePropertyName(this.configID)}(${this.configID}):${this.value}`;
  }
}
