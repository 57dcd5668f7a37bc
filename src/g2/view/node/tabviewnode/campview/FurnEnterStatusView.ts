/*
 * Shows how long the role has been in a piece of furniture and what the stay changes. The texts
 * come from the settings of the furniture's level, found through the role's furniture ID in the
 * current camp node; the entry time and the changes come from the role's own stay record. A
 * display fills in everything and starts a timer that rewrites only the time, while an event
 * renews the changes. Hiding the view stops the timer.
 */
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { Common } from 'g2/common/Common';
import type { FurnFuncParamEnter } from 'g2/data/structCells';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2Theme } from 'g2/Theme';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_UPDATE } from 'g2/view/common/roleChangesSchemes';
import { FurnEnterStatusViewUI } from 'ui/node/tabviewnode/campview/FurnEnterStatusViewUI';

/** Covers the room while the role is inside a piece of furniture, with the time and the effects of the stay. */
export class FurnEnterStatusView extends FurnEnterStatusViewUI {
  private readonly m_updateView = new RoleChangesView(this.ui_updatePH.width, ROLE_CHANGES_SCHEME_UPDATE());

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_desHtml);
    this.ui_updatePH.addChild(this.m_updateView);
    this.ui_exitBtn.on('click', null, () => G2FurnMgr.inst().furnExit());
    this.on('display', this, this.onEnter);
    // Takes the same caller and method that onEnter gives to the loop, since that pair identifies
    // the timer. Without this the clock would go on ticking out of sight.
    this.on('undisplay', this, () => this.timer.clear(this, this.refreshTime));
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ENTER_FURN_CHANGES_UPDATE, () => this.refreshChanges());
  }
  onEnter(): void {
    this.refreshView();
    this.timer.loop(1000, this, this.refreshTime);
  }

  /**
   * A missing link between the camp node and the level's settings ends in one logged error and
   * null, so callers need only return.
   */
  private getParams(): FurnFuncParamEnter | null {
    const id = G2RoleMgr.inst().getMyRoleAddr().getFurnID();
    const furn = G2CampMgr.inst().curCampNodeInfo()?.getFurn(id);
    const params = furn?.level?.FuncParamEnterST;
    if (!params) Log.error(`FurnEnterStatusView:getFurnInfo():can't find furn info in camp node, id:${id}`);
    return params ?? null;
  }
  refreshView(): void {
    const params = this.getParams();
    if (!params) return;
    this.ui_exitBtn.label = TEXT(params.ExitBtnName);
    this.m_desHtml.innerHTML = TEXT(params.EnterStatusDes);
    this.m_statusName.text = TEXT_F('@C_DOING', TEXT(params.EnterStatusName));
    this.refreshTime();
    // Must follow the new description, whose height depends on its text: at y 100 and height 60
    // the line goes to 165, and the changes start 5 below the line.
    this.ui_decLine.y = this.m_desHtml.y + this.m_desHtml.height + 5;
    this.ui_updatePH.y = this.ui_decLine.y + this.ui_decLine.height + 5;
    this.refreshChanges();
  }
  refreshTime(): void {
    const params = this.getParams();
    const stay = G2RoleMgr.inst().getMyRoleInfo()?.getEnterFurnInfo();
    if (!params || !stay) return;
    // The server time is an estimate and may lie before the entry time; the stay then counts as 0
    // seconds, not as a negative number.
    const seconds = Math.max(0, Common.getEstimateServerTime() - stay.getEnterTime());
    const time = Base.formatSeconds(seconds);
    this.m_time.text = TEXT_F('@C_FURNENTERSTATUS_REFRESH', TEXT(params.EnterStatusName), time);
  }
  refreshChanges(): void {
    const stay = G2RoleMgr.inst().getMyRoleInfo()?.getEnterFurnInfo();
    if (!stay) return Log.error('FurnEnterStatusView.refreshChanges():null enterFurnInfo.');
    this.m_updateView.displayProgram(stay.getChanges(), Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE);
  }
}
