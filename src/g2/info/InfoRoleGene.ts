/*
 * Fills a table of gene slots from the server's message, keyed by the `configID` that each slot
 * has read from its own part. A null message is only logged, so the slots from before stay.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoGeneSlot } from './InfoGeneSlot';

/** The role's genes. One without an entry is not active. */
export class InfoRoleGene {
  readonly slots = new Dictionary<number, InfoGeneSlot>();

  initFormObj(message: Maybe<Messages['RoleGene']>): void {
    if (!message) return Log.error('InfoRoleGene.initFormObj: null obj');
    this.slots.clear();
    for (const slotMessage of message.slots) {
      const slot = new InfoGeneSlot();
      slot.initFormObj(slotMessage);
      // Must follow `slot.initFormObj`, which fills the slot that the key is read from.
      this.slots.set(slot.configID, slot);
    }
  }

  toString(): string {
    return this.slots.values.join('\n');
  }
}
