// Places, travel, what stands in them and what happens there.

/** Kinds of places where a role can be; none while it travels. */
export const POS_TYPE_NONE = 0;
export const POS_TYPE_NODE = 1;
export const POS_TYPE_CAMP = 2;
export const POS_TYPE_FURN = 3;

export const ROLE_NODE_STATUS_HIDE = 1;
export const ROLE_NODE_STATUS_LOCKED = 2;
export const ROLE_NODE_STATUS_UNLOCKED = 3;

/** Objects that stand in a node. */
export const ENTITY_TYPE_NPC = 1;
export const ENTITY_TYPE_RES = 2;
export const ENTITY_TYPE_MONSTER = 3;

export const MONSTER_TIDE_STATUS_WAITTING = 1;
export const MONSTER_TIDE_STATUS_RUNNING = 2;

export const AFFAIR_TYPE_NORMAL = 1;
export const AFFAIR_TYPE_TBATTLE_TEAM = 2;

/** In a rule of auto-play: the table decides whether it takes part in the affair. */
export const AFFAIR_DEFAULT = 'DEFAULT';

/** Steps of auto-play. HOME and BAKING_HOME are the way home and back. */
export const NEIGUA_STATUS_IDEL = 1;
export const NEIGUA_STATUS_EXPLORING = 2;
export const NEIGUA_STATUS_PROCESSING_AFFAIR = 3;
export const NEIGUA_STATUS_AFFAIR_INTERACT = 4;
export const NEIGUA_STATUS_FIGHTING = 5;
export const NEIGUA_STATUS_TEAM_ASS_OBSERVE = 6;
export const NEIGUA_STATUS_HOME = 7;
export const NEIGUA_STATUS_BAKING_HOME = 8;

export const NEIGUA_HOME_TASK_SORT_OUT_BAG = 1;
export const NEIGUA_HOME_TASK_DECOMPOSE = 2;
export const NEIGUA_HOME_TASK_TAKE_AMMO = 3;
export const NEIGUA_HOME_TASK_REPAIR_WEAPON = 4;

/** Seconds that auto-play waits at least in a battle lobby. */
export const NEIGUA_BATTLE_WAIT_TIME_MIN = 5;

/** The highest thresholds that a player can set for eating and healing. */
export const HUG_THRESHOLD_MAX = 200;
export const AUTO_HEAL_THRESHOLD_MAX = 1000;

/** Mist expeditions. */
export const MIST_STATUS_LOCK = 1;
export const MIST_STATUS_UNLOCK = 2;

export const MIST_NODE_TYPE_EMPTY = 1;
export const MIST_NODE_TYPE_UPDATE = 2;
export const MIST_NODE_TYPE_BATTLE = 3;
export const MIST_NODE_TYPE_SELECT_BUFF = 4;
export const MIST_NODE_TYPE_SHOP = 5;

export const MIST_BUFF_TYPE_SPECIAL_PROPERTY = 1;
export const MIST_BUFF_TYPE_EQUIP = 2;
export const MIST_BUFF_TYPE_PET = 3;
export const MIST_BUFF_TYPE_SKILL = 4;

/** Categories of buffs are also the tabs of their list, in this order. */
export const MIST_BUFF_CATEGORY_START = 0;
export const MIST_BUFF_CATEGORY_ALL = 0;
export const MIST_BUFF_CATEGORY_EQUIP = 1;
export const MIST_BUFF_CATEGORY_SKILL = 2;
export const MIST_BUFF_CATEGORY_PET = 3;
export const MIST_BUFF_CATEGORY_STATUS = 4;
export const MIST_BUFF_CATEGORY_END = 4;

export const MIST_END_REASON_PLAYER_EXIT = 1;
export const MIST_END_REASON_ROUND_OUT = 2;
export const MIST_END_REASON_SAN_OUT = 3;
export const MIST_END_REASON_SUCCEED = 4;
