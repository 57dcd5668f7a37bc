import { createView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoLeagueSLMyData } from 'g2/info/InfoLeagueSLMyData';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { SLMyViewUI } from 'ui/league/SLMyViewUI';
import { leagueFlag } from './leagueFlag';
import { rankText } from './trialRanks';

/** This week's scores of the player and the league, and last week's reward. */
export class SLMyView extends SLMyViewUI {
  private m_userData: InfoLeagueSLMyData | null = null;
  private readonly m_rewardView = new RoleChangesView(100, ROLE_CHANGES_SCHEME_REWARD(), { width: 310, height: 140 });

  constructor() {
    super();
    this.ui_rewardPH.addChild(this.m_rewardView);
    this.ui_rankRewardBtn.on('click', this, this.onRankRewardBtnClick);
    this.ui_checkRankBtn.on('click', this, () =>
      G2ViewMgr.inst().showDialog(createView('g2.view.league.SLMemberRankDialog')),
    );
    this.ui_fetchBtn.on('click', this, this.onRewardFetchedBtnClick);
    this.ui_startBtn.on('click', this, this.onStartBtnClick);
    this.on('display', this, this.loadMyData);
  }

  loadMyData(): void {
    G2LeagueMgr.inst().rpcSLMyData((mine: InfoLeagueSLMyData) => {
      this.m_userData = mine;
      this.refreshView();
    });
  }
  refreshView(): void {
    const mine = this.m_userData;
    if (!mine) return;
    this.ui_restCount.text = TEXT_F('@C_SLMYVIEW_REMAINCOUNT', runsLeft(mine.slWeekCount));
    this.ui_leaguePoints.text = TEXT_F('@C_SLMYVIEW_LEAGUERANK1', mine.slWeekScore);
    this.ui_personPoints.text = TEXT_F('@C_SLMYVIEW_MYRANK', mine.slMyScore);
    this.ui_leagueRank.text = TEXT_F('@C_SLMYVIEW_LEAGEGUERANK2', rankText(mine.rank));
    this.ui_lastweekRank.text = TEXT_F('@C_SLMYVIEW_LEAGEGUERANKLAST', rankText(mine.prevRank));
    this.ui_flag.skin = leagueFlag(G2LeagueMgr.inst().getRoleLeagueInfo()?.leagueName ?? '');
    this.refreshReward(mine);
  }
  private refreshReward({ prevRank, rewardStatus }: InfoLeagueSLMyData): void {
    const reward = G2DataMgr.inst().getLeagueSLReward(prevRank);
    const hasShare = !!reward && rewardStatus !== Const.LEAGUE_SL_REWARD_STATUS_NONE;
    this.ui_noneRewardLabel.visible = !hasShare;
    this.ui_noneRewardLabel.text = TEXT(reward ? '@C_SLMYVIEW_NOREWARD2' : '@C_SLMYVIEW_NOREWARD1');
    this.ui_fetchBtn.visible = hasShare && rewardStatus === Const.LEAGUE_SL_REWARD_STATUS_WAIT;
    this.ui_fetchedImg.visible = hasShare && rewardStatus === Const.LEAGUE_SL_REWARD_STATUS_FETCHED;
    this.m_rewardView.visible = hasShare;
    if (hasShare) this.m_rewardView.displayProgram(new InfoRoleProgram(reward));
  }

  private onRankRewardBtnClick(): void {
    if (this.m_userData) G2ViewMgr.inst().showDialogAbout('g2.view.league.SLRankRewardDialog', this.m_userData.rank);
  }
  private onRewardFetchedBtnClick(): void {
    G2LeagueMgr.inst().rpcSLFetchReward(() => this.loadMyData());
  }
  /** The server decides whether runs, level and team allow it. */
  private onStartBtnClick(): void {
    const start = () => G2LeagueMgr.inst().rpcSLStart();
    confirm('@C_LMSL_CONFIRM_CONTENT', start, '@C_LMSL_CONFIRM_TITLE', '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }
}

function runsLeft(done: number): string {
  const most = G2DataMgr.inst().lookupGame('LeagueSLMaxCount');
  if (most === null || most === undefined) {
    Log.error("SLMyView:can't find game config with key:LeagueSLMaxCount");
    return '';
  }
  return most > 0 ? String(Math.max(0, most - done)) : TEXT('@C_SLMYVIEW_UNLIMT');
}
