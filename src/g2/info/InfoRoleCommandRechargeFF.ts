/*
 * Reads the purchase command in a short form, product and count, or a long form that adds the
 * wallet and month card values. Commands for the same product share a merge key, and merging or
 * multiplying changes the count alone. The result is shown as a reward and in no other mode.
 */
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoRoleChanges } from './InfoRoleChanges';
import { type RoleCommand, readNumber, scaled } from './RoleCommand';

/** Grants a product that was bought. Its content stands in its table row, or in the command itself. */
export class InfoRoleCommandRechargeFF implements RoleCommand {
  rechargeCfgID = 0;
  count = 0;
  /** True when the command itself tells the product's content. */
  includeData = false;
  walletID = 0;
  walletVal = 0;
  monthCardDays = 0;

  getCommandName(): string {
    return Const.ROLE_CMD_RECHARGE_FF;
  }
  getMergeKey(): string {
    return `${Const.ROLE_CMD_RECHARGE_FF}.${this.rechargeCfgID}`;
  }
  mergeCommand(command: InfoRoleCommandRechargeFF): void {
    // The content fields stay those of the first command.
    this.count += command.count;
  }
  parseParams(params: string[]): boolean {
    const refuse = (reason: string): false => {
      Log.error(`InfoRoleCommandRechargeFF.parseParams():${reason}`);
      return false;
    };
    if (params.length < 2) return refuse('invalid params length');
    const names = ['rechargeCfgID', 'count', 'walletID', 'walletVal', 'monthCardDays'] as const;
    // Five parameters exactly make the long form; two, three or four are read as the short one,
    // with the rest ignored.
    const includeData = params.length === names.length;
    const read = includeData ? names : names.slice(0, 2);
    const values = read.map((_, i) => readNumber(params[i]));
    const wrong = values.findIndex(Number.isNaN);
    if (wrong >= 0) return refuse(`invalid ${read[wrong]}:${params[wrong]}`);
    // Fields are written after every value has passed, so a refusal leaves the command unchanged.
    // The short form does not touch the wallet and month card fields; includeData tells whether
    // they apply.
    this.includeData = includeData;
    for (const [i, name] of read.entries()) this[name] = values[i];
    return true;
  }
  multiply(ratio: number): void {
    this.count = scaled(this.count, ratio);
  }
  toRoleChanges(displayMode: number, roleChanges: InfoRoleChanges): void {
    if (displayMode !== Const.ROLE_CHANGES_DISPLAY_MODE_REWARD) return;
    const { rechargeCfgID, count, includeData, walletID, walletVal, monthCardDays } = this;
    // The order matters: InfoRoleChange builds the merge key from parameter 0 and adds up
    // parameter 1, so the product must come first and the count second.
    roleChanges.putChange1(
      Const.ROLE_CMD_RECHARGE_FF,
      rechargeCfgID,
      count,
      includeData,
      walletID,
      walletVal,
      monthCardDays,
    );
  }
  clone(): RoleCommand {
    return Object.assign(new InfoRoleCommandRechargeFF(), this);
  }
}
