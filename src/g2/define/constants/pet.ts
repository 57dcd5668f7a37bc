/** Also the places in a pet's list of growth values. */
export const PET_GROWTH_START = 0;
export const PET_GROWTH_LIFE = 0;
export const PET_GROWTH_DEF = 1;
export const PET_GROWTH_ATK = 2;
export const PET_GROWTH_END = 2;
export const PET_GROWTH_COUNT = 3;

/** B, A, S and SS. */
export const PET_QUALITY_1 = 1;
export const PET_QUALITY_2 = 2;
export const PET_QUALITY_3 = 3;
export const PET_QUALITY_4 = 4;

/** How a pet walks into battle: ahead (II), beside (TX) or behind (WS) its role. */
export const BATTLE_AI_STATUS_II = 1;
export const BATTLE_AI_STATUS_PET_TX = 2;
export const BATTLE_AI_STATUS_PET_WS = 3;

/** A talent adds its value; any other mode multiplies. */
export const VALUE_MODE_ADD = 1;
