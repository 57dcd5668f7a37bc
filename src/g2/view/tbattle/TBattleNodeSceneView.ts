import { TBattleNodeSceneViewUI } from 'ui/tbattle/TBattleNodeSceneViewUI';
import { TBattleBgView } from './TBattleBgView';

/** The battlefield over a place, while the role fights for it. */
export class TBattleNodeSceneView extends TBattleNodeSceneViewUI {
  /** An event of the view itself: the player wants to see the stronghold. */
  static readonly EVENT_ID_SHOW_STRONGHOLD = 'show_stronghold';

  private readonly m_bgView = this.addChild(new TBattleBgView());

  constructor() {
    super();
    this.m_bgView.anchorX = this.m_bgView.anchorY = 0.5;
    this.m_bgView.pos(375, 900);
    this.m_bgView.m_iconView.on('click', this, () => this.event(TBattleNodeSceneView.EVENT_ID_SHOW_STRONGHOLD));
  }
}
