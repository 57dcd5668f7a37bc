import { type Command, type Commands, runCommand } from './command';
import { GConsoleProcessor } from './GConsoleProcessor';

/** The game's commands, an area after the other. */
export class ConsoleProcessor extends GConsoleProcessor {
  constructor(...areas: Commands[]) {
    super();
    for (const [word, command] of areas.flatMap(area => Object.entries(area))) {
      this.regCmd(word, (output, words) => runCommand(command, output, words), describe(word, command));
    }
  }
}

/** Puts the way to type the command before its help text, unless the text tells it by itself. */
function describe(word: string, { help, params }: Command): string {
  return help.includes(word) ? help : `${help}，命令：${[word, ...Object.keys(params)].join(' ')}`;
}
