import { Log } from 'g/common/Log';

/** One condition of a battle skill. */
export interface BattleCommand {
  getCommandName(): string;
  /** Commands with the same key are folded into one. */
  getMergeKey(): string;
  merge(command: BattleCommand): void;
  parseParams(params: string[]): boolean;
  toString(): string;
}

/** Builds the command of one piece of text; null for a name that it doesn't know. The kinds come with the battles. */
export function createCommandFromStr(_text: string): BattleCommand | null {
  return null;
}

/** The conditions that must hold before a skill can be used in battle, as "NAME:1,2;OTHER". */
export class BattleProgram {
  private readonly m_commands: BattleCommand[] = [];

  pushString(text: string | null | undefined): void {
    if (text == null) return Log.error('BattleProgram:null _str.');
    for (const piece of text.split(';')) {
      const command = createCommandFromStr(piece);
      if (command) this.pushCommand(command);
    }
  }
  pushCommand(command: BattleCommand | null): void {
    if (!command) return Log.error('BattleCommand:null _command');
    const earlier = this.m_commands.find(other => other.getMergeKey() === command.getMergeKey());
    if (earlier) earlier.merge(command);
    else this.m_commands.push(command);
  }
  getCommandList(): readonly BattleCommand[] {
    return this.m_commands;
  }
  toString(): string {
    return this.m_commands.map(command => `${command}\n`).join('');
  }
}
