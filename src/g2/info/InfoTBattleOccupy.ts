/** A place, and the league that holds it. */
export class InfoTBattleOccupy {
  nodeID = 0;
  leagueName = '';
}
