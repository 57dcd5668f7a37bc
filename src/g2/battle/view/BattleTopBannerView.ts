import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Const } from 'g2/define/Const';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { WorldBanner } from 'g2/view/WorldBanner';
import type { BattlePlayer } from './BattlePlayer';

/** The banner in a battle: health and satiety are those of the player's fighter. Nothing on it can be tapped. */
export class BattleTopBannerView extends WorldBanner {
  constructor(private readonly m_battlePlayer: BattlePlayer) {
    super();
    this.touch = 'off';
  }

  init(): void {
    this.initPropertyIconViews();
    const dispatcher = this.m_battlePlayer.getEventDispatcher()!;
    dispatcher.on('attack', this, this.onTargets);
    dispatcher.on('heal', this, this.onTargets);
    dispatcher.on('hug_update', this, this.onBattleEventHugUpdate);
  }
  deinit(): void {
    const dispatcher = this.m_battlePlayer.getEventDispatcher();
    dispatcher?.off('attack', this, this.onTargets);
    dispatcher?.off('heal', this, this.onTargets);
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

  private onTargets(event: { getTargetCount(): number; getTarget(i: number): number }): void {
    const idx = this.me()?.getUnitIdx();
    const isMeInTargets = Array.from({ length: event.getTargetCount() }, (_, i) => event.getTarget(i)).includes(
      idx ?? 0,
    );
    if (isMeInTargets) this.refreshPropertyIconView(Const.PROPERTY_HP);
  }
  private onBattleEventHugUpdate(event: { getUnitIdx(): number }): void {
    if (this.me()?.getUnitIdx() === event.getUnitIdx()) this.refreshPropertyIconView(Const.PROPERTY_HUG);
  }
}
