/** Sides of a battle. They are places in lists, so they start at 0; neither side is -1. */
export const BATTLE_GROUP_NONE = -1;
export const BATTLE_GROUP_1 = 0;
export const BATTLE_GROUP_2 = 1;
export const BATTLE_GROUP_1_COLOR = '#4aa8c4';
export const BATTLE_GROUP_2_COLOR = '#d8482e';

export const BATTLE_TYPE_PVP = 1;
export const BATTLE_TYPE_QC = 2;
export const BATTLE_TYPE_TB_STRONGHOLD = 3;
export const BATTLE_TYPE_TB_WILD_TEAM = 4;
export const BATTLE_TYPE_LEAGUE_S = 5;

/** Any other result is a draw. */
export const BATTLE_RESULT_WIN = 1;
export const BATTLE_RESULT_LOSE = 2;

export const BATTLE_UNIT_TYPE_UNKNOWN = 0;
export const BATTLE_UNIT_TYPE_ROLE = 1;
export const BATTLE_UNIT_TYPE_MONSTER = 2;
export const BATTLE_UNIT_TYPE_PET = 3;

export const BATTLE_ACTION_MOVE = 1;
export const BATTLE_ACTION_ATTACK = 2;
export const BATTLE_ACTION_SKILL = 3;
export const BATTLE_ACTION_THROW = 4;
export const BATTLE_ACTION_SPECIAL_WEAPON = 5;
export const BATTLE_ACTION_SWITCH_WEAPON = 6;
export const BATTLE_ACTION_SET_AUTO = 7;

/** Idle is 0: a unit's record leaves out what is not under way. */
export const BATTLE_ACTION_STATUS_IDEL = 0;
export const BATTLE_ACTION_STATUS_PENDING = 1;

export const BATTLE_DIRECTION_FORWARD = 1;
export const BATTLE_DIRECTION_BACKWARD = 2;

export const BATTLE_PLAYER_SHOW_DIRECTION_LEFT_RIGHT = 1;
export const BATTLE_PLAYER_SHOW_DIRECTION_RIGHT_LEFT = 2;

/** Bits of an attack's flag word. */
export const BATTLE_ATTACK_MASK_HIT = 1;
export const BATTLE_ATTACK_MASK_CRIT = 2;
export const BATTLE_ATTACK_MASK_BUFF = 4;

export const BATTLE_BUFF_COND_CANT_MOVE = 1;
export const BATTLE_BUFF_COND_CANT_ATTACK = 2;
export const BATTLE_BUFF_COND_CANT_SKILL = 3;

/** The mode of a buff's value: a percentage in ten-thousandths. Any other is a plain number. */
export const NUMBER_AS_PERCENT = 2;

/** The words in which skills say what they require. */
export const BATTLE_COMMAND_CHK_WEAPON_TYPE = 'CHK_WEAPON_TYPE';
export const BATTLE_COMMAND_CHK_ENEMY = 'CHK_ENEMY';
export const BATTLE_COMMAND_CHK_ALLIANCE = 'CHK_ALLIANCE';
export const BATTLE_COMMAND_CHK_AMMO = 'CHK_AMMO';
export const BATTLE_COMMAND_CHK_SELF_HP_NOT_FULL = 'CHK_SELF_HP_NOT_FULL';
export const BATTLE_COMMAND_CHK_ITEM = 'CHK_ITEM';
export const BATTLE_COMMAND_CHK_HUG = 'CHK_HUG';
export const BATTLE_COMMAND_CHK_ALLIANCE_HP_NOT_FULL = 'CHK_ALLIANCE_HP_NOT_FULL';
export const BATTLE_COMMAND_CHK_PET_CAPTURE = 'CHK_PET_CAPTURE';
export const BATTLE_COMMAND_CHK_HAS_PARTNER = 'CHK_HAS_PARTNER';
export const BATTLE_COMMAND_CHK_PARTNER_DEAD = 'CHK_PARTNER_DEAD';
export const BATTLE_COMMAND_CHK_PARTNER_ALIVE = 'CHK_PARTNER_ALIVE';

export const WEAPON_TYPE_UNKNOWN = 0;
export const WEAPON_TYPE_MELEE = 1;
export const WEAPON_TYPE_BOW = 2;
export const WEAPON_TYPE_PISTOL = 3;
export const WEAPON_TYPE_RIFLE = 4;
export const WEAPON_TYPE_HEAVY = 5;
export const WEAPON_TYPE_BH = 6;
export const WEAPON_TYPE_SHIELD = 7;
export const WEAPON_TYPE_MAX = 7;

/** Effects of pressing and of holding the throw button. */
export const THROW_TOUCH_MODE_CLICK_ONLY = 1;
export const THROW_TOUCH_MODE_LONG_SCAN_ONLY = 2;
export const THROW_TOUCH_MODE_CLICK_LONG_SCAN = 3;
export const THROW_TOUCH_MODE_CLICK_LONG_AUTO = 4;

/** Ways to name the positions that a throw covers: each one, or the two ends. */
export const POS_MODE_SET = 1;
export const POS_MODE_START_END = 2;

export const POS_SPAN_MODE_TO_LEFT = 1;
export const POS_SPAN_MODE_TO_RIGHT = 2;
export const POS_SPAN_MODE_TO_BOTH = 3;

/** Confirmation dialogs that auto-play answers by itself. */
export const CONFIRM_ID_BATTLE_WITH_CRITICAL_BUF = 1;
export const CONFIRM_ID_BATTLE_PREPARE_JOIN_GROUP = 2;
