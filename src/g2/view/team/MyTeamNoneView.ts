import { TEXT } from 'g2/lang/LangMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MyTeamNoneViewUI } from 'ui/team/MyTeamNoneViewUI';

/** The ways into a team: the player's own, or another one by its number. */
export class MyTeamNoneView extends MyTeamNoneViewUI {
  constructor() {
    super();
    this.m_createBtn.on('click', this, this.onCreateBtnClick);
    this.m_applyBtn.on('click', this, this.onApplyBtnClick);
  }

  onCreateBtnClick(): void {
    G2TeamMgr.inst().create();
  }
  /** More digits would no longer arrive as what was typed. */
  onApplyBtnClick(): void {
    const text = this.m_teamIDInput.text.trim();
    if (/^\d{1,9}$/.test(text)) G2TeamMgr.inst().apply(Number(text));
    else G2ViewMgr.inst().tip(TEXT('@C_MYTEAM_APPLYBTN'));
  }
}
