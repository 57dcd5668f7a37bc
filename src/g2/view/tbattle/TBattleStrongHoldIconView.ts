import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { TBattleStrongHoldIconUI } from 'ui/tbattle/TBattleStrongHoldIconUI';
import { addCountdown } from './countdown';

/** A stronghold, as large as its picture. The bubble above it shows the own team's place. */
export class TBattleStrongHoldIconView extends TBattleStrongHoldIconUI {
  private m_userData = 0;
  private readonly m_restTimeView = addCountdown(this.ui_restText, {
    color: '#ff030e',
    now: Common.getEstimateServerTime,
    initial: '-:-',
  });

  constructor() {
    super();
    this.m_restTimeView.pos(this.ui_restText.x, this.ui_restText.y + this.ui_restText.height + 5);
    this.ui_pic.on('loaded', this, this.onPicLoaded);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_MY_TEAM_STATUS_UPDATE, this.refreshStatusView);
  }
  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
  }
  private get place() {
    const place = G2DataMgr.inst().lookupNodeTBattle(this.m_userData);
    if (!place) Log.error(`TBattleStrongHoldIconView:can't find tbattle node config with nodeID:${this.m_userData}`);
    return place;
  }

  refreshView(): void {
    const { place } = this;
    if (place) this.ui_pic.skin = Const.TBATTLE_PIC_DIR + place.StrongHoldPic;
  }
  private onPicLoaded(): void {
    const { width, height } = this.ui_pic;
    this.size(width, height);
    this.ui_name.text = TEXT(this.place?.StrongHoldName) ?? '';
    this.ui_name.pos(width / 2, height);
    this.ui_statusBG.x = width / 2;
    this.refreshStatusView();
  }
  refreshStatusView(): void {
    const { place } = this;
    if (!place) return;
    const team = G2TBattleMgr.inst().getMyTeamStatusInfo();
    if (!team) return Log.error('TBattleStrongHoldIconView.refreshStatusView():null myTeamInfo.');
    this.ui_statusWild.visible = Const.isTBattleTeamInWild(team.status);
    this.ui_statusReady.visible = team.status === Const.TBATTLE_TEAM_STATUS_SH_READY;
    this.ui_statusFight.visible = team.status === Const.TBATTLE_TEAM_STATUS_SH_FIGHT;
    this.ui_statusRest.visible = team.status === Const.TBATTLE_TEAM_STATUS_SH_REST;
    this.m_restTimeView.setToTime(team.strongHoldResetTime + place.StrongHoldResetTime);
  }
}
