// Constants of the role and its changes. Its properties have their own file.

/** Consecutive, male first: the face editor counts from one to the other. */
export const GENDER_UNKNOWN = 0;
export const GENDER_MALE = 1;
export const GENDER_FEMAIL = 2;

export const BACKGROUND_ID_UNKNOWN = 0;
export const BACKGROUND_STATUS_NORMAL = 1;
export const BACKGROUND_STATUS_INVISIBLE = 2;

export const ROLE_BUFF_INC = 1;
export const ROLE_BUFF_DEC = 2;

export const ROLE_PK_STATUS_WHITE = 1;
export const ROLE_PK_STATUS_YELLOW = 2;
export const ROLE_PK_STATUS_RED = 3;

export const ROLE_BATTLE_STATUS_IDEL = 1;
export const ROLE_BATTLE_STATUS_OBSERVER = 2;
export const ROLE_BATTLE_STATUS_PREPARE = 3;
export const ROLE_BATTLE_STATUS_FIGHTING = 4;

export const AUTO_RECOVER_OK = 1;
export const AUTO_RECOVER_NO_NEED = 2;
export const AUTO_RECOVER_NO_ITEM = 3;

/** Words of role programs, and the types of the changes that they show. */
export const ROLE_CMD_PROPERTY_UPDATE = 'PROPERTY_UPDATE';
export const ROLE_CMD_PROPERTY_GET_CHK = 'PROPERTY_GET_CHK';
export const ROLE_CMD_BAG_UPDATE = 'BAG_UPDATE';
export const ROLE_CMD_BAG_ADD_EX = 'BAG_ADD_EX';
export const ROLE_CMD_BAG_ADD_EX_1 = 'BAG_ADD_EX_1';
export const ROLE_CMD_CHK_BAG_EQUIP = 'CHK_BAG_EQUIP';
export const ROLE_CMD_KNOWLEDGE_INC_EXP = 'KNOWLEDGE_INC_EXP';
export const ROLE_CMD_KNOWLEDGE_CHK_LV = 'KNOWLEDGE_CHK_LV';
export const ROLE_CMD_UPDATE_NPC_RS = 'UPDATE_NPC_RS';
export const ROLE_CMD_UPDATE_WALLET = 'UPDATE_WALLET';
export const ROLE_CMD_RECHARGE_FF = 'RECHARGE_FF';
export const ROLE_CMD_DRESS_UNLOCK = 'DRESS_UNLOCK';
export const ROLE_CMD_ZAIJU_UNLOCK = 'ZAIJU_UNLOCK';
export const ROLE_CMD_CREATE_PET = 'CREATE_PET';
export const ROLE_CMD_PET_INC_EXP = 'PET_INC_EXP';
/** These words only come from the server, in its texts and changes. */
export const ROLE_CMD_KNOWLEDGE_UNLOCK = 'KNOWLEDGE_UNLOCK';
export const ROLE_CMD_SKILL_INC_EXP = 'SKILL_INC_EXP';
export const ROLE_CMD_NODESTATUS_SET = 'NODESTATUS_SET';
export const ROLE_CMD_EXPLORESTATUS_SET = 'EXPLORESTATUS_SET';
export const ROLE_CMD_AFFAIR_RAISE = 'AFFAIR_RAISE';
export const ROLE_CMD_BATTLE_FIGHT_MONSTER = 'BATTLE_FIGHT_MONSTER';

/** Ways to show a program: as cost and condition, as reward, or as changes that have just happened. */
export const ROLE_CHANGES_DISPLAY_MODE_REQUIRE = 1;
export const ROLE_CHANGES_DISPLAY_MODE_REWARD = 2;
export const ROLE_CHANGES_DISPLAY_MODE_UPDATE = 3;

/** Reasons for the server's changes. Never 0: an absent number reads as 0. */
export const REASON_ITEM_USE = 1;
export const REASON_RES_COLLECT = 2;
export const REASON_FURN_ENTER = 3;
export const REASON_MONSTER_TIDE_COMPLETE = 4;
export const REASON_MONSTER_TIDE_TIMEUP = 5;
export const REASON_QIFU = 6;
export const REASON_QIFU_FETCH_REWARD = 7;
export const REASON_MIST_NEXT_ROUND = 8;

/** Ways to show a successful reply. */
export const RESPONSE_TYPE_NONE = 0;
export const RESPONSE_TYPE_TIP = 1;
export const RESPONSE_TYPE_MAX = 1;

/** Changes with an icon in floating notices, by their kind. */
export const UPDATE_TYPE_ITEM = 1;

export const SKILL_TYPE_UNKNOWN = 0;
export const SKILL_TYPE_ROLE = 1;
export const SKILL_TYPE_PET = 2;
export const SKILL_TYPE_ZJ = 3;

export const SKILL_SLOT_START = 1;
export const SKILL_SLOT_MAX = 6;

/** A gene's value in points, or in hundredths of a percent. */
export const GENE_PROPERTY_MODE_VALUE = 1;
export const GENE_PROPERTY_MODE_RATIO = 2;
