/*
 * Holds two score views behind two tabs and lets the player leave the battle after a confirmation.
 * It carries no battle data itself: each inner view asks for its own when it is displayed. Closing
 * is driven by events, either the end of the battle at the role's node or the role's exit.
 */
import { registerView } from 'engine';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { TBattleFightingDialogUI } from 'ui/tbattle/TBattleFightingDialogUI';
import { TBattleFightingInfoView } from './TBattleFightingInfoView';
import { TBattleFightingLeagueInfoView } from './TBattleFightingLeagueInfoView';

/** The scores of a battle: all leagues, and the teams of the own one. The player can give up here. */
export class TBattleFightingDialog extends TBattleFightingDialogUI {
  private readonly m_tab = this.ui_tabPH.addChild(new Tab());
  private readonly m_viewStack = this.ui_stackPH.addChild(new ViewStack());

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_exitBtn.on('click', this, this.onExitBtnClick);
    initDialogTabs(this.m_tab, [TEXT('@C_TBATTLEFIGHT_INIT1'), TEXT('@C_TBATTLEFIGHT_INIT2')]);
    this.m_viewStack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    // The views are added in the order of the tab labels above, all leagues first and the own
    // league second. Keep both orders in step when adding a tab.
    this.m_viewStack.addInnerView(new TBattleFightingInfoView());
    this.m_viewStack.addInnerView(new TBattleFightingLeagueInfoView());
    this.m_viewStack.follow(this.m_tab);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_END, this.onEventTBattleEnd);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_ROLE_EXIT, this.close);
  }
  /**
   * Battles at other nodes end as well, and their events must leave this dialog open.
   */
  private onEventTBattleEnd(nodeID: number): void {
    if (nodeID === G2RoleMgr.inst().getMyRoleNodeID()) this.close();
  }
  /** The dialog closes when the server has let the role go. */
  private onExitBtnClick(): void {
    // Runs as the callback of exit and only shows a tip. The closing comes from the role exit
    // event the constructor listens for, so no close call is needed here.
    const done = () => G2ViewMgr.inst().tip(TEXT('@C_TBATTLEFIGHT_EXITBTN2'));
    const leave = () => G2TBattleMgr.inst().exit(done);
    confirm('@C_TBATTLEFIGHT_EXITBTN1', leave, '@C_CONFIRM_SURE2', '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }
}
registerView('g2.view.tbattle.TBattleFightingDialog', TBattleFightingDialog);
