// Constants of the client alone: version, sounds, pools, marks and jumps between screens.
import { version } from '../../../../package.json';

const [major, middle, minor] = version.split('.').map(Number);
export const RES_VERSION = major * 100000 + middle * 1000 + minor;

/** Seconds. */
export const DEFAULT_HTTP_TIMEOUT = 10;

export const MUSIC_BG = 'sound/bg.mp3';
export const MUSIC_BG_BATTLE = 'sound/bg_battle.mp3';
export const MUSIC_BG_CAMP = 'sound/bg_camp.mp3';

/** Rows of the Audio table. */
export const SOUND_ID_UI_CLICK = 10001;
export const SOUND_ID_UI_MAKE = 10002;
export const SOUND_ID_UI_BACKHOME = 10003;

export const POOL_SIGN_FLOAT = 'float';
export const POOL_SIGN_EFFECT = 'effect';
export const POOL_SIGN_MSG = 'msg';
export const POOL_SIGN_BATTLE_LOG = 'battle_log';
export const POOL_SIGN_BATTLE_LABEL = 'battle_label';
export const POOL_SIGN_BATTLE_ACTION = 'battle_action';
export const POOL_SIGN_TBATTLE_LOG = 'tbattle_log';

/** Frames from an atlas, the only kind of effect that is played. */
export const EFFECT_ANIM_TYPE_ALTLAS = 1;

/** Screens that a tap elsewhere leads to. */
export const DIRECT_SIGNAL_RECHARGE = 1;
export const DIRECT_SIGNAL_BMART = 2;
export const DIRECT_SIGNAL_TAB_NODE = 3;
export const DIRECT_SIGNAL_ROLE_SKILL = 4;

/** Keys of red dots. The device stores under them when a dot was read: never change them. */
export const RED_SPOT_ACTIVITY_MONTHCARD = 'activity_monthcard';
export const RED_SPOT_ACTIVITY_DAY7 = 'activity_day7';
export const RED_SPOT_TEAM_APPLY = 'team_apply';
export const RED_SPOT_FRIEND_REQUEST = 'friend_request';
export const RED_SPOT_SKILL = 'skill';
