import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemContainerPanel } from 'g2/view/common/ItemContainerPanel';
import { FurnFuncBoxViewUI } from 'ui/furn/FurnFuncBoxViewUI';

/** A box to store things in. */
export class FurnFuncBoxView extends FurnFuncBoxViewUI {
  private m_userData!: InfoCampFurn;
  private readonly m_boxContainerView = makeGrid(this.m_boxView.width, this.m_boxView.height);
  private readonly m_bagContainerView = makeGrid(this.m_bagView.width, this.m_bagView.height);

  constructor() {
    super();
    this.m_boxView.addChild(this.m_boxContainerView);
    this.m_bagView.addChild(this.m_bagContainerView);
    this.m_boxContainerView.on(ItemContainerPanel.EVENT_ITEM_CLICK, this, this.onBoxItemClick);
    this.m_bagContainerView.on(ItemContainerPanel.EVENT_ITEM_CLICK, this, this.onBagItemClick);
    this.ui_samePutBtn.on('click', this, this.onSamePutBtnCLick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.onEventItemBagUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_FURN_INFO_RSP, this.onEventFurnInfoRsp);
  }
  private onEventItemBagUpdate(): void {
    this.refreshBagView();
  }
  private onEventFurnInfoRsp(furn: InfoCampFurn): void {
    if (furn.getID() === this.m_userData.getID()) this.refreshBoxView();
  }

  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  onEnter(): void {
    this.refreshBoxView();
    this.refreshBagView();
  }
  /** 0 when the tables don't tell the capacity. */
  getBoxCapacity(): number {
    const furn = this.m_userData;
    const box = furn.level?.FuncParamBoxST;
    if (!box) Log.error(`FurnFuncBoxView.getBoxCapacity():nothing fits into furnCfgID:${furn.getConfigID()}`);
    return box?.Cap ?? 0;
  }
  refreshBoxView(): void {
    this.m_boxContainerView.setCapacity(this.getBoxCapacity());
    this.m_boxContainerView.setItems(this.m_userData.getItems());
  }
  refreshBagView(): void {
    this.m_bagContainerView.setCapacity(G2PropertyMgr.inst().getProperty(Const.PROPERTY_BAG_CAP));
    this.m_bagContainerView.setItems(G2BagMgr.inst().getItemBagInfo()?.itemList() ?? []);
  }

  // What comes into the other grid takes its place there at once, for the thumb is here.
  onBoxItemClick(item: InfoItem): void {
    this.m_bagContainerView.settle();
    G2FurnMgr.inst().furnBoxTakeItem(this.m_userData.getID(), item.getID());
  }
  onBagItemClick(item: InfoItem): void {
    this.m_boxContainerView.settle();
    G2FurnMgr.inst().furnBoxPutItem(this.m_userData.getID(), item.getID());
  }
  /** Puts in all items of kinds that the box holds already. A bound item doesn't bring unbound ones with it. */
  onSamePutBtnCLick(): void {
    const stacks = G2BagMgr.inst().queryItemByConfigIDs(this.getItemCfgIdsOfFurnBox());
    if (!stacks.length) return G2ViewMgr.inst().tip(TEXT('@C_FURN_FUNC_BOX_SAME_PUT_TIP'));
    const ids = stacks.map(item => item.getID());
    this.m_boxContainerView.settle();
    G2FurnMgr.inst().furnBoxPutItems(this.m_userData.getID(), ids);
  }
  getItemCfgIdsOfFurnBox(): Set<number> {
    return Set.valueOfArray(this.m_userData.getItems().map(item => item.getConfigID()));
  }
}

function makeGrid(width: number, height: number): ItemContainerPanel {
  return Object.assign(new ItemContainerPanel(width, height, 6, 1, 5, 10), { emptiesByTaps: true });
}
