// Activities, payment and the mall.

export const ACTIVITY_ID_DAY7 = 1;
export const ACTIVITY_ID_ADV = 2;
export const ACTIVITY_ID_MONTHCARD = 3;
export const ACTIVITY_ID_FIRSTRECHARGE = 4;
export const ACTIVITY_ID_REPAY = 5;
export const ACTIVITY_ID_GIFTCODE = 6;
export const ACTIVITY_ID_TOTALRECHARGE = 7;
export const ACTIVITY_ID_LVREWARD = 8;
export const ACTIVITY_ID_GIFTPACK = 9;

export const DAY7_FETCH_STATUS_UNKNOWN = 0;
export const DAY7_FETCH_STATUS_FETECHED = 1;
export const DAY7_FETCH_STATUS_OK = 2;
export const DAY7_FETCH_STATUS_WAIT = 3;

/** The mode of a product that is not for sale; any other mode sells. Never 0: an absent number reads as 0. */
export const R_MODE_CLOSED = 1;
export const R_MODE_GUIDE = 2;

export const R_CATEGORY_UNKNOWN = 0;
export const R_CATEGORY_RECHARGE = 1;
export const R_CATEGORY_GIFTPACK = 2;

export const R_RESET_MODE_BY_DAY = 1;
export const R_RESET_MODE_BY_WEEK = 2;
export const R_RESET_MODE_BY_MONTH = 3;

export const RECHARGE_TYPE_NORMAL = 1;

export const MALL_RESET_MODE_BY_DAY = 1;
export const MALL_RESET_MODE_BY_WEEK = 2;
export const MALL_RESET_MODE_BY_MONTH = 3;

export const GIFT_CODE_SEND_MODE_MAIL = 1;
