import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoCISSFurn } from './InfoCISSFurn';

/** The content of all furniture in one room. */
export class InfoCISSCampNode {
  id = '';
  /** A language id, or the name that a player has given. */
  name = '';
  readonly furns = new Dictionary<string, InfoCISSFurn>();

  initFromOBJ(message: Maybe<Messages['CissNode']>): void {
    if (!message) return Log.error('InfoCISSCampNode.initFromOBJ():null _obj.');
    this.id = message.id;
    this.name = message.name;
    this.furns.clear();
    for (const each of message.furns) {
      const furn = new InfoCISSFurn();
      furn.initFromOBJ(each);
      this.furns.set(furn.id, furn);
    }
  }

  /** For logs. */
  toString(indent = ''): string {
    const furns = this.furns.values.map(furn => furn.toString(`${indent}    `));
    return `${indent}${this.name}(${this.id})\n${indent}家具记录(${furns.length})\n${furns.join('')}`;
  }
}
