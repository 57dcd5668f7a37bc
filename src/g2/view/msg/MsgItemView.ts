import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoMsg } from 'g2/info/InfoMsg';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2Theme } from 'g2/Theme';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { MsgItemViewUI } from 'ui/msg/MsgItemViewUI';

/** Room for the channel at the start of the text, and for the icon behind it. */
const [LABEL, ICON] = [14, 6].map(count => '&nbsp;'.repeat(count));
/** In the table of colours: the same as the text. */
const SAME = 'msg';

/** A line of chat. Lists use these views again for other lines. */
export class MsgItemView extends MsgItemViewUI {
  // Colours by category.
  static readonly MSG_COLORS = ['#ffffff', '#c3c3c1', '#d58f60', '#fff1cf', '#fff1cf', '#b5f7b1', '#abdfee'];
  static readonly CATEGORY_COLORS = MsgItemView.MSG_COLORS;
  static readonly SENDER_NAME_COLORS = ['#ffffff', SAME, SAME, '#ebd682', SAME, SAME, SAME];
  static readonly SENDER_NAME_COLOR_ME = '#d58f60';

  private m_msg: InfoMsg | null = null;

  static getTypeName(msg: Maybe<InfoMsg>): string {
    return Const.GetMsgCategoryName(InfoMsg.getCategoryType(msg));
  }
  /** The sender's name; only lines of roles have one. */
  static getSenderName(msg: Maybe<InfoMsg>): string {
    return msg?.senderType === Const.MSG_PEER_TYPE_ROLE ? msg.senderName : '';
  }

  constructor(width = 0) {
    super();
    G2Theme.initHtmlDivElement(this.ui_msgHTML);
    // Ends before the scroll bar. Below it as much room as between its own lines.
    Object.assign(this.ui_msgHTML.style, { stroke: 1, padding: '0,14,5,0' });
    this.setWidth(width);
    this.on('click', this, this.clickHandler);
  }
  setWidth(width: number): void {
    this.ui_msgHTML.size(width, 30);
    this.size(width, 30);
  }
  getUserData(): InfoMsg | null {
    return this.m_msg;
  }
  setUserData(msg: InfoMsg | null): void {
    this.m_msg = msg;
    this.refreshView();
  }

  refreshView(): void {
    const msg = this.m_msg;
    const category = InfoMsg.getCategoryType(msg);
    this.ui_categoryLabel.text = `[${TEXT(MsgItemView.getTypeName(msg))}]`;
    this.ui_categoryLabel.color = MsgItemView.CATEGORY_COLORS[category];
    this.ui_icon.skin = iconOf(msg);
    this.ui_icon.visible = !!this.ui_icon.skin;
    const start = this.ui_icon.visible ? LABEL + ICON : LABEL;
    Common.safeSetInnerHTML(this.ui_msgHTML, start + (msg ? content(msg, category) : ''));
    this.height = this.ui_msgHTML.height;
    this.touch = this.isFromOther() ? 'auto' : 'off';
  }

  private isFromOther(): boolean {
    return this.m_msg?.senderType === Const.MSG_PEER_TYPE_ROLE && this.m_msg.senderID !== G2RoleMgr.inst().getMyID();
  }
  clickHandler(): void {
    if (!this.isFromOther() || G2NeiguaMgr.inst().isRunnig()) return;
    const { BTN_WISPER, BTN_DETAIL, BTN_FRIEND, BTN_BLACK, BTN_ATTACK, BTN_JUBAO } = OtherRoleDialog;
    const buttons = [BTN_WISPER, BTN_DETAIL, BTN_FRIEND, BTN_BLACK, BTN_ATTACK, BTN_JUBAO];
    G2RoleMgr.inst().showOtherRoleDialogByID(this.m_msg!.senderID, buttons);
  }
}

function iconOf(msg: InfoMsg | null): string | null {
  if (!msg || !(msg.msgIconID > 0)) return null;
  const row = G2DataMgr.inst().lookupMsgIcon(msg.msgIconID);
  if (!row) Log.error(`can't find msg icon config with id:${msg.msgIconID}`);
  return row?.Icon ?? null;
}

function content(msg: InfoMsg, category: number): string {
  const color = MsgItemView.MSG_COLORS[category];
  if (msg.senderType !== Const.MSG_PEER_TYPE_ROLE) return colored(color, msg.msg);
  const name = MsgItemView.getSenderName(msg);
  const isMine = name === G2RoleMgr.inst().getMyRoleInfo()?.getName();
  const nameColor = isMine ? MsgItemView.SENDER_NAME_COLOR_ME : MsgItemView.SENDER_NAME_COLORS[category];
  return colored(nameColor === SAME ? color : nameColor, `${plain(name)}:`) + colored(color, plain(msg.msg));
}
const colored = (color: string, html: string) => `<font color='${color}'>${html}</font>`;
/** Not every client cleans what its player says. Markup and further lines could pass for words of the game. */
const plain = (text: string) => Base.filterHtml(text.replaceAll('\n', ' '));
