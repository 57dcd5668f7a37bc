const SPECIAL_PROPERTY_NAMES: Record<number, string> = { 1: '额外情报点', 2: '精神稳定度扣除减少', 3: '商店价格折扣' };

/** Numbers of the runs through the mist. */
export class MistConst {
  static readonly MIST_PIXEL_PER_UNIT = 200;
  /** The map is at least twice as wide and high, in units. */
  static readonly MIST_LOGIC_MIN_X_RADIUS = 3;
  static readonly MIST_LOGIC_MIN_Y_RADIUS = 4;

  static readonly MIST_SP_EXTRA_EXPLORE_POINT = 1;
  static readonly MIST_SP_SAN_COST_REDUCTION = 2;
  /** Id of the buff property that lowers the merchant's prices, by ten-thousandths. */
  static readonly MIST_SP_SHOP_PRICE_REDUCTION = 3;

  static readonly MIST_NODE_ICON_TYPE_NONE = 0;
  static readonly MIST_NODE_ICON_TYPE_ROUND_LIMIT = 1;
  static readonly MIST_NODE_ICON_TYPE_REFRESHING = 2;

  static specialPropertyName(propertyID: number): string {
    return SPECIAL_PROPERTY_NAMES[propertyID] ?? `UNKNOWN(${propertyID})`;
  }
}
