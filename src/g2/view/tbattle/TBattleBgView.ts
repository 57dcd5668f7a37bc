/*
 * Paints the battleground of the node where the role is and puts the stronghold icon at the
 * position given in that node's config. It takes no data from outside: every display reads the
 * role's node again, so a move to another place shows up the next time the view is displayed.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2RoleMgr } from 'g2/RoleMgr';
import { TBattleBgViewUI } from 'ui/tbattle/TBattleBgViewUI';
import { TBattleStrongHoldIconView } from './TBattleStrongHoldIconView';

/** The ground of the battle where the role is, as large as its picture, with the stronghold on it. */
export class TBattleBgView extends TBattleBgViewUI {
  readonly m_iconView = this.addChild(new TBattleStrongHoldIconView());

  constructor() {
    super();
    // The size follows the picture once it has loaded, and again after a change of skin loads
    // another one.
    this.ui_bg.on('loaded', this, () => this.size(this.ui_bg.width, this.ui_bg.height));
    this.on('display', this, this.refreshView);
  }
  refreshView(): void {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    const place = G2DataMgr.inst().lookupNodeTBattle(nodeID);
    if (!place) return Log.error(`TBattleBgView:can't find tbattle node config with nodeID:${nodeID}`);
    this.ui_bg.skin = Const.TBATTLE_PIC_DIR + place.Bg;
    this.m_iconView.setUserData(nodeID);
    const [x, y] = place.StrongHoldPos ?? [];
    // Testing y alone covers a missing position and one that is too short: [120] gives x = 120 and
    // y undefined. The icon then stays where it was.
    if (y === undefined) return Log.error(`TBattleBgView:invalid StrongHoldPos,nodeID:${nodeID}`);
    this.m_iconView.pos(x, y);
  }
}
