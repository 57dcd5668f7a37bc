import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoRoleChanges } from './InfoRoleChanges';
import { type RoleCommand, readNumber, scaled } from './RoleCommand';

type Shown = (amount: number) => boolean;
export const ALWAYS: Shown = () => true;
export const GAIN: Shown = amount => amount > 0;
export const LOSS: Shown = amount => amount < 0;

/** The differences between commands that consist of one or two numbers. */
interface Kind<Field extends string> {
  name: string;
  /** The meaning of the parameters, in order. The first one names the command's subject. */
  fields: readonly Field[];
  /** All commands of the kind in a program merge, whatever their subject. */
  single?: true;
  /** The field that counts. Without one, a second command about the same subject changes nothing. */
  amount?: Field;
  /** Of two conditions the greater one holds; everything else adds up. */
  merge?: 'sum' | 'greater';
  /** Levels don't grow with the number of times that a program is applied. */
  fixed?: true;
  require?: Shown;
  reward?: Shown;
  update?: Shown;
  /** Refuses parameters that are no numbers, and logs that under the name of the command's class. */
  strict?: { className: string; missing: string };
}

/** The base of such a command's class. Its fields are numbers with the names that the kind gives. */
export function simpleRoleCommand<Field extends string>(
  kind: Kind<Field>,
): new () => RoleCommand & Record<Field, number> {
  const { name, strict } = kind;
  const fields: readonly string[] = kind.fields;
  const amount: string | undefined = kind.amount;
  const shown: Record<number, Shown | undefined> = {
    [Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE]: kind.require,
    [Const.ROLE_CHANGES_DISPLAY_MODE_REWARD]: kind.reward,
    [Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE]: kind.update,
  };
  const refuse = (reason: string): false => {
    if (strict) Log.error(`${strict.className}.parseParams():${reason}`);
    return false;
  };

  class SimpleRoleCommand implements RoleCommand {
    [field: string]: any;

    constructor() {
      for (const field of fields) this[field] = 0;
    }
    getCommandName(): string {
      return name;
    }
    getMergeKey(): string {
      return kind.single ? name : `${name}.${this[fields[0]]}`;
    }
    mergeCommand(command: SimpleRoleCommand): void {
      if (!amount) return;
      this[amount] =
        kind.merge === 'greater' ? Math.max(this[amount], command[amount]) : this[amount] + command[amount];
    }
    parseParams(params: string[]): boolean {
      if (params.length < fields.length) return refuse(strict?.missing ?? '');
      const values = fields.map((_, i) => readNumber(params[i]));
      const wrong = values.findIndex(Number.isNaN);
      if (strict && wrong >= 0) return refuse(`invalid ${fields[wrong]}:${params[wrong]}`);
      for (const [i, field] of fields.entries()) this[field] = values[i];
      return true;
    }
    multiply(ratio: number): void {
      if (amount && !kind.fixed) this[amount] = scaled(this[amount], ratio);
    }
    toRoleChanges(displayMode: number, roleChanges: InfoRoleChanges): void {
      if (shown[displayMode]?.(amount ? this[amount] : 0)) {
        roleChanges.putChange1(name, ...fields.map(field => this[field]));
      }
    }
    clone(): RoleCommand {
      return Object.assign(new (this.constructor as new () => SimpleRoleCommand)(), this);
    }
  }
  return SimpleRoleCommand as new () => any;
}
