/*
 * Plays a story from the tables one page at a time. A call to play sets the story, its sanity cost
 * and the callback, then draws the first page; the next button turns pages until the last one,
 * where the callback decides whether the view goes away. Leaving by the exit button or close()
 * skips that callback.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { OutlookView } from 'g2/view/common/OutlookView';
import { MistStoryViewUI } from 'ui/mist/MistStoryViewUI';
import { G2MistMgr } from './MistMgr';

/** The story of a node, page by page. The node's action follows the last page. */
export class MistStoryView extends MistStoryViewUI {
  private m_playIndex = 0;
  private m_storyCfgID = 0;
  private m_endSanCost = 0;
  private m_complete: (() => boolean) | null = null;
  /**
   * Field initialisers run right after super(), so the placeholder from the base class has to
   * exist by then.
   */
  private readonly m_outlookView = this.ui_outlookPH.addChild(new OutlookView(OutlookView.USAGE_AFFAIR));

  constructor() {
    super();
    this.ui_nextBtn.on('click', this, this.onNextBtnClick);
    this.ui_exitBtn.on('click', this, this.onExitBtnClick);
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.style.fontSize = 24;
    this.initBg();
  }
  private initBg(): void {
    const path = G2MistMgr.inst().getCurDifficultyBgPicPath();
    if (path) this.ui_bgPic.skin = path;
    else Log.error('MistStoryView.initBg: null bgPath');
  }

  /** Begins with the first page, whatever was on show before. `complete` returns whether the story may close. */
  play(storyCfgID: number, sanCost: number, complete: (() => boolean) | null = null): void {
    // All four fields are set before drawing, which reads them. Leaving out the callback also
    // drops that of a former story.
    this.m_storyCfgID = storyCfgID;
    this.m_endSanCost = sanCost;
    this.m_complete = complete;
    this.m_playIndex = 0;
    this.refreshView();
  }
  close(): void {
    this.removeSelf();
  }

  private refreshView(): void {
    const row = G2DataMgr.inst().lookupMistStory(this.m_storyCfgID);
    if (!row) return Log.error(`MistStoryView.refreshView: can't find storyCfg with id:${this.m_storyCfgID}`);
    // Texts, button names and figures are parallel lists with one entry per page, and the length
    // of Texts sets the number of pages.
    this.ui_desHTML.innerHTML = TEXT(row.Texts[this.m_playIndex]);
    this.ui_nextBtnLabel.text = TEXT(row.NextBtnNames[this.m_playIndex]);
    this.ui_nextBtn.means = `${this.m_storyCfgID}, ${this.m_playIndex}`; // two quick taps turn one page
    const figure = row.Outlooks[this.m_playIndex];
    // An entry of 0 or none means a page without a figure, which hides the glow too.
    this.ui_glow.visible = this.m_outlookView.visible = !!figure;
    if (figure) this.showFigure(figure);
    // The cost appears on the last page only, and not at all when it is 0.
    this.ui_mistSan.visible = this.m_endSanCost > 0 && this.isEndStory();
    this.ui_mistSanCostLabel.text = `-${this.m_endSanCost}%`;
  }
  private showFigure(outlookCfgID: number): void {
    const outlook = new InfoOutlook();
    outlook.initAsConfigOutlook(outlookCfgID);
    this.m_outlookView.setUserData(outlook);
  }
  private isEndStory(): boolean {
    const row = G2DataMgr.inst().lookupMistStory(this.m_storyCfgID);
    if (!row) Log.error(`MistStoryView.isEndStory: can't find storyCfg with id:${this.m_storyCfgID}`);
    // Three texts end at index 2. A missing row counts as no texts, so 0 >= -1 ends the story at
    // once.
    return this.m_playIndex >= (row?.Texts.length ?? 0) - 1;
  }

  private onNextBtnClick(): void {
    this.playNextStory();
  }
  playNextStory(): void {
    if (!this.isEndStory()) {
      this.m_playIndex++;
      this.refreshView();
    } else if (!this.m_complete || this.m_complete()) {
      // Reached without a callback or when it returned true; on false the last page stays, and
      // another tap asks again.
      this.removeSelf();
    }
  }
  private onExitBtnClick(): void {
    this.removeSelf();
  }
}
