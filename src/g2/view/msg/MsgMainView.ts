import { registerView } from 'engine';
import { G2MsgMgr } from 'g2/MsgMgr';
import { MsgMainViewUI } from 'ui/msg/MsgMainViewUI';
import { MsgPanel } from './MsgPanel';

/** Lines end before the buttons that lie over the strip. */
const BUTTONS = 42;

/** The chat strip, with all that is said. Pages of the main screen have it in turn. */
export class MsgMainView extends MsgMainViewUI {
  constructor() {
    super();
    const { width, height } = this.ui_msgPH;
    const panel = new MsgPanel(width - 90, height - 20, null, 100);
    Object.assign(panel, { anchorX: 0.5, anchorY: 0.5 });
    panel.children[0].width -= BUTTONS;
    this.ui_msgPH.addChild(panel).pos(width / 2, height / 2);
    this.m_msgBtn.on('click', this, () => G2MsgMgr.inst().showFullView());
    // A page that is destroyed must not take the chat with it.
    this.on('undisplay', this, this.removeSelf);
  }
}
registerView('g2.view.msg.MsgMainView', MsgMainView);
