/*
 * Shows how a battle ended: the place and its winner, with the figures of the player's team.
 * Everything comes from one result object through setUserData, and the place is taken from the
 * node ID in it, so the dialog does not depend on where the role is by then.
 */
import { registerView } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoTBattleEndResult } from 'g2/info/InfoTBattleEndResult';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT_F } from 'g2/lang/LangMgr';
import { leagueFlag } from 'g2/view/league/leagueFlag';
import { TBattleResultDialogUI } from 'ui/tbattle/TBattleResultDialogUI';

/** The winner of a place, and the gains of the own team. */
export class TBattleResultDialog extends TBattleResultDialogUI {
  constructor() {
    super();
    for (const button of [this.ui_closeBtn, this.ui_confirmBtn]) button.on('click', this, this.close);
  }
  setUserData(result: InfoTBattleEndResult): void {
    const { nodeID, winnerLeagueName } = result;
    const place = G2DataMgr.inst().lookupNodeName(nodeID);
    const picture = G2DataMgr.inst().lookupNodeTBattle(nodeID)?.StrongHoldPic;
    // Without config for the node the picture stays as it is, and the rest of the result is still
    // shown.
    if (picture) this.ui_strongHold.skin = Const.TBATTLE_PIC_DIR + picture;
    // The rays appear for the player's own victory, which is decided by comparing league names,
    // not IDs.
    this.ui_rays.visible = winnerLeagueName === G2LeagueMgr.inst().getRoleLeagueInfo()?.leagueName;
    // Hides the flag when no league has won.
    this.ui_flag.visible = !!winnerLeagueName;
    this.ui_flag.skin = leagueFlag(winnerLeagueName);
    this.ui_brief.text = TEXT_F('@C_TBATTLERESULT_REFRESH1', winnerLeagueName, place);
    this.ui_score.text = TEXT_F('@C_TBATTLERESULT_REFRESH2', result.teamScore);
    this.ui_morale.text = TEXT_F('@C_TBATTLERESULT_REFRESH3', result.teamMorale);
    this.ui_shHighestConsWin.text = TEXT_F('@C_TBATTLERESULT_REFRESH4', result.teamShHighestConsWin);
    this.ui_lc.text = TEXT_F('@C_TBATTLERESULT_REFRESH5', result.teamLC);
  }
}
registerView('g2.view.tbattle.TBattleResultDialog', TBattleResultDialog);
