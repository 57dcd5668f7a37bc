/*
 * Shows a fixed text with the event's dates and rules, set once in the constructor.
 */
import { G2Theme } from 'g2/Theme';
import { Qifu2ViewUI } from 'ui/activity/Qifu/Qifu2ViewUI';

/** The programme of the Spring Festival. */
export class Qifu2View extends Qifu2ViewUI {
  /**
   * The pieces are joined with nothing between them, so each break has to be written as markup at
   * the end of a piece; the last one needs none.
   */
  static readonly HTML = [
    "各位幸存者，新年好。<font color='#e5d9cd'>爆竹还响着，人就都在。</font><br/><br/>",
    "<font color='#e5d9cd'>活动时间：</font><font color='#49823d'>2025年1月16日 至 2025年2月6日 15:00</font><br/><br/><br/>",
    "<font color='#e5d9cd'>一、赶年兽</font><br/>怪物掉落和其他途径都能得到爆竹，在活动页面点响它们。每赶一次得到一份随机奖励；次数够多，还能在活动页面领取特别的奖励。活动结束时关闭。<br/><br/><br/>",
    "<font color='#e5d9cd'>二、春节礼包</font><br/>每日活跃奖励里多了一只春节礼包，里面除了别的东西，还有贺年卡。<br/><br/><br/>",
    "<font color='#e5d9cd'>三、贺年卡兑换</font><br/>带上贺年卡，到旧城集市或红旗小学找人兑换奖励。活动结束时关闭。<br/><br/><br/>",
    "<font color='#e5d9cd'>四、新年特惠</font><br/>新年礼包在活动中心的“特惠礼包”里出售。",
  ].join('');

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.innerHTML = Qifu2View.HTML;
  }
}
