/*
 * Shows the teams of the player's league as cards, sorted by falling score. Each display asks the
 * server for the league's state, and the answer rebuilds the whole list through makeCard, so no
 * card outlives the data it was made from.
 */
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import type { InfoTBattleMyLeagueFighting } from 'g2/info/InfoTBattleMyLeagueFighting';
import type { InfoTBattleTeamFighting } from 'g2/info/InfoTBattleTeamFighting';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { RoleMembersView } from 'g2/view/common/RoleMembersView';
import { markOwn } from 'g2/view/league/markOwn';
import { TBattleFightingLeagueInfoViewUI } from 'ui/tbattle/TBattleFightingLeagueInfoViewUI';
import { TBattleFightingTeamViewUI } from 'ui/tbattle/TBattleFightingTeamViewUI';

const CARDS = { gapY: 10 };

/** The teams of the own league, the best first. */
export class TBattleFightingLeagueInfoView extends TBattleFightingLeagueInfoViewUI {
  constructor() {
    super();
    this.on('display', this, () =>
      G2TBattleMgr.inst().myLeagueFightingInfo((league: InfoTBattleMyLeagueFighting) => this.setUserData(league)),
    );
  }
  setUserData(league: InfoTBattleMyLeagueFighting): void {
    // Sorts the returned array in place, highest first: scores 30, 50, 40 become 50, 40, 30.
    const teams = league.getTeamList().sort((a, b) => b.score - a.score);
    fillList(this.ui_listView, CARDS, teams, makeCard);
  }
}

function makeCard({ members, status, score, morale, totalLC }: InfoTBattleTeamFighting): TBattleFightingTeamViewUI {
  const card = new TBattleFightingTeamViewUI();
  // The own team is recognised by the player's ID among its members, not by a team ID.
  if (members.some(({ id }) => id === G2RoleMgr.inst().getMyID())) markOwn(card);
  // A team is named after its first member, so the order of members matters. An empty team shows
  // question marks instead.
  card.ui_name.text = TEXT_F('@C_TBATTLEFIGHTLEAGUE_REFRESH1', members[0]?.name ?? '???');
  // The status becomes part of the file name, 2 giving ui/squad_2.png, so a new status value needs
  // a picture of its own.
  card.ui_mark.skin = `ui/squad_${status}.png`;
  const isInField = Const.isTBattleTeamInWild(status);
  card.ui_status.text = TEXT(isInField ? '@C_TBATTLEFIGHTLEAGUE_REFRESH2' : '@C_TBATTLEFIGHTLEAGUE_REFRESH3');
  card.ui_membersPH.addChild(new RoleMembersView()).setUserData(members);
  card.ui_score.text = String(score);
  card.ui_morale.text = String(morale);
  card.ui_totalLC.text = String(totalLC);
  return card;
}
