import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { SLRankRewardDialogUI } from 'ui/league/SLRankRewardDialogUI';
import { SLRankRewardItemViewUI } from 'ui/league/SLRankRewardItemViewUI';
import { rankText } from './trialRanks';

const ROWS = { gapY: 10 };
/** The part of a row beside the rank, before the row makes it smaller. */
const REWARD_ROOM = { width: 530, height: 100 };

/** Rewards of members, by the rank of their league: a row for each span of ranks, and one for all behind them. */
export class SLRankRewardDialog extends SLRankRewardDialogUI {
  private m_userData = 0;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
  }
  setUserData(rank: number): void {
    this.m_userData = rank;
    this.refreshView();
  }

  refreshView(): void {
    this.ui_rank.text = TEXT_F('@C_SLMYVIEW_LEAGEGUERANK2', rankText(this.m_userData));
    const lasts = [...(G2DataMgr.inst().lookupGame('LeagueSLRewardSpans') ?? []), Number.POSITIVE_INFINITY];
    const spans = lasts.map((last, i) => ({ first: (lasts[i - 1] ?? 0) + 1, last }));
    const rewarded = spans.filter(({ first }) => G2DataMgr.inst().getLeagueSLReward(first));
    fillList(this.ui_rewards, ROWS, rewarded, ({ first, last }) => {
      const row = new SLRankRewardItemViewUI();
      row.ui_rank.text = first === last ? `${first}` : Number.isFinite(last) ? `${first} - ${last}` : `${first} +`;
      row.ui_mine.visible = this.m_userData >= first && this.m_userData <= last;
      const reward = row.ui_rewardPH.addChild(new RoleChangesView(100, ROLE_CHANGES_SCHEME_REWARD(0), REWARD_ROOM));
      reward.displayProgram(new InfoRoleProgram(G2DataMgr.inst().getLeagueSLReward(first)));
      return row;
    });
  }
}
registerView('g2.view.league.SLRankRewardDialog', SLRankRewardDialog);
