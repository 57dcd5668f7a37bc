// Role programs, as the tables state them: "BAG_UPDATE:40221,-200;UPDATE_WALLET:1,50". They are carried out here.
import { fromPairs } from './pairs';
import type { Role } from './role';
import { need, Refusal } from './world';

/**
 * One kind of command. It gets all calls of it in a program, checks whether they are possible (or throws a `Refusal`),
 * and returns the step that carries them out and tells the player.
 */
export type Command = (role: Role, calls: string[][], reason: number) => () => void;

export interface ProgramOptions {
  /** The number of times that the program is carried out. */
  times?: number;
  /** `REASON_...`, which decides how the player is told. */
  reason?: number;
}

/** Carries out all of it or, with a `Refusal`, nothing. The player hears of the effects before this returns. */
export function carryOut(role: Role, program: string, { times = 1, reason = 0 }: ProgramOptions = {}): void {
  carryOutCalls(role, callsOf(program, times), reason);
}
/** Returns false when it isn't possible. */
export function tryToCarryOut(role: Role, program: string): boolean {
  try {
    carryOut(role, program);
    return true;
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
}
export function carryOutCalls(role: Role, calls: Map<string, string[][]>, reason: number): void {
  const steps = [...calls].map(([name, params]) => commandOf(role, name)(role, params, reason));
  for (const step of steps) step();
}

/** Command -> parameters of its calls in a program. */
export function callsOf(program: string, times = 1): Map<string, string[][]> {
  const calls = new Map<string, string[][]>();
  for (const piece of program.split(';').filter(Boolean)) {
    const [name, params = ''] = piece.split(':');
    const same = calls.get(name) ?? [];
    for (let i = 0; i < times; i++) same.push(params.split(','));
    calls.set(name, same);
  }
  return calls;
}

function commandOf(role: Role, name: string): Command {
  const command = role.world.areas.find(area => area.commands?.[name])?.commands?.[name];
  if (!command) throw new Error(`no area of the stand-in carries out ${name}`);
  return command;
}

/** The sums of a program's changes: "7,-1,8,2" and "7,-1" are 7 -> -2 and 8 -> 2. */
export function totals(calls: string[][]): Map<string, number> {
  const sums = new Map<string, number>();
  for (const [id, change] of calls.flatMap(fromPairs)) sums.set(id, (sums.get(id) ?? 0) + Number(change));
  return sums;
}

/** The same program with a part of each amount, rounded to whole ones. */
export function shareOf(program: string, part: number): string {
  const shares = [...callsOf(program)].map(([name, calls]) => {
    const left = [...totals(calls)]
      .map(([id, amount]) => [id, Math.floor(amount * part)])
      .filter(([, amount]) => amount);
    return left.length ? `${name}:${left.join()}` : '';
  });
  return shares.filter(Boolean).join(';');
}

/** The amounts that a program changes, as [id, before, after]. None may fall below 0; `missing` names that error. */
export function changed(
  held: Map<number, number>,
  calls: string[][],
  missing: (id: number) => string,
): [id: number, before: number, after: number][] {
  return [...totals(calls)].map(([name, change]) => {
    const id = Number(name);
    const before = held.get(id) ?? 0;
    need(before + change >= 0, missing(id));
    return [id, before, before + change];
  });
}
