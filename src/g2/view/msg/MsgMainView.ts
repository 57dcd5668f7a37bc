import { registerView } from 'engine';
import { G2MsgMgr } from 'g2/MsgMgr';
import { MsgMainViewUI } from 'ui/msg/MsgMainViewUI';
import { MsgPanel } from './MsgPanel';

/** Pixels at the end of the strip, where its buttons lie over the lines. */
const BUTTONS = 42;

/** The chat strip with all channels. The pages of the main screen take turns in showing it. */
export class MsgMainView extends MsgMainViewUI {
  constructor() {
    super();
    const { width, height } = this.ui_msgPH;
    const panel = new MsgPanel(width - 90, height - 20, null, 100);
    Object.assign(panel, { anchorX: 0.5, anchorY: 0.5 });
    panel.children[0].width -= BUTTONS;
    this.ui_msgPH.addChild(panel).pos(width / 2, height / 2);
    this.m_msgBtn.on('click', this, () => G2MsgMgr.inst().showFullView());
    // The strip leaves a page that goes off stage, so that it isn't destroyed with it.
    this.on('undisplay', this, this.removeSelf);
  }
}
registerView('g2.view.msg.MsgMainView', MsgMainView);
