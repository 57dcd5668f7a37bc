import type { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { TopProperty } from './TopProperty';

const LOOKS: Record<number, { icon: string; name: string; bar: string }> = {
  [Const.PROPERTY_HP]: { icon: 'ui/icon_101_hp.png', name: '@C_TOPPROPERTY_NAME1', bar: 'ui/progress_hp_bar2.png' },
  [Const.PROPERTY_HUG]: { icon: 'ui/icon_101_hug.png', name: '@C_TOPPROPERTY_NAME2', bar: 'ui/progress_hug_bar2.png' },
  [Const.PROPERTY_ENG]: { icon: 'ui/icon_101_eng.png', name: '@C_TOPPROPERTY_NAME3', bar: 'ui/progress_eng_bar2.png' },
};

/** One vital property of the player's own role, kept up to date. */
export class RoleTopProperty extends TopProperty {
  /** Null for an unknown property. */
  private readonly m_maxPropertyID: number | null;

  constructor(private readonly m_propertyID: number) {
    super();
    this.m_maxPropertyID = G2DataMgr.inst().lookupProperty(m_propertyID)?.MaxProperty ?? null;
    this.init(
      RoleTopProperty.ICON(m_propertyID),
      TEXT(RoleTopProperty.NAME(m_propertyID)),
      RoleTopProperty.BAR(m_propertyID),
    );
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this.onEventPropertyUpdate);
    this.on('display', this, this.refreshView);
  }

  static ICON(propertyID: number): string {
    return LOOKS[propertyID]?.icon ?? '';
  }
  static NAME(propertyID: number): string {
    return LOOKS[propertyID]?.name ?? '??';
  }
  static BAR(propertyID: number): string | null {
    return LOOKS[propertyID]?.bar ?? null;
  }

  private onEventPropertyUpdate(changes: Dictionary<number, unknown>): void {
    if (changes.keys.some(id => id === this.m_propertyID || id === this.m_maxPropertyID)) this.refreshView();
  }
  refreshView(): void {
    if (!this.m_propertyID) return Log.error('RoleTopProperty.refreshView():null propertyID');
    if (this.m_maxPropertyID === null) return Log.error('RoleTopProperty.refreshView():null maxPropertyID');
    const properties = G2PropertyMgr.inst();
    this.setValAndMax(properties.getProperty(this.m_propertyID), properties.getProperty(this.m_maxPropertyID));
  }
}
