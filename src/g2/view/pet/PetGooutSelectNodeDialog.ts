import { type Callback, call, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { PetGooutSelectNodeDialogUI } from 'ui/pet/PetGooutSelectNodeDialogUI';
import { closeWithPet } from './closeWithPet';
import { isOpen, PetGooutSelectNodeItem } from './tabPetGooutSelectItem/PetGooutSelectNodeItem';

const ROWS = { width: 537, height: 175, gapY: 6, left: 12, top: 14 };

/** Chooses the place to which a pet goes. The callback follows when it has left. */
export class PetGooutSelectNodeDialog extends PetGooutSelectNodeDialogUI {
  /** Region ids in the order of the tabs. */
  private m_regionIDs: number[] = [];
  private m_items: PetGooutSelectNodeItem[] = [];
  private m_selectNodeIndex = 0;

  constructor(
    private readonly m_petInfo: InfoPet,
    private readonly m_callback: Callback,
  ) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_gooutBtn.on('click', this, this._onGooutBtnClick);
    this.on('display', this, this.onEnter);
    closeWithPet(this, () => m_petInfo.id);
  }
  private onEnter(): void {
    this.initTabList();
    this.onTabSelect(0);
  }
  private initTabList(): void {
    const tables = G2DataMgr.inst();
    this.m_regionIDs = (tables.regionEnablePetGoout ?? []).filter(id => tables.lookupRegion(id));
    this.ui_tab.labels = this.m_regionIDs.map(id => TEXT(tables.lookupRegion(id)!.Name));
    this.ui_tab.selectHandler = (index: number) => this.onTabSelect(index);
  }

  /** Places that are open come first. */
  onTabSelect(tabIndex: number): void {
    if (!(tabIndex in this.m_regionIDs)) {
      return Log.error(`PetGooutSelectNodeDialog.onTabSelect():invalid _tabIndex:${tabIndex}`);
    }
    const nodeIDs = G2DataMgr.inst().getPetGooutEnableNodesWithRegionID(this.m_regionIDs[tabIndex]) ?? [];
    const sorted = [...nodeIDs].sort((a, b) => Number(isOpen(b)) - Number(isOpen(a)) || a - b);
    this.m_items = fillList(this.ui_itemListView, ROWS, sorted, (nodeID, index) => {
      const item = new PetGooutSelectNodeItem();
      item.setUserData(nodeID);
      item.on('click', this, this._onItemCLick, [index]);
      return item;
    });
    this.select(0);
  }
  select(index: number): void {
    this.m_selectNodeIndex = index;
    for (const [i, item] of this.m_items.entries()) item.selected(i === index);
  }
  _onItemCLick(index: number): void {
    this.select(index);
  }

  _onGooutBtnClick(): void {
    const nodeID = this.m_items[this.m_selectNodeIndex]?.getUserData();
    if (!nodeID) return;
    const cost = G2DataMgr.inst().lookupGame('PetGooutFoodCost') ?? 0;
    const { id, food } = this.m_petInfo;
    const refuse = (reason: string) => G2ViewMgr.inst().tip(TEXT(reason));
    if (!isOpen(nodeID)) return refuse('@C_PETGOOUT_NODE_STATUS');
    if (food < cost) return refuse('@C_PETGOOUT_FOOD');
    if (G2PetMgr.inst().getRolePetsInfo()?.activePet === id) return refuse('@C_PETGOOUT_ACTIVE');
    const question = TEXT_F('@C_PETGOOUT_CONSUME', cost, G2DataMgr.inst().lookupNodeName(nodeID));
    const goout = () => this.petGooutBtnClickConfirm(nodeID);
    confirm(question, goout, '@C_CONFIRM_TITLE', '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL');
  }
  private petGooutBtnClickConfirm(nodeID: number): void {
    G2PetMgr.inst().rpcGoout(this.m_petInfo.id, nodeID, () => {
      call(this.m_callback);
      this.close();
    });
  }
}
registerView('g2.view.pet.PetGooutSelectNodeDialog', PetGooutSelectNodeDialog);
