import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { MapNodeTBattleViewUI } from 'ui/map/MapNodeTBattleViewUI';

/** Shows the phase of the battle for a place. The map makes it anew when that changes. */
export class MapNodeTBattleView extends MapNodeTBattleViewUI {
  private m_userData: number | null = null;

  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.refreshView();
  }

  refreshView(): void {
    if (this.m_userData === null) return Log.error('MapNodeTBattleView.refreshView():null userData');
    const phase = Const.getTBattleStatusName(G2TBattleMgr.inst().lookupStatus(this.m_userData));
    this.ui_status.text = TEXT_F('@C_MAPNODETBATTLE_REFRESH', TEXT(phase));
  }
}
