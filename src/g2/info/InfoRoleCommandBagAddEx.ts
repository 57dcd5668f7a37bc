/*
 * Turns the text parameters of a command into an InfoItem and offers that item as a reward to
 * show. The parameters are the item's id, config id, count, durability and rank, then pairs of
 * property and value; the second class puts one more number before the pairs. Both share
 * parseItem, which is told where the pairs begin.
 */
import { Common } from 'g/common/Common';
import { Const } from 'g2/define/Const';
import { InfoItem } from './InfoItem';
import { InfoRoleChange } from './InfoRoleChange';
import type { InfoRoleChanges } from './InfoRoleChanges';
import { type RoleCommand, readNumber, scaled } from './RoleCommand';

/** One particular item with its own properties. */
export class InfoRoleCommandBagAddEx implements RoleCommand {
  itemInfo = new InfoItem();

  getCommandName(): string {
    return Const.ROLE_CMD_BAG_ADD_EX;
  }
  /** An item is given once, even if several commands name it. */
  getMergeKey(): string {
    return this.itemInfo.getID();
  }
  /**
   * Equal keys mean the same item id, so there is nothing to add up.
   */
  mergeCommand(): void {}
  parseParams(params: string[]): boolean {
    return this.parseItem(params, 5);
  }
  multiply(ratio: number): void {
    this.itemInfo.count = scaled(this.itemInfo.count, ratio);
  }
  toRoleChanges(displayMode: number, roleChanges: InfoRoleChanges): void {
    if (displayMode !== Const.ROLE_CHANGES_DISPLAY_MODE_REWARD) return;
    const change = InfoRoleChange.valueOf(this.getCommandName());
    // The change has no parameters and carries the live item, not a copy, so a later multiply
    // shows in it too.
    change.objParam = this.itemInfo;
    roleChanges.putChange(change);
  }
  clone(): RoleCommand {
    // Going through the constructor keeps the subclass, and with it the command name. The
    // properties get a dictionary of their own, because Object.assign alone would share it between
    // both items.
    const copy = new (this.constructor as new () => InfoRoleCommandBagAddEx)();
    Object.assign(copy.itemInfo, this.itemInfo, { properties: Common.cloneDic(this.itemInfo.properties) });
    return copy;
  }

  /** Reads the parameters before the pairs of properties: so many. */
  protected parseItem(params: string[], count: number): boolean {
    if (params.length < count) return false;
    const [configID, itemCount, durability, rank] = params.slice(1, 5).map(readNumber);
    this.itemInfo.setId(params[0]);
    this.itemInfo.setConfigId(configID);
    this.itemInfo.count = itemCount;
    this.itemInfo.setDurability(durability);
    this.itemInfo.rank = rank;
    const pairs = params.slice(count).map(readNumber);
    // A last value without a partner is dropped: of five values the first four are used.
    this.itemInfo.setPropertyArray(pairs.slice(0, pairs.length - (pairs.length % 2)));
    return true;
  }
}

/** The same command, with the progress of the item's modification. */
export class InfoRoleCommandBagAddEx1 extends InfoRoleCommandBagAddEx {
  override getCommandName(): string {
    return Const.ROLE_CMD_BAG_ADD_EX_1;
  }
  override parseParams(params: string[]): boolean {
    // The pairs begin at index 6 here; with 5 the modification progress would be read as a
    // property id.
    if (!this.parseItem(params, 6)) return false;
    this.itemInfo.modifyP = readNumber(params[5]);
    return true;
  }
}
