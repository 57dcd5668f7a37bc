// Chat, friends, duels, leagues and territory battles.

/** Categories of chat lines. The lists of their colours have this order. */
export const MSG_CATEGORY_UNKNOWN = 0;
export const MSG_CATEGORY_SYSTEM = 1;
export const MSG_CATEGORY_WISPER = 2;
export const MSG_CATEGORY_RADIO = 3;
export const MSG_CATEGORY_SPEAK = 4;
export const MSG_CATEGORY_TEAM = 5;
export const MSG_CATEGORY_LEAGUE = 6;

export const MSG_PEER_TYPE_SYSTEM = 1;
export const MSG_PEER_TYPE_ROLE = 2;
export const MSG_PEER_TYPE_CHANNEL = 3;

/** The channel that everybody hears; others begin with "node.", "team." or "league.". */
export const MSG_GLOBAL_CHANNEL_ID = 'global';

export const ROLE_RELATION_FRIEND = 1;
export const ROLE_RELATION_BLACK = 2;

export const QC_STATUS_NONE = 0;
export const QC_STATUS_REQUESTING = 1;
export const QC_STATUS_RESPONDING = 2;

export const RANKING_LIST_TYPE_FBJS = 1;
export const RANKING_LIST_TYPE_PATA = 2;

export const LEAGUE_ROLE_UNKNOWN = 0;
export const LEAGUE_ROLE_NORMAL = 1;
export const LEAGUE_ROLE_VICE_CHAIRMAN = 2;
export const LEAGUE_ROLE_CHAIRMAN = 3;
export const LEAGUE_ROLE_MAX = 3;

export const LEAGUE_ACTION_UNKNOWN = 0;
export const LEAGUE_ACTION_EDIT_MEMO = 1;
export const LEAGUE_ACTION_KICK = 2;
export const LEAGUE_ACTION_TRANS_CHAIRMAN = 3;
export const LEAGUE_ACTION_DEAL_REQUEST = 4;
export const LEAGUE_ACTION_UPGRADE = 5;
export const LEAGUE_ACTION_CHANGE_NAME = 6;
export const LEAGUE_ACTION_TBATTLE_ENROLL = 7;
export const LEAGUE_ACTION_DEAL_VICE_CHAIRMAN = 8;
export const LEAGUE_ACTION_MAX = 8;

/** Buildings of a league's camp: the passage (DXTD), the warehouse (CK) and the shop (SD). */
export const LEAGUE_BUILDING_ID_DXTD = 1;
export const LEAGUE_BUILDING_ID_CK = 2;
export const LEAGUE_BUILDING_ID_SD = 3;

export const LEAGUE_NAME_MIN = 2;
export const LEAGUE_NAME_MAX = 8;

export const LEAGUE_SL_REWARD_STATUS_NONE = 0;
export const LEAGUE_SL_REWARD_STATUS_WAIT = 1;
export const LEAGUE_SL_REWARD_STATUS_FETCHED = 2;

export const TBATTLE_STATUS_NONE = 0;
export const TBATTLE_STATUS_ENROLL = 1;
export const TBATTLE_STATUS_PREPARE = 2;
export const TBATTLE_STATUS_FIGHTING = 3;

/** A team in the field (WD) or in a stronghold (SH). */
export const TBATTLE_TEAM_STATUS_WD_IDEL = 1;
export const TBATTLE_TEAM_STATUS_WD_FIGHT = 2;
export const TBATTLE_TEAM_STATUS_SH_READY = 3;
export const TBATTLE_TEAM_STATUS_SH_FIGHT = 4;
export const TBATTLE_TEAM_STATUS_SH_REST = 5;

export const TBATTLE_ROLE_STATUS_NONE = 0;
export const TBATTLE_ROLE_STATUS_OBSERVE = 1;
export const TBATTLE_ROLE_STATUS_JOINED = 2;

export const TBATTLE_PIC_DIR = 'tbattle/';
