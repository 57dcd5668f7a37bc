import { Button, Dictionary, View } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { IEquipSlotData } from 'g2/info/IEquipSlotData';
import { EquipSlotView } from './EquipSlotView';
import { ThrowSlotView } from './ThrowSlotView';

/** The gear of a role, in two columns with room for the figure between them. The view's owner decides what taps do. */
export class EquipSlotTableView extends View {
  /** Slots row by row, from the head down. The item for throws has a cell of its own at the end. */
  // biome-ignore format: two a row, as they are shown
  static readonly EQUIP_SLOTS: readonly number[] = [
    Const.EQUIP_SLOT_HELMET, Const.EQUIP_SLOT_GLASS,
    Const.EQUIP_SLOT_CLOTH, Const.EQUIP_SLOT_MASK,
    Const.EQUIP_SLOT_COAT, Const.EQUIP_SLOT_ARMO,
    Const.EQUIP_SLOT_BAG, Const.EQUIP_SLOT_MAIN_WEAPON,
    Const.EQUIP_SLOT_PANTS, Const.EQUIP_SLOT_SUB_WEAPON,
    Const.EQUIP_SLOT_SHOE,
  ];
  static readonly EQUIP_SLOT_CELL_WIETH = 104;
  static readonly EQUIP_SLOT_CELL_HEIGHT = 104;

  /** Its argument is the slot. */
  static readonly EVENT_SLOT_CLICK = 'slot_click';
  static readonly EVENT_WEAPON_SWITCH_BTN_CLICK = 'weapon_switch_btn_click';
  static readonly EVENT_THROW_SLOT_CLICK = 'throw_slot_click';

  private m_data: IEquipSlotData | null = null;
  private m_selectWeapon = 0;
  private readonly m_slotViews = new Dictionary<number, EquipSlotView>();
  private readonly m_throwView: ThrowSlotView;

  constructor(width: number, marginX = 0, paddingY = 0, showThrowCount = false) {
    super();
    const { EQUIP_SLOTS, EQUIP_SLOT_CELL_WIETH: cellW, EQUIP_SLOT_CELL_HEIGHT: cellH } = EquipSlotTableView;
    const paddingX = width - 2 * marginX - 2 * cellW;
    const count = EQUIP_SLOTS.length + 1;
    const place = Common.tableLayout(marginX, 0, marginX, 0, paddingX, paddingY, cellW, cellH, 2, count, width);
    for (const [i, slot] of EQUIP_SLOTS.entries()) {
      const cell = this.addChild(new EquipSlotView());
      cell.name = `equipSlot${slot}`;
      cell.setUserData(slot);
      cell.pos(place.poss[i].x, place.poss[i].y);
      cell.on('click', this, () => this.event(EquipSlotTableView.EVENT_SLOT_CLICK, slot));
      this.m_slotViews.set(slot, cell);
    }
    const { x, y } = place.poss[count - 1];
    this.m_throwView = this.addChild(new ThrowSlotView(showThrowCount));
    this.m_throwView.name = 'throwSlot';
    this.m_throwView.pos(x, y);
    this.m_throwView.on('click', this, () => this.event(EquipSlotTableView.EVENT_THROW_SLOT_CLICK));

    const switchBtn = this.addChild(new Button('ui/btn5.png'));
    switchBtn.name = 'weaponSwitchBtn';
    switchBtn.anchorX = switchBtn.anchorY = 0.5;
    switchBtn.pos(x - 50, y + cellH / 2);
    switchBtn.on('click', this, () => this.event(EquipSlotTableView.EVENT_WEAPON_SWITCH_BTN_CLICK));
    this.size(place.width, place.height);
  }

  setEquipSlotData(data: IEquipSlotData): void {
    this.m_data = data;
    for (const cell of this.m_slotViews.values) cell.setItemInfo(data.getEquipBySlot(cell.getUserData()));
  }
  /** Marks the slot of the weapon in hand. */
  setSelectWeapon(slot: number): void {
    this.m_selectWeapon = slot;
    for (const cell of this.m_slotViews.values) cell.highLight(cell.getUserData() === slot);
  }
  getSelectWeapon(): number {
    return this.m_selectWeapon;
  }
  /** The type of the weapon in hand: bare hands for an empty slot. */
  getSelectWeaponType(): number | null {
    const weapon = this.m_data?.getEquipBySlot(this.m_selectWeapon);
    if (!weapon) return Const.WEAPON_TYPE_BH;
    const row = G2DataMgr.inst().lookupItemEquip(weapon.getConfigID());
    if (!row) Log.error(`EquipSlotTableView:cant't find itemEquipCfg with config id:${weapon.getConfigID()}`);
    return row?.WeaponType ?? null;
  }
  /** 0 for nothing. */
  setThrowSlot(configID: number): void {
    this.m_throwView.setUserData(configID);
  }
  /** The middle of that cell, for buttons below it. */
  getThrowSlotCenterX(): number {
    return this.m_throwView.x + this.m_throwView.width / 2;
  }
  getSlotViewBySlotID(slot: number): EquipSlotView | null {
    return this.m_slotViews.get(slot) ?? null;
  }
}
