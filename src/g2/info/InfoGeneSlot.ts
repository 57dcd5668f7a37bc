import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import type { Messages } from 'g2/define/messages.gen';
import { InfoGeneProperty } from './InfoGeneProperty';

/** One gene of the role. */
export class InfoGeneSlot {
  configID = 0;
  active = false;
  lv = 0;
  /** In the server's order: a property is locked by its place. */
  properties: InfoGeneProperty[] = [];
  /** The result of the last mutation, until the player keeps it. */
  unsaveProperties: InfoGeneProperty[] = [];

  static convertProperties(messages: readonly Messages['GeneProperty'][]): InfoGeneProperty[] {
    return messages.map(message => {
      const property = new InfoGeneProperty();
      property.initFromObj(message);
      return property;
    });
  }

  initFormObj(message: Maybe<Messages['GeneSlot']>): void {
    if (!message) return Log.error('InfoGeneSlot.initFormObj: null obj');
    this.configID = message.configID;
    this.active = message.active;
    this.lv = message.lv;
    this.unsaveProperties = InfoGeneSlot.convertProperties(message.unsaveProperties);
    this.properties = InfoGeneSlot.convertProperties(message.properties);
  }

  toString(): string {
    const name = G2DataMgr.inst().lookupGeneSlotName(this.configID);
    return [
      `${name}(${this.configID}) active:${this.active} lv:${this.lv}`,
      'unsaveProperties:',
      ...this.unsaveProperties,
      'properties:',
      ...this.properties,
    ].join('\n');
  }
}
