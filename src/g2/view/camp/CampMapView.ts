import { Button } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { CampNodePos, InfoCamp } from 'g2/info/InfoCamp';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { StageView } from 'g2/view/stage/StageView';
import { CampMapViewUI } from 'ui/camp/CampMapViewUI';
import { plate } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { CampFrontView } from './CampFrontView';

/** A button for the chosen cell: its text and its step. */
type EditScheme = [label: string, handler: (pos: CampNodePos) => void];

const isEntrance = ({ x, y }: CampNodePos) => x === 0 && y === 0;
const tip = (id: string) => G2ViewMgr.inst().tip(TEXT(id));

/** A camp before its scenery. Its owner builds, moves and removes rooms here. */
export class CampMapView extends CampMapViewUI {
  private readonly m_stageView = this.ui_stageLayer.addChild(new StageView());
  private readonly m_frontView = this.m_campPanel.addChild(new CampFrontView());
  private m_editBtns: Button[] = [];
  /** The room that is being moved, until its new cell is chosen. */
  private m_editMovingCampNodeID: string | null = null;

  constructor() {
    super();
    this.m_stageView.size(this.width, this.height);
    this.m_frontView.on(CampFrontView.EVENT_EDIT_CLICK, this, this.onEventEditClick);
    this.m_campPanel.barV.on('change', this, this.updateStage);
    this.m_campPanel.barH.on('change', this, this.updateStage);
    this.ui_editMode.on('click', this, this.onEditModeBtnClick);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.closeEditMode();
    this.setCameraDefault();
  }

  showCamp(camp: InfoCamp): void {
    this.loadStage(camp.getNodeID());
    this.m_frontView.showCamp(camp);
    const row = this.m_frontView.utilGetCampCfg();
    if (row) this.ui_editMode.visible = row.EnableEditMode;
    this.updateStage();
  }
  loadStage(nodeID: number): void {
    const row = G2DataMgr.inst().lookupCamp(G2DataMgr.inst().lookupNode(nodeID)?.Camp ?? 0);
    if (row) this.m_stageView.loadStage(row.Stage);
  }

  // The camera

  setCameraDefault(): void {
    const { x, y } = this.m_frontView.getBasePoint();
    this.setCamera(x, y);
    this.updateStage();
  }
  /** Brings a point of the camp to the middle, or as near to it as the camp's edges allow. */
  setCamera(x: number, y: number): void {
    this.m_campPanel.scrollTo(x - this.m_campPanel.width / 2, y - this.m_campPanel.height / 2);
  }
  updateStage(): void {
    const { barH, barV } = this.m_campPanel;
    this.m_stageView.setCamera(barH.value / (barH.max || 1), barV.value / (barV.max || 1));
  }

  // Edit mode

  private onEditModeBtnClick(): void {
    if (this.m_frontView.isInEditMode()) this.closeEditMode();
    else this.openEditMode();
  }
  openEditMode(): void {
    const camp = this.m_frontView.campInfo;
    if (!camp) return Log.error('CampMapView.openEditMode():null campInfo.');
    if (camp.ownerID !== G2RoleMgr.inst().getMyID()) return tip('@C_CAMPMAP_OPEN');
    this.m_frontView.openEditMode();
    this.ui_editMode.label = TEXT('@C_CAMPMAP_OPEN2');
  }
  /** Ends every step of editing that has begun. */
  closeEditMode(): void {
    this.clearEditBtns();
    this.m_frontView.closeEditMode();
    this.endMove();
    this.ui_editMode.label = TEXT('@C_CAMPMAP_CLOSE');
  }

  private getCampNodeByPos({ x, y }: CampNodePos): InfoCampNodeDetail | null {
    return this.m_frontView.campInfo?.getCampNodeByPos(x, y) ?? null;
  }
  private onEventEditClick(pos: CampNodePos): void {
    if (this.m_editMovingCampNodeID) this.editNodeMove(pos);
    else this.editSelectPos(pos);
  }
  editSelectPos(pos: CampNodePos): void {
    const build: EditScheme[] = [['@C_CAMPMAP_EDITSELECT', this.onEditBtnCreateNodeClick]];
    const change: EditScheme[] = [
      ['@C_CAMPMAP_EDITSELECT2', this.startEditNodeMove],
      ['@C_CAMPMAP_EDITSELECT3', this.onEditBtnRemoveNodeClick],
    ];
    this.displayEditBtns(this.getCampNodeByPos(pos) ? change : build, pos);
    this.m_frontView.editDisplaySelect(pos);
  }
  private displayEditBtns(schemes: EditScheme[], pos: CampNodePos): void {
    this.clearEditBtns();
    this.m_editBtns = schemes.map(scheme => this.ui_editBtns.addChild(this.makeEditBtn(scheme, pos)));
  }
  private makeEditBtn([label, handler]: EditScheme, pos: CampNodePos): Button {
    const look = { ...plate('main', 160, TEXT(label)), labelColors: textColor.label };
    const button = Object.assign(new Button(), look);
    button.on('click', this, handler, [pos]);
    return button;
  }
  private clearEditBtns(): void {
    for (const button of this.m_editBtns) button.destroy();
    this.m_editBtns = [];
  }

  /** The dialog goes on from here. */
  private onEditBtnCreateNodeClick(pos: CampNodePos): void {
    const campInfo = this.m_frontView.campInfo!;
    G2ViewMgr.inst().showDialogAbout('g2.view.camp.CreateCampNodeDialog', { pos, campInfo });
    this.closeEditMode();
  }

  startEditNodeMove(pos: CampNodePos): void {
    if (isEntrance(pos)) return tip('@C_CAMPMAP_START');
    const room = this.getCampNodeByPos(pos);
    if (!room) return tip('@C_CAMPMAP_START2');
    const kind = G2DataMgr.inst().lookupCampNodeName(room.getConfigID());
    this.ui_editStatus.text = TEXT_F('@C_CAMPMAP_START3', kind);
    this.m_editMovingCampNodeID = room.getID();
    this.displayEditBtns([['@C_CONFIRM_CANCAL', this.cancelEditNodeMove]], pos);
  }
  /** Moves a room to a free cell, or exchanges it with another one. After a refusal the room is still being moved. */
  private editNodeMove({ x, y }: CampNodePos): void {
    if (isEntrance({ x, y })) return tip('@C_CAMPMAP_EDIT');
    G2CampMgr.inst().campMoveNode(this.m_editMovingCampNodeID!, { x, y }, () => {
      tip('@C_CAMPMAP_EDIT2');
      this.closeEditMode();
    });
  }
  private cancelEditNodeMove(): void {
    const room = this.m_frontView.campInfo?.getCampNodeByID(this.m_editMovingCampNodeID ?? '');
    if (room) this.editSelectPos({ x: room.x, y: room.y });
    else this.clearEditBtns();
    this.endMove();
  }
  private endMove(): void {
    this.ui_editStatus.text = '';
    this.m_editMovingCampNodeID = null;
  }

  private onEditBtnRemoveNodeClick(pos: CampNodePos): void {
    const room = this.getCampNodeByPos(pos);
    if (!room) {
      const where = `(${pos.x},${pos.y})`;
      return Log.error(`CampMapView.onEditBtnRemoveNodeClick():can't find camp node info with pos:${where}`);
    }
    if (isEntrance(pos)) return tip('@C_CAMPMAP_ONEDIT3');
    const question = TEXT_F('@C_CAMPMAP_ONEDIT2', Common.filterHtml(room.name));
    const remove = () => this.remove(room.getID());
    confirm(question, remove, '@C_CAMPMAP_ONEDIT', '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }
  private remove(campNodeID: string): void {
    const onVerified = (password: string | null) =>
      G2CampMgr.inst().removeNode(campNodeID, password, () => {
        tip('@C_CAMPMAP_ONEDIT4');
        this.closeEditMode();
      });
    G2SecondPwdMgr.inst().verify(onVerified, Const.SECOND_PWD_FUNC_CAMPNODE_DESTROY);
  }
}
