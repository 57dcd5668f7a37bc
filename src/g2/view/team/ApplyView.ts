import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoTeamApply } from 'g2/info/InfoTeamApply';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { ApplyViewUI } from 'ui/team/ApplyViewUI';
import { ApplyItemView } from './ApplyItemView';
import { ROWS } from './rows';

/**
 * Requests to join the player's team. The server sends them anew each time the page is shown, and only to the leader.
 */
export class ApplyView extends ApplyViewUI {
  /** Role id -> request, the newest last. */
  private m_applies = new Map<string | undefined, InfoTeamApply>();

  constructor() {
    super();
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TEAM_APPLY, this.onEventTeamApply);
  }

  onEnter(): void {
    this.show([]);
    if (G2TeamMgr.inst().amITeamLeader()) {
      G2TeamMgr.inst().rpcListApply((applies: InfoTeamApply[]) => {
        applies.sort((a, b) => a.getApplyTime() - b.getApplyTime());
        this.show([...applies, ...this.m_applies.values()]); // some may have come in the meantime
      });
    }
    this.setRead();
  }
  private setRead(): void {
    G2RedSpotMgr.inst().setRead(Const.RED_SPOT_TEAM_APPLY, G2TeamMgr.inst().getTeamInfo()?.getLatestApplyTime());
  }

  /** One row for each role. */
  private show(applies: InfoTeamApply[]): void {
    this.m_applies = new Map(applies.map(apply => [apply.getRoleInfo()?.id, apply]));
    fillList(this.ui_listView, ROWS, [...this.m_applies.values()], apply => {
      const row = new ApplyItemView();
      row.setUserData(apply);
      row.on(ApplyItemView.EVENT_IGNORE_BTN_CLICK, this, this.onApplyIgnoreBtnClick);
      row.on(ApplyItemView.EVENT_AGREE_BTN_CLICK, this, this.onApplyAgreeBtnClick);
      return row;
    });
  }
  removeItemView(roleID: string): void {
    if (this.m_applies.delete(roleID)) this.show([...this.m_applies.values()]);
  }

  onEventTeamApply(apply: InfoTeamApply): void {
    this.setRead();
    this.show([...this.m_applies.values(), apply]);
  }
  onApplyIgnoreBtnClick(roleID: string): void {
    G2TeamMgr.inst().rpcIgnoreApply(roleID, () => this.removeItemView(roleID));
  }
  onApplyAgreeBtnClick(roleID: string): void {
    G2TeamMgr.inst().rpcAgreeApply(roleID, () => this.removeItemView(roleID));
  }
}
