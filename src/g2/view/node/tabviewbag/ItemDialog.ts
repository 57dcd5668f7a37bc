import { Button, Dictionary, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EmbedMgr } from 'g2/EmbedMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { IItem } from 'g2/info/IItem';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F, textOf } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { confirm } from 'g2/view/common/confirm';
import { ItemView } from 'g2/view/common/ItemView';
import { type ExtraLine, PropertiesView } from 'g2/view/common/PropertiesView';
import { EmbedSmallSlotItemView } from 'g2/view/embed/EmbedSmallSlotItemView';
import { ItemDialogUI } from 'ui/node/tabviewbag/ItemDialogUI';
import { stretched } from 'ui/skins';

const SLOTS = { width: 550, height: 30, gapY: 5, left: 15, top: 15 };
const MIN_HEIGHT = 170;

/** One item in detail: a stack with its buttons, or a kind of item by its config id. */
export class ItemDialog extends ItemDialogUI {
  private m_userData: IItem | number | null = null;
  /** The largest count that the stack had while the dialog was open. */
  private m_maxCount = 0;
  private readonly m_itemIconView = new ItemView(false, false);
  private readonly m_propertiesView = new PropertiesView(90, 15, 2, 500, 0);

  constructor(private readonly m_noButton = false) {
    super();
    this.ui_iconPH.addChild(this.m_itemIconView).pos(-4, -4);
    this.ui_content.addChild(this.m_propertiesView);
    for (const text of [this.ui_name, this.ui_des]) G2Theme.initHtmlDivElement(text);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_dropBtn.on('click', this, this.onDropBtnClick);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_ITEM_LOCK_UPDATE, this.onEventItemLockUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, (_new, updates, deleted) => {
      const id = this.item?.getID();
      if (deleted.some(item => item.getID() === id)) this.close();
      else if (updates.some(({ itemId }) => itemId === id)) this.setUserData(this.m_userData!);
    });
  }

  setUserData(data: IItem | number): void {
    this.m_userData = data;
    this.refreshView();
    this.refreshBtnsView();
  }
  private get item(): IItem | null {
    return typeof this.m_userData === 'object' ? this.m_userData : null;
  }
  private get configID(): number {
    return this.item?.getConfigID() ?? (this.m_userData as number);
  }

  // Facts about the item

  refreshView(): void {
    if (this.m_userData === null) return Log.error('ItemDialog.refreshView():null userData');
    this.ui_name.innerHTML = this.getName();
    this.ui_des.innerHTML = this.getDes();
    this.m_itemIconView.setUserData(this.m_userData);

    const properties = this.getProperties();
    this.m_propertiesView.visible = !!properties;
    if (properties) this.m_propertiesView.setUserData(properties);
    const limit = this.getEquipLvLimit();
    this.ui_equipLvLimit.visible = !!limit;
    if (limit) this.ui_equipLvLimit.text = TEXT_F('@C_ITEMDIALOG_REFRESH', limit);
    this.refreshEmbedsView();
    this.layOut();
  }
  getName(): string {
    if (this.item) return G2ItemMgr.getNameWithRankHTML(this.item, 24);
    return G2ItemMgr.getNameWithQualityHTML(this.configID, 24);
  }
  getDes(): string {
    const row = G2DataMgr.inst().lookupItem(this.configID);
    if (!row) return '???';
    const throwable = G2DataMgr.inst().lookupItemThrow(this.configID);
    return [row.Des, throwable?.Des].filter(Boolean).map(textOf).join('<br>');
  }
  /** Only gear has properties. */
  getProperties(): [Dictionary<number, number>, ...ExtraLine[]] | null {
    if (!G2DataMgr.inst().lookupItemEquip(this.configID)) return null;
    if (!this.item) return [G2DataMgr.inst().getEquipDisplayProperties(this.configID)!];
    return [this.item.getProperties(), { name: '耐久', value: G2ItemMgr.getDurabilityStr(this.item) }];
  }
  /** 0 for none. */
  getEquipLvLimit(): number {
    return G2DataMgr.inst().lookupItemEquip(this.configID)?.EquipLvLimit ?? 0;
  }
  /** Slot -> part, 0 for a free one. */
  getEmbeds(): Dictionary<number, number> {
    const embeds = new Dictionary<number, number>();
    const slots = G2DataMgr.inst().lookupItemEquip(this.configID)?.EmbedSlot ?? 0;
    for (let slot = 1; slot <= slots; slot++) embeds.set(slot, 0);
    for (const slot of this.item?.getSortedEmbedSlots() ?? []) embeds.set(slot, this.item!.getEmbedDic()!.get(slot)!);
    return embeds;
  }
  private refreshEmbedsView(): void {
    const parts = this.getEmbeds().values;
    this.ui_embed.visible = parts.length > 0;
    fillList(this.ui_embed, SLOTS, parts, part => {
      const line = new EmbedSmallSlotItemView();
      line.setUserData(part);
      return line;
    });
  }

  /** Puts the parts below each other; hidden ones take no room. */
  private layOut(): void {
    const { ui_content, ui_middle, ui_bottom, ui_des } = this;
    let bottom = Math.max(this.ui_iconPH.height, ui_des.y + ui_des.height);
    const place = (part: { visible: boolean; y: number; height: number }, gap: number) => {
      if (!part.visible) return;
      part.y = bottom + gap;
      bottom = part.y + part.height;
    };
    this.ui_line.visible = this.m_propertiesView.visible;
    this.ui_line.y = bottom + 30;
    place(this.m_propertiesView, 60);
    place(this.ui_equipLvLimit, 15);
    place(this.ui_embed, 20);
    const needed = bottom + 30;
    ui_content.height = Math.max(needed, MIN_HEIGHT);
    ui_middle.height = needed < MIN_HEIGHT ? MIN_HEIGHT + 40 : ui_content.y + needed + 30;
    ui_bottom.y = ui_middle.y + ui_middle.height;
    this.height = ui_bottom.y + ui_bottom.height;
    this.ui_bg1.height = this.height;
    this.ui_bg2.height = ui_middle.height;
  }

  // Buttons

  refreshBtnsView(): void {
    this.ui_buttonBox.destroyChildren();
    this.ui_dropBtn.visible = false;
    const { item } = this;
    if (this.m_noButton || !item) return;
    const count = item.getCount();
    this.m_maxCount = Math.max(this.m_maxCount, count);
    // A button that takes more than is left keeps its place: without it the others would move under the thumb.
    const add = (label: string, listener: () => void, { takes = 1, repeats = false } = {}) => {
      if (this.m_maxCount < takes) return;
      const button = ItemDialog.makeBtn(label, this, listener);
      Object.assign(this.ui_buttonBox.addChild(button), { disabled: count < takes, repeats });
    };
    const addEmbed = () => {
      const slots = G2DataMgr.inst().lookupItemEquip(item.getConfigID())?.EmbedSlot ?? 0;
      if (slots > 0) add(TEXT('@C_ITEMDIALOG_REFRESHBTN1'), this.onEmbedBtnClick);
    };
    if (!G2BagMgr.inst().exist(item.getID())) {
      if (G2EquipMgr.inst().isEquipedInAnyPlan(item.getID())) addEmbed();
      return;
    }
    this.ui_dropBtn.visible = true;

    const use = G2DataMgr.inst().lookupItemUse(item.getConfigID());
    if (use && USE_MODES.includes(use.ItemUseMode)) {
      const [name, takes] = [textOf(use.BtnName), use.BatchUseCount];
      add(name, this.onUseBtnClick, { repeats: true });
      if (takes) add(`${name}${takes}${textOf(use.UnitName)}`, this.onBatchUseBtnClick, { takes });
    }
    if (G2DataMgr.inst().lookupItemEquip(item.getConfigID())) {
      add(TEXT('@C_SKILLSELECT_EQUIPBTN'), this.onEquipBtnClick);
    }
    if (G2DataMgr.inst().lookupItemThrow(item.getConfigID())) {
      add(TEXT('@C_SKILLSELECT_EQUIPBTN'), this.onThrowPutonBtnClick);
    }
    addEmbed();
    const isUnbound = Const.getItemCfgIDType(item.getConfigID()) === Const.ITEM_CFG_ID_TYPE_UNBINGDING;
    if (isUnbound) add(TEXT('@C_ITEMDIALOG_REFRESHBTN2'), this.onBindBtnClick);
    add(TEXT('@C_ITEMDIALOG_REFRESHBTN3'), this.onSplitBtnClick, { takes: 2 });
    if (item.getLock()) add(TEXT('@C_ITEMDIALOG_REFRESHBTN4'), this.onItemUnlockBtnClick);
    else add(TEXT('@C_ITEMDIALOG_REFRESHBTN5'), this.onItemLockBtnClick);
  }
  static makeBtn(label: string, caller: unknown, listener: () => void, args: [] = []): Button {
    const button = new Button();
    Object.assign(button, {
      ...stretched('btn_005_small'),
      width: 140,
      height: 64,
      label,
      labelSize: 24,
      labelBold: true,
      labelColors: '#dacbb9',
      labelStroke: 1,
      labelStrokeColor: '#000000',
    });
    button.on('click', caller, listener, args);
    return button;
  }

  onUseBtnClick(): void {
    this.useItem(false);
  }
  onBatchUseBtnClick(): void {
    this.useItem(true);
  }
  useItem(batchUse: boolean): void {
    const item = this.item!;
    const use = G2DataMgr.inst().lookupItemUse(item.getConfigID());
    if (!use) return Log.error(`ItemDialog.useItem():can't find itemUse config with id:${item.getConfigID()}`);
    if (use.ItemUseMode === Const.ITEM_USE_MODE_CHANGE_ROLE_NAME) {
      G2RoleMgr.inst().showChangeRoleNameDialog(item.getID());
    } else if (use.ItemUseMode === Const.ITEM_USE_MODE_CHANGE_LEAGUE_NAME) {
      G2LeagueMgr.inst().showChangeNameDialog(item.getID());
    } else if (use.ItemUseMode === Const.ITEM_USE_MODE_CHANGE_ROLE_FACE) {
      G2RoleMgr.inst().showChangeRoleFaceDialog(item.getID());
    } else if (use.ItemUseMode === Const.ITEM_USE_MODE_UPDATE_DROP) {
      if (use.SelectionUpdates?.length) G2BagMgr.inst().showGiftSelectDialog(item);
      else G2BagMgr.inst().useItem(item.getID(), batchUse);
    }
  }

  onEquipBtnClick(): void {
    G2EquipMgr.inst().rpcPuton(this.item!.getID(), () => this.close());
  }
  onThrowPutonBtnClick(): void {
    const configID = this.item!.getConfigID();
    const onInstalled = () => {
      G2ViewMgr.inst().tip(TEXT_F('@C_ITEMDIALOG_EQUIPED', G2DataMgr.inst().lookupItemName(configID)));
      this.close();
    };
    if (Const.getItemCfgIDBase(configID) === G2EquipMgr.inst().getThrowSlot()) onInstalled();
    else G2EquipMgr.inst().rpcSetThrowSlot(configID, onInstalled);
  }
  onEmbedBtnClick(): void {
    G2EmbedMgr.inst().showEmbedDialog(this.item!.getID());
    this.close();
  }
  onBindBtnClick(): void {
    confirm('@C_ITEMDIALOG_BINDBTN', () => this.bindConfirm());
  }
  bindConfirm(): void {
    G2BagMgr.inst().bindItem(this.item!.getID(), () => {
      this.close();
      G2ViewMgr.inst().tip(TEXT('@C_ITEMDIALOG_BINDCONFIRM'));
    });
  }
  onSplitBtnClick(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.item.ItemSplitDialog', this.item!, true);
  }
  onItemLockBtnClick(): void {
    G2ItemMgr.inst().rpcSetLock(this.item!.getID(), true);
  }
  onItemUnlockBtnClick(): void {
    const id = this.item!.getID();
    const unlock = (password: string | null) => G2ItemMgr.inst().rpcSetLock(id, false, password);
    G2SecondPwdMgr.inst().verify(unlock, Const.SECOND_PWD_FUNC_ITEM_UNLOCK);
  }
  onDropBtnClick(): void {
    if (this.item!.getEmbedDic()?.keys.length) {
      const [title, content, button] = ['@C_ITEMDIALOG_ONDROPBTN', '@C_ITEMDIALOG_ONDROPBTN2', '@C_CONFIRM_SURE'];
      return G2ViewMgr.inst().showInfoDialog(TEXT(title), TEXT(content), TEXT(button));
    }
    confirm('@C_ITEMDIALOG_ONDROPBTN3', () => this.dropConfirmCallback());
  }
  dropConfirmCallback(): void {
    this.close();
    G2BagMgr.inst().destroyItem(this.item!.getID());
  }
  onCloseBtnClick(): void {
    this.close();
  }

  onEventItemLockUpdate(itemID: string): void {
    if (this.item?.getID() === itemID) this.refreshBtnsView();
  }
}

/** Ways to use items. */
const USE_MODES: number[] = [
  Const.ITEM_USE_MODE_UPDATE_DROP,
  Const.ITEM_USE_MODE_CHANGE_ROLE_NAME,
  Const.ITEM_USE_MODE_CHANGE_LEAGUE_NAME,
  Const.ITEM_USE_MODE_CHANGE_ROLE_FACE,
];

registerView('g2.view.node.tabviewbag.ItemDialog', ItemDialog);
