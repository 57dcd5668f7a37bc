import { TEXT } from 'g2/lang/LangMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MyTeamNoneViewUI } from 'ui/team/MyTeamNoneViewUI';

/** The message's field has 32 bits: a higher number would arrive as another one. */
const MAX_TEAM_ID = 0xffff_ffff;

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
  onApplyBtnClick(): void {
    const text = this.m_teamIDInput.text.trim();
    if (/^\d+$/.test(text) && Number(text) <= MAX_TEAM_ID) G2TeamMgr.inst().apply(Number(text));
    else G2ViewMgr.inst().tip(TEXT('@C_MYTEAM_APPLYBTN'));
  }
}
