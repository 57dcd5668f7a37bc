import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoLeaguePerk } from 'g2/info/InfoLeaguePerk';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { LeaguePerkItemViewUI } from 'ui/league/LeaguePerkItemViewUI';

/** The role's share of one place's yield. */
export class LeaguePerkItemView extends LeaguePerkItemViewUI {
  private m_userData: InfoLeaguePerk | null = null;
  private readonly m_rewardView = this.ui_rewardPH.addChild(new RoleChangesView(100, null, this.ui_rewardPH));

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
    this.ui_desHTML.style.leading = 5;
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
  }
  setUserData(perk: InfoLeaguePerk): void {
    this.m_userData = perk;
    this.refreshView();
  }

  refreshView(): void {
    const perk = this.m_userData;
    const row = perk && G2DataMgr.inst().lookupNodeTBattle(perk.nodeID);
    if (!row) return Log.error(`LeaguePerkItemView.refreshView():can't find config of node:${perk?.nodeID}`);
    this.m_rewardView.DEP_displayProgram(new InfoRoleProgram(row.Reward), Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
    this.ui_name.text = TEXT(row.RewardName);
    this.ui_nodeName.text = TEXT(G2DataMgr.inst().lookupNodeName(perk.nodeID));
    this.ui_nodeName.x = this.ui_name.x + this.ui_name.width + 10;
    this.ui_desHTML.innerHTML = TEXT(row.RewardDes);
    this.ui_fetchBtn.visible = !perk.fetched;
    this.ui_fetched.visible = perk.fetched;
  }

  onFetchBtnClick(): void {
    if (!this.m_userData) return;
    G2LeagueMgr.inst().perkFetch(this.m_userData.nodeID, () => G2ViewMgr.inst().tip(TEXT('@C_LEAGUESHOPTAB_ONFETCH')));
  }
}
