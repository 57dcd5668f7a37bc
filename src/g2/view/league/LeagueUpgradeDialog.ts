import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { LeagueUpgradeDialogUI } from 'ui/league/LeagueUpgradeDialogUI';
import { closeWithLeague } from './closeWithLeague';
import { LeagueUpgradeMaterialsView } from './LeagueUpgradeMaterialsView';

/** Raises the league's level. Its warehouse pays. */
export class LeagueUpgradeDialog extends LeagueUpgradeDialogUI {
  private readonly m_materialsView = this.ui_upgradeRequirePH.addChild(new LeagueUpgradeMaterialsView());

  constructor() {
    super();
    this.m_materialsView.anchorX = 0.5;
    this.m_materialsView.x = this.ui_upgradeRequirePH.width / 2;
    G2Theme.initHtmlDivElement(this.ui_upgradeDes);
    this.ui_closeBtn.on('click', this, this.close);
    closeWithLeague(this);
    this.ui_upgradeBtn.on('click', this, this.onUpgradeBtnClick);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const league = G2LeagueMgr.inst().getDetailInfo();
    if (!league) return Log.error('LeagueUpgradeDialog.refreshView():null league detail.');
    this.ui_lv.text = TEXT_F('@C_LEAGUEUPGRADE_REFRESH', league.lv);
    this.ui_maxMember.text = TEXT_F('@C_LEAGUEUPGRADE_REFRESH2', G2DataMgr.inst().getLeagueMaxMember(league.lv));
    const isHighest = league.lv >= G2DataMgr.inst().getLeagueMaxLv();
    this.ui_upgradeView.visible = !isHighest;
    this.ui_upgradeMaxView.visible = this.ui_upgradeBtn.disabled = isHighest;
    if (!isHighest) this.refreshUpgradeView(league.lv);
  }
  private refreshUpgradeView(lv: number): void {
    this.m_materialsView.refreshIconViews();
    const level = G2DataMgr.inst().lookupLeagueLv(lv);
    if (level) this.ui_upgradeDes.innerHTML = TEXT(level.UpgradeDes);
    else Log.error(`LeagueUpgradeDialog.refreshUpgradeView():can't find league lv config with lv:${lv}`);
  }

  onUpgradeBtnClick(): void {
    if (!G2LeagueMgr.checkAuth(G2LeagueMgr.inst().getLeagueRole(), Const.LEAGUE_ACTION_UPGRADE)) {
      return G2ViewMgr.inst().tip(TEXT('@C_LEAGUEUPGRADE_ONUPGRADE'));
    }
    G2LeagueMgr.inst().upgrade(() => {
      const league = G2LeagueMgr.inst().getDetailInfo();
      if (!league) return Log.error('LeagueUpgradeDialog.onUpgradeBtnClick():null league detail.');
      G2ViewMgr.inst().tip(TEXT_F('@C_LEAGUEUPGRADE_ONUPGRADE2', league.lv));
      this.sync();
    });
  }
  /** Fetches the content of the warehouse. */
  sync(): void {
    G2LeagueMgr.inst().syncMaterials(() => this.refreshView());
  }
}
registerView('g2.view.league.LeagueUpgradeDialog', LeagueUpgradeDialog);
