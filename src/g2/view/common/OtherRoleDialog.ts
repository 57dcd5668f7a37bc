import { Button, registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Const } from 'g2/define/Const';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { G2JubaoMgr } from 'g2/JubaoMgr';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RoleRelationMgr } from 'g2/RoleRelationMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NearbyRoleFaceView } from 'g2/view/nearby_roles/NearbyRoleFaceView';
import { OtherRoleDialogUI } from 'ui/common/OtherRoleDialogUI';
import { plate } from 'ui/common/parts';
import { confirm } from './confirm';
import { RoleNameView } from './RoleNameView';

const CELL = { width: 110, height: 63 };
const COLUMNS = 6;

const tell = (text: string, { name }: InfoRoleBrief) => G2ViewMgr.inst().tip(TEXT_F(text, name));

/** Another player's card. The caller chooses its buttons. */
export class OtherRoleDialog extends OtherRoleDialogUI {
  static readonly BTN_WISPER = 1;
  static readonly BTN_DETAIL = 2;
  static readonly BTN_FRIEND = 3;
  static readonly BTN_BLACK = 4;
  static readonly BTN_ATTACK = 5;
  static readonly BTN_LEAGUE_KICK = 6;
  static readonly BTN_LEAGUE_TRANS_CHAIRMAN = 7;
  static readonly BTN_QC = 8;
  static readonly BTN_LEAGUE_GRANT_VICE_CHAIRMAN = 9;
  static readonly BTN_LEAGUE_REVOKE_VICE_CHAIRMAN = 10;
  static readonly BTN_JUBAO = 11;
  static readonly BTN_NAMES: readonly string[] = Array.from({ length: 12 }, (_, id) =>
    id ? `@C_OTHERROLE_BTNNAMES${id}` : '',
  );
  static readonly DEFAULT_BTNS: readonly number[] = [1, 2, 3, 4, 5];

  private static readonly ACTIONS: Record<number, (role: InfoRoleBrief) => void> = {
    [OtherRoleDialog.BTN_WISPER]({ name }) {
      G2ViewMgr.inst().closeAllDialog(); // the chat lies below the dialogs
      G2MsgMgr.inst().showWisper(name);
    },
    [OtherRoleDialog.BTN_DETAIL]: ({ id }) => G2RoleMgr.inst().showOtherRoleDetailDialog(id, false),
    [OtherRoleDialog.BTN_FRIEND]: role =>
      G2RoleRelationMgr.inst().friendRequest(role.id, () => tell('@C_OTHERROLE_FRIEND', role)),
    [OtherRoleDialog.BTN_BLACK]: role =>
      G2RoleRelationMgr.inst().relationBlack(role.id, () => tell('@C_OTHERROLE_BLACK', role)),
    [OtherRoleDialog.BTN_ATTACK]: ({ id }) => G2BattleMgr_V1.inst().attackOtherRole(id),
    [OtherRoleDialog.BTN_LEAGUE_KICK]: ({ id }) =>
      confirm('@C_OTHERROLE_LEAGUE_KICK', () => G2LeagueMgr.inst().kick(id)),
    [OtherRoleDialog.BTN_LEAGUE_TRANS_CHAIRMAN]: ({ id }) =>
      confirm('@C_OTHERROLE_LEAGUE_TRANS', () => G2LeagueMgr.inst().transChairman(id)),
    [OtherRoleDialog.BTN_LEAGUE_GRANT_VICE_CHAIRMAN]: ({ id }) => G2LeagueMgr.inst().setViceChairman(id, true),
    [OtherRoleDialog.BTN_LEAGUE_REVOKE_VICE_CHAIRMAN]: ({ id }) => G2LeagueMgr.inst().setViceChairman(id, false),
    [OtherRoleDialog.BTN_QC]: ({ id }) => G2QCMgr.inst().request(id),
    [OtherRoleDialog.BTN_JUBAO]: role => G2JubaoMgr.inst().showJubaoDialog(role),
  };

  private readonly m_btns: readonly number[];
  private m_userData: InfoRoleBrief | null = null;
  private readonly m_faceVeiw = this.addChild(new NearbyRoleFaceView().pos(30, 40));
  private readonly m_roleNameView = this.ui_namePH.addChild(new RoleNameView(24));

  constructor(btns: readonly number[] | null = null) {
    super();
    this.m_btns = btns ?? OtherRoleDialog.DEFAULT_BTNS;
    Object.assign(this.m_roleNameView, { bold: true, stroke: 2 });
    const { width, height } = CELL;
    const row = this.ui_btnViews;
    const place = Common.tableLayout(0, 0, 0, 0, 0, 0, width, height, COLUMNS, this.m_btns.length, 0, row.height);
    for (const [i, id] of this.m_btns.entries()) {
      row.addChild(this.makeBtn(id)).pos(place.poss[i].x, place.poss[i].y);
    }
    row.size(place.width, place.height);
  }
  makeBtn(id: number): Button {
    const look = plate('small', CELL.width, TEXT(OtherRoleDialog.BTN_NAMES[id]), CELL.height);
    const button = Object.assign(new Button(), look, { labelSize: 18, labelStroke: 1, labelBold: true });
    button.on('click', this, this.onBtnClick, [id]);
    return button;
  }

  setUserData(role: InfoRoleBrief): void {
    this.m_userData = role;
    this.refreshView();
  }
  refreshView(): void {
    const role = this.m_userData;
    if (!role) return Log.error('OtherRoleDialog:null user data');
    this.m_roleNameView.setName(role.name);
    this.m_roleNameView.setPK(role.getProperty(Const.PROPERTY_PK));
    this.m_faceVeiw.setUserData(role);
    this.ui_background.text = role.getBackgroundName();
    this.ui_mainLV.text = `Lv.${role.getMainKnowledgeLv()}`;
    const { leagueName } = role;
    this.ui_leagueName.text = leagueName ? TEXT_F('@C_OTHERROLR_REFRESH2', leagueName) : TEXT('@C_OTHERROLR_REFRESH1');
  }

  /** Closes the card first, because the next screen may open at its place. */
  onBtnClick(id: number): void {
    this.close();
    if (this.m_userData) OtherRoleDialog.ACTIONS[id]?.(this.m_userData);
  }
}
registerView('g2.view.common.OtherRoleDialog', OtherRoleDialog);
