import {
  BLACKSCREEN_CMD_CLS,
  BLACKSCREEN_CMD_IMG_TEXT,
  BLACKSCREEN_CMD_TEXT,
  BLACKSCREEN_CMD_WAIT,
} from 'g2/define/blackScreen';

/** One command of a story on a black screen. */
export abstract class InfoBlackScreenCmd {
  constructor(private readonly type: string) {}

  getType(): string {
    return this.type;
  }
  /** False when the parameters do not suffice. */
  abstract parseParams(params: string[]): boolean;
}

/** A line below the lines shown. */
export class InfoBlackScreenTextCmd extends InfoBlackScreenCmd {
  text = '';

  constructor() {
    super(BLACKSCREEN_CMD_TEXT);
  }
  parseParams(params: string[]): boolean {
    [this.text = ''] = params;
    return params.length > 0;
  }
}

/** Takes all lines away. */
export class InfoBlackScreenCLSCmd extends InfoBlackScreenCmd {
  constructor() {
    super(BLACKSCREEN_CMD_CLS);
  }
  parseParams(): boolean {
    return true;
  }
}

export class InfoBlackScreenWaitCmd extends InfoBlackScreenCmd {
  /** Seconds. */
  wait = 0;

  constructor() {
    super(BLACKSCREEN_CMD_WAIT);
  }
  parseParams(params: string[]): boolean {
    this.wait = Number(params[0]);
    return params.length > 0;
  }
}

/** A picture over the whole screen, with a caption. */
export class InfoBlackScreenImgTextCmd extends InfoBlackScreenCmd {
  img = '';
  text = '';

  constructor() {
    super(BLACKSCREEN_CMD_IMG_TEXT);
  }
  parseParams(params: string[]): boolean {
    [this.img = '', this.text = ''] = params;
    return params.length > 1;
  }
}
