import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import type { InfoMsg } from 'g2/info/InfoMsg';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { G2JubaoMgr } from 'g2/JubaoMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { JubaoDialogUI } from 'ui/jubao/JubaoDialogUI';
import { JubaoMsgItemView } from './JubaoMsgItemView';

/** The tab of the chat that all players read. */
const RADIO_TAB = 1;
const MAX_LINES = 30;
const [TOP, GAP] = [10, 20];

/** Reports one of the lines that another player has said to everybody. */
export class JubaoDialog extends JubaoDialogUI {
  private m_userData: InfoRoleBrief | null = null;
  m_msgItemViews: JubaoMsgItemView[] = [];
  private m_selectIndex: number | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_cancelBtn.on('click', this, this.close);
    this.ui_jubaoBtn.on('click', this, this.onJubaoBtnClick);
  }

  setUserData(role: InfoRoleBrief): void {
    this.m_userData = role;
    this.refreshView();
    this.refreshListViews();
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('JubaoDialog.refreshView():null userData');
    this.ui_roleName.text = `${this.m_userData.name}:`;
  }
  refreshListViews(): void {
    if (!this.m_userData) return Log.error('JubaoDialog.refreshListViews():null userData');
    this.ui_listView.destroyChildren();
    const msgs = G2MsgMgr.inst().listMsgBySenderID(RADIO_TAB, this.m_userData.id, null, true, MAX_LINES) ?? [];
    let bottom = TOP - GAP;
    this.m_msgItemViews = msgs.map((msg: InfoMsg, index) => {
      const view = this.ui_listView.addChild(new JubaoMsgItemView());
      view.setUserData(msg);
      view.y = bottom + GAP;
      bottom = view.y + view.height;
      view.on('click', this, this.onMsgItemViewClick, [index]);
      return view;
    });
    this.ui_listView.height = bottom + GAP;
    this.ui_noneText.visible = !msgs.length;
  }

  onMsgItemViewClick(index: number): void {
    this.m_selectIndex = index;
    this.refreshSelectView();
  }
  refreshSelectView(): void {
    for (const [i, view] of this.m_msgItemViews.entries()) view.ui_checkPoint.visible = i === this.m_selectIndex;
  }

  onJubaoBtnClick(): void {
    const msg = this.m_msgItemViews[this.m_selectIndex ?? -1]?.getUserData();
    if (!msg) return G2ViewMgr.inst().tip(TEXT('@C_JUBAO_BTNCLICK'));
    G2JubaoMgr.inst().jubao(msg.id, () => {
      G2ViewMgr.inst().tip(TEXT('@C_JUBAO_BTNCLICK2'));
      this.close();
    });
  }
}
registerView('g2.view.jubao.JubaoDialog', JubaoDialog);
