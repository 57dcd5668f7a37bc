/*
 * Lists the leagues of the battle by falling score, with the remaining time and a description
 * above them. Each display requests the fighting info, and its answer goes through setUserData,
 * which sorts the leagues and has makeRow build a row for each. Scores are therefore as of the
 * last display and do not move while the view stays open.
 */
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoTBattleFighting } from 'g2/info/InfoTBattleFighting';
import type { InfoTBattleLeagueFighting } from 'g2/info/InfoTBattleLeagueFighting';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2Theme } from 'g2/Theme';
import { leaguePennon } from 'g2/view/league/leagueFlag';
import { markOwn } from 'g2/view/league/markOwn';
import { TBattleFightingInfoViewUI } from 'ui/tbattle/TBattleFightingInfoViewUI';
import { TBattleFightingLeagueItemUI } from 'ui/tbattle/TBattleFightingLeagueItemUI';
import { textColor } from 'ui/textColor';
import { addCountdown } from './countdown';

/** All leagues in the battle, the best first. */
export class TBattleFightingInfoView extends TBattleFightingInfoViewUI {
  private readonly m_remainTimeView = addCountdown(this.ui_remainTime);

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_des);
    this.on('display', this, () =>
      G2TBattleMgr.inst().fightingInfo((fighting: InfoTBattleFighting) => this.setUserData(fighting)),
    );
  }
  setUserData(fighting: InfoTBattleFighting): void {
    this.m_remainTimeView.setToTime(G2TBattleMgr.inst().getStatusEndTime(G2RoleMgr.inst().getMyRoleNodeID()));
    // A nullish text becomes an empty string, so the element never shows the word "undefined" or
    // "null".
    this.ui_des.innerHTML = TEXT(G2DataMgr.inst().lookupGame('TBattleFightingDes')) ?? '';
    // The sort works in place on the array that getLeagueList returns. Leagues with equal scores
    // keep the order they had in it.
    const leagues = fighting.getLeagueList().sort((a, b) => b.score - a.score);
    fillList(this.ui_listView, {}, leagues, makeRow);
  }
}

function makeRow(league: InfoTBattleLeagueFighting, i: number): TBattleFightingLeagueItemUI {
  const row = new TBattleFightingLeagueItemUI();
  // Rows 0, 2, 4 and so on get a black ground, the others none, which gives the list its stripes.
  // The alpha below keeps the black faint.
  if (i % 2 === 0) row.ui_bg.graphics.drawRect(0, 0, row.width, row.height, '#000000');
  row.ui_bg.alpha = 0.3;
  // For a player without a league the right side is undefined, so it matches no row that has a
  // league ID.
  if (league.leagueID === G2LeagueMgr.inst().getRoleLeagueInfo()?.leagueID) markOwn(row);
  row.ui_flag.skin = leaguePennon(league.leagueName);
  row.ui_name.text = league.leagueName;
  row.ui_roleCount.text = String(league.roleCount);
  row.ui_score.text = String(league.score);
  // Index 0 is the leader only because the list was sorted before the rows were built.
  if (!i) row.ui_score.color = textColor.lit;
  const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
  const place = G2DataMgr.inst().lookupNodeTBattle(nodeID);
  if (place) {
    // Turns morale into a bonus by the ratio of this node: with morale 40 and a ratio of 0.25,
    // fixPoint receives 10. Health and attack have separate ratios, so the two figures can differ.
    const bonus = (ratio: number) => Common.fixPoint(league.morale * ratio, 1);
    const [health, attack] = [bonus(place.Morale2MaxHPRatio), bonus(place.Morale2AtkRatio)];
    row.ui_morale.text = TEXT_F('@C_TBATTLEFIGHTINFO_REFRESH', league.morale, health, attack);
  } else Log.error(`TBattleFightingLeagueItemView:can't find node tbattle config with nodeID:${nodeID}`);
  return row;
}
