import { registerView } from 'engine';
import type { InfoLeagueSLMember } from 'g2/info/InfoLeagueSLMember';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { SLMemberRankDialogUI } from 'ui/league/SLMemberRankDialogUI';
import { SLMemberRankItemViewUI } from 'ui/league/SLMemberRankItemViewUI';
import { showRanks } from './trialRanks';

/** What each member of the own league has scored this week. */
export class SLMemberRankDialog extends SLMemberRankDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.on('display', this, () =>
      G2LeagueMgr.inst().rpcSLMembers((members: InfoLeagueSLMember[]) => this.show(members)),
    );
  }
  private show(members: InfoLeagueSLMember[]): void {
    const places = members.map(({ roleName, score }) => ({ name: roleName, score }));
    showRanks(this.ui_rankListView, SLMemberRankItemViewUI, places);
  }
}
registerView('g2.view.league.SLMemberRankDialog', SLMemberRankDialog);
