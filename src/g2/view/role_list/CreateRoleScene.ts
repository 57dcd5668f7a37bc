import { createView, type Dictionary, registerView } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { GProtobuf } from 'g/net/GProtobuf';
import type { Pack } from 'g/net/Pack';
import { fillList } from 'g/ui/fillList';
import { G2BlackScreenMgr } from 'g2/BlackScreenMgr';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { PROTO_FILE } from 'g2/define/commands';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { UMeng } from 'g2/track/UMeng';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { defaultFaces, NielianSelectorView } from 'g2/view/createrole/NielianSelectorView';
import { CreateRoleUI } from 'ui/role_list/CreateRoleUI';
import { BackgroundTabBtn } from './BackgroundTabBtn';

const TABS = { gapX: 4, gapY: 4, columns: 6 };
/** The part of the face whose pieces are open at first. */
const FIRST_OPEN = 2;

/** Makes a new role: its former trade, gender, face and name. */
export class CreateRoleScene extends CreateRoleUI {
  private m_backgroundTabBtns: BackgroundTabBtn[] = [];
  private m_nielianSelectorView = new NielianSelectorView();
  private m_roleAvatarView = new OutlookView(null, OutlookView.roleDimention);
  /** Gender -> part of the face -> piece. */
  private m_defaultNielian: Dictionary<number, number>[] = [];
  private m_selectedBackground: number = Const.BACKGROUND_ID_UNKNOWN;

  constructor() {
    super();
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
    this.m_backBtn.on('click', this, this.onBackBtnClick);
  }

  onEnter(): void {
    this.m_continueBtn.on('click', this, this.onContinueBtnClicked);
    const { SOCKETID_GATE, CREATE_ROLE_RSP } = G2NetMgr;
    G2EventMgr.inst().onNetDataEvent(SOCKETID_GATE, CREATE_ROLE_RSP, this, this.onCreateRoleRspEvent);
    this.initDefaultNielian();
    this.m_nielianSelectorView.selectHandler = () => this.onNielianSelect();
    this.ui_nielianPanel.addChild(this.m_nielianSelectorView);
    this.refreshNielianDefaultView();
    this.refreshBackgroundTabBtns();
    this.initAvatarView();
    this.m_nielianSelectorView.expand(FIRST_OPEN);
    this.m_genderCheck.on('change', this, this.onGenderCheck);
    this.refreshAvatarView();
    this.defaultSelectBackground();
    ClientTrace.inst().trace('create_role_scene');
  }
  onExit(): void {
    const { SOCKETID_GATE, CREATE_ROLE_RSP } = G2NetMgr;
    G2EventMgr.inst().offNetDataEvent(SOCKETID_GATE, CREATE_ROLE_RSP, this, this.onCreateRoleRspEvent);
  }

  // Gender and face

  getGender(): number {
    return this.m_genderCheck.selected ? Const.GENDER_FEMAIL : Const.GENDER_MALE;
  }
  onGenderCheck(): void {
    this.m_nielianSelectorView.gender = this.getGender();
    this.refreshNielianDefaultView();
    this.refreshAvatarView();
  }
  onNielianSelect(): void {
    this.refreshAvatarView();
  }
  initDefaultNielian(): void {
    this.m_defaultNielian = defaultFaces();
  }
  refreshNielianDefaultView(): void {
    this.m_nielianSelectorView.select(this.m_defaultNielian[this.getGender()]);
  }
  initAvatarView(): void {
    this.ui_figurePH.addChild(this.m_roleAvatarView);
  }
  refreshAvatarView(): void {
    const outlook = new InfoOutlook();
    outlook.initAsAvatarOutlook(null, this.getGender(), this.m_nielianSelectorView.getSelects(), null, null);
    this.m_roleAvatarView.restyle(outlook);
  }

  // Former trade

  refreshBackgroundTabBtns(): void {
    const ids = G2DataMgr.inst().listVisibleBackgroundID();
    this.m_backgroundTabBtns = fillList(this.ui_backgroundTabs, TABS, ids, id => {
      const tab = new BackgroundTabBtn();
      tab.setUserData(id);
      tab.on('click', this, this.onBackgroundTabBtnClick, [id]);
      return tab;
    });
    this.fitBackgroundPanel();
  }
  /** With more than one row of tabs the panel grows upwards. */
  private fitBackgroundPanel(): void {
    const { ui_backgroundPanel: panel, ui_backgroundTabs: tabs, backgroundDesLabel, ui_nielianPanel } = this;
    const growth = tabs.y + tabs.height + 5 - backgroundDesLabel.y;
    backgroundDesLabel.y += growth;
    panel.height += growth;
    panel.y -= growth;
    ui_nielianPanel.height -= growth;
  }
  /** Chooses the first trade, even if it isn't open yet. */
  defaultSelectBackground(): void {
    const [first] = this.m_backgroundTabBtns;
    if (first && this.m_selectedBackground === Const.BACKGROUND_ID_UNKNOWN) this.selectBackground(first.getUserData()!);
  }
  onBackgroundTabBtnClick(backgroundId: number): void {
    const background = G2DataMgr.inst().lookupBackground(backgroundId);
    if (!background) {
      return Log.error(
        `CreateRoleScene.onBackgroundTabBtnClick():can't find background config with id:${backgroundId}`,
      );
    }
    if (background.Status !== Const.BACKGROUND_STATUS_NORMAL) {
      return G2ViewMgr.inst().tip(TEXT('@C_CREATEROLE_TABBTN'));
    }
    this.selectBackground(backgroundId);
  }
  selectBackground(backgroundId: number): void {
    if (backgroundId === this.m_selectedBackground) return;
    this.m_selectedBackground = backgroundId;
    this.refreshBackgroundSelectView();
    this.refreshBackgroundDesSelectView();
  }
  refreshBackgroundSelectView(): void {
    for (const tab of this.m_backgroundTabBtns) tab.select(tab.getUserData() === this.m_selectedBackground);
  }
  refreshBackgroundDesSelectView(): void {
    const background = G2DataMgr.inst().lookupBackground(this.m_selectedBackground);
    if (background) this.backgroundDesLabel.text = TEXT(background.Des);
  }

  // Entering the game

  onContinueBtnClicked(): void {
    const name = this.m_nameInput.text;
    const error = Common.checkRoleName(name);
    if (error !== GErrors.OK) return G2ViewMgr.inst().tipError(error);
    const face = this.m_nielianSelectorView.getSelects();
    G2GameMgr.inst().createRoleReq(name, this.getGender(), face, this.m_selectedBackground);
  }
  onCreateRoleRspEvent(pack: Pack): void {
    const message = GProtobuf.decode(PROTO_FILE, 'game.NetPack_CreateRole_RSP', pack.getBody());
    if (!message || G2NetMgr.detectError(message)) return;
    ClientTrace.inst().trace('create_role_rsp');
    const story = G2DataMgr.inst().lookupGame('NewRoleBlackScreen') ?? 0;
    const end = () => this.__onNewRoleBlackScreenEnd(message.id);
    if (G2DataMgr.inst().lookupDic('BlackScreen', story)) G2BlackScreenMgr.inst().playBlackScreen(story, end);
    else end(); // a missing story doesn't keep anybody out
    G2ViewMgr.inst().removeCurScene();
    UMeng.logEvent(UMeng.EVENT_ROLE_CREATE, { backgroundID: `${this.m_selectedBackground}` });
  }
  private __onNewRoleBlackScreenEnd(roleId: string): void {
    ClientTrace.inst().trace('black_screen_end');
    G2GameMgr.inst().enter(roleId);
  }
  onBackBtnClick(): void {
    G2ViewMgr.inst().showScene(createView('g2.view.role_list.RoleListScene'));
  }
}
registerView('g2.view.role_list.CreateRoleScene', CreateRoleScene);
