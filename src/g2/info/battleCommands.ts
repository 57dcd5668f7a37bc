/*
 * Describes conditions for a battle and builds them from text such as "NAME:1,2".
 * createCommandFromStr finds the class by name in COMMANDS and lets a new object read its
 * parameters, so a command is handed out only after parseParams has succeeded. The classes with
 * parameters keep them in fields: parseParams fills these, take brings in those of another command
 * of the same class, and told reports values from them. Nothing here evaluates a condition against
 * a running battle.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
// `Const` itself would not do: its lookups read the tables that hold these conditions.
import * as Const from 'g2/define/constants';
import { BattleCommand, BattleCommandWithParams } from './BattleCommand';

/**
 * Makes the description of one parameter: a function that turns the refused text into a message.
 * With the name "wrong range" and the text "x" it gives "wrong range:x."; an empty end leaves out
 * the full stop.
 */
const wrong = (name: string, end = '.') => ({ wrong: (text: string) => `${name}:${text}${end}` });

/** The weapon in hand is of one of these types. */
export class BattleCommandChkWeaponType extends BattleCommandWithParams {
  private readonly m_weaponTypes = new Set<number>();

  constructor() {
    super({ prefix: 'BattleCommandChkWeaponType:' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_WEAPON_TYPE;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    // The number of types is open, so the list of descriptions is made as long as the list of
    // parameters. A null or empty list still yields one description, so at least one type is asked
    // for.
    const asked = (params?.length ? params : ['']).map(() => wrong('wrong weaponType', ''));
    const types = this.numbers(params, asked);
    this.m_weaponTypes.mergeArray(types);
    return !!types;
  }
  supportWeaponType(weaponType: number): boolean {
    return this.m_weaponTypes.contain(weaponType);
  }
  /**
   * Types add up instead of replacing each other: a command for type 1 merged with one for type 2
   * accepts both.
   */
  protected take(command: this): void {
    this.m_weaponTypes.mergeSet(command.m_weaponTypes);
  }
  protected told(): unknown[] {
    return [...this.m_weaponTypes.array()];
  }
}

/** An enemy stands ahead, this far beyond the reach of the weapon, or exactly this far when absolute. */
export class BattleCommandChkEnemy extends BattleCommandWithParams {
  private m_range = 0;
  private m_absolute = 0;

  constructor() {
    super({ prefix: 'BattleCommandChkEnemy:' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_ENEMY;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    // Only the second parameter carries a default, 0; the range has none.
    const read = this.numbers(params, [wrong('wrong range'), { ...wrong('wrong absolute'), otherwise: 0 }]);
    // Both fields are assigned together and only after a successful read, so a refused text leaves
    // the former values in place.
    if (read) [this.m_range, this.m_absolute] = read;
    return !!read;
  }
  getRange(): number {
    return this.m_range;
  }
  getAbsolute(): number {
    return this.m_absolute;
  }
  /**
   * The other command's range and mode are taken as a pair, because a range means something
   * different when absolute is set.
   */
  protected take(command: this): void {
    this.m_range = command.m_range;
    this.m_absolute = command.m_absolute;
  }
  protected told(): unknown[] {
    return [this.m_range];
  }
}

/** A unit of the own side is near. */
export class BattleCommandChkAlliance extends BattleCommandWithParams {
  private m_radius = 0;

  constructor() {
    super({ prefix: 'BattleCommandChkAlliance:' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_ALLIANCE;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    const read = this.numbers(params, [wrong('wrong radius')]);
    if (read) [this.m_radius] = read;
    return !!read;
  }
  getRadius(): number {
    return this.m_radius;
  }
  /**
   * The later radius replaces the former one; distances aren't added up.
   */
  protected take(command: this): void {
    this.m_radius = command.m_radius;
  }
  protected told(): unknown[] {
    return [this.m_radius];
  }
}

/** There is ammunition for this many attacks (base 1), or this many rounds. */
export class BattleCommandChkAmmo extends BattleCommandWithParams {
  private m_count = 0;
  /**
   * The same default as in parseParams, so a count given alone, as in "NAME:5", is a number of
   * attacks and not of rounds.
   */
  private m_caculateBase = 1;

  constructor() {
    super({ prefix: 'BattleCommandChkAmmo:' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_AMMO;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    const read = this.numbers(params, [wrong('wrong count'), { ...wrong('wrong caculateBase'), otherwise: 1 }]);
    if (read) [this.m_count, this.m_caculateBase] = read;
    return !!read;
  }
  getCount(): number {
    return this.m_count;
  }
  getCaculateBase(): number {
    return this.m_caculateBase;
  }
  /**
   * Count and base move together, since a count can't be read without its base. Counts aren't
   * added, as the two bases may differ.
   */
  protected take(command: this): void {
    this.m_count = command.m_count;
    this.m_caculateBase = command.m_caculateBase;
  }
  protected told(): unknown[] {
    return [this.m_count, this.m_caculateBase];
  }
}

/**
 * Asks for a number of one item. Unlike the conditions on distance, several demands for the same
 * item add up.
 */
export class BattleCommandChkItem extends BattleCommandWithParams {
  private m_itemCfgID = 0;
  private m_count = 0;

  constructor() {
    super({ prefix: 'BattleCommandChkItem.parseParams():', merge: 'BattleCommandChkItem.merge():invalid command.' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_ITEM;
  }
  override getMergeKey(): string {
    // The item is part of the key, so demands for items 7 and 8 have different keys. take adds
    // counts without comparing items and relies on this.
    return `${this.getCommandName()}.${this.m_itemCfgID}`;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    const read = this.numbers(params, [wrong('invalid item cfg id'), wrong('invalid count')]);
    if (read) [this.m_itemCfgID, this.m_count] = read;
    return !!read;
  }
  getItemCfgID(): number {
    return this.m_itemCfgID;
  }
  getCount(): number {
    return this.m_count;
  }
  protected take(command: this): void {
    // Demands for 2 and 3 of an item become one for 5; the item's id stays, being the same on both
    // sides.
    this.m_count += command.m_count;
  }
  protected told(): unknown[] {
    return [this.m_itemCfgID, this.m_count];
  }
}

/** A condition on satiety. */
export class BattleCommandChkHug extends BattleCommandWithParams {
  private m_value = 0;

  constructor() {
    super({ prefix: 'BattleCommandChkHug.parseParams():', merge: 'BattleCommandChkHug.merge():invalid command.' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_HUG;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    const read = this.numbers(params, [wrong('invalid value', '')]);
    if (read) [this.m_value] = read;
    return !!read;
  }
  getValue(): number {
    return this.m_value;
  }
  /**
   * Values are summed, so 10 and 5 become a condition on 15.
   */
  protected take(command: this): void {
    this.m_value += command.m_value;
  }
  protected told(): unknown[] {
    return [this.m_value];
  }
}

/** A unit of the own side is wounded. */
export class BattleCommandChkAllianceHpNotFull extends BattleCommandWithParams {
  includePets = false;
  private m_includeSelf = true;

  constructor() {
    super({ prefix: 'BattleCommandChkAllianceHpNotFull:' });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_ALLIANCE_HP_NOT_FULL;
  }
  /** Any text counts as yes, even "0". */
  override parseParams(params: Maybe<string[]>): boolean {
    if (!params) {
      Log.error(`${this.words.prefix}null _params.`);
      return false;
    }
    // The two flags treat a missing text differently. An absent first parameter leaves includeSelf
    // true and only an empty one clears it, while includePets needs a text that isn't empty.
    // "NAME:,1" arrives as an empty text and "1", which gives false and true.
    this.m_includeSelf = params[0] !== '';
    this.includePets = !!params[1];
    return true;
  }
  getIncludeSelf(): boolean {
    return this.m_includeSelf;
  }
  protected take(command: this): void {
    this.m_includeSelf = command.m_includeSelf;
    this.includePets = command.includePets;
  }
  protected told(): unknown[] {
    return [this.m_includeSelf, this.includePets];
  }
}

/** A creature that can be caught is near. */
export class BattleCommandChkPetCapture extends BattleCommandWithParams {
  range = 0;

  constructor() {
    super({
      prefix: 'BattleCommandChkPetCapture.parseParams():',
      none: 'null _params',
      few: 'invalid param count.',
      merge: 'BattleCommandChkPetCapture():invalid command',
    });
  }
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_PET_CAPTURE;
  }
  override parseParams(params: Maybe<string[]>): boolean {
    const read = this.numbers(params, [wrong('invalid range', '')]);
    if (read) [this.range] = read;
    return !!read;
  }
  protected take(command: this): void {
    // The smaller range wins, which is the stricter condition: 5 and 3 give 3.
    this.range = Math.min(this.range, command.range);
  }
  protected told(): unknown[] {
    return [this.range];
  }
}

/**
 * This class and the three after it have no parameters. They supply only a name, and everything
 * else, parseParams included, comes from BattleCommand.
 */
export class BattleCommandChkSelfHpNotFull extends BattleCommand {
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_SELF_HP_NOT_FULL;
  }
}
export class BattleCommandChkHasPartner extends BattleCommand {
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_HAS_PARTNER;
  }
}
export class BattleCommandChkPartnerDead extends BattleCommand {
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_PARTNER_DEAD;
  }
}
export class BattleCommandChkPartnerAlive extends BattleCommand {
  getCommandName(): string {
    return Const.BATTLE_COMMAND_CHK_PARTNER_ALIVE;
  }
}

/**
 * Each class is instantiated once to ask for its name, so constructors must work without
 * arguments. A class that isn't listed here can't be built from text.
 */
const COMMANDS = new Map<string, new () => BattleCommand>(
  [
    BattleCommandChkWeaponType,
    BattleCommandChkEnemy,
    BattleCommandChkAlliance,
    BattleCommandChkAmmo,
    BattleCommandChkSelfHpNotFull,
    BattleCommandChkItem,
    BattleCommandChkHug,
    BattleCommandChkAllianceHpNotFull,
    BattleCommandChkPetCapture,
    BattleCommandChkHasPartner,
    BattleCommandChkPartnerDead,
    BattleCommandChkPartnerAlive,
  ].map(Command => [new Command().getCommandName(), Command]),
);

/** Builds the command of one piece of text, "NAME:1,2"; null for an unknown one. */
export function createCommandFromStr(text: Maybe<string>): BattleCommand | null {
  if (text == null) {
    Log.error('createCommandFromStr:null _str.');
    return null;
  }
  // Without a colon params is empty. What follows a second colon is dropped: "A:1:2" gives the
  // name "A" and the parameters "1".
  const [name, params = ''] = text.split(':');
  const Command = COMMANDS.get(name);
  const command = Command && new Command();
  // Splitting an empty text gives a list with one empty text, so parseParams gets at least one
  // element here. Null stands both for an unknown name, which isn't logged here, and for refused
  // parameters.
  return command?.parseParams(params.split(',')) ? command : null;
}
