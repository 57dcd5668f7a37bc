import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoRoleChanges } from './InfoRoleChanges';
import { type RoleCommand, readNumber, scaled } from './RoleCommand';

type Shown = (amount: number) => boolean;
export const ALWAYS: Shown = () => true;
export const GAIN: Shown = amount => amount > 0;
export const LOSS: Shown = amount => amount < 0;

/** What tells the commands apart that are nothing but one to two numbers. */
interface Kind<Field extends string> {
  name: string;
  /** What the parameters mean, in order. The first says what the command is about. */
  fields: readonly Field[];
  /** All commands of the kind in a program are one, whatever they are about. */
  single?: true;
  /** The field that counts. Without one, a second command about the same changes nothing. */
  amount?: Field;
  /** Of two demands the greater one holds; all else adds up. */
  merge?: 'sum' | 'greater';
  /** Levels don't grow with the number of times. */
  fixed?: true;
  require?: Shown;
  reward?: Shown;
  update?: Shown;
  /** Refuses what is no number, and logs it under the name of its class. */
  strict?: { className: string; missing: string };
}

/** The base of such a command's class. Its fields are numbers, called as in the kind. */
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
