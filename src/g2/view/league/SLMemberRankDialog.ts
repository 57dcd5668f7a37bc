import { registerView } from 'engine';
import type { InfoLeagueSLMember } from 'g2/info/InfoLeagueSLMember';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { SLMemberRankDialogUI } from 'ui/league/SLMemberRankDialogUI';
import { SLMemberRankItemViewUI } from 'ui/league/SLMemberRankItemViewUI';
import { showRanks } from './trialRanks';

/** This week's scores of the league's members. */
export class SLMemberRankDialog extends SLMemberRankDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.on('display', this, () =>
      G2LeagueMgr.inst().rpcSLMembers((members: InfoLeagueSLMember[]) => this.show(members)),
    );
  }
  private show(members: InfoLeagueSLMember[]): void {
    const own = G2RoleMgr.inst().getMyID();
    const places = members.map(({ roleID, roleName, score }) => ({ name: roleName, score, isOwn: roleID === own }));
    showRanks(this.ui_rankListView, SLMemberRankItemViewUI, places);
  }
}
registerView('g2.view.league.SLMemberRankDialog', SLMemberRankDialog);
