// One number space for the properties of role, pet, item and battle unit. 1 to 6 have no rows of their own: in battle
// they stand for the property of the weapon at hand.

export const BATTLE_PROPERTY_UNKNOWN = 0;
/**
 * For a weapon's own property, add this number to the tens of its kind: crit is 3, so a bow's is
 * 110 + 3 = 113.
 */
export const BATTLE_PROPERTY_ATK = 1;
export const BATTLE_PROPERTY_ATK_SPD = 2;
export const BATTLE_PROPERTY_CRIT = 3;
export const BATTLE_PROPERTY_HIT = 4;
export const BATTLE_PROPERTY_ATK_RAG = 5;
export const BATTLE_PROPERTY_ATK_TAR = 6;
/**
 * The first battle property that does not depend on the weapon. The rule of the last digit ends
 * before it: 107 is not a melee form of 7.
 */
export const BATTLE_PROPERTY_MAX_HP = 7;
/**
 * Equals the highest battle property. The range cannot simply grow, as 8 is already PROPERTY_HP.
 */
export const BATTLE_PROPERTY_MAX = 7;

export const PROPERTY_MAX_HP = BATTLE_PROPERTY_MAX_HP;
/**
 * Here the maximum comes before the value, 7 and then 8. Hug, eng and cle have it the other way
 * round, value and then maximum, as in 9 and 10. Adding 1 to a value to find its maximum thus
 * works for those three, but for HP it gives 9, which is PROPERTY_HUG.
 */
export const PROPERTY_HP = 8;
export const PROPERTY_HUG = 9;
export const PROPERTY_MAX_HUG = 10;
export const PROPERTY_ENG = 11;
export const PROPERTY_MAX_ENG = 12;
export const PROPERTY_CLE = 13;
export const PROPERTY_MAX_CLE = 14;
export const PROPERTY_PK = 15;

export const PROPERTY_BAG_CAP = 21;
export const PROPERTY_PET_CAP = 22;
export const PROPERTY_SKILL_UNLOCK = 23;
export const PROPERTY_PET_HP_RATIO = 24;
export const PROPERTY_PET_ATK_RATIO = 25;
export const PROPERTY_MOV_ENG_DE = 26;
export const PROPERTY_HLYZ_R = 27;

export const PROPERTY_DEF = 31;
export const PROPERTY_MIS = 32;
export const PROPERTY_CRIT_RES = 33;
export const PROPERTY_MOV_SPD = 34;
export const PROPERTY_RAD_RES = 35;

/** Each kind of weapon has ten properties: the last digit is the number of the battle property, 8 the bonus attack. */
export const PROPERTY_MEL_ATK = 101;
export const PROPERTY_MEL_ATK_SPD = 102;
export const PROPERTY_MEL_CRIT = 103;
export const PROPERTY_MEL_HIT = 104;
export const PROPERTY_MEL_ATK_RAG = 105;
export const PROPERTY_MEL_ATK_TAR = 106;
export const PROPERTY_MELEE_ADD_ATK = 108;

/**
 * The tens follow the WEAPON_TYPE numbers: 100 + 10 * (type - 1) + property. A bow is type 2, so
 * its attack is 100 + 10 + 1 = 111; a pistol is type 3, so its crit is 100 + 20 + 3 = 123.
 */
export const PROPERTY_BOW_ATK = 111;
export const PROPERTY_BOW_ATK_SPD = 112;
export const PROPERTY_BOW_CRIT = 113;
export const PROPERTY_BOW_HIT = 114;
export const PROPERTY_BOW_ATK_RAG = 115;
export const PROPERTY_BOW_ATK_TAR = 116;
export const PROPERTY_BOW_ADD_ATK = 118;

export const PROPERTY_PST_ATK = 121;
export const PROPERTY_PST_ATK_SPD = 122;
export const PROPERTY_PST_CRIT = 123;
export const PROPERTY_PST_HIT = 124;
export const PROPERTY_PST_ATK_RAG = 125;
export const PROPERTY_PST_ATK_TAR = 126;
export const PROPERTY_PISTOL_ADD_ATK = 128;

export const PROPERTY_RIF_ATK = 131;
export const PROPERTY_RIF_ATK_SPD = 132;
export const PROPERTY_RIF_CRIT = 133;
export const PROPERTY_RIF_HIT = 134;
export const PROPERTY_RIF_ATK_RAG = 135;
export const PROPERTY_RIF_ATK_TAR = 136;
export const PROPERTY_RIFLE_ADD_ATK = 138;

export const PROPERTY_HEV_ATK = 141;
export const PROPERTY_HEV_ATK_SPD = 142;
export const PROPERTY_HEV_CRIT = 143;
export const PROPERTY_HEV_HIT = 144;
export const PROPERTY_HEV_ATK_RAG = 145;
export const PROPERTY_HEV_ATK_TAR = 146;

export const PROPERTY_BH_ATK = 151;
export const PROPERTY_BH_ATK_SPD = 152;
export const PROPERTY_BH_CRIT = 153;
export const PROPERTY_BH_HIT = 154;
export const PROPERTY_BH_ATK_RAG = 155;
export const PROPERTY_BH_ATK_TAR = 156;
export const PROPERTY_BH_ADD_ATK = 158;

/**
 * The same sum for type 7: 100 + 60 + 8. It is the only number of this decade with a constant.
 */
export const PROPERTY_SHIELD_ADD_ATK = 168;

// Entries of property panels. Where an entry shows one property, it has that property's number.

export const PROPERTY_DISPLAY_UNKNOWN = 0;
/**
 * Defined through the property rather than by a number, so that the two cannot drift apart.
 */
export const PROPERTY_DISPLAY_MAX_HP = PROPERTY_MAX_HP;
export const PROPERTY_DISPLAY_PK = PROPERTY_PK;
export const PROPERTY_DISPLAY_DEF = PROPERTY_DEF;
export const PROPERTY_DISPLAY_MIS = PROPERTY_MIS;
export const PROPERTY_DISPLAY_CRIT_RES = PROPERTY_CRIT_RES;
export const PROPERTY_DISPLAY_MOV_SPD = PROPERTY_MOV_SPD;
export const PROPERTY_DISPLAY_RAD_RES = PROPERTY_RAD_RES;
export const PROPERTY_DISPLAY_MEL_ATK = PROPERTY_MEL_ATK;
export const PROPERTY_DISPLAY_MEL_ATK_SPD = PROPERTY_MEL_ATK_SPD;
export const PROPERTY_DISPLAY_MEL_CRIT = PROPERTY_MEL_CRIT;
export const PROPERTY_DISPLAY_MEL_HIT = PROPERTY_MEL_HIT;
export const PROPERTY_DISPLAY_BOW_CRIT = PROPERTY_BOW_CRIT;
export const PROPERTY_DISPLAY_BOW_HIT = PROPERTY_BOW_HIT;
export const PROPERTY_DISPLAY_PST_CRIT = PROPERTY_PST_CRIT;
export const PROPERTY_DISPLAY_PST_HIT = PROPERTY_PST_HIT;
export const PROPERTY_DISPLAY_RIF_CRIT = PROPERTY_RIF_CRIT;
export const PROPERTY_DISPLAY_RIF_HIT = PROPERTY_RIF_HIT;
export const PROPERTY_DISPLAY_HEV_CRIT = PROPERTY_HEV_CRIT;
export const PROPERTY_DISPLAY_HEV_HIT = PROPERTY_HEV_HIT;

/** Properties that no rule of the client reads. */
export const PROPERTY_DISPLAY_CON = 41;
export const PROPERTY_DISPLAY_STR = 42;
export const PROPERTY_DISPLAY_AGI = 43;
export const PROPERTY_DISPLAY_MEL_RES = 51;
export const PROPERTY_DISPLAY_RAG_RES = 52;
export const PROPERTY_DISPLAY_HT_RES = 53;
export const PROPERTY_DISPLAY_LT_RES = 54;
export const PROPERTY_DISPLAY_POI_RES = 55;
export const PROPERTY_DISPLAY_SIGHT = 61;
export const PROPERTY_DISPLAY_HER = 62;
export const PROPERTY_DISPLAY_SME = 63;
export const PROPERTY_DISPLAY_HID = 64;
export const PROPERTY_DISPLAY_MEL_EN = 71;
export const PROPERTY_DISPLAY_RAG_EN = 72;
export const PROPERTY_DISPLAY_ADD_ATK = 73;
export const PROPERTY_DISPLAY_RAG_ATK = 74;
export const PROPERTY_DISPLAY_RAG_ATK_SPD = 75;
/**
 * The entries ending in 7 fit between the weapon properties, which use 1 to 6 and 8, so they share
 * a decade without a clash.
 */
export const PROPERTY_DISPLAY_MEL_PRO = 107;
export const PROPERTY_DISPLAY_BOW_PRO = 117;
export const PROPERTY_DISPLAY_PST_PRO = 127;
export const PROPERTY_DISPLAY_RIF_PRO = 137;
export const PROPERTY_DISPLAY_HEV_PRO = 147;
/**
 * Crit and hit keep their digits 3 and 4 here, but no weapon type leads to this decade: the
 * formula would need type 8, and WEAPON_TYPE_MAX is 7.
 */
export const PROPERTY_DISPLAY_THR_CRIT = 173;
export const PROPERTY_DISPLAY_THR_HIT = 174;
export const PROPERTY_DISPLAY_THR_PRO = 177;

/** A value and its maximum in one cell. */
export const PROPERTY_DISPLAY_HP_MAX_HP = 9001;
export const PROPERTY_DISPLAY_HUG_MAX_HUG = 9002;
/**
 * These four do not follow the order of the properties: cle comes before eng here, while
 * PROPERTY_ENG is 11 and PROPERTY_CLE is 13. Match them by name, not by an offset.
 */
export const PROPERTY_DISPLAY_CLE_MAX_CLE = 9003;
export const PROPERTY_DISPLAY_ENG_MAX_ENG = 9004;

/** Properties of the weapon at hand. */
export const PROPERTY_DISPLAY_EXT_ATK = 9011;
/**
 * Hit and attack speed have changed places against the battle properties. 9010 + 3 is crit in
 * both, but 9010 + 4 gives attack speed and 9010 + 2 gives hit, so these need a mapping of their
 * own.
 */
export const PROPERTY_DISPLAY_EXT_HIT = 9012;
export const PROPERTY_DISPLAY_EXT_CRIT = 9013;
export const PROPERTY_DISPLAY_EXT_ATK_SPD = 9014;
export const PROPERTY_DISPLAY_EXT_ATK_RAG = 9015;
