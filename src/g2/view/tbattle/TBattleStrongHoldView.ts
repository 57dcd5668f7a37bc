import { Log } from 'g/common/Log';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { TBattleStrongHoldViewUI } from 'ui/tbattle/TBattleStrongHoldViewUI';
import { addCountdown } from './countdown';
import { TBattleStrongHoldBasicView } from './TBattleStrongHoldBasicView';
import { TBattleStrongHoldTeamView } from './TBattleStrongHoldTeamView';

const TABS = ['@C_TBATTLE_STRONGHOLD_INIT1', '@C_TBATTLE_STRONGHOLD_INIT2'];

/** The stronghold from inside. The leader takes the team in, where it is matched with others, and out again. */
export class TBattleStrongHoldView extends TBattleStrongHoldViewUI {
  private readonly m_tab = this.ui_tabPH.addChild(new Tab());
  private readonly m_viewStack = this.ui_stackPH.addChild(new ViewStack());
  private readonly m_exitCDView = addCountdown(this.ui_exitCDText, {
    gap: 5,
    color: '#dbb001',
    now: Common.getEstimateServerTime,
    initial: '-:-',
  });

  constructor() {
    super();
    this.m_viewStack.size(this.ui_stackPH.width, this.ui_stackPH.height);
    this.m_viewStack.addInnerView(new TBattleStrongHoldBasicView());
    this.m_viewStack.addInnerView(new TBattleStrongHoldTeamView());
    const button = { skin: 'ui/tab_107.png', width: 189, height: 58, labelPadding: '5,0,0,0' };
    const buttons = TABS.map(id => ({ ...button, label: TEXT(id) }));
    this.m_tab.init(buttons, Tab.HORIZONTAL, 0, '#939075,#939075,#dad3c2,#dad3c2', 18, 1);
    this.m_viewStack.follow(this.m_tab);
    this.ui_closeBtn.on('click', this, this.removeSelf);
    this.ui_startBtn.on('click', this, () => G2TBattleMgr.inst().strongHoldEnter());
    this.ui_stopBtn.on('click', this, () => G2TBattleMgr.inst().strongHoldExit());
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_END, this.onEventTBattleEnd);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_ROLE_EXIT, this.removeSelf);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_MY_TEAM_STATUS_UPDATE, this.refreshBtns);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    const place = G2DataMgr.inst().lookupNodeTBattle(G2RoleMgr.inst().getMyRoleNodeID());
    if (place) this.ui_strongHold.skin = Const.TBATTLE_PIC_DIR + place.StrongHoldPic;
    this.refreshBtns();
  }
  private onEventTBattleEnd(nodeID: number): void {
    if (nodeID === G2RoleMgr.inst().getMyRoleNodeID()) this.removeSelf();
  }

  /** Shows one of three: the way out, the way in, or the time until the team may go in. */
  refreshBtns(): void {
    const team = G2TBattleMgr.inst().getMyTeamStatusInfo();
    if (!team) return Log.error('TBattleStrongHoldView.refreshBtns():null myTeamInfo.');
    const isInside = Const.isTBattleTeamInStrongHold(team.status);
    this.ui_stopBtn.visible = isInside;
    this.ui_startBtn.visible = this.ui_exitCDBtn.visible = false;
    if (isInside) return;
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const place = G2DataMgr.inst().lookupNodeTBattle(nodeID);
    const lost = `can't find node tbattle config with nodeID:${nodeID}`;
    if (!place) return Log.error(`TBattleStrongHoldView.refreshBtns():${lost}`);
    const ready = team.strongHoldExitTime + place.StrongHoldExitCDTime;
    const mustWait = Common.getEstimateServerTime() < ready;
    this.ui_exitCDBtn.visible = mustWait;
    this.ui_startBtn.visible = !mustWait;
    if (mustWait) this.m_exitCDView.setToTime(ready, () => this.refreshBtns());
  }
}
