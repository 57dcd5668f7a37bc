import { Log } from 'g/common/Log';
import type * as Events from 'g2/battle/battleEvents';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { BattleActionSwitchWeaponReq } from 'g2/info/BattleActionReq';
import { WeaponSwitchUI } from 'ui/battle_v1/controls';
import type { BattlePlayer } from './BattlePlayer';
import { BattlePlayerController } from './BattlePlayerController';
import { hearBattle } from './hearBattle';

/** The weapon in hand, its state and its ammunition. A tap takes the other one. */
export class BattlePlayerControllerSwitchWeapon extends BattlePlayerController {
  private readonly m_actionReq = new BattleActionSwitchWeaponReq();

  constructor(
    battlePlayer: BattlePlayer,
    private readonly m_ui = new WeaponSwitchUI(),
  ) {
    super(battlePlayer, m_ui);
    hearBattle(this, battlePlayer, {
      unit_weapon_switch: event => this.onBattleEventUnitSwitchWeapon(event),
      unit_item_consume: event => this.onBattleEventUnitItemConsume(event),
    });
  }
  getActionReq(): BattleActionSwitchWeaponReq {
    return this.m_actionReq;
  }
  override init(): void {
    super.init();
    this.refresh();
  }
  private refresh(): void {
    this.refreshWeaponView();
    this.refreshAmmoView();
  }
  onBattleEventUnitSwitchWeapon(event: Events.BattleEventUnitWeaponSwitch): void {
    if (this.isMine(event.getUnitIdx())) this.refresh();
  }
  onBattleEventUnitItemConsume(event: Events.BattleEventUnitItemConsume): void {
    if (this.isMine(event.getUnitIdx())) this.refreshAmmoView();
  }
  override onEnable(): void {
    this.m_ui.m_icon.gray = false;
  }
  override onDisable(): void {
    this.m_ui.m_icon.gray = true;
  }

  refreshWeaponView(): void {
    const mine = this.myUnit();
    if (!mine) return;
    const weapon = mine.getSelectWeaponCfgID();
    const item = weapon ? G2DataMgr.inst().lookupItem(weapon) : null;
    this.m_ui.m_icon.skin = item ? Common.itemIconPath(item.Icon) : 'ui/battle_bh.png';
    const row = weapon ? G2DataMgr.inst().lookupItemEquip(weapon) : null;
    if (weapon && !row) Log.error(`BattlePlayerControllerSwitchWeapon:can't find item equip config with id:${weapon}`);
    const durability = mine.getSelectedWeaponDurability();
    const max = row?.MaxDurability ?? 0;
    this.m_ui.ui_durability.visible = durability > 0 && max > 0;
    if (max > 0) this.m_ui.ui_durability.text = `${Math.floor((durability / max) * 100)}%`;
  }
  refreshAmmoView(): void {
    const count = this.myUnit()?.getAmmoCount();
    if (count !== undefined) this.m_ui.m_ammoLabel.text = count >= 0 ? count : '∞';
  }
}
