import type { FileEntry } from 'engine';
import { Log } from 'g/common/Log';
import {
  BLACKSCREEN_CMD_CLS,
  BLACKSCREEN_CMD_IMG_TEXT,
  BLACKSCREEN_CMD_TEXT,
  BLACKSCREEN_CMD_WAIT,
} from 'g2/define/blackScreen';
import {
  InfoBlackScreenCLSCmd,
  type InfoBlackScreenCmd,
  InfoBlackScreenImgTextCmd,
  InfoBlackScreenTextCmd,
  InfoBlackScreenWaitCmd,
} from './InfoBlackScreenCmd';

const COMMANDS = new Map<string, new () => InfoBlackScreenCmd>([
  [BLACKSCREEN_CMD_TEXT, InfoBlackScreenTextCmd],
  [BLACKSCREEN_CMD_CLS, InfoBlackScreenCLSCmd],
  [BLACKSCREEN_CMD_WAIT, InfoBlackScreenWaitCmd],
  [BLACKSCREEN_CMD_IMG_TEXT, InfoBlackScreenImgTextCmd],
]);

/** A story on a black screen: one command a line, "IMG_TEXT:blackscreen/1.jpg#@C_BLACKSCREEN1_IMG_TEXT1". */
export class InfoBlackScreen {
  private readonly cmds: InfoBlackScreenCmd[] = [];

  /** How many seconds a picture stays, if the story says so. */
  constructor(readonly defaultWait?: number) {}

  static createCommand(type: string, params: string[]): InfoBlackScreenCmd | null {
    const Command = COMMANDS.get(type);
    if (!Command) return null;
    const cmd = new Command();
    return cmd.parseParams(params) ? cmd : null;
  }

  /** A line that can't be read is left out. */
  initFromString(script: string): void {
    for (const line of script.split('\n')) {
      const [type, params] = line.split(':');
      const cmd = InfoBlackScreen.createCommand(type, params === undefined ? [] : params.split('#'));
      if (cmd) this.cmds.push(cmd);
      else Log.error(`InfoBlackScreen:create command failed for:${line}`);
    }
  }
  count(): number {
    return this.cmds.length;
  }
  getCmd(index: number): InfoBlackScreenCmd {
    return this.cmds[index];
  }

  /** Appends the files that the story shows. */
  getResources(array: FileEntry[] | null = null): FileEntry[] {
    const files = array ?? [];
    for (const cmd of this.cmds) {
      if (cmd instanceof InfoBlackScreenImgTextCmd) files.push({ url: cmd.img, type: 'image' });
    }
    return files;
  }
}
