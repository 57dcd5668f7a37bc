import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { InfoRoleChanges } from './InfoRoleChanges';
import { InfoRoleCommandBagUpdate } from './InfoRoleCommandBagUpdate';
import { InfoRoleCommandCreatePet } from './InfoRoleCommandCreatePet';
import type { RoleCommand } from './RoleCommand';
import {
  InfoRoleCommandKnowledgeIncExp,
  InfoRoleCommandPropertyUpdate,
  InfoRoleCommandUpdateWallet,
  ROLE_COMMANDS,
} from './roleCommands';

/** The highest number that a player can choose, also where nothing is to pay. */
const MOST_PAYMENTS = 999;

/**
 * Costs, conditions and gains of an action, as tables and servers state them: "BAG_UPDATE:40221,-200;PET_INC_EXP:15".
 * The client shows programs and counts their items; only the server carries them out.
 */
export class InfoRoleProgram {
  static readonly COMMAND_SPLIT = ';';

  private readonly m_list: RoleCommand[] = [];
  private readonly m_mergeTable = new Dictionary<string, RoleCommand>();

  constructor(text?: string | null) {
    this.pushString(text);
  }

  /** Null for a piece that the client doesn't know. */
  static createRoleCommandFromString(piece: string): RoleCommand | null {
    const [name, params = ''] = piece.split(':');
    const Command = ROLE_COMMANDS.get(name);
    const command = Command && new Command();
    return command?.parseParams(params.split(',')) ? command : null;
  }

  initFromObj(message: { commands: string } | null): void {
    this.pushString(message?.commands || null); // the text of a message without changes is empty
  }
  pushString(text: string | null | undefined): void {
    this.pushPieces(text, () => {});
  }
  /** Multiplies only the commands of this text. */
  pushStringWithCount(text: string | null | undefined, count: number): void {
    this.pushPieces(text, command => command.multiply(count));
  }
  private pushPieces(text: string | null | undefined, prepare: (command: RoleCommand) => void): void {
    if (text === null || text === undefined) return;
    for (const piece of text.split(InfoRoleProgram.COMMAND_SPLIT)) {
      const command = InfoRoleProgram.createRoleCommandFromString(piece);
      if (command) {
        prepare(command);
        this.pushCommand(command);
      } else Log.error(`InfoRoleProgram:invalid command string:${piece}`);
    }
  }

  /** Like commands become one, in the place of the first. */
  pushCommand(command: RoleCommand | null): void {
    if (!command) return;
    const key = command.getMergeKey();
    const present = key && this.m_mergeTable.get(key);
    if (present) return present.mergeCommand(command);
    this.m_list.push(command);
    if (key) this.m_mergeTable.set(key, command);
  }
  merge(program: InfoRoleProgram | null): void {
    if (!program) return Log.error('InfoRoleProgram:merge():null _program');
    // Copies, taken before the first goes in: a program may be merged into itself.
    for (const copy of program.m_list.map(command => command.clone())) this.pushCommand(copy);
  }
  multiply(ratio: number): void {
    for (const command of this.m_list) command.multiply(ratio);
  }

  pushItemUpdate(itemCfgID: number, count: number): void {
    const command = new InfoRoleCommandBagUpdate();
    command.pushItem(itemCfgID, count);
    this.pushCommand(command);
  }
  pushUpdateWallet(walletID: number, dt: number): void {
    this.pushCommand(Object.assign(new InfoRoleCommandUpdateWallet(), { walletID, dt }));
  }
  pushCreatePet(petID: number, lv: number, quality: number, growth: number[] | null): void {
    this.pushCommand(Object.assign(new InfoRoleCommandCreatePet(), { petID, lv, quality, growth }));
  }
  pushPropertyUpdate(propertyType: number | null, updateValue: number | null): void {
    if (propertyType === null || updateValue === null || Number.isNaN(updateValue)) return;
    this.pushCommand(Object.assign(new InfoRoleCommandPropertyUpdate(), { propertyType, updateValue }));
  }
  pushKnowledgeExpUpdate(knowledgeCfgID: number, incExp: number): void {
    this.pushCommand(Object.assign(new InfoRoleCommandKnowledgeIncExp(), { knowledgeCfgID, incExp }));
  }

  /** The changes that the program shows in one of `ROLE_CHANGES_DISPLAY_MODE_...`, added to the given ones. */
  toRoleChanges(displayMode: number, roleChanges = new InfoRoleChanges()): InfoRoleChanges {
    if (Const.checkRoleChangesDisplayMode(displayMode)) {
      for (const command of this.m_list) command.toRoleChanges(displayMode, roleChanges);
    } else Log.error(`InfoRoleProgram.toRoleChanges():invalid _displayMode:${displayMode}.`);
    return roleChanges;
  }

  /** Adds the items that the program takes, this many times, to a table of counts. */
  drawItemCost(itemCost: Dictionary<number, number> | null, count = 1): void {
    if (!itemCost) return Log.error('InfoRoleProgram.drawItemCost():null _itemCost.');
    const { keys, values } = this.getItemUpdates();
    for (const [i, change] of values.entries()) {
      if (change < 0) itemCost.set(keys[i], (itemCost.get(keys[i]) ?? 0) - change * count);
    }
  }
  /** How often the program's items can be paid from such stocks. */
  countPayments(stockOf: (itemCfgID: number) => number): number {
    const costs = new Dictionary<number, number>();
    this.drawItemCost(costs);
    return Math.min(MOST_PAYMENTS, ...costs.keys.map((id, i) => Math.floor(stockOf(id) / costs.values[i])));
  }
  /** The first item that the program gives. */
  getOneItemInc(): { configID: number; count: number } | null {
    const { keys, values } = this.getItemUpdates();
    const gain = values.findIndex(count => count > 0);
    return gain < 0 ? null : { configID: keys[gain], count: values[gain] };
  }
  private getItemUpdates(): Dictionary<number, number> {
    const command = this.getCommandByMergeKey(InfoRoleCommandBagUpdate.MERGE_KEY);
    return command instanceof InfoRoleCommandBagUpdate ? command.getItems() : new Dictionary();
  }

  getCommandByMergeKey(mergeKey: string): RoleCommand | null {
    return this.m_mergeTable.get(mergeKey) ?? null;
  }
  isEmpty(): boolean {
    return !this.m_list.length;
  }
  clear(): void {
    this.m_list.length = 0;
    this.m_mergeTable.clear();
  }
}
