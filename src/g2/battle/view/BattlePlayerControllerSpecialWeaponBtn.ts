import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { BattleActionSpecialWeaponReq } from 'g2/info/BattleActionReq';
import { SpecialWeaponBtnUI } from 'ui/battle_v1/controls';
import { autoMark } from './autoMark';
import type { BattlePlayer } from './BattlePlayer';
import { BattlePlayerController } from './BattlePlayerController';
import { hearBattle } from './hearBattle';

/** The special weapon: ready once in a battle, after its time to prepare. */
export class BattlePlayerControllerSpecialWeaponBtn extends BattlePlayerController {
  private readonly m_actionReq = new BattleActionSpecialWeaponReq();

  constructor(
    battlePlayer: BattlePlayer,
    private readonly m_ui = new SpecialWeaponBtnUI(),
  ) {
    super(battlePlayer, m_ui);
    this.m_signs.off = m_ui.ui_darker;
    this.m_autoImg = autoMark(this);
    hearBattle(this, battlePlayer, { my_special_weapon_used: () => this.onBattleEventMySpecialWeaponUsed() });
    this.on('display', this, () => this.timer.loop(1000, this, this.prepareTimeTick));
    this.on('undisplay', this, () => this.timer.clear(this, this.prepareTimeTick));
  }
  getActionReq(): BattleActionSpecialWeaponReq {
    return this.m_actionReq;
  }
  override init(): void {
    super.init();
    this.refreshVisible();
    this.refreshIconView();
    this.refreshPrepareTimeView();
  }

  /** Once used, the weapon is gone, and needs no sign. */
  override isEnable(): boolean {
    if (!this.visible || !super.isEnable()) return false;
    return !G2BattleMgr_V1.getMySpecialWeaponRemainPrepareTime(this.m_battlePlayer);
  }
  override onGlobalCDStart(): void {}
  override onGlobalCDStop(): void {}

  getVisible(): boolean {
    const mine = this.myUnit();
    if (mine && !mine.getStaticDataInfo().selectSpecialWeapon) return false;
    if (mine?.myData) return !mine.myData.specialWeaponUsed;
    Log.error(`BattlePlayerControllerSpecialWeaponBtn.getVisible():null ${mine ? 'myData' : 'unit'}`);
    return false;
  }
  onBattleEventMySpecialWeaponUsed(): void {
    this.refreshVisible();
  }
  refreshVisible(): void {
    this.visible = this.getVisible();
  }
  refreshIconView(): void {
    const mine = this.myUnit();
    if (!mine) return Log.error('BattlePlayerControllerSpecialWeaponBtn.refreshIconView():null unit');
    const weapon = mine.getStaticDataInfo().selectSpecialWeapon;
    if (!weapon) return;
    const row = G2DataMgr.inst().lookupSpecialWeapon(weapon);
    if (row) this.m_ui.ui_icon.skin = Common.getSpecialWeaponIconPath(row.Icon);
    else Log.error(`BattlePlayerControllerSpecialWeaponBtn:can't find special weapon config with id:${weapon}`);
  }

  /** True while there is time left. */
  refreshPrepareTimeView(): boolean {
    const left = G2BattleMgr_V1.getMySpecialWeaponRemainPrepareTime(this.m_battlePlayer);
    this.m_ui.ui_remainPrepareTime.visible = left > 0;
    this.m_ui.ui_remainPrepareTime.text = Math.floor(left);
    return left > 0;
  }
  prepareTimeTick(): void {
    if (!this.m_battlePlayer.getBattleInfo() || this.refreshPrepareTimeView()) return;
    this.updateEnable();
    this.timer.clear(this, this.prepareTimeTick);
  }
}
