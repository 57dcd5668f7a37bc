import { GlowFilter, Image, Label, type Point, type PointerInfo, Sprite } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2Config } from 'g2/Config';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { UNDER_BUTTONS } from 'ui/camp/CampSceneViewUI';
import { PlantPic } from './PlantPic';

/** Milliseconds until a press lifts the furniture. */
const LIFT_DELAY = 700;
const LIFTED = 99_999;
const DONE_CHECK = 3000;

/**
 * A piece of furniture in the room. A tap opens it. Held down, it is lifted and follows the finger within the area of
 * its kind. The server keeps the new place, or the furniture goes back to the old one.
 */
export class FurnView extends Image {
  private m_userData: InfoCampFurn | null = null;
  private readonly m_viewPlants = this.addChild(new Sprite());
  private readonly m_nameNode = this.addChild(new Sprite());
  private readonly m_nameBg = this.m_nameNode.addChild(new Image('ui/furn_name_bg.png'));
  private readonly m_nameLabel = this.m_nameNode.addChild(new Label());
  private readonly m_makeOverTip = this.addChild(new Image('ui/guide_icon.png'));

  constructor() {
    super();
    this.m_nameBg.alpha = 0.7;
    this.m_nameNode.anchorX = 0.5;
    Object.assign(this.m_nameLabel, { x: 10, fontSize: 14, color: '#dad3c2', bold: true, valign: 'middle' });
    this.on('click', this, this.onClick);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
    // Pictures have their final size only now.
    for (const picture of [this, this.m_nameBg, this.m_makeOverTip]) picture.on('loaded', this, this.arrange);

    const hub = G2EventMgr.inst();
    const ifMine = (refresh: () => void) => (furnID: string) => {
      if (furnID === this.m_userData?.getID()) refresh.call(this);
    };
    this.listen(hub, G2EventMgr.EVENT_ID_PLANT_UPDATE, ifMine(this.refreshPlantsView));
    this.listen(hub, G2EventMgr.EVENT_ID_PLANT_DELETED, ifMine(this.refreshPlantsView));
    this.listen(hub, G2EventMgr.EVENT_ID_PLANT_STATUS_UPDATE, ifMine(this.refreshPlantsView));
    this.listen(hub, G2EventMgr.EVENT_ID_FURN_NAME_UPDATE, ifMine(this.refreshNameView));
    this.listen(hub, G2EventMgr.EVENT_ID_FURN_SKIN_UPDATE, ifMine(this.refreshView));
    this.listen(hub, G2EventMgr.EVENT_ID_FURN_LV_UPDATE, ifMine(this.refreshView));
    this.listen(hub, G2EventMgr.EVENT_ID_MAKE_FETCHED, ifMine(this.refreshFetchedView));
    this.listen(hub, G2EventMgr.EVENT_ID_MAKE_DELETED, ifMine(this.refreshFetchedView));
  }

  onEnter(): void {
    Common.onTouchLongDownStart(this, LIFT_DELAY, this, this.onTouchLongDownStart);
    Common.onTouchLongDownStop(this, this, this.onTouchLongDownStop);
    this.on('move', this, this.onMouseMove);
    this.timer.loop(DONE_CHECK, this, this.refreshFetchedView);
  }
  onExit(): void {
    Common.offTouchLongDownStart(this, this, this.onTouchLongDownStart);
    Common.offTouchLongDownStop(this, this, this.onTouchLongDownStop);
    this.off('move', this, this.onMouseMove);
    this.clearLongTouch();
    this.timer.clearAll(this);
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
    this.name = `furn${furn.getConfigID()}`;
    this.refreshView();
    this.refreshFetchedView();
    this.refreshNameView();
    this.refreshPlantsView();
    this.arrange();
  }
  private arrange(): void {
    const { m_makeOverTip: tip, m_nameNode: name, m_nameBg: ground, m_nameLabel: label } = this;
    tip.pos((this.width - tip.width) / 2, (this.height - tip.height) / 2);
    name.size(ground.width, ground.height);
    label.size(ground.width - label.x, ground.height);
    name.pos(this.width / 2, this.height / 4);
  }

  refreshView(): void {
    const furn = this.m_userData;
    if (!furn) return;
    const look = furn.skinID ? G2DataMgr.inst().lookupFurnSkin(furn.skinID) : furn.level;
    if (look) {
      this.skin = look.Pic;
      [this.pivotX, this.pivotY] = look.Anchor;
    } else
      Log.error(`FurnView.refreshView():can't find the look of furniture:${furn.getConfigID()} lv:${furn.getLv()}`);
    this.pos(furn.getX(), furn.getY());
    this.updateZOrderWithY();
  }
  /** Nearer furniture covers furniture farther away. */
  updateZOrderWithY(): void {
    this.zOrder = this.y;
  }
  refreshFetchedView(): void {
    this.m_makeOverTip.visible = this.m_userData?.isCompleteTipVisible() ?? false;
  }
  refreshNameView(): void {
    const name = this.m_userData?.name ?? '';
    this.m_nameNode.visible = !!name;
    this.m_nameLabel.text = name;
  }
  refreshPlantsView(): void {
    const furn = this.m_userData;
    const [kind, lv] = [furn?.getConfigID() ?? 0, furn?.getLv() ?? 0];
    if (!furn || !G2DataMgr.inst().isFurnSupportFunc(kind, lv, Const.FURN_FUNC_TYPE_PLANT)) return;
    this.m_viewPlants.destroyChildren();
    const places = furn.level?.FuncParamPlantST?.SlotPoss;
    if (!places) {
      return Log.error(`FurnView.refreshPlantsView():null func param plant with config id:${kind} lv:${lv}`);
    }
    for (const [i, slot] of furn.plants.keys.entries()) {
      const picture = new PlantPic(PlantPic.TYPE_FURN);
      picture.setUserData(furn.plants.values[i]);
      this.m_viewPlants.addChild(picture).pos(places[2 * slot], places[2 * slot + 1]);
    }
  }

  // Carrying

  /** New players build something before they may move furniture. */
  private get isLocked(): boolean {
    return G2Config.CONFIG_ENABLE_GUIDE && (G2GuideMgr.inst().getGuide() ?? 0) <= G2GuideMgr.GUIDE_ID_3_BUILD_FURN;
  }
  onTouchLongDownStart(): void {
    if (this.isLocked) return;
    this.zOrder = LIFTED;
    this.filters = [new GlowFilter('#ffff00', 5, 0, 0)];
  }
  onMouseMove({ stageX, stageY }: PointerInfo): void {
    const grabbed = Common.touchLongDownPos(this);
    if (this.isLocked || !grabbed || !Common.touchLongDownStatus(this)) return;
    const finger = this.toLocal({ x: stageX, y: stageY });
    const place = { x: this.x + finger.x - grabbed.x, y: this.y + finger.y - grabbed.y };
    this.checkAndAdjustPos(place);
    this.pos(place.x, place.y);
  }
  onTouchLongDownStop(): void {
    this.clearLongTouch();
    const furn = this.m_userData;
    if (!furn || (this.x === furn.getX() && this.y === furn.getY())) return;
    G2CampMgr.inst().furnSetPos(furn.getID(), this.x, this.y, () => this.refreshView());
  }
  clearLongTouch(): void {
    this.filters = [];
    this.updateZOrderWithY();
  }
  /** Moves a place to the nearest one that is allowed: all of the furniture on the wall, or its foot on the floor. */
  checkAndAdjustPos(place: Point): void {
    const kind = G2DataMgr.inst().lookupCampFurn(this.m_userData?.getConfigID() ?? 0);
    const room = G2DataMgr.inst().lookupCampNode(G2CampMgr.inst().curCampNodeInfo()?.getConfigID() ?? 0);
    if (!kind || !room) return;
    const isOnWall = kind.PosType === Const.CAMP_FURN_POS_TYPE_WALL;
    const [x, y, width, height] = isOnWall ? room.WallRect : room.FloorRect;
    const within = (value: number, min: number, max: number) => Math.min(max, Math.max(min, Math.floor(value)));
    place.x = within(place.x, x + this.pivotX, x + width - (this.width - this.pivotX));
    const isAtButtons = place.x + this.width - this.pivotX > UNDER_BUTTONS.x;
    const bottom = isAtButtons ? Math.min(y + height, UNDER_BUTTONS.y) : y + height;
    place.y = within(place.y, isOnWall ? y + this.pivotY : y, bottom - (this.height - this.pivotY));
  }

  /** Where the picture is clear, the tap is for the furniture that shows through. */
  onClick({ stageX: x, stageY: y }: PointerInfo): void {
    if (Common.touchLongDownStatus(this)) return;
    const pieces = (this.parent?.children ?? []).filter(child => child instanceof FurnView);
    const shown = pieces.filter(piece => piece.showsAt(piece.toLocal({ x, y })));
    const { m_userData: furn } = shown.sort((a, b) => a.zOrder - b.zOrder).at(-1) ?? this; // among equals the last one is on top
    if (furn) G2FurnMgr.inst().showFurn(furn.getID());
  }
}
