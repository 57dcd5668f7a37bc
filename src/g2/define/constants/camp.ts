// Camps, rooms and furniture.

/** Rights of league members in a room. Rights of other players are rows of their own table. */
export const CAMP_AUTH_NONE = 0;
export const CAMP_AUTH_LOW = 1;
export const CAMP_AUTH_HIGH = 2;

export const CAMPNODE_NAME_MIN = 1;
export const CAMPNODE_NAME_MAX = 8;

export const CAMP_FURN_POS_TYPE_FLOOR = 1;
export const CAMP_FURN_POS_TYPE_WALL = 2;

export const FURN_FUNC_TYPE_ENTER = 1;
export const FURN_FUNC_TYPE_BOX = 2;
export const FURN_FUNC_TYPE_MAKE = 3;
export const FURN_FUNC_TYPE_PLANT = 4;
export const FURN_FUNC_TYPE_REPAIR = 5;
export const FURN_FUNC_TYPE_DECOMPOSE = 6;
export const FURN_FUNC_TYPE_PET_CONTAINER = 7;
export const FURN_FUNC_TYPE_COLLECTOR = 8;
export const FURN_FUNC_TYPE_SKIN = 9;

export const MAKE_RECORD_STATUS_MAKING = 1;
export const MAKE_RECORD_STATUS_WAITING_FETCH = 2;

export const PLANT_STATUS_GROWING = 1;
export const PLANT_STATUS_COMPLETE = 2;
