/*
 * Sums item counts by config id, so that costs and gains of the same item cancel out in one entry.
 * Parsing, merging and cloning all add through pushItem, and toRoleChanges then picks the entries
 * that suit the display mode. One fixed merge key serves every instance, whatever items it has.
 */
import { Dictionary } from 'engine';
import { Const } from 'g2/define/Const';
import type { InfoRoleChanges } from './InfoRoleChanges';
import { type RoleCommand, readNumber, scaled } from './RoleCommand';

/** All items that a program takes and gives. A program has at most one. */
export class InfoRoleCommandBagUpdate implements RoleCommand {
  static readonly MERGE_KEY = Const.ROLE_CMD_BAG_UPDATE;

  /** Item config id -> count; negative counts are costs. */
  m_items = new Dictionary<number, number>();

  getCommandName(): string {
    return Const.ROLE_CMD_BAG_UPDATE;
  }
  getMergeKey(): string {
    return InfoRoleCommandBagUpdate.MERGE_KEY;
  }
  mergeCommand(command: InfoRoleCommandBagUpdate): void {
    const { keys, values } = command.m_items;
    // Keys and values are parallel lists: the count at i belongs to the id at i.
    for (const [i, itemCfgID] of keys.entries()) this.pushItem(itemCfgID, values[i]);
  }
  parseParams(params: string[]): boolean {
    if (params.length < 2) return false;
    // Parameters are pairs of id and count, and a repeated id adds up: 7, 2, 7, -3 leaves -1 for
    // item 7. An odd last parameter is left out.
    for (let i = 0; i + 1 < params.length; i += 2) this.pushItem(readNumber(params[i]), readNumber(params[i + 1]));
    return true;
  }
  multiply(ratio: number): void {
    for (const itemCfgID of this.m_items.keys) {
      this.m_items.set(itemCfgID, scaled(this.m_items.get(itemCfgID)!, ratio));
    }
  }
  toRoleChanges(displayMode: number, roleChanges: InfoRoleChanges): void {
    const { keys, values } = this.m_items;
    for (const [i, count] of values.entries()) {
      // Costs go to the one mode and gains to the other; an item whose count came to 0 appears in
      // neither.
      if (displayMode === Const.ROLE_CHANGES_DISPLAY_MODE_REQUIRE && count >= 0) continue;
      if (displayMode === Const.ROLE_CHANGES_DISPLAY_MODE_REWARD && count <= 0) continue;
      roleChanges.putChange1(Const.ROLE_CMD_BAG_UPDATE, keys[i], count);
    }
  }
  clone(): InfoRoleCommandBagUpdate {
    const copy = new InfoRoleCommandBagUpdate();
    // Merging into an empty command copies the counts into a separate dictionary, so multiplying
    // the copy leaves this one as it is.
    copy.mergeCommand(this);
    return copy;
  }

  pushItem(itemCfgID: number, count: number): void {
    this.m_items.set(itemCfgID, (this.m_items.get(itemCfgID) ?? 0) + count);
  }
  getItems(): Dictionary<number, number> {
    return this.m_items;
  }
}
