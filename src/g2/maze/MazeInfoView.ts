/*
 * Fills a page with fixed rules text. The pieces in HTML are joined without a separator, so the
 * spacing between sections comes from their own line breaks.
 */
import { G2Theme } from 'g2/Theme';
import { MazeInfoViewUI } from 'ui/maze/MazeInfoViewUI';

/** The story of the institute. */
export class MazeInfoView extends MazeInfoViewUI {
  static readonly HTML = [
    "各位幸存者，今晚研究所的灯又亮了。<font color='#e5d9cd'>门比昨天多了几扇。</font><br/><br/><br/>",
    "<font color='#e5d9cd'>一、探查研究所</font><br/>顺着地上的红线走，门后有离开的人留下的档案。找到的档案会收录在“查看”里。<br/><br/><br/>",
    "<font color='#e5d9cd'>二、结局奖励</font><br/>研究所有不止一个结局。每到达一个，就可以在活动页面领取它的奖励，每份奖励只能领取一次。",
  ].join('');

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.innerHTML = MazeInfoView.HTML;
  }
}
