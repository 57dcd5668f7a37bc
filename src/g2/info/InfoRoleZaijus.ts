/*
 * Keeps the unlocked vehicles by configID, together with the id of the selected one. Being in the
 * dictionary is what makes a vehicle unlocked, so there is no separate flag to keep in step. A
 * message rebuilds the whole set, and later calls add a vehicle or change its value.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoZaiju } from './InfoZaiju';

/** The role's vehicles. */
export class InfoRoleZaijus {
  readonly unlocks = new Dictionary<number, InfoZaiju>();
  /** The vehicle in use; 0 for none. */
  selected = 0;

  initFromOBJ(message: Maybe<Messages['RoleZaijus']>): void {
    if (!message) return Log.error('InfoRoleZaijus.initFromOBJ():null _obj');
    this.unlocks.clear();
    for (const unlock of message.unlocks) {
      const zaiju = new InfoZaiju();
      // The record is filled before it is stored, because setUnlock takes the key from it.
      zaiju.initWithOBJ(unlock);
      this.setUnlock(zaiju);
    }
    this.selected = message.selected;
  }

  setUnlock(zaiju: Maybe<InfoZaiju>): void {
    if (!zaiju) return Log.error('InfoRoleZaijus.setUnlock():null _zaijuInfo.');
    this.unlocks.set(zaiju.configID, zaiju);
  }
  getZaiju(id: number): InfoZaiju | null {
    return this.unlocks.get(id) ?? null;
  }
  isZaijuUnlock(id: number): boolean {
    return !!this.getZaiju(id);
  }
  setValue(id: number, value: number): void {
    const zaiju = this.getZaiju(id);
    // Only an unlocked vehicle can take a value; for others an error is logged and no entry is
    // made.
    if (zaiju) zaiju.value = value;
    else Log.error(`InfoRoleZaijus.setValue():can't find zaiju info with configID:${id}`);
  }
}
