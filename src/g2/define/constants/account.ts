// Accounts, sign-in and the servers before the game.

/** Types of accounts, as the account server sends them. */
export const ACCOUNT_TYPE_GUEST = 1;
export const ACCOUNT_TYPE_MOBILE = 2;
export const ACCOUNT_TYPE_WX = 3;
export const ACCOUNT_TYPE_QQ = 4;
export const ACCOUNT_TYPE_APL = 5;

/** Ways to log in, with the numbers of the account types. 6 is taken by the button of the QR code. */
export const ACCOUNT_LOGIN_TYPE_GUEST = ACCOUNT_TYPE_GUEST;
export const ACCOUNT_LOGIN_TYPE_MOBILE = ACCOUNT_TYPE_MOBILE;
export const ACCOUNT_LOGIN_TYPE_WX = ACCOUNT_TYPE_WX;
export const ACCOUNT_LOGIN_TYPE_QQ = ACCOUNT_TYPE_QQ;
export const ACCOUNT_LOGIN_TYPE_APL = ACCOUNT_TYPE_APL;

export const ACCOUNT_SERVER_STATUS_OPEN = 1;

/** Purposes of verification codes. */
export const ACCOUNT_VALID_CODE_USAGE_REG_MOBILE = 1;
export const ACCOUNT_VALID_CODE_USAGE_BIND_MOBILE = 2;
export const ACCOUNT_VALID_CODE_USAGE_RESET_PASSWORD = 3;

export const WX_AUTH_TYPE_CODE = 1;
export const WX_AUTH_TYPE_ACCESS_TOKEN = 2;
export const WX_AUTH_TYPE_REFRESH_TOKEN = 3;

/** Markets in which a build is sold. */
export const LOCATION_CN = 'CN';
export const LOCATION: string = LOCATION_CN;

/** Game servers: running (KX), in maintenance (WH). */
export const GAME_STATUS_KX = 1;
export const GAME_STATUS_WH = 2;

/** Actions that the second password guards. */
export const SECOND_PWD_FUNC_BMART = 1;
export const SECOND_PWD_FUNC_PET_RELEASE = 2;
export const SECOND_PWD_FUNC_FURN_DESTROY = 3;
export const SECOND_PWD_FUNC_CAMPNODE_DESTROY = 4;
export const SECOND_PWD_FUNC_ITEM_UNLOCK = 5;

export const SECOND_PWD_RESET_STATUS_RESETTING = 1;
