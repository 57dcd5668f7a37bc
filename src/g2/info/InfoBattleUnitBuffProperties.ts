import { Dictionary } from 'engine';
import { Const } from 'g2/define/Const';

/** The sum of all changes that effects make to a unit's properties. */
export class InfoBattleUnitBuffProperties {
  /** Ten-thousandths. */
  private readonly m_propertyPTable = new Dictionary<number, number>();
  private readonly m_propertyVTable = new Dictionary<number, number>();

  updateProperty(propertyType: number, mode: number, value: number): void {
    const table = mode === Const.NUMBER_AS_PERCENT ? this.m_propertyPTable : this.m_propertyVTable;
    table.set(propertyType, (table.get(propertyType) ?? 0) + value);
  }
  getPropertyP(propertyType: number): number {
    return this.m_propertyPTable.get(propertyType) ?? 0;
  }
  getPropertyV(propertyType: number): number {
    return this.m_propertyVTable.get(propertyType) ?? 0;
  }
  /** The percentages of all effects add up before they count. */
  property(propertyType: number, value: number): number {
    return value * (1 + this.getPropertyP(propertyType) / 10000) + this.getPropertyV(propertyType);
  }
}
