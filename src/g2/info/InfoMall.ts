import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoMallItem } from './InfoMallItem';

/** All offers of the mall. */
export class InfoMall {
  sum = 0;
  items = new Dictionary<string, InfoMallItem>();

  initFromObj(message: Maybe<Messages['Mall']>): void {
    this.items = new Dictionary();
    if (!message) return Log.error('InfoMall.initFromObj():null _obj.');
    this.sum = message.sum;
    for (const each of message.items) {
      const item = new InfoMallItem();
      item.initFromObj(each);
      this.items.set(item.id, item);
    }
  }

  getSum(): number {
    return this.sum;
  }
  /** The caller may sort it. */
  getItemList(): InfoMallItem[] {
    return this.items.values.slice();
  }
  toString(): string {
    return [`sum:${this.sum}`, ...this.items.values].map(line => `${line}\n`).join('');
  }
}
