import type { Dialog } from 'engine';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';

/** For dialogs of the own league's camp: who has been removed from the league is out of these, too. */
export function closeWithLeague(dialog: Dialog): void {
  dialog.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, (_leagueID, leagueRole) => {
    if (leagueRole === Const.LEAGUE_ROLE_UNKNOWN) dialog.close();
  });
}
