import { registerView, stage, TimeLine } from 'engine';
import { Common } from 'g2/common/Common';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoScrollMsg } from 'g2/info/InfoScrollMsg';
import { G2ScrollMsgMgr } from 'g2/ScrollMsgMgr';
import { G2Theme } from 'g2/Theme';
import { ScrollMsgViewUI } from 'ui/scroll_msg/ScrollMsgViewUI';

const [MOVE, REST, PAUSE] = [1500, 3000, 1000];

/** Lets one announcement after the other run through the screen. Repeated ones take turns. */
export class ScrollMsgView extends ScrollMsgViewUI {
  private readonly m_timeLine = new TimeLine();
  private m_isPlaying = false;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_htmlMsg);
    Object.assign(this.m_htmlMsg.style, { fontSize: 24, wordWrap: false });
    this.m_timeLine.on('complete', this, this.onPlayEnd);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SCROLL_MSG, this.tryStartPlay);
    this.on('undisplay', this, () => {
      this.timer.clear(this, this.tryStartPlay);
      this.m_timeLine.stop();
    });
  }

  tryStartPlay(): void {
    const next = G2ScrollMsgMgr.inst().getInfo().peek();
    if (this.m_isPlaying || !next) return;
    this.play(next.getMsg());
    this.m_isPlaying = true;
  }
  /** The text runs in from the right, rests in the middle and runs out to the left. */
  private play(html: string): void {
    const text = this.m_htmlMsg;
    this.m_imgBg.visible = true;
    text.x = stage.designWidth;
    text.innerHTML = html;
    const middle = (stage.designWidth - text.width) / 2;
    this.m_timeLine
      .reset()
      .add(text, { x: middle }, MOVE)
      .add(text, null, REST)
      .add(text, { x: -text.width }, MOVE)
      .play();
  }
  private onPlayEnd(): void {
    this.m_isPlaying = false;
    this.m_imgBg.visible = false;
    const queue = G2ScrollMsgMgr.inst().getInfo();
    const played = queue.pop();
    if (played && !isOver(played)) queue.push(played);
    this.timer.once(PAUSE, this, this.tryStartPlay);
  }
}

/** Whether an announcement has ended, with the play that has just finished. */
function isOver(msg: InfoScrollMsg): boolean {
  if (msg.getPlayCount() > 0) {
    msg.setPlayedCount(msg.getPlayedCount() + 1);
    if (msg.getPlayedCount() >= msg.getPlayCount()) return true;
  }
  return msg.getLastTime() > 0 && Common.getEstimateServerTime() >= msg.getCreateTime() + msg.getLastTime();
}
registerView('g2.view.scroll_msg.ScrollMsgView', ScrollMsgView);
