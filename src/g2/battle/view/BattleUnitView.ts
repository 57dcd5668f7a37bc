/*
 * Draws one fighter of a battle and plays what happens to it: banners, rising numbers, flinches
 * and fades. Battle events arrive through hearBattle while the figure is on the stage and are
 * filtered by unit index; hits, heals and deaths are direct calls of the play methods. Damage and
 * healing pass through one queue that spaces the numbers out, while resist signs and banners go
 * straight to the screen. setUserData must come before the figure is displayed, because the event
 * handlers read m_unitInfo.
 */
import { Label, type Sprite, TimeLine, Tween, View } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { BattleEngine } from 'g2/battle/BattleEngine';
import type * as Events from 'g2/battle/battleEvents';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { BattleActionReq } from 'g2/info/BattleActionReq';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { BattleActionView, BattleSPWActionView } from './actionBanners';
import type { BattlePlayer } from './BattlePlayer';
import { hearBattle } from './hearBattle';
import { weaponParts } from './weaponParts';

/** A number that rises from a figure. */
interface HPEffect {
  /**
   * 1 for healing, -1 for damage and also for a miss, which flg tells apart.
   */
  hpSign: 1 | -1;
  hpAbs: number;
  flg: number;
  /** The row of Effect that plays with it; 0 for none. */
  effect: number;
}

const NUMBER_INTERVAL = 300;
/** Older numbers, which came while the app was away, are left out. */
const MOST_NUMBERS = 8;
const BANNER_Y = -250;
const RED = '#FF0000';
const GREEN = '#00FF00';

/** The figure of a fighter with all its effects. Its origin is the place where it stands. */
export class BattleUnitView extends View {
  private readonly m_outlookView = this.addChild(new OutlookView(OutlookView.USAGE_BATTLE));
  private readonly m_hpEffectQueue: HPEffect[] = [];
  private m_hpEffectPlayStatus = false;
  private m_actionView: BattleActionView | null = null;
  private m_unitInfo!: InfoBattleUnit;

  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    hearBattle(this, m_battlePlayer, {
      action_pending: event => this.onBattleEventActionPending(event),
      action_done: event => this.onBattleEventActionDone(event),
      unit_weapon_switch: event => this.onBattleEventUnitSwitchWeapon(event),
      special_weapon_use: event => this.onBattleEventSpecialWeaponUse(event),
    });
  }
  setUserData(unit: InfoBattleUnit): void {
    this.m_unitInfo = unit;
    this.refreshOutlook();
  }
  getUserData(): InfoBattleUnit {
    return this.m_unitInfo;
  }
  /** The direction out of the screen: -1 for figures on the left side. */
  private outwards(): 1 | -1 {
    // Used as a factor for x: a skill banner on the left side starts at 100 * -1 = -100 and ends
    // at -150 * -1 = 150.
    return this.m_battlePlayer.getGroupSide(this.m_unitInfo.getGroupID()) === 0 ? -1 : 1;
  }

  // Events of the unit

  private isMine(unitIdx: number): boolean {
    return unitIdx === this.m_unitInfo.getUnitIdx();
  }
  private onBattleEventActionPending({ unitIdx, action }: Events.BattleEventActionPending): void {
    if (this.isMine(unitIdx)) this.playActionPending(action);
  }
  private onBattleEventActionDone({ unitIdx, action }: Events.BattleEventActionDone): void {
    if (this.isMine(unitIdx) && action?.getType() === Const.BATTLE_ACTION_SKILL) this.playActionDone();
  }
  private onBattleEventUnitSwitchWeapon(event: Events.BattleEventUnitWeaponSwitch): void {
    // The weapon is read from m_unitInfo and not from the event, so the info must already hold the
    // new one.
    if (this.isMine(event.getUnitIdx())) this.refreshOutlook();
  }
  private onBattleEventSpecialWeaponUse({ unitIdx, specialWeaponCfgID }: Events.BattleEventSpecialWeaponUsed): void {
    if (this.isMine(unitIdx)) this.playSpwAction(specialWeaponCfgID);
  }

  /** Draws the doll with its weapon. Figures on the right side look left. */
  refreshOutlook(): void {
    const data = this.m_unitInfo.getStaticDataInfo();
    this.m_outlookView.setUserData(data.getOutlook(), weaponParts(data, this.m_unitInfo.getSelectWeaponCfgID()));
    if (this.outwards() > 0) this.m_outlookView.scaleX *= -1;
  }

  // Banners: they come in from the outside and leave for the middle

  playActionPending(action: BattleActionReq | null): void {
    if (!action) return Log.error('BattleUnitView.playActionPending():null _action');
    // This comes before the type check: a pending action of another type also takes the old skill
    // banner away.
    this.m_actionView?.removeSelf();
    this.m_actionView = null;
    if (action.getType() !== Const.BATTLE_ACTION_SKILL) return;
    const banner = Common.poolGetByCls(Const.POOL_SIGN_BATTLE_ACTION, BattleActionView);
    banner.setName(
      BattleEngine.getActionName(action, this.m_unitInfo.getUnitIdx(), this.m_battlePlayer.getBattleInfo()!),
    );
    // A banner from the pool may still have alpha 0 and scale 1.5 from its last exit, so whatever
    // the tweens change is reset.
    const start = { anchorX: 0.5, anchorY: 1, scaleX: 1, scaleY: 1, x: 100 * this.outwards(), y: BANNER_Y, alpha: 0 };
    Object.assign(banner, start);
    this.m_actionView = this.addChild(banner);
    Tween.to(banner, { x: 0, alpha: 1 }, 400);
  }
  playActionDone(): void {
    const banner = this.m_actionView;
    if (!banner) return;
    // Forgotten before it leaves, so that a new pending action doesn't pull it off the stage and a
    // second call does nothing.
    this.m_actionView = null;
    Tween.clear(banner);
    Object.assign(banner, { x: 0, alpha: 1 });
    const end = { x: -150 * this.outwards(), alpha: 0, scaleX: 1.5, scaleY: 1.5 };
    // It rests for 800 ms, leaves in 300 and goes to the pool only then, 1100 ms after the call.
    Tween.to(banner, end, 300, null, () => Common.poolRecover(Const.POOL_SIGN_BATTLE_ACTION, banner), 800);
  }
  playSpwAction(specialWeaponCfgID: number): void {
    const row = G2DataMgr.inst().lookupSpecialWeapon(specialWeaponCfgID);
    if (!row) return Log.error(`BattleUnitView.playSpwAction():can't find config with id:${specialWeaponCfgID}`);
    const banner = this.addChild(new BattleSPWActionView());
    banner.setIcon(row.Icon);
    banner.setName(TEXT(row.Name));
    banner.setDisplayDirection(this.outwards() < 0 ? 0 : 1);
    Object.assign(banner, { anchorX: 0.5, anchorY: 1, x: 300 * this.outwards(), y: BANNER_Y, alpha: 0 });
    const end = { x: -150 * this.outwards(), alpha: 0 };
    // Entry, rest and exit take 400 + 800 + 200 = 1400 ms. This banner is not pooled, so it is
    // destroyed at the end.
    const run = new TimeLine().add(banner, { x: 0, alpha: 1 }, 400).add(banner, null, 800).add(banner, end, 200);
    run.once('complete', this, () => banner.destroy());
    run.play();
  }

  // Numbers, one after the other

  hpEffectEnqueue(effect: HPEffect): void {
    this.m_hpEffectQueue.push(effect);
    // The oldest waiting number goes. With eleven hits at one moment the first plays at once, the
    // second and third are dropped, and the fourth to eleventh follow.
    if (this.m_hpEffectQueue.length > MOST_NUMBERS) this.m_hpEffectQueue.shift();
    if (this.m_hpEffectPlayStatus) return;
    this.m_hpEffectPlayStatus = true;
    this.playNextHpEffect();
  }
  /**
   * Takes one number and calls itself again after the interval. The call that finds the queue
   * empty clears the status, and the next hpEffectEnqueue starts the chain again.
   */
  playNextHpEffect(): void {
    const effect = this.m_hpEffectQueue.shift();
    this.m_hpEffectPlayStatus = !!effect;
    if (!effect) return;
    this.playHpEffect(effect);
    this.timer.once(NUMBER_INTERVAL, this, this.playNextHpEffect);
  }
  playHpEffect({ hpSign, hpAbs, flg, effect }: HPEffect): void {
    const isHit = Common.mask(flg, Const.BATTLE_ATTACK_MASK_HIT);
    const isCritical = isHit && Common.mask(flg, Const.BATTLE_ATTACK_MASK_CRIT);
    // Healing is tested first: it comes with flg 0, which would otherwise read as a miss.
    if (hpSign > 0) this.rise(`+${hpAbs}`, GREEN, 34);
    else if (!isHit) this.rise(TEXT('@C_MISS'), RED, 34);
    else this.rise(`-${hpAbs}`, isCritical ? '#e1a507' : RED, isCritical ? 36 : 34);
    if (effect) G2ViewMgr.inst().playEffect(effect, this, this.outwards() < 0);
  }
  private rise(text: string, color: string, fontSize: number, x = 0, y = -300, stroke = 4): void {
    const label = Common.poolGetByCls(Const.POOL_SIGN_BATTLE_LABEL, Label);
    Object.assign(label, { text, color, fontSize, stroke, strokeColor: '#000000', bold: true });
    Object.assign(label, { x, y: 0, alpha: 1, scaleX: 1, scaleY: 1, anchorX: 0.5, anchorY: 0.5, zOrder: 100 });
    this.addChild(label);
    Tween.to(label, { y, scaleX: 2, scaleY: 2 }, 400, 'elasticOut');
    // Fading starts 1400 ms in, long after the 400 ms rise, and the label goes back to the pool at
    // 1900.
    Tween.to(label, { alpha: 0 }, 500, null, () => this.deleteLabel(label), 1400);
  }
  deleteLabel(label: Label): void {
    Common.poolRecover(Const.POOL_SIGN_BATTLE_LABEL, label);
  }
  /** Numbers that are still flying go back to their pool: they must not end with this figure. */
  override destroy(): void {
    // A copy, because giving labels back may change the list during the loop.
    for (const child of [...this.children]) {
      if (!(child instanceof Label)) continue;
      // Otherwise the fade would end later and put the same label into the pool a second time.
      Tween.clear(child);
      this.deleteLabel(child);
    }
    super.destroy();
  }

  // Hits and their signs

  /** Players see numbers of foes, of themselves and of their pet. Players who watch see all. */
  private isNumberSeen(): boolean {
    const mine = this.m_battlePlayer.getBattleInfo()?.getRoleUnitInfo(G2RoleMgr.inst().getMyID() ?? '');
    if (!mine || mine.getGroupID() !== this.m_unitInfo.getGroupID()) return true;
    const roleOf = (unit: InfoBattleUnit) => unit.getStaticDataInfo().base.getRoleID();
    // Within the own group only the same role counts: a pet passes because it shares its owner's
    // role ID, and team mates do not.
    return roleOf(mine) === roleOf(this.m_unitInfo);
  }
  playDamage(_damage: number, realDamage: number, flg: number): void {
    if (this.isNumberSeen()) {
      this.hpEffectEnqueue({ hpSign: -1, hpAbs: Math.abs(realDamage), flg, effect: 1 });
      Common.playGlow(this.m_outlookView, RED, 10, 0.7);
    }
    this.playDefend();
  }
  playHeal(realHeal: number): void {
    this.hpEffectEnqueue({ hpSign: 1, hpAbs: realHeal, flg: 0, effect: 2 });
    Common.playGlow(this.m_outlookView, GREEN, 10, 1.5);
  }
  playResist(): void {
    // Not queued, so it can appear beside a number; it is smaller, starts 88 to the left and rises
    // only half as far.
    this.rise('免疫', '#FFFF00', 24, -88, -150, 2);
  }
  playDefend(): void {
    // Only the doll moves, so banners and numbers hold still. The way back waits 100 ms for the
    // way out to end.
    Tween.to(this.m_outlookView, { x: 10 * this.outwards() }, 100);
    Tween.to(this.m_outlookView, { x: 0 }, 100, null, null, 100);
  }
  playDead(): void {
    fade(this, 1, 0);
  }
  playRevive(): void {
    fade(this, 0, 1);
  }
}

function fade(view: Sprite, from: number, to: number): void {
  view.alpha = from;
  Tween.to(view, { alpha: to }, 1000);
}
