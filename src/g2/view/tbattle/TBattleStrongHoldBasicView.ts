import { HtmlText, Label } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattleResult } from 'g2/info/InfoBattleResult';
import type { InfoTBattleSHLogs } from 'g2/info/InfoTBattleSHLogs';
import type { InfoTBattleStrongHoldBasic } from 'g2/info/InfoTBattleStrongHoldBasic';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { MsgPanel } from 'g2/view/common/MsgPanel';
import { TBattleStrongHoldBasicViewUI } from 'ui/tbattle/TBattleStrongHoldBasicViewUI';
import { addCountdown } from './countdown';

/** Values in the order of their texts, "@C_TBATTLE_LABEL1" and so on. */
const VALUES: ((info: InfoTBattleStrongHoldBasic) => number)[] = [
  info => info.leagueMorale,
  info => info.leaguePoint,
  info => info.leagueRank + 1,
  info => info.teamMorale,
  info => info.teamPoint,
  info => info.teamWin,
  info => info.teamLose,
  info => info.teamHighestConsWin,
  info => info.teamConsWin,
];
const CELLS = { width: 160, height: 20, columns: 3, gapX: 77, gapY: 7, left: 40, top: 15 };
const RED = '#ff030e';

/** The log of a stronghold, the scores of the own league and team there, and the team's place. */
export class TBattleStrongHoldBasicView extends TBattleStrongHoldBasicViewUI {
  /** Seconds between two requests for the log. */
  static readonly LOG_TIMER_INTERVAL = 3;

  private m_userData: InfoTBattleStrongHoldBasic | null = null;
  /** The version of the latest line on show. */
  private m_versionCode = 0;
  private readonly m_logPanel: MsgPanel<string>;
  private readonly m_stopTimeView = addCountdown(this.ui_stopTime, { color: RED, initial: '-:-' });
  private readonly m_restTimeView = addCountdown(this.ui_restText, { gap: 5, color: RED, initial: '-:-' });

  constructor() {
    super();
    const most = G2DataMgr.inst().lookupGame('TBattleMaxSHLog') ?? 0;
    this.m_logPanel = new MsgPanel(660, 230, makeLine, dropLine, 5, most);
    this.ui_logPH.addChild(this.m_logPanel);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  private onEnter(): void {
    if (G2TBattleMgr.inst().getRoleStatus() !== Const.TBATTLE_ROLE_STATUS_JOINED) return;
    const events = G2EventMgr.inst();
    events.on(G2EventMgr.EVENT_ID_TBATTLE_MY_TEAM_STATUS_UPDATE, this, this.refreshStatusView);
    events.on(G2EventMgr.EVENT_ID_BATTLE_END, this, this.onEventBattleEnd);
    this.sync();
    this.syncLogs();
    this.timer.loop(TBattleStrongHoldBasicView.LOG_TIMER_INTERVAL * 1000, this, this.syncLogs);
  }
  private onExit(): void {
    const events = G2EventMgr.inst();
    events.off(G2EventMgr.EVENT_ID_TBATTLE_MY_TEAM_STATUS_UPDATE, this, this.refreshStatusView);
    events.off(G2EventMgr.EVENT_ID_BATTLE_END, this, this.onEventBattleEnd);
    this.timer.clear(this, this.syncLogs);
  }
  private onEventBattleEnd(result: InfoBattleResult): void {
    if (!result) return Log.error('TBattleStrongHoldBasicView.onEventBattleEnd():null battleResult');
    if (result.battleType !== Const.BATTLE_TYPE_TB_STRONGHOLD) return;
    this.sync();
    this.syncLogs();
  }

  sync(): void {
    G2TBattleMgr.inst().strongHoldBasicInfo((info: InfoTBattleStrongHoldBasic) => {
      this.m_userData = info;
      this.refreshStopTime();
      this.refreshStatusView();
      this.refreshBasicItemViews();
    });
  }
  /** Two requests may be under way at once: only the first answer counts, or its lines would show twice. */
  syncLogs(): void {
    const asked = this.m_versionCode;
    G2TBattleMgr.inst().strongHoldLogs(asked, ({ versionCode, logs }: InfoTBattleSHLogs) => {
      if (this.m_versionCode !== asked) return;
      this.m_versionCode = versionCode;
      for (const line of logs) this.m_logPanel.push(line.replace('@D_BATTLEUNIT_NAME_701', '游荡山贼'));
    });
  }

  refreshStopTime(): void {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    if (G2TBattleMgr.inst().lookupBriefInfo(nodeID)) {
      this.m_stopTimeView.setToTime(G2TBattleMgr.inst().getStatusEndTime(nodeID));
    } else Log.error(`TBattleStrongHoldBasicView:can't find tbattle brief info with nodeID:${nodeID}`);
  }
  refreshStatusView(): void {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const place = G2DataMgr.inst().lookupNodeTBattle(nodeID);
    if (!place) {
      return Log.error(`TBattleStrongHoldBasicView:can't find node tbattle config with nodeID:${nodeID}`);
    }
    const team = G2TBattleMgr.inst().getMyTeamStatusInfo();
    if (!team) return Log.error('TBattleStrongHoldBasicView.refreshStatusView():null myTeamStatusInfo.');
    this.ui_statusWild.visible = Const.isTBattleTeamInWild(team.status);
    this.ui_statusReady.visible = team.status === Const.TBATTLE_TEAM_STATUS_SH_READY;
    this.ui_statusFight.visible = team.status === Const.TBATTLE_TEAM_STATUS_SH_FIGHT;
    this.ui_statusRest.visible = team.status === Const.TBATTLE_TEAM_STATUS_SH_REST;
    this.m_restTimeView.setToTime(team.strongHoldResetTime + place.StrongHoldResetTime);
  }
  refreshBasicItemViews(): void {
    const info = this.m_userData;
    if (!info) return Log.error('TBattleStrongHoldBasicView.refreshBasicItemViews():null userData');
    fillList(this.ui_basicPH, CELLS, VALUES, (value, i) => {
      const label = new Label(`${TEXT(`@C_TBATTLE_LABEL${i + 1}`)}: ${value(info)}`);
      return Object.assign(label, { fontSize: 20, color: '#bcbcbc', stroke: 3 });
    });
  }
}

/** Lines come every few seconds, so views of old ones are used again. */
function makeLine(width: number, line: string): HtmlText {
  const text = Base.poolGetByCls(Const.POOL_SIGN_TBATTLE_LOG, HtmlText);
  Object.assign(text.style, { fontSize: 20, color: '#b8b8b8', leading: 5 });
  text.size(width, 30);
  text.innerHTML = line;
  return text;
}
const dropLine = (line: HtmlText) => Base.poolRecover(Const.POOL_SIGN_TBATTLE_LOG, line);
