import { registerView, TimeLine } from 'engine';
import { G2EventMgr } from 'g2/EventMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NeiguaViewUI } from 'ui/neigua/NeiguaViewUI';

const PULSE = 1250;

/**
 * Covers the whole screen while the role plays by itself. The chat opens inside it, so that players can read it
 * meanwhile.
 */
export class NeiguaView extends NeiguaViewUI {
  private readonly m_pulse = new TimeLine();

  constructor() {
    super();
    this.ui_stopBtn.on('click', this, () => G2NeiguaMgr.inst().stop());
    this.ui_msgBtn.on('click', this, () => G2MsgMgr.inst().showFullView());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MSG_FULL_VIEW_DISPLAY_IN_NEIGUA, view =>
      this.ui_msgFullViewPH.addChild(view),
    );
    this.m_pulse.add(this.ui_hook, { alpha: 0.1 }, PULSE).add(this.ui_hook, { alpha: 1 }, PULSE);
    this.on('display', this, () => this.m_pulse.play(true));
    this.on('undisplay', this, () => this.m_pulse.stop());
    // Short messages have to be seen above the chat, too.
    this.on('display', this, () => this.placeTips(G2ViewMgr.LAYER_SYSTEM + 1));
    this.on('undisplay', this, () => this.placeTips(G2ViewMgr.LAYER_TIP));
  }
  private placeTips(zOrder: number): void {
    G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_TIP).zOrder = zOrder;
  }

  setStatusLabel(text: string): void {
    this.ui_status.text = text;
  }
}
registerView('g2.view.neigua.NeiguaView', NeiguaView);
