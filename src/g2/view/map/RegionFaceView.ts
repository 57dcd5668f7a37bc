import { Sprite } from 'engine';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RoleFaceView } from 'g2/view/common/RoleFaceView';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { RegionFaceViewUI } from 'ui/map/RegionFaceViewUI';

const AVATAR_SCALE = 0.7;

/** Marks the player's role on maps: its face, and a badge while it drives. */
export class RegionFaceView extends RegionFaceViewUI {
  private readonly m_roleFaceView = this.m_bg.addChild(new RoleFaceView());

  constructor() {
    super();
    const radius = this.m_bg.width / 2;
    this.m_roleFaceView.pos(radius, radius);
    this.m_roleFaceView.scaleX = this.m_roleFaceView.scaleY = AVATAR_SCALE;
    const disc = new Sprite();
    disc.graphics.drawCircle(RoleFaceView.CAMERA_X, RoleFaceView.CAMERA_Y, radius / AVATAR_SCALE, '#FFFFFF');
    this.m_roleFaceView.mask = disc;
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ZAIJU_SELECT, this.refreshZaijuView);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.m_roleFaceView.setOutlook(G2RoleMgr.inst().getMyOutlook());
    this.refreshZaijuView();
  }

  refreshZaijuView(): void {
    this.ui_zaiju.visible = (G2ZaijuMgr.inst().getRoleZaijusInfo()?.selected ?? 0) > 0;
  }
}
