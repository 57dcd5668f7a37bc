/*
 * Gathers conditions from text or as ready commands into one list, in order of first appearance,
 * folding commands with equal merge keys together.
 */
import { Log } from 'g/common/Log';
import type { BattleCommand } from './BattleCommand';
import { createCommandFromStr } from './battleCommands';

/** The conditions that must hold before a skill can be used in battle, as "NAME:1,2;OTHER". */
export class BattleProgram {
  private readonly m_commands: BattleCommand[] = [];

  pushString(text: string | null | undefined): void {
    if (text == null) return Log.error('BattleProgram:null _str.');
    for (const piece of text.split(';')) {
      const command = createCommandFromStr(piece);
      // A piece that yields no command is skipped; the others still count.
      if (command) this.pushCommand(command);
    }
  }
  pushCommand(command: BattleCommand | null): void {
    if (!command) return Log.error('BattleCommand:null _command');
    const earlier = this.m_commands.find(other => other.getMergeKey() === command.getMergeKey());
    // The earlier command keeps its place and the new one isn't stored. With the default merge, a
    // repeat simply vanishes.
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
