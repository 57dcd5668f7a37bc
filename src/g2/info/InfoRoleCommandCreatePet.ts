/*
 * Reads a command that creates a pet and passes its values on as a change to show. Parsing works
 * on local values first and writes the fields at the very end, so a refused command keeps what it
 * had. Merging and multiplying do nothing, so a ratio leaves the pet as it is.
 */
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoRoleChanges } from './InfoRoleChanges';
import { type RoleCommand, readNumber } from './RoleCommand';

/** A new pet. Two of them never merge, however alike they are. */
export class InfoRoleCommandCreatePet implements RoleCommand {
  petID = 0;
  lv = 0;
  quality = 0;
  /** Values by growth id; null when the server is still to draw them. */
  growth: number[] | null = null;

  getCommandName(): string {
    return Const.ROLE_CMD_CREATE_PET;
  }
  getMergeKey(): string {
    return '';
  }
  mergeCommand(): void {}
  parseParams(params: string[]): boolean {
    const refuse = (reason: string): false => {
      Log.error(`InfoRoleCommandCreatePet.parseParams():${reason}`);
      return false;
    };
    if (params.length < 3) return refuse('invalid paramSize.');
    // Growth values count just when all of them are there: exactly PET_GROWTH_COUNT after the
    // first three. With any other length growth becomes null.
    const hasGrowth = params.length === 3 + Const.PET_GROWTH_COUNT;
    const values = params.map(readNumber);
    const fields = ['petID', 'lv', 'quality'] as const;
    for (const [i, field] of fields.entries()) {
      if (Number.isNaN(values[i])) return refuse(`invalid ${field}:${params[i]}`);
    }
    const growth = hasGrowth ? values.slice(3) : null;
    const wrong = growth?.findIndex(Number.isNaN) ?? -1;
    // The index counts within growth, so its parameter stands three further on: growth 1 is
    // params[4].
    if (wrong >= 0) return refuse(`invalid growth:${wrong} ${params[3 + wrong]}`);
    for (const [i, field] of fields.entries()) this[field] = values[i];
    this.growth = growth;
    return true;
  }
  multiply(): void {}
  toRoleChanges(displayMode: number, roleChanges: InfoRoleChanges): void {
    // A pet is a gain, so it is left out of the requirements; the other modes get it.
    if (displayMode === Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE) return;
    roleChanges.putChange1(Const.ROLE_CMD_CREATE_PET, this.petID, this.lv, this.quality, this.growth);
  }
  clone(): RoleCommand {
    // The copy is shallow and shares the growth array. Parsing assigns a new array and so does not
    // touch the other command's.
    return Object.assign(new InfoRoleCommandCreatePet(), this);
  }
}
