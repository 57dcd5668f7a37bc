import { createView } from 'engine';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { runCampGuide } from 'g2/camp/campGuide';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { G2PlantMgr } from 'g2/PlantMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MiniMapView } from 'g2/view/common/MiniMapView';
import { FurnView } from 'g2/view/furn/FurnView';
import { FurnEnterStatusView } from 'g2/view/node/tabviewnode/campview/FurnEnterStatusView';
import { NodeCommonView } from 'g2/view/node/tabviewnode/NodeCommonView';
import { TeamStatusView } from 'g2/view/team/TeamStatusView';
import { CampSceneViewUI } from 'ui/camp/CampSceneViewUI';

const TICK = 1000;
/** The room's name ends where the faces of the team begin. */
const NAME_WIDTH = 110;

/** The room where the role is, with its furniture. */
export class CampSceneView extends CampSceneViewUI {
  /** The tab opens the camp's map when this is tapped. */
  readonly m_miniMapView = new MiniMapView();
  private readonly m_furnEnterStatusView = new FurnEnterStatusView();
  /** Furniture id -> view. */
  private readonly m_campFurnViews = new Map<string, FurnView>();

  constructor() {
    super();
    this.m_ctrlLayer.addChild(new NodeCommonView());
    this.m_ctrlLayer.addChild(this.m_miniMapView.pos(640, 752));
    this.ui_teamPH.addChild(new TeamStatusView());
    this.m_settingBtn.on('click', this, this.onSettingBtnClick);
    this.m_createFurnBtn.on('click', this, this.onCreateFurnBtnClick);
    this.m_exitBtn.on('click', this, this.onExitBtnClick);
    this.m_backHomeBtn.on('click', this, this.onBackHomeBtnClick);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_FURN_CREATE, this.refreshCampFurnViews);
    this.listen(hub, G2EventMgr.EVENT_ID_FURN_DESTROY, this.onEventFurnDestroy);
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_CAMP_FURN_ID_UPDATE, this.onEventRoleCampFurnIdUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_SKIN_UPDATE, this.refreshBGView);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_NAME_UPDATE, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_HOME_UPDATE, this.refreshBackHomeBtn);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_ENTERED, this.refreshRoom);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_ENTERED, this.refreshRoom);
    this.listen(hub, G2EventMgr.EVENT_ID_HOME_BACK, this.onEventHomeBack);
    this.listen(hub, G2EventMgr.EVENT_ID_NODE_BG_MASK, this.__onEventBgMask);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }

  onEnter(): void {
    this.refreshRoom();
    this.timer.loop(TICK, this, this.campNodeTimer);
    runCampGuide();
    GAudioMgr.playMusic(Const.MUSIC_BG_CAMP, 0);
  }
  onExit(): void {
    this.timer.clear(this, this.campNodeTimer);
  }
  /** Who comes from another room sees the same view. */
  private onEventHomeBack(): void {
    this.refreshRoom();
    runCampGuide();
  }
  private refreshRoom(): void {
    this.refreshView();
    this.refreshBGView();
    this.refreshCampFurnViews();
    this.refreshBackHomeBtn();
    this.refreshFurnEnterStatusView();
  }

  /** Null outside of camps: the cache keeps the last room. */
  private getRoom(method: string): InfoCampNodeDetail | null {
    if (!G2CampMgr.inst().isInCamp()) return null;
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) Log.error(`CampSceneView.${method}():null nodeDetailInfo.`);
    return room;
  }
  /** The only way on from a room that could not be loaded is out. */
  refreshView(): void {
    const room = this.getRoom('refreshView');
    this.ui_nameLabel.text = room?.name ?? '';
    this.ui_nameLabel.scaleX = Math.min(1, NAME_WIDTH / this.ui_nameLabel.textWidth);
    this.m_createFurnBtn.visible = this.m_settingBtn.visible = !!room;
  }
  refreshBGView(): void {
    const room = this.getRoom('refreshBGView');
    if (!room) return void (this.m_bgImg.skin = '');
    const skin = G2DataMgr.inst().lookupCampNodeSkin(room.skinID);
    if (!skin) return Log.error(`CampSceneView.refreshBGView():can't find skin config with id:${room.skinID}`);
    G2ViewMgr.autoReleaseAdd(this, skin.Bg);
    this.m_bgImg.skin = skin.Bg;
  }
  refreshCampFurnViews(): void {
    for (const view of this.m_campFurnViews.values()) view.destroy();
    this.m_campFurnViews.clear();
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) return Log.error('CampView.refreshCampFurnViews:null camp node info.');
    for (const furn of room.getFurnList()) {
      const view = new FurnView();
      view.setUserData(furn);
      this.m_campFurnViews.set(furn.getID(), this.m_bgImg.addChild(view));
    }
  }
  private onEventFurnDestroy(furnID: string): void {
    this.m_campFurnViews.get(furnID)?.destroy();
    this.m_campFurnViews.delete(furnID);
  }
  refreshBackHomeBtn(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    const addr = role?.getAddr();
    const isHome = addr?.getPosType() === Const.POS_TYPE_CAMP && addr.getCampID() === role?.getHomeCampID();
    this.m_backHomeBtn.visible = !isHome;
  }
  refreshFurnEnterStatusView(): void {
    if (G2RoleMgr.inst().getMyRolePosType() === Const.POS_TYPE_FURN) this.addChild(this.m_furnEnterStatusView);
    else this.m_furnEnterStatusView.removeSelf();
  }
  private onEventRoleCampFurnIdUpdate(): void {
    this.refreshBackHomeBtn();
    this.refreshFurnEnterStatusView();
  }
  private __onEventBgMask(): void {
    this.m_bgMask.visible = !this.m_bgMask.visible;
  }

  /** Draws plants anew, for they ripen while the player looks on. */
  campNodeTimer(): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (room) G2PlantMgr.inst().ripen(room);
    else Log.error('CampSceneView.campNodeTimer():null campNodeInfo.');
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_NODE_TICK);
  }

  onCreateFurnBtnClick(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.furn.CreateFurnDialog'));
  }
  onSettingBtnClick(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.camp.CampNodeSettingDialog'));
  }
  onExitBtnClick(): void {
    G2CampMgr.inst().campExit();
  }
  onBackHomeBtnClick(): void {
    G2HomeMgr.inst().back();
  }
}
