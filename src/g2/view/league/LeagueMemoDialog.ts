import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { LeagueMemoDialogUI } from 'ui/league/LeagueMemoDialogUI';

/**
 * The message of the league's leaders to its members. Members with the right to write it edit it here, all others read.
 */
export class LeagueMemoDialog extends LeagueMemoDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_closeBtn1.on('click', this, this.close);
    this.ui_saveBtn.on('click', this, this.onSaveBtnClick);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const detail = G2LeagueMgr.inst().getDetailInfo();
    const mine = G2LeagueMgr.inst().getRoleLeagueInfo();
    if (!detail || !mine) return Log.error('LeagueMemoDialog.refreshView():null leagueDetailInfo or roleLeagueInfo.');
    const mayEdit = G2LeagueMgr.checkAuth(mine.leagueRole, Const.LEAGUE_ACTION_EDIT_MEMO);
    this.ui_memoEdit.visible = this.ui_saveBtn.visible = mayEdit;
    this.ui_memoLabel.visible = this.ui_closeBtn1.visible = !mayEdit;
    if (mayEdit) this.ui_memoEdit.text = detail.memo;
    else this.ui_memoLabel.text = detail.memo;
  }

  onSaveBtnClick(): void {
    G2LeagueMgr.inst().modifyMemo(this.ui_memoEdit.text, () => {
      G2ViewMgr.inst().tip(TEXT('@C_LEAGUGEMEMO_ONSAVEBTN'));
      this.close();
    });
  }
}
