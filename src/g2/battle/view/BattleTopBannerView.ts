import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import type * as Events from 'g2/battle/battleEvents';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { WorldBanner } from 'g2/view/WorldBanner';
import type { BattlePlayer } from './BattlePlayer';

/** The banner in a battle, with health and satiety of the player's fighter. Nothing on it can be tapped. */
export class BattleTopBannerView extends WorldBanner {
  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    this.touch = 'off';
  }

  init(): void {
    this.initPropertyIconViews();
    const dispatcher = this.m_battlePlayer.getEventDispatcher()!;
    dispatcher.on('attack', this, this.onBattleEventAttack);
    dispatcher.on('heal', this, this.onBattleEventHeal);
    dispatcher.on('hug_update', this, this.onBattleEventHugUpdate);
    // The bars redraw themselves with the role's values outside the battle, so this listener comes after theirs.
    G2EventMgr.inst().on(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this, this.initPropertyIconViews);
  }
  deinit(): void {
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this, this.initPropertyIconViews);
    const dispatcher = this.m_battlePlayer.getEventDispatcher();
    dispatcher?.off('attack', this, this.onBattleEventAttack);
    dispatcher?.off('heal', this, this.onBattleEventHeal);
    dispatcher?.off('hug_update', this, this.onBattleEventHugUpdate);
  }
  private me(): InfoBattleUnit | null {
    const me = G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(this.m_battlePlayer);
    if (!me) Log.error('BattleTopBannerView:null myUnitInfo');
    return me;
  }

  initPropertyIconViews(): void {
    for (const id of WorldBanner.PROPERTY_DISPLAY) this.refreshPropertyIconView(id);
  }
  property(propertyID: number): { val: number; max: number } | null {
    const ofRole = (id: number) => G2PropertyMgr.inst().getProperty(id);
    switch (propertyID) {
      case Const.PROPERTY_HP: {
        // Effects make fractions of health that nobody reads.
        const max = Math.round(this.me()?.battleProperty(Const.PROPERTY_MAX_HP) ?? 0);
        return { val: Math.round(this.me()?.getHP() ?? 0), max };
      }
      case Const.PROPERTY_HUG:
        return { val: this.me()?.getHug() ?? 0, max: ofRole(Const.PROPERTY_MAX_HUG) };
      case Const.PROPERTY_ENG:
        return { val: ofRole(Const.PROPERTY_ENG), max: ofRole(Const.PROPERTY_MAX_ENG) };
      default:
        return null;
    }
  }
  refreshPropertyIconView(propertyID: number): void {
    const property = this.property(propertyID);
    if (property) this.setPropertyIconView(propertyID, property.val, property.max);
    else Log.error(`BattleTopBannerView.refreshPropertyIconView():invalid propertyID:${propertyID}`);
  }
  setPropertyIconView(propertyID: number, val: number, max: number): void {
    this.m_propertyIcons.get(propertyID)?.setValAndMax(val, max);
  }

  private isMeInTargets(targets: readonly number[]): boolean {
    const me = this.me();
    return !!me && targets.includes(me.getUnitIdx());
  }
  private onBattleEventAttack({ targets }: Events.BattleEventAttack): void {
    if (this.isMeInTargets(targets)) this.refreshPropertyIconView(Const.PROPERTY_HP);
  }
  private onBattleEventHeal({ targets }: Events.BattleEventHeal): void {
    if (this.isMeInTargets(targets)) this.refreshPropertyIconView(Const.PROPERTY_HP);
  }
  private onBattleEventHugUpdate(event: Events.BattleEventHugUpdate): void {
    if (this.me()?.getUnitIdx() === event.getUnitIdx()) this.refreshPropertyIconView(Const.PROPERTY_HUG);
  }
}
