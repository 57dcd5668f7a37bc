import { registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PlantMgr } from 'g2/PlantMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { Choice } from 'g2/view/camp/Choice';
import { withStock } from 'g2/view/camp/withStock';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { FurnFuncPlantSelectDialogUI } from 'ui/furn/FurnFuncPlantSelectDialogUI';
import { closeWithFurn } from './closeWithFurn';
import { FurnInfoPlantSelectItem } from './FurnInfoPlantSelectItem';

const SEEDS = { columns: 4, gapX: 12, gapY: 18, top: 25, bottom: 90 };

interface Place {
  /** `MODE_PLANT_ONE` with a slot, or `MODE_PLANT_ALL`. */
  mode: number;
  furnInfo: InfoCampFurn;
  slot?: number;
}

/** Chooses the plant for one slot of a planter, or for as many free ones as the player can pay. */
export class FurnFuncPlantSelectDialog extends FurnFuncPlantSelectDialogUI {
  static readonly MODE_PLANT_ONE = 1;
  static readonly MODE_PLANT_ALL = 2;

  private m_userData!: Place;
  private readonly m_choice = new Choice(
    this.ui_listView,
    SEEDS,
    id => {
      const view = new FurnInfoPlantSelectItem();
      view.setUserData([this.m_userData.furnInfo, id]);
      return view;
    },
    (view, isChosen) => view.setSelect(isChosen),
    () => this.refreshSelectedView(),
  );
  private readonly m_itemView = new ItemView();
  private readonly m_requireView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS(5));

  constructor() {
    super();
    this.ui_itemPH.addChild(this.m_itemView).pos(-4, -4);
    this.ui_requirePH.addChild(this.m_requireView);
    G2Theme.initHtmlDivElement(this.m_itemDes);
    this.m_itemDes.style.color = '#dacbb9';
    this.ui_closeBtn.on('click', this, () => this.close());
    this.ui_plantBtn.on('click', this, this.onPlantBtnClick);
    this.on('display', this, this.onEnter);
    closeWithFurn(this, () => this.m_userData.furnInfo.getID());
  }

  setUserData(place: Place): void {
    this.m_userData = place;
  }
  onEnter(): void {
    withStock(this, () => {
      this.refreshView();
      this.m_choice.show(G2DataMgr.inst().getFurnPlants(this.m_userData.furnInfo.getConfigID()));
    });
  }
  /** The title is the kind of the furniture, not a name that a player gave it. */
  refreshView(): void {
    const { furnInfo } = this.m_userData;
    this.ui_title.text = `${G2DataMgr.inst().lookupCampFurnName(furnInfo.getConfigID())} Lv.${furnInfo.getLv()}`;
  }

  // Seeds

  select(plantID: number): void {
    this.m_choice.select(plantID);
  }
  private get plantRow(): Row<'Plant'> | null {
    const { id } = this.m_choice;
    const row = id ? G2DataMgr.inst().lookupPlant(id) : null;
    if (!row) Log.error(`FurnFuncPlantSelectDialog:can't find plant with id:${id}`);
    return row;
  }
  /** The cost for one slot. */
  makeRequireProgram(): InfoRoleProgram | null {
    const { plantRow: row } = this;
    return row && new InfoRoleProgram(row.PlantCost);
  }
  refreshSelectedView(): void {
    const { plantRow: row } = this;
    if (!row) return;
    this.m_requireView.displayProgram(new InfoRoleProgram(row.PlantCost));
    const item = G2DataMgr.inst().lookupItem(row.ItemID);
    if (!item) {
      return Log.error(`FurnFuncPlantSelectDialog.refreshSelectedView():can't find item with id:${row.ItemID}`);
    }
    this.m_itemView.setUserData(row.ItemID);
    this.m_itemName.text = TEXT(item.Name);
    this.m_itemDes.innerHTML = TEXT(item.Des);
    this.m_labelPlantTime.text = TEXT_F('@C_FURNFUNCPLANT_REFERSH', Common.formatSeconds(row.GrowTime));
  }

  // Planting

  onPlantBtnClick(): void {
    const { mode } = this.m_userData;
    if (mode === FurnFuncPlantSelectDialog.MODE_PLANT_ONE) this.plantOne();
    else if (mode === FurnFuncPlantSelectDialog.MODE_PLANT_ALL) this.plantAll();
  }
  plantOne(): void {
    const { slot } = this.m_userData;
    this.plant(slot === undefined ? [] : [slot]);
  }
  plantAll(): void {
    const { furnInfo } = this.m_userData;
    const payable = G2CampMgr.inst().caculateMaxMakeWithCISS(this.makeRequireProgram());
    if (payable === 0) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCPLANT_PLANTALL'));
    const params = furnInfo.level?.FuncParamPlantST;
    if (!params) {
      return Log.error(`FurnFuncPlantSelectDialog.plantAll():nothing grows in furnCfgID:${furnInfo.getConfigID()}`);
    }
    const slots = Array.from({ length: params.Slot }, (_, slot) => slot);
    const free = slots.filter(slot => !furnInfo.getPlantBySlot(slot));
    if (!free.length) return G2ViewMgr.inst().tip(TEXT('@C_FURNFUNCPLANT_PLANTALL2'));
    this.plant(free.slice(0, Math.max(1, payable))); // without a snapshot the server decides about one
  }
  plant(slots: readonly number[]): void {
    const program = this.makeRequireProgram();
    if (!slots.length || !program) return Log.error('FurnFuncPlantSelectDialog.plant():no slots or no plant');
    const [{ furnInfo }, plantID] = [this.m_userData, this.m_choice.id];
    const done = () => {
      if (!this.displayedInStage) return;
      this.close();
      G2FurnMgr.inst().showFurnInfo(furnInfo);
    };
    G2CampMgr.inst().cissCostProcess(program, slots.length, (ops: InfoCISSOps) =>
      G2PlantMgr.inst().plant(furnInfo.getID(), plantID, slots, ops, done),
    );
  }
}
registerView('g2.view.furn.FurnFuncPlantSelectDialog', FurnFuncPlantSelectDialog);
