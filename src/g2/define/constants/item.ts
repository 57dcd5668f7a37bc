// Items, gear, looks and wallets.

/** Item types are also the tabs of bag and market, in this order. */
export const ITEM_TYPE_UNKNOWN = 0;
export const ITEM_TYPE_EQUIP = 1;
export const ITEM_TYPE_BOOK = 2;
export const ITEM_TYPE_FOOD = 3;
export const ITEM_TYPE_MATERIAL = 4;
export const ITEM_TYPE_AMMO = 5;
export const ITEM_TYPE_OTHER = 6;
export const ITEM_TYPE_EMBEDPART = 7;
export const ITEM_TYPE_THROW = 8;
export const ITEM_TYPE_MAX = 8;

/** The three forms of an item's config id. */
export const ITEM_CFG_ID_TYPE_BASE = 1;
export const ITEM_CFG_ID_TYPE_BINDING = 2;
export const ITEM_CFG_ID_TYPE_UNBINGDING = 3;

export const ITEM_USE_MODE_UPDATE_DROP = 1;
export const ITEM_USE_MODE_CHANGE_ROLE_NAME = 2;
export const ITEM_USE_MODE_CHANGE_LEAGUE_NAME = 3;
export const ITEM_USE_MODE_CHANGE_ROLE_FACE = 4;

/** Qualities: white, green, blue, purple, gold. */
export const QUALITY_1 = 1;
export const QUALITY_2 = 2;
export const QUALITY_3 = 3;
export const QUALITY_4 = 4;
export const QUALITY_5 = 5;

/** Gear slots. The first nine show on the figure. */
export const EQUIP_SLOT_UNKNOWN = 0;
export const EQUIP_SLOT_HELMET = 1;
export const EQUIP_SLOT_GLASS = 2;
export const EQUIP_SLOT_CLOTH = 3;
export const EQUIP_SLOT_MASK = 4;
export const EQUIP_SLOT_COAT = 5;
export const EQUIP_SLOT_ARMO = 6;
export const EQUIP_SLOT_PANTS = 7;
export const EQUIP_SLOT_BAG = 8;
export const EQUIP_SLOT_SHOE = 9;
export const EQUIP_SLOT_MAIN_WEAPON = 10;
export const EQUIP_SLOT_SUB_WEAPON = 11;
export const EQUIP_SLOT_THR_WEAPON = 12;

export const EQUIP_RANK_NORMAL = 1;
export const EQUIP_RANK_GOOD = 2;
export const EQUIP_RANK_PERFECT = 3;

/** Raw units of durability for each point that a player sees. */
export const DURABILITY_BASE = 100;

/** Dress ids with a meaning of their own: draw nothing, draw what is equipped. */
export const SLOT_DISPLAY_HIDE = -2;
export const SLOT_DISPLAY_EQUIP = -1;

export const DRESS_LOCKED = 1;
export const DRESS_UNLOCKED = 2;

/** Ways to unlock a dress, a vehicle, the skin of a room or of a piece of furniture: one scale for all four. */
export const DRESS_UNLOCK_TYPE_CAP = 1;
export const DRESS_UNLOCK_TYPE_COST = 2;
export const DRESS_UNLOCK_TYPE_TOTAL_RECHARGE = 3;
export const DRESS_UNLOCK_TYPE_CUSTOM = 4;
export const ZAIJU_UNLOCK_BY_CAP = 1;
export const ZAIJU_UNLOCK_BY_COST = 2;
export const ZAIJU_UNLOCK_BY_TOTALRECHARGE = 3;
export const CAMP_NODE_SKIN_UNLOCK_TYPE_CAP = 1;
export const CAMP_NODE_SKIN_UNLOCK_TYPE_COST = 2;
export const CAMP_NODE_SKIN_UNLOCK_TYPE_TOTAL_RECHARGE = 3;
export const CAMP_NODE_SKIN_UNLOCK_TYPE_CUSTOM = 4;
export const FURN_SKIN_UNLOCK_TYPE_CAP = 1;
export const FURN_SKIN_SKIN_UNLOCK_TYPE_COST = 2;
export const FURN_SKIN_SKIN_UNLOCK_TYPE_TOTAL_RECHARGE = 3;
export const FURN_SKIN_SKIN_UNLOCK_TYPE_CUSTOM = 4;

export const OUTLOOK_TYPE_UNKNOWN = 0;
export const OUTLOOK_TYPE_CONFIG = 1;
export const OUTLOOK_TYPE_PIC = 2;
export const OUTLOOK_TYPE_AVATAR = 3;

/** Wallets: bottle caps and league contribution. */
export const WALLET_ID_UNKNOWN = 0;
export const WALLET_ID_CAP = 1;
export const WALLET_ID_LC = 2;
export const WALLET_ID_MAX = 2;
