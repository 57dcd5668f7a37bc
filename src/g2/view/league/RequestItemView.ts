import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Common as GameCommon } from 'g2/common/Common';
import type { InfoLeagueRequest } from 'g2/info/InfoLeagueRequest';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2Theme } from 'g2/Theme';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { showRole } from 'g2/view/common/showRole';
import { RequestItemViewUI } from 'ui/league/RequestItemViewUI';

/** A request to join the league. The row goes when the server has the answer. */
export class RequestItemView extends RequestItemViewUI {
  readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  private m_userData: InfoLeagueRequest | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.m_faceView.on('click', this, this.onRoleFaceClick);
    this.m_ignoreBtn.on('click', this, this.onIgnoreBtnClick);
    this.m_agreeBtn.on('click', this, this.onAgreeBtnClick);
  }
  setUserData(request: InfoLeagueRequest): void {
    this.m_userData = request;
    this.refreshView();
  }

  refreshView(): void {
    const { roleInfo, time = 0 } = this.m_userData ?? {};
    if (!roleInfo) return Log.error('RequestItemView.refreshView():null userData or roleInfo');
    showRole(this, roleInfo);
    const age = Common.formatSeconds2(Math.max(0, GameCommon.getEstimateServerTime() - time));
    this.ui_desHTML.innerHTML = TEXT_F('@C_REQUESTITEM_REFRESH', G2Theme.COLOR_HIGH_LIGHT_YELLOW, age);
  }

  dealRequest(agree: boolean): void {
    const roleID = this.m_userData?.roleInfo?.id;
    if (!roleID) return Log.error('RequestItemView.dealRequest():null userData or roleInfo');
    G2LeagueMgr.inst().dealRequest(roleID, agree);
  }
  onIgnoreBtnClick(): void {
    this.dealRequest(false);
  }
  onAgreeBtnClick(): void {
    this.dealRequest(true);
  }
  /** The list stays open below the card. */
  onRoleFaceClick(): void {
    const roleID = this.m_userData?.roleInfo?.id;
    if (!roleID) return Log.error('RequestItemView.onRoleFaceClick():null userData or roleInfo');
    G2RoleMgr.inst().showOtherRoleDetailDialog(roleID, false);
  }
}
