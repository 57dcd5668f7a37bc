import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2RoleMgr } from 'g2/RoleMgr';
import type { GConsoleOutputInterface } from './GConsoleProcessor';

/** How a typed word becomes a parameter. */
interface Kind<Value> {
  read(word: string): Value;
  /** Printed before a word that should be a number and is none. */
  invalid?: (name: string) => string;
  /** The value of a word that may be missing. */
  absent?: Value;
}
type Kinds = Record<string, Kind<unknown>>;
type Values<Params extends Kinds> = { [Name in keyof Params]: Params[Name] extends Kind<infer Value> ? Value : never };

export const text: Kind<string> = { read: word => word };
/** "_" stands for an empty one. */
export const textOrEmpty: Kind<string> = { read: word => (word === '_' ? '' : word) };
export const bool: Kind<boolean> = { read: Common.str2bool };
/** On for the word "true" alone. */
export const flag: Kind<boolean> = { read: word => word === 'true' };
/** Any word; one that is no number goes on as NaN. */
export const anyNumber: Kind<number> = { read: readNumber };
export const number: Kind<number> = { read: readNumber, invalid: name => `invalid ${name}:` };
export const numberOr = (fault: string): Kind<number> => ({ read: readNumber, invalid: () => fault });
export const optional = <Value>(kind: Kind<Value>, absent: Value): Kind<Value> => ({ ...kind, absent });

const NUMBER = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

function readNumber(word: string): number {
  return word === '' || NUMBER.test(word) ? Number(word) : Number.NaN;
}

interface Rules {
  /** Printed when parameters are missing: by default "invalid params". */
  missing?: string;
  /** Printed by `done`: by default "done!". */
  done?: string;
  /** More parameters than these are as wrong as fewer. */
  exact?: boolean;
  /** Faults that are written to the log alone. */
  logs?: 'missing' | 'all';
}

/** `done` is the callback for a request. A text that `run` returns is printed at once. */
type Run<Params extends Kinds> = (
  values: Values<Params>,
  done: () => void,
  output: GConsoleOutputInterface,
  words: string[],
) => unknown;

export interface Command {
  help: string;
  params: Kinds;
  run: Run<any>;
  rules: Rules;
  needsRole?: boolean;
}
export type Commands = Record<string, Command>;

export const command = <Params extends Kinds>(
  help: string,
  params: Params,
  run: Run<Params>,
  rules: Rules = {},
): Command => ({ help, params, run, rules });

/** Commands of an area that needs a role in the game: without one they print "null" and send nothing. */
export const inGame = (commands: Commands): Commands =>
  Object.fromEntries(Object.entries(commands).map(([word, command]) => [word, { ...command, needsRole: true }]));

/** Checks what was typed, then runs the command. */
export function runCommand(
  { params, run, rules, needsRole }: Command,
  output: GConsoleOutputInterface,
  words: string[],
): void {
  const { missing = 'invalid params', done = 'done!', exact, logs } = rules;
  const report = (fault: string, isLogged: boolean) => (isLogged ? Log.error(fault) : output.print(fault));
  const needed = Object.values(params).filter(kind => kind.absent === undefined).length;
  if (words.length < needed || (exact && words.length > needed)) return report(missing, !!logs);
  const values: Record<string, unknown> = {};
  for (const [i, [name, kind]] of Object.entries(params).entries()) {
    values[name] = i < words.length ? kind.read(words[i]) : kind.absent;
    if (kind.invalid && Number.isNaN(values[name])) return report(`${kind.invalid(name)}${words[i]}`, logs === 'all');
  }
  if (needsRole && !G2RoleMgr.inst().getMyRoleInfo()) return output.print('null');
  const answer = run(values, () => output.print(done), output, words);
  if (typeof answer === 'string') output.print(answer);
}
