/** The console's side of a command: where it prints. */
export interface GConsoleOutputInterface {
  /** The text may have several lines. */
  print(text: string): void;
  cls(): void;
}
export type ConsoleHandler = (output: GConsoleOutputInterface, params: string[]) => void;

export class GConsoleCmd {
  constructor(
    readonly cmd: string,
    readonly func: ConsoleHandler | null,
    readonly des: string,
  ) {}

  toString(): string {
    return `cmd:${this.cmd} 描述:${this.des}`;
  }
}

/** Runs typed lines: a command word, then its parameters, with one blank before each. */
export class GConsoleProcessor {
  /** Commands by word, in the order in which the words came first. */
  protected readonly cmdMap = new Map<string, GConsoleCmd>();

  constructor() {
    this.regCmd('help', this.onHelpCmd, '命令帮助');
    this.regCmd('cls', this.onClsCmd, '清空屏幕');
    this.regCmd('test', this.onTestCmd, '测试命令');
  }

  regCmd(cmd: string, func: ConsoleHandler | null, des: string): void {
    this.cmdMap.set(cmd, new GConsoleCmd(cmd, func, des));
  }
  input(line: string, output: GConsoleOutputInterface): void {
    const [word, ...params] = line.split(' ');
    const command = this.cmdMap.get(word);
    if (command) command.func?.call(this, output, params);
    else output.print(`未能找到cmd:${word}`);
  }

  private onHelpCmd(output: GConsoleOutputInterface): void {
    for (const { cmd, des } of this.cmdMap.values()) output.print(`${cmd}:${des}`);
  }
  private onClsCmd(output: GConsoleOutputInterface): void {
    output.cls();
  }
  private onTestCmd(): void {}
}
