/*
 * Shows the name of a battle's phase with a countdown to its end, and opens the dialog that fits
 * the phase when clicked. Only the node ID is kept; status and end time are asked from
 * G2TBattleMgr on each refresh and the status again on each click. The view listens for no status
 * events itself, so its owner has to call refreshView when the phase changes.
 */
import { Log } from 'g/common/Log';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { TBattleBannerViewUI } from 'ui/tbattle/TBattleBannerViewUI';
import { textColor } from 'ui/textColor';

/** The phase of the battle for this place, and the way to its dialog. */
export class TBattleBannerView extends TBattleBannerViewUI {
  /**
   * Holds 0 until setUserData is called, and a refresh or click before that looks up node 0.
   */
  private m_userData = 0;
  private readonly m_timeView = this.addChild(new TimeCountdownView());

  constructor() {
    super();
    Object.assign(this.m_timeView, { x: 229, width: 127, height: 44, valign: 'middle' });
    Object.assign(this.m_timeView, { fontSize: 20, bold: true, stroke: 2, color: textColor.lit });
    this.on('click', this, this.onClick);
  }
  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshView(): void {
    const brief = G2TBattleMgr.inst().lookupBriefInfo(this.m_userData);
    const lost = `can't find tbattle brief info with nodeID:${this.m_userData}`;
    // Without a brief the name and the countdown keep what they showed before.
    if (!brief) return Log.error(`TBattleBannerView.refreshView():${lost}`);
    this.ui_name.text = TEXT_F('@C_TBATTLEBANNER_REFRESH', TEXT(Const.getTBattleStatusName(brief.status)));
    this.m_timeView.setToTime(G2TBattleMgr.inst().getStatusEndTime(this.m_userData));
  }
  /** Opens the dialog for the present phase, which may be later than the written one. */
  onClick(): void {
    const battles = G2TBattleMgr.inst();
    const status = battles.lookupStatus(this.m_userData);
    if (status === Const.TBATTLE_STATUS_ENROLL) battles.showEnrollDialog();
    else if (status === Const.TBATTLE_STATUS_PREPARE) battles.showPrepareDialog(false);
    else if (status === Const.TBATTLE_STATUS_FIGHTING) battles.showFightingDialog();
    else Log.fatal(`TBattleBannerView.onClick():invalid status:${status}`);
  }
}
