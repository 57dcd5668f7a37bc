import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';

/** A number in the text of a condition. */
interface Param {
  /** The log's words for a text that is no number: "wrong range:2a." */
  wrong: (text: string) => string;
  /** The value of a number that may be left out. */
  otherwise?: number;
}

/** One condition for a skill in battle. Most have no parameters. */
export abstract class BattleCommand {
  abstract getCommandName(): string;
  /** Commands with the same key are folded into one. */
  getMergeKey(): string {
    return this.getCommandName();
  }
  merge(_command: Maybe<BattleCommand>): void {}
  /** False if the parameters are refused. */
  parseParams(_params: Maybe<string[]>): boolean {
    return true;
  }
  toString(): string {
    return this.getCommandName();
  }
}

/** A condition with numbers. */
export abstract class BattleCommandWithParams extends BattleCommand {
  /** The log's words for a bad text. */
  protected readonly words: { prefix: string; none?: string; few?: string; merge?: string };

  constructor(words: BattleCommandWithParams['words']) {
    super();
    this.words = words;
  }

  protected numbers(params: Maybe<string[]>, asked: Param[]): number[] | null {
    const { prefix, none = 'null _params.', few = 'wrong param count.' } = this.words;
    if (!params) return refuse(prefix + none);
    if (params.length < asked.filter(({ otherwise }) => otherwise === undefined).length) return refuse(prefix + few);
    const values = asked.map(({ otherwise = 0 }, i) => (i < params.length ? Number(params[i]) : otherwise));
    const bad = values.findIndex(Number.isNaN);
    return bad < 0 ? values : refuse(prefix + asked[bad].wrong(params[bad]));
  }

  /** Takes in a later command of the same kind. */
  override merge(command: Maybe<BattleCommand>): void {
    if (command?.getCommandName() === this.getCommandName()) this.take(command as this);
    else Log.error(this.words.merge ?? `${this.words.prefix}invalid _command.`);
  }
  protected abstract take(command: this): void;

  override toString(): string {
    return `${this.getCommandName()}:${this.told().join()}`;
  }
  protected abstract told(): unknown[];
}

function refuse(why: string): null {
  Log.error(why);
  return null;
}
