import { type Dictionary, registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { GearDetails } from 'g2/view/common/GearDetails';
import { ItemPicker } from 'g2/view/common/ItemPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { OutlookBustView } from 'g2/view/common/OutlookBustView';
import { showCaps } from 'g2/view/common/showCaps';
import { inWorkOrder } from 'g2/view/common/workOrder';
import { G2WalletMgr } from 'g2/WalletMgr';
import { EquipModifyDialogUI } from 'ui/equip_modify/EquipModifyDialogUI';

const ICONS = { width: 108, height: 108, columns: 6, gapX: 3, gapY: 3, left: 5, top: 5, bottom: 10 };

/** Leaves room for the change of the value. */
const PROPERTY_WIDTH = 300;

/** The result of modifying a piece, until the player keeps it or drops it. */
interface Result {
  itemID: string;
  rank: number;
  properties: Dictionary<number, number>;
}

/** The smith makes gear better or worse for caps. Players keep the result, or try once more. */
export class EquipModifyDialog extends EquipModifyDialogUI {
  private m_userData = 0;
  private m_pending: Result | null = null;
  private readonly m_bustView = new OutlookBustView();
  private readonly m_details = new GearDetails(this, PROPERTY_WIDTH);
  private readonly m_picker = new ItemPicker(
    this.m_equipIconsView,
    ICONS,
    () => new ItemView(false, false, true),
    id => this.onEquipIconClick(id),
  );

  constructor() {
    super();
    this.m_bustPH.addChild(this.m_bustView).y = 30;
    this.m_bustView.scaleX = this.m_bustView.scaleY = 0.7;
    G2Theme.initHtmlDivElement(this.m_npcTalkHtml);
    this.m_npcTalkHtml.style.color = '#000000';
    this.ui_closeBtn.on('click', this, this.close);
    for (const button of [this.m_startModifyBtn, this.m_continueBtn]) button.on('click', this, this.onModifyBtnClick);
    this.m_saveBtn.on('click', this, this.onSaveBtnClick);
    this.on('display', this, () => G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_16_AMI, 2));
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_WALLET_UPDATE, walletID => {
      if (walletID === Const.WALLET_ID_CAP) this.refreshCapHasView();
    });
    // The dialog of the chosen piece, opened from here, puts it on.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_EQUIP_PLAN_SLOT_UPDATE, () => this.m_picker.refresh());
  }
  setUserData(npcCfgID: number): void {
    this.m_userData = npcCfgID;
    this.refreshView();
    this.refreshEquipIconViews();
    this.refreshCapHasView();
  }

  refreshView(): void {
    const row = G2DataMgr.inst().lookupNPC(this.m_userData);
    if (!row) return Log.error(`EquipModifyDialog.refreshView():can't find npc config with id:${this.m_userData}`);
    this.m_bustView.setUserData(InfoOutlook.ofConfig(row.Outlook));
    this.m_npcNameLabel.text = `${TEXT(row.Name)}:`;
    this.m_npcTalkHtml.innerHTML = TEXT(row.EquipModifyTalk ?? '');
  }
  refreshCapHasView(): void {
    showCaps(this.m_capHas, this.m_capIcon2, G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP));
  }

  // The choice of a piece

  refreshEquipIconViews(): void {
    const items = inWorkOrder(G2ItemMgr.inst().getModifyableEquips());
    this.m_picker.show(items);
    this.ui_noModifyEquips.visible = !items.length;
    for (const part of [this.m_selectedView, this.m_btnsNone]) part.visible = !!items.length;
    if (items.length) this.select(items[0].getID());
  }
  select(itemID: string): void {
    this.m_picker.select(itemID);
    this.refreshSelectView();
  }
  onEquipIconClick(itemID: string): void {
    if (!this.m_pending || this.m_pending.itemID === itemID) return this.select(itemID);
    confirm('@C_EQUIPMODIFY_ONEQUIP', () => {
      this.m_pending = null;
      this.select(itemID);
    });
  }

  refreshSelectView(): void {
    const item = this.m_picker.selected;
    const row = item && G2DataMgr.inst().lookupItemEquip(item.getConfigID());
    if (!row) return Log.error(`EquipModifyDialog.refreshSelectView():no gear:${item?.getConfigID()}`);
    const result = this.m_pending;
    if (!this.m_details.show(item, result ? nameWithRank(item, result.rank) : undefined)) return;
    if (result) this.m_details.propertiesView.compare(150, result.properties);
    showCaps(this.m_capCost, this.m_capIcon1, row.ModifyCapCost[item.getRank() - 1] ?? 0);
    this.m_btnsNone.visible = !result;
    this.m_btnsWait.visible = !!result;
    this.refreshModifyPView(item);
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_16_AMI, 3);
  }
  /** A piece of the highest rank has no more progress to show. */
  refreshModifyPView(item: InfoItem): void {
    const rank = item.getRank();
    const canRise = rank >= Const.EQUIP_RANK_NORMAL && rank <= Const.EQUIP_RANK_GOOD;
    const max = canRise ? G2DataMgr.inst().getEquipMaxModifyP(item.getConfigID(), rank) : 0;
    this.ui_modifyPView.visible = max > 0;
    if (max > 0) this.ui_modifyPProgress.value = Math.min(1, item.modifyP / max);
  }

  // Modifying the piece

  onModifyBtnClick(): void {
    const item = this.m_picker.selected;
    if (!item) return Log.error('EquipModifyDialog.onModifyBtnClick():null selected item');
    if (!this.m_pending || this.m_pending.rank <= item.getRank()) return this.modify(item);
    confirm('@C_EQUIPMODIFY_ONMODIFYBTN3', () => this.modify(item));
  }
  private modify(item: InfoItem): void {
    const itemID = item.getID();
    G2ItemMgr.inst().modify(itemID, this.m_userData, (oldRank, rank, properties, _newModifyP, isSaved) => {
      this.m_pending = isSaved ? null : { itemID, rank, properties: Common.convertArray2Dictionary(properties) };
      if (isSaved) this.m_picker.getCell(itemID)?.refresh();
      this.refreshSelectView();
      const tell = () => rank > oldRank && this.tellOfRank(item, rank);
      const endGuide = () => {
        G2GuideMgr.inst().nextStep();
        tell(); // not below the guide's last words
      };
      if (!G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_16_AMI, 4, endGuide)) tell();
    });
  }
  private tellOfRank(item: InfoItem, rank: number): void {
    const name = G2DataMgr.inst().lookupItemName(item.getConfigID());
    const text = TEXT_F('@C_EQUIPMODIFY_ONMODIFYBTN', name, TEXT(Const.getEquipRankName(rank)));
    G2ViewMgr.inst().showInfoDialog(TEXT('@C_EQUIPMODIFY_ONMODIFYBTN2'), text, TEXT('@C_CONFIRM_SURE'));
  }
  onSaveBtnClick(): void {
    const itemID = this.m_picker.selected?.getID();
    if (!itemID) return Log.error('EquipModifyDialog.onSaveBtnClick():null selected item');
    G2ItemMgr.inst().modifySave(itemID, () => {
      this.m_pending = null;
      this.refreshSelectView();
      this.m_picker.getCell(itemID)?.refresh();
    });
  }
}
registerView('g2.view.equip_modify.EquipModifyDialog', EquipModifyDialog);

function nameWithRank(item: InfoItem, rank: number): string {
  if (rank <= Const.EQUIP_RANK_NORMAL) return item.getNameHTML();
  return `${item.getNameHTML()}&nbsp;<font color='#ff7500' style='fontSize:20'>${TEXT(Const.getEquipRankName(rank))}</font>`;
}
