/*
 * Plays a story made of commands: texts that stack up, clearings, pauses and pictures with
 * captions. After the story's files are loaded, mainLoop raises the index and playCmd hands the
 * command to its handler, which starts a timed step through runStep. The end of that step leads
 * back to mainLoop, so the commands run strictly one after another. Once the index has passed the
 * last command a tip appears, and the next tap destroys the player and calls the end handler.
 */
import { type Callback, call, HtmlText, loader, registerView, type Sprite, TimeLine } from 'engine';
import { Log } from 'g/common/Log';
import {
  BLACKSCREEN_CMD_CLS,
  BLACKSCREEN_CMD_IMG_TEXT,
  BLACKSCREEN_CMD_TEXT,
  BLACKSCREEN_CMD_WAIT,
} from 'g2/define/blackScreen';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBlackScreen } from 'g2/info/InfoBlackScreen';
import type {
  InfoBlackScreenCLSCmd,
  InfoBlackScreenCmd,
  InfoBlackScreenImgTextCmd,
  InfoBlackScreenTextCmd,
  InfoBlackScreenWaitCmd,
} from 'g2/info/InfoBlackScreenCmd';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BlackScreenPlayerUI } from 'ui/blackscreen/BlackScreenPlayerUI';

const TEXT_PADDING = 20;
const FADE_IN = 4;
const FADE_OUT = 3;
/** Seconds for which a picture stays if its story doesn't say. */
const PICTURE_STAY = 3;

/** Plays one story: each command's fade or pause leads on to the next. A tap ends the one that is running. */
export class BlackScreenPlayer extends BlackScreenPlayerUI {
  /**
   * Starts at -1 because mainLoop raises it before it reads a command.
   */
  private m_playIndex = -1;
  private m_scene: InfoBlackScreen | null = null;
  private m_endHandler: Callback = null;
  private readonly m_timeLine = new TimeLine();
  /** Ends the running step at once, as if its time were over. */
  private m_finishStep: (() => void) | null = null;
  private m_textViews: HtmlText[] = [];
  /**
   * Keyed by what getType() returns. The parameter is any because the handlers take different
   * command types.
   */
  private readonly m_cmdHandlers: Record<string, (cmd: any) => void> = {
    [BLACKSCREEN_CMD_TEXT]: cmd => this.cmdTextHandler(cmd),
    [BLACKSCREEN_CMD_CLS]: cmd => this.cmdClsHandler(cmd),
    [BLACKSCREEN_CMD_WAIT]: cmd => this.cmdWaitHandler(cmd),
    [BLACKSCREEN_CMD_IMG_TEXT]: cmd => this.cmdImgTextHandler(cmd),
  };

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_imgText);
    this.ui_imgText.style.fontSize = 25;
    // One listener serves all steps, because it looks up m_finishStep at the moment it fires.
    this.m_timeLine.on('complete', this, () => this.m_finishStep?.());
    this.on('click', this, this.onClick);
    // A logout ends the story without calling the end handler, since stop drops it.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_LOGOUT, this.stop);
  }

  /**
   * A story without files starts at once, any other when the loader reports back. Until then the
   * index is -1 and no step is set, so a tap has no effect.
   */
  play(scene: InfoBlackScreen, endHandler: Callback): void {
    this.reset();
    this.m_scene = scene;
    this.m_endHandler = endHandler;
    const files = scene.getResources();
    if (!files.length) return this.mainLoop();
    G2ViewMgr.inst().showLoading();
    // Goes on without a missing picture: its caption tells enough.
    loader.load(files, () => this.onLoaded(scene));
  }
  private onLoaded(scene: InfoBlackScreen): void {
    if (this.m_scene !== scene) return; // a logout has put all overlays away
    G2ViewMgr.inst().hideLoading();
    this.mainLoop();
  }
  /**
   * The panel's alpha goes back to 1 because a clearing that was cut short would leave it partly
   * faded.
   */
  private reset(): void {
    this.m_playIndex = -1;
    this.m_finishStep = null;
    this.m_timeLine.reset();
    this.clearTextViews();
    this.ui_textPanel.alpha = 1;
    this.ui_imgPage.visible = this.ui_tip.visible = false;
  }
  /**
   * The file list is read before the scene is dropped, and the files are released after the views
   * that show them are destroyed. With m_scene at null, a load that ends later is ignored by
   * onLoaded.
   */
  stop(): void {
    const files = this.m_scene?.getResources() ?? [];
    this.m_scene = this.m_endHandler = null;
    this.m_timeLine.destroy();
    this.destroy();
    for (const { url } of files) loader.release(url);
  }

  /**
   * With 3 commands, the indexes 0 to 2 are played and 3 brings up the tip. An empty story shows
   * the tip straight away.
   */
  mainLoop(): void {
    this.m_playIndex++;
    if (this.isOver()) this.ui_tip.visible = true;
    else this.playCmd(this.m_scene!.getCmd(this.m_playIndex));
  }
  private isOver(): boolean {
    return !!this.m_scene && this.m_playIndex >= this.m_scene.count();
  }
  playCmd(cmd: InfoBlackScreenCmd): void {
    const handler = this.m_cmdHandlers[cmd.getType()];
    if (handler) return handler(cmd);
    // An unknown command starts no step that could lead on, so the loop has to be continued by
    // hand or the story would stand still.
    Log.error(`BlackScreenPlayer:can't find cmd handler for cmd type:${cmd.getType()}`);
    this.mainLoop();
  }
  private onClick(): void {
    if (!this.isOver()) return this.m_finishStep?.();
    // Taken before stop, which sets the field to null.
    const end = this.m_endHandler;
    this.stop();
    call(end);
  }

  // Commands

  cmdTextHandler(cmd: InfoBlackScreenTextCmd): void {
    const last = this.m_textViews.at(-1);
    const view = this.createTextView(TEXT(cmd.text));
    // A text at y 5 with a height of 40 puts the next one at 5 + 40 + 20 = 65.
    view.y = last ? last.y + last.height + TEXT_PADDING : 5;
    this.m_textViews.push(this.ui_textPanel.addChild(view));
    this.timeLineFadeIn(FADE_IN, view, () => this.mainLoop());
  }
  cmdClsHandler(_cmd: InfoBlackScreenCLSCmd): void {
    // The panel fades as a whole, so its alpha must return to 1 or the texts that follow would
    // stay invisible.
    this.timeLineFadeOut(FADE_OUT, this.ui_textPanel, () => {
      this.clearTextViews();
      this.ui_textPanel.alpha = 1;
      this.mainLoop();
    });
  }
  cmdWaitHandler(cmd: InfoBlackScreenWaitCmd): void {
    // Nothing changes on the screen, as the alpha goes from 1 to 1. The step is just a clock that
    // a tap can cut short.
    this.timeLineStay(cmd.wait || 0, this.ui_content, () => this.mainLoop());
  }
  cmdImgTextHandler(cmd: InfoBlackScreenImgTextCmd): void {
    const page = this.ui_imgPage;
    const hide = () => {
      page.visible = false;
      this.mainLoop();
    };
    this.ui_img.skin = cmd.img;
    this.ui_imgText.innerHTML = TEXT(cmd.text);
    page.visible = true;
    // Fade-in, stay and fade-out are three separate steps, so a tap skips one of them and not the
    // whole picture. A defaultWait of 0 is kept; the 3 seconds apply if it is null or undefined.
    this.timeLineFadeIn(FADE_IN, page, () =>
      this.timeLineStay(this.m_scene?.defaultWait ?? PICTURE_STAY, page, () =>
        this.timeLineFadeOut(FADE_OUT, page, hide),
      ),
    );
  }

  createTextView(text: string): HtmlText {
    const view = new HtmlText();
    view.size(this.ui_textPanel.width, 40);
    Object.assign(view.style, { fontSize: 30, color: '#FFFFFF', leading: 10 });
    view.alpha = 0;
    view.innerHTML = text;
    return view;
  }
  clearTextViews(): void {
    for (const view of this.m_textViews) view.destroy();
    this.m_textViews = [];
  }

  // Steps, one at a time

  timeLineFadeIn(seconds: number, target: Sprite, next: () => void): void {
    this.runStep(seconds, target, [0, 1], next);
  }
  timeLineStay(seconds: number, target: Sprite, next: () => void): void {
    this.runStep(seconds, target, [1, 1], next);
  }
  timeLineFadeOut(seconds: number, target: Sprite, next: () => void): void {
    this.runStep(seconds, target, [1, 0], next);
  }
  private runStep(seconds: number, target: Sprite, [from, to]: [number, number], next: () => void): void {
    // Reached both when the time runs out and by a tap. The field is emptied before next runs,
    // because next may start another step that fills it again. The time line is reset before the
    // final alpha is set, so that a step cut short can't go on changing it.
    this.m_finishStep = () => {
      this.m_finishStep = null;
      this.m_timeLine.reset();
      target.alpha = to;
      next();
    };
    target.alpha = from;
    // The time line counts in milliseconds: a fade of 4 seconds is passed on as 4000.
    this.m_timeLine
      .reset()
      .add(target, { alpha: to }, seconds * 1000)
      .play();
  }
}
registerView('g2.view.blackscreen.BlackScreenPlayer', BlackScreenPlayer);
