import type { InfoRoleChanges } from './InfoRoleChanges';

/** One statement of a role program: a change, or a condition. It only describes; the server acts. */
export interface RoleCommand {
  getCommandName(): string;
  /** Commands of one program with the same key merge; those with an empty key stay apart. */
  getMergeKey(): string;
  /** Merges a command with the same key into this one. */
  mergeCommand(command: RoleCommand): void;
  /** Reads the parameters as they stand in the text. False when they make no command. */
  parseParams(params: string[]): boolean;
  multiply(ratio: number): void;
  /** Adds the command's changes for one of `ROLE_CHANGES_DISPLAY_MODE_...`. */
  toRoleChanges(displayMode: number, roleChanges: InfoRoleChanges): void;
  clone(): RoleCommand;
}

/** A whole decimal number; an empty text reads as 0, any other as NaN. */
export function readNumber(param: string): number {
  const text = param.trim();
  if (!text) return 0;
  return /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(text) ? Number(text) : Number.NaN;
}

/** Towards positive infinity: costs get smaller, rewards greater. No "-0", which would be shown. */
export const scaled = (amount: number, ratio: number): number => Math.ceil(amount * ratio) + 0;
