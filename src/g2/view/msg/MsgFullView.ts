import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoMsg } from 'g2/info/InfoMsg';
import { G2MsgMgr } from 'g2/MsgMgr';
import { MsgFullViewUI } from 'ui/msg/MsgFullViewUI';
import { type Filter, MsgPanel } from './MsgPanel';

const [TAB_ALL, TAB_WISPER] = [0, 3];
const MAX_LINES = 100;
/** Events that tell that a line has arrived. */
const SENT = [
  G2EventMgr.EVENT_ID_MSG_RADIO_SENT,
  G2EventMgr.EVENT_ID_MSG_SPEAK_SENT,
  G2EventMgr.EVENT_ID_MSG_WISPER_SENT,
  G2EventMgr.EVENT_ID_MSG_TEAM_SENT,
  G2EventMgr.EVENT_ID_MSG_LEAGUE_SENT,
];

const only =
  (category: number): Filter =>
  msg =>
    InfoMsg.getCategoryType(msg) === category;

/** The chat: all channels or a single one, and a field to write. */
export class MsgFullView extends MsgFullViewUI {
  static readonly filterHandlerRadio = only(Const.MSG_CATEGORY_RADIO);
  static readonly filterHandlerSpeak = only(Const.MSG_CATEGORY_SPEAK);
  static readonly filterHandlerWisper = only(Const.MSG_CATEGORY_WISPER);
  static readonly filterHandlerTeam = only(Const.MSG_CATEGORY_TEAM);
  static readonly filterHandlerLeague = only(Const.MSG_CATEGORY_LEAGUE);

  /** Pages in the order of the tabs. */
  private readonly m_tabViews = [
    null,
    MsgFullView.filterHandlerRadio,
    MsgFullView.filterHandlerSpeak,
    MsgFullView.filterHandlerWisper,
    MsgFullView.filterHandlerTeam,
    MsgFullView.filterHandlerLeague,
  ].map(filter => new MsgPanel(this.ui_msgPanelPH.width, this.ui_msgPanelPH.height, filter, MAX_LINES));
  /** The line that the player has sent last. */
  private m_sent: { text: string; tab: number } | null = null;
  /** The start of an empty whisper that made room for another channel. */
  private m_leftWisper = '';

  constructor() {
    super();
    for (const panel of this.m_tabViews) this.ui_msgPanelPH.addChild(panel);
    this.onTabSelect(this.m_tab.selectedIndex);
    this.m_tab.selectHandler = (index: number) => this.onTabSelect(index);
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.m_sendBtn.repeats = true; // players may send the next line before the last one has arrived
    this.m_sendBtn.on('click', this, this.onSendBtnClick);
    for (const event of SENT) this.listen(G2EventMgr.inst(), event, this.resetInput);
    // The chat leaves its parent, so that an auto-play view comes back without it.
    this.on('undisplay', this, this.removeSelf);
  }
  onTabSelect(index: number): void {
    for (const [i, panel] of this.m_tabViews.entries()) panel.visible = i === index;
    if (index === TAB_WISPER) {
      this.m_input.text ||= this.m_leftWisper;
      this.m_leftWisper = ''; // the next one may be to somebody else
    }
    this.leaveWisper(index);
  }
  /**
   * An empty whisper in the field would lead the next line to its player, not to the chosen channel. It comes back when
   * the player returns to the whispers.
   */
  private leaveWisper(index: number): void {
    const isOther = index !== TAB_ALL && index !== TAB_WISPER;
    if (!isOther || !/^\/\S+ $/.test(this.m_input.text)) return;
    this.m_leftWisper = this.m_input.text;
    this.m_input.text = '';
  }
  onCloseBtnClick(): void {
    G2MsgMgr.inst().closeFullDialog();
  }

  onSendBtnClick(): void {
    const { text } = this.m_input;
    if (this.m_sendBtn.waiting && text === this.m_sent?.text) return; // the same line is under way already
    this.m_sent = { text, tab: this.m_tab.selectedIndex };
    const chat = G2MsgMgr.inst();
    if (this.isWisperInput(text)) {
      const wisper = this.parseWisperInput(text);
      if (wisper) chat.wisper(...wisper);
      return;
    }
    const channels = ['radio', 'radio', 'speak', null, 'team', 'league'] as const;
    const channel = channels[this.m_tab.selectedIndex];
    if (channel) chat[channel](text);
  }
  isWisperInput(text: string): boolean {
    return text.startsWith('/');
  }
  /** "/name text". Null while there is no blank behind the name. */
  parseWisperInput(text: string): [roleName: string, msg: string] | null {
    const blank = text.indexOf(' ');
    return blank < 0 ? null : [text.slice(1, blank), text.slice(blank + 1)];
  }
  /**
   * Makes the field ready for the next line, to the same player after a whisper. Text written since the last line
   * stays.
   */
  resetInput(): void {
    const { text } = this.m_input;
    const { m_sent: sent } = this;
    if (sent && sent.text !== text) return;
    if (!this.isWisperInput(text)) this.m_input.text = '';
    else if (this.parseWisperInput(text)) this.m_input.text = `/${this.parseWisperInput(text)![0]} `;
    const tab = this.m_tab.selectedIndex;
    if (sent && sent.tab !== tab) this.leaveWisper(tab); // the player has gone on to another channel meanwhile
  }
  showWisper(roleName: string): void {
    this.m_tab.selectedIndex = TAB_WISPER;
    this.m_input.text = `/${roleName} `;
    this.m_input.focus = true;
  }

  listMsgBySenderID(
    tabIndex: number,
    senderID: string | null = null,
    list: InfoMsg[] | null = null,
    isAsc = false,
    max: number | null = null,
  ): InfoMsg[] | undefined {
    const panel = this.m_tabViews[tabIndex];
    if (panel) return panel.listMsgBySenderID(senderID, list, isAsc, max);
    Log.error(`MsgFullView.listMsgBySenderID():invalid _tabIndex:${tabIndex}`);
  }
}
registerView('g2.view.msg.MsgFullView', MsgFullView);
