/*
 * Shows why a run ended and, after a clear, what was completed. Setting the user data to a reason
 * draws the view, and its button removes it and tells the manager to leave the run. For a clear
 * the manager must still hold the run at drawing time, because zone and difficulty are read from
 * it.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { MistEndViewUI } from 'ui/mist/MistEndViewUI';
import { G2MistMgr } from './MistMgr';

const TEXTS: Record<number, string> = {
  [Const.MIST_END_REASON_PLAYER_EXIT]: '你已主动退出迷雾禁区！',
  [Const.MIST_END_REASON_ROUND_OUT]: '你的身体无法再承受迷雾的侵蚀，你不得不离开了这里……',
  [Const.MIST_END_REASON_SAN_OUT]: '你的精神已经崩溃……',
  [Const.MIST_END_REASON_SUCCEED]: '恭喜你完成了本次迷雾禁区的探索……',
};
const CLEARED = { panelY: 683, height: 355, desY: 705, buttonY: 769, color: '#7fa875' };
const FAILED = { panelY: 630, height: 150, desY: 570, buttonY: 686, color: '#a57c7c' };

/** The end of a run, with its reason and gains. */
export class MistEndView extends MistEndViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    this.ui_endBtn.on('click', this, this.onEndBtnClick);
  }
  override get userData(): number | null {
    return this.m_userData;
  }
  override set userData(reason: number | null) {
    this.m_userData = reason;
    this.initView();
  }

  /**
   * Both looks set the same properties, so the view can be reused after another ending. An unknown
   * reason gets the look of a failure, but is logged and leaves the text unchanged.
   */
  initView(): void {
    const reason = this.m_userData;
    if (!reason) return Log.error('MistEndView.initView: null userData');
    const isCleared = reason === Const.MIST_END_REASON_SUCCEED;
    const look = isCleared ? CLEARED : FAILED;
    this.ui_top.visible = this.ui_succeedBg.visible = isCleared;
    this.ui_bg.y = look.panelY;
    this.ui_bg.height = look.height;
    this.ui_desLabel.y = look.desY;
    this.ui_endBtn.y = look.buttonY;
    this.ui_desLabel.color = look.color;
    if (!TEXTS[reason]) return Log.error(`MistEndView.initView: invalid EndReason:${reason}`);
    // If the run or its difficulty can't be found, the closing text isn't set either.
    if (isCleared && !this.showWhatIsCleared()) return;
    this.ui_desLabel.text = TEXTS[reason];
  }
  /**
   * Fills the title and picture of a clear. Returns false, after logging, when there is nothing to
   * fill them from.
   */
  private showWhatIsCleared(): boolean {
    const run = G2MistMgr.inst().mistInfo();
    const row = run && G2DataMgr.inst().lookupMistDifficulty(run.mistCfgID, run.difficulty);
    if (!row) {
      Log.error('MistEndView.initView: null mistInfo or difficulty');
      return false;
    }
    const name = G2DataMgr.inst().lookupMistDifficultyName(run.mistCfgID, run.difficulty);
    this.ui_titleLabel.text = `完成${G2DataMgr.inst().lookupMistName(run.mistCfgID)} · 难度${name}`;
    this.ui_succeedBg.skin = G2MistMgr.endPicPath(row.EndPic);
    return true;
  }

  onEndBtnClick(): void {
    this.removeSelf();
    G2MistMgr.inst().leaveEndedRun();
  }
}
