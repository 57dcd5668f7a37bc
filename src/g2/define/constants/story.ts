// Quests, NPCs and the maze.

export const QUEST_TYPE_NONE = 0;
export const QUEST_TYPE_KILL_MONSTER = 1;
export const QUEST_TYPE_FIGHT_MONSTER = 2;
export const QUEST_TYPE_VARIABLE_INT = 3;
export const QUEST_TYPE_COLLECT = 4;
export const QUEST_TYPE_KNOWLEDGE_LV = 5;
export const QUEST_TYPE_NPC_RS = 6;
export const QUEST_TYPE_DEFEAT_NPC = 7;

export const QUEST_CATEGORY_NORMAL = 1;
export const QUEST_CATEGORY_DAILY = 2;

/** The state of a quest after it was handed in. */
export const QUEST_END_MODE_DELETE = 1;
export const QUEST_END_MODE_RESET_AND_LOCK = 2;

export const QUEST_TALK_OPTION_ACCEPT = 1;
export const QUEST_TALK_OPTION_REJECT = 2;
export const QUEST_TALK_OPTION_COMMIT = 3;
export const QUEST_TALK_OPTION_EXIT = 4;

export const ROLE_QUEST_STATUS_UNKNOWN = 0;
export const ROLE_QUEST_STATUS_PENDING = 1;
export const ROLE_QUEST_STATUS_DONE = 2;

/** Periods after which quests start anew. */
export const TIME_INTERVAL_DAILY = 1;

export const NPC_STATUS_HIDE = 1;
export const NPC_STATUS_VISIBLE = 2;

export const NPC_QUEST_STATUS_NONE = 0;
export const NPC_QUEST_STATUS_AVALIABLE = 1;
export const NPC_QUEST_STATUS_COMPLETE = 2;

/** The limit on purchases starts anew each day; with any other value it never does. */
export const NPC_SHOP_COUNT_RESET_BY_DAY = 1;
export const NPC_SHOP_COUNT_RESET_BY_WEEK = 2;

export const MAZE_ENDING_STATUS_LOCKED = 1;
export const MAZE_ENDING_STATUS_WAIT_REWARD = 2;
export const MAZE_ENDING_STATUS_DONE = 3;
