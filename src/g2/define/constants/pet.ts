/** Growth values of pets, by their place in a pet's list. */
export const PET_GROWTH_START = 0;
export const PET_GROWTH_LIFE = 0;
export const PET_GROWTH_DEF = 1;
export const PET_GROWTH_ATK = 2;
export const PET_GROWTH_END = 2;
export const PET_GROWTH_COUNT = 3;

/** Grades of pets: B, A, S and SS. */
export const PET_QUALITY_1 = 1;
export const PET_QUALITY_2 = 2;
export const PET_QUALITY_3 = 3;
export const PET_QUALITY_4 = 4;

/** How a pet walks into battle: ahead (II), beside (TX) or behind (WS) its role. */
export const BATTLE_AI_STATUS_II = 1;
export const BATTLE_AI_STATUS_PET_TX = 2;
export const BATTLE_AI_STATUS_PET_WS = 3;

/** Modes of talents: this one adds its value, any other multiplies. */
export const VALUE_MODE_ADD = 1;
