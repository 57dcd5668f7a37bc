import type { Dictionary, Sprite } from 'engine';
import type { Set } from 'g/common/Set';
import type { Pack } from 'g/net/Pack';
import type { COMMAND_IDS, Reply } from './commands';
import type { Rec } from './records';

/** The arguments of an event's listeners. Only the compiler reads them. */
const args = <Args extends unknown[]>() => null as unknown as Args;

/**
 * Every event of the game with its arguments, by the area that fires it. Fired after the change has been applied, so
 * listeners read the new state from its owner. The name of an event is its id in lower case, without "EVENT_ID_".
 */
const EVENTS = {
  // Account, safety and shell
  EVENT_ID_ACCOUNT_BIND_MOBILE: args<[accountID: string, mobile: string]>(),
  /** A slow shell tells of its device when the account scene is there. */
  EVENT_ID_DEVICE_INFO: args<[]>(),
  EVENT_ID_OTHER_QR_LOGIN_BTN_CLICK: args<[anchor: { x: number; y: number }]>(),
  EVENT_ID_SMRZ_OK: args<[]>(),
  EVENT_ID_SECOND_PWD_UPDATE: args<[push: Reply<typeof COMMAND_IDS.NET_PUSH_SECOND_PWD_UPDATE>]>(),
  /** The first step of logout: nothing is closed yet. */
  EVENT_ID_LOGOUT: args<[]>(),
  /** A new role has come late, and its player is back at the list. */
  EVENT_ID_ROLE_LIST_UPDATE: args<[]>(),
  EVENT_ID_CHECK_ROLE_NAME_RSP: args<[error: number, hasRole: boolean, roleID: string]>(),
  /** The signal is also pending in the cache, for a view that is shown later. */
  EVENT_ID_DIRECT_SIGNAL: args<[signal: number]>(),
  /** A confirmation that auto-play may answer is open; it answers with the next one. */
  EVENT_ID_CONFIRM_ENTER: args<[confirmID: number]>(),
  EVENT_ID_INTERACT_CONFIRM: args<[confirmID: number, selection: boolean]>(),
  EVENT_ID_SETTING_CHANGE: args<[key: string, oldValue: any, newValue: any]>(),
  EVENT_ID_RED_SPOT_STATUS_UPDATE: args<[redSpotID: string]>(),
  EVENT_ID_RED_SPOT_FORCE_HIDE: args<[redSpotID: string]>(),

  // Role and looks
  EVENT_ID_PROPERTY_UPDATE:
    args<[changes: Dictionary<number, { oldValue: number; newValue: number }>, reason: number, showTip: boolean]>(),
  EVENT_ID_ROLE_ADDR_UPDATE: args<[changes: Dictionary<string, { oldVal: any; newVal: any }>]>(),
  EVENT_ID_ROLE_NAME_CHANGED: args<[oldName: string, newName: string]>(),
  EVENT_ID_ROLE_FACE_CHANGED: args<[]>(),
  EVENT_ID_ROLE_BUFF_CHANGED: args<[]>(),
  EVENT_ID_ROLE_EFFECT_ADD: args<[effect: Rec<'InfoRoleBuff' | 'InfoRoleRadEffect'>]>(),
  EVENT_ID_ROLE_EFFECT_DELETE: args<[effect: Rec<'InfoRoleBuff' | 'InfoRoleRadEffect'>]>(),
  EVENT_ID_ROLE_EFFECT_UPDATE: args<[effect: Rec<'InfoRoleBuff' | 'InfoRoleRadEffect'>]>(),
  EVENT_ID_DRESS_PREVIEW: args<[dressID: number]>(),
  EVENT_ID_ROLE_DRESS_EQUIPS_UPDATE: args<[dressBySlot: Dictionary<number, number>]>(),
  EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE: args<[dressID: number, oldStatus: number, newStatus: number]>(),

  // Items and bag
  EVENT_ID_ITEMBAG_UPDATE:
    args<
      [
        newItems: Rec<'InfoItem'>[],
        countUpdates: { itemId: string; oldCount: number; newCount: number }[],
        deletedItems: Rec<'InfoItem'>[],
        reason: number,
      ]
    >(),
  EVENT_ID_ITEM_BIND: args<[itemID: string]>(),
  EVENT_ID_ITEM_DURABILITY_UPDATE: args<[item: Rec<'InfoItem'>, oldDurability: number, newDurability: number]>(),
  EVENT_ID_ITEM_LOCK_UPDATE: args<[itemID: string, lock: boolean]>(),
  EVENT_ID_ITEM_RANK_PROPERTIES_UPDATE: args<[itemID: string, reason: number]>(),
  EVENT_ID_EQUIP_MODIFY_P_UPDATE: args<[itemID: string, modifyP: number]>(),

  // World map and travel
  EVENT_ID_GOTO_NODE_RSP: args<[]>(),
  /** After every node load, when the node is installed. */
  EVENT_ID_ENTER_NODE: args<[]>(),
  EVENT_ID_ROLE_NODE_STATUS_UPDATE: args<[nodeID: number, oldStatus: number, newStatus: number]>(),
  EVENT_ID_NODE_SA_COMPLETE: args<[nodeID: number]>(),
  EVENT_ID_NODE_EXPLORED: args<[]>(),
  EVENT_ID_NODE_BG_MASK: args<[]>(),
  EVENT_ID_MOVE_START: args<[]>(),
  EVENT_ID_MOVE_END: args<[]>(),
  EVENT_ID_CLOSE_MAP: args<[]>(),
  EVENT_ID_HOME_BACK: args<[]>(),
  EVENT_ID_HOME_UPDATE: args<[]>(),
  EVENT_ID_TIME_UPDATE: args<[oldHour: number, newHour: number]>(),
  EVENT_ID_WEATHER_UPDATE: args<[oldWeatherID: number, newWeatherID: number]>(),
  EVENT_ID_MONSTER_TIDE_CREATE: args<[tide: Rec<'InfoMonsterTide'>]>(),
  EVENT_ID_MONSTER_TIDE_START: args<[tide: Rec<'InfoMonsterTide'>]>(),
  EVENT_ID_MONSTER_TIDE_DELETE: args<[tide: Rec<'InfoMonsterTide'>, reason: number]>(),

  // Node scene and auto-play, which presses the buttons of the views on show
  /** Null when the role has met nothing. */
  EVENT_ID_AFFAIR_SHOW: args<[affair: Rec<'InfoAffair'> | null]>(),
  EVENT_ID_AFFAIR_INTERACT_RSP: args<[error: number, clearAffair: boolean]>(),
  EVENT_ID_NEIGUA_START_EXPLORE: args<[]>(),
  EVENT_ID_NEIGUA_START_AFFAIR_INTERACT: args<[interactionIndex: number]>(),
  EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__JOIN_GROUP: args<[]>(),
  EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__REQUEST_ASS: args<[]>(),
  EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__READY: args<[]>(),
  EVENT_ID_NEIGUA_CLOSE_BATTLE_RESULT_DIALOG: args<[]>(),
  EVENT_ID_NEIGUA_BATTLE_PLAYER_CONTROLLER_MOVE_BACK: args<[]>(),
  EVENT_ID_NEIGUA_TEAM_STATUS_VIEW__ASS_BATTLE_VIEW_CLICK: args<[memberRoleID: string]>(),
  EVENT_ID_MSG_FULL_VIEW_DISPLAY_IN_NEIGUA: args<[view: Sprite]>(),

  // Battle
  EVENT_ID_BATTLE_START: args<[]>(),
  EVENT_ID_BATTLE_CANCELED: args<[]>(),
  EVENT_ID_BATTLE_END: args<[result: Rec<'InfoBattleResult'>]>(),
  EVENT_ID_BATTLE_STUB_UPDATE: args<[]>(),
  EVENT_ID_ACTION_RSP: args<[error: number, action: any]>(),
  EVENT_ID_BATTLE_PREPAIR_VIEW_ENTER: args<[]>(),
  EVENT_ID_BATTLE_PLAYER_CONTROLLER_INIT: args<[]>(),
  EVENT_ID_THROW_SCAN_START: args<[]>(),
  EVENT_ID_THROW_SCAN_CANCEL: args<[]>(),
  EVENT_ID_THROW_SCAN_END: args<[]>(),
  /** The answer to the end of a scan; no position when the player has no unit. */
  EVENT_ID_THROW_POS_DECIDED: args<[pos: number | null]>(),
  EVENT_ID_MSG_MAIN_VIEW_RELEASE: args<[]>(),

  // Camp
  EVENT_ID_CAMP_CREATE: args<[campMessage: any]>(),
  EVENT_ID_CAMP_ENTERED: args<[]>(),
  EVENT_ID_CAMP_EXIT: args<[]>(),
  EVENT_ID_CAMP_NODE_CREATE: args<[campNode: Rec<'InfoCampNodeDetail'>]>(),
  /** There is no room when it could not be loaded. */
  EVENT_ID_CAMP_NODE_ENTERED: args<[error: number, campNode: Rec<'InfoCampNodeDetail'> | null]>(),
  EVENT_ID_CAMP_NODE_LV_UPDATE: args<[campNodeID: string, oldLv: number, newLv: number]>(),
  EVENT_ID_CAMP_NODE_MOVED: args<[cells: Dictionary<string, { x: number; y: number }>]>(),
  EVENT_ID_CAMP_NODE_NAME_UPDATE: args<[campNodeID: string, name: string]>(),
  EVENT_ID_CAMP_NODE_REMOVE: args<[campNodeID: string]>(),
  EVENT_ID_CAMP_NODE_AUTH_SET: args<[leagueAuth: number, entryCampNodeID: string]>(),
  EVENT_ID_CAMP_NODE_SKIN_UNLOCK: args<[skinCfgID: number]>(),
  EVENT_ID_CAMP_NODE_SKIN_UPDATE: args<[campNodeID: string, skinCfgID: number]>(),
  EVENT_ID_CAMP_NODE_TICK: args<[]>(),

  // Furniture
  EVENT_ID_FURN_CREATE: args<[furn: Rec<'InfoCampFurn'>]>(),
  EVENT_ID_FURN_DESTROY: args<[furnID: string]>(),
  EVENT_ID_FURN_INFO_RSP: args<[furn: Rec<'InfoCampFurn'>]>(),
  EVENT_ID_FURN_LV_UPDATE: args<[furnID: string, oldLv: number, newLv: number]>(),
  EVENT_ID_FURN_NAME_UPDATE: args<[furnID: string]>(),
  /** Null when the role has left the furniture. */
  EVENT_ID_ROLE_CAMP_FURN_ID_UPDATE: args<[furnID: string | null]>(),
  EVENT_ID_ENTER_FURN_CHANGES_UPDATE: args<[]>(),
  EVENT_ID_FURN_SKIN_UNLOCK: args<[skinCfgID: number]>(),
  EVENT_ID_FURN_SKIN_UPDATE: args<[furnID: string, skinCfgID: number]>(),
  EVENT_ID_PLANT_UPDATE: args<[furnID: string]>(),
  EVENT_ID_PLANT_DELETED: args<[furnID: string, slot: number]>(),
  EVENT_ID_PLANT_STATUS_UPDATE: args<[furnID: string, slot: number]>(),
  EVENT_ID_MAKE_FETCHED: args<[furnID: string, makeRecordID: string]>(),
  EVENT_ID_MAKE_DELETED: args<[furnID: string, makeRecordID: string]>(),

  // Skills and gear
  EVENT_ID_SKILL_CREATE: args<[skill: Rec<'InfoRoleSkill'>]>(),
  EVENT_ID_SKILL_LV_EXP_UPDATE: args<[skillID: number, oldLv: number, newLv: number, expChange: number]>(),
  EVENT_ID_SKILL_SLOTS_UPDATE: args<[]>(),
  EVENT_ID_SKILL_AUTO_UPDATE: args<[update: Rec<'SkillAutoUpdateEvent'>]>(),
  EVENT_ID_SKILL_TUPO: args<[skillCfgID: number]>(),
  EVENT_ID_EQUIP_PLAN_SLOT_UPDATE: args<[update: Rec<'InfoEquipPlanSlotUpdateEvent'>]>(),
  EVENT_ID_EQUIP_PLAN_AUTO_THROW_UPDATE: args<[planIndex: number, autoThrow: boolean]>(),
  EVENT_ID_EQUIP_PLAN_SELECT_WEAPON_UPDATE: args<[planIndex: number, oldWeapon: number, newWeapon: number]>(),
  EVENT_ID_THROW_SLOT_UPDATE: args<[planIndex: number, oldCfgID: number, newCfgID: number]>(),
  EVENT_ID_SELECT_SPECIAL_WEAPON_UPDATE: args<[specialWeaponCfgID: number]>(),
  EVENT_ID_SPECIAL_WEAPON_UNLOCK: args<[specialWeaponCfgID: number]>(),
  EVENT_ID_AUTO_SPECIAL_WEAPON_UPDATE: args<[planIndex: number, auto: boolean]>(),
  EVENT_ID_EQUIP_EMBED_SLOT_UPDATE: args<[itemIDs: Set<string>]>(),
  EVENT_ID_ZAIJU_UNLOCK: args<[zaijuCfgID: number]>(),
  EVENT_ID_ZAIJU_SELECT: args<[zaijuCfgID: number]>(),
  EVENT_ID_ZAIJU_VALUE_UPDATE: args<[zaijuCfgID: number, oldValue: number, newValue: number]>(),

  // Growth
  EVENT_ID_KNOWLEDGE_CREATE: args<[knowledge: Rec<'InfoRoleKnowledge'>]>(),
  EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE:
    args<
      [id: number, oldLv: number, newLv: number, oldExp: number, newExp: number, expChange: number, reason: number]
    >(),
  EVENT_ID_ROLE_TALENT_ACTIVE: args<[talentID: number]>(),
  EVENT_ID_GENE_ACTIVE_SLOT: args<[geneSlotCfgID: number]>(),
  EVENT_ID_GENE_UPGRADE_SLOT: args<[geneSlotCfgID: number]>(),
  EVENT_ID_SAVE_GENE_MUTATE_SLOT: args<[geneSlotCfgID: number]>(),

  // Quests, guide and NPCs
  EVENT_ID_QUEST_ACCPTED: args<[quest: Rec<'InfoQuestRecord'>]>(),
  EVENT_ID_QUEST_PROGRESS_UPDATE: args<[questCfgID: number, oldProgress: number, newProgress: number]>(),
  EVENT_ID_QUEST_COMMITED: args<[questCfgID: number, showTip: boolean]>(),
  EVENT_ID_QUEST_RESET: args<[period: number]>(),
  EVENT_ID_QUEST_ACTIVE_UPDATE: args<[questCfgID: number, active: boolean]>(),
  EVENT_ID_QUEST_ACTIVITY_POINT_UPDATE: args<[oldValue: number, newValue: number]>(),
  EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_CLEAR: args<[]>(),
  EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_UPDATE: args<[activityPoint: number, fetched: boolean]>(),
  EVENT_ID_GUIDE_UPDATE: args<[oldGuide: number, newGuide: number]>(),
  EVENT_ID_NPC_RS_UPDATE: args<[npcID: number, oldRS: number, newRS: number]>(),
  EVENT_ID_NPC_STATUS_UPDATE: args<[npcCfgID: number, oldStatus: number, newStatus: number]>(),
  EVENT_ID_NPC_SHOP_BUY: args<[npcShopCfgID: number, count: number]>(),
  EVENT_ID_REMOVE_NPC_SHOP_BUY_PLAN: args<[npcShopCfgID: number]>(),

  // Pets
  EVENT_ID_ROLE_PET_CREATE: args<[pet: Rec<'InfoPet'>, reason: number]>(),
  EVENT_ID_ROLE_PET_REMOVE: args<[petIDs: Set<string>]>(),
  EVENT_ID_ROLE_PET_LVEXP_UPDATE: args<[petID: string, oldLv: number, newLv: number, oldExp: number, newExp: number]>(),
  EVENT_ID_ROLE_PET_SKILLSLOTS_UPDATE: args<[petID: string]>(),
  EVENT_ID_ROLE_PET_NAME_CHANGE: args<[petID: string, name: string]>(),
  EVENT_ID_ROLE_PET_AI_UPDATE: args<[petID: string, ai: number]>(),
  EVENT_ID_ROLE_PET_FOOD_UPDATE: args<[petID: string, oldFood: number, newFood: number]>(),
  EVENT_ID_ROLE_PET_HP_UPDATE: args<[petID: string, oldHP: number, newHP: number]>(),
  EVENT_ID_ROLE_PET_ACTIVE_UPDATE: args<[petID: string | null]>(),
  EVENT_ID_ROLE_PET_LOCK_UPDATE: args<[petID: string, lock: boolean]>(),
  EVENT_ID_PET_OUTLOOK_UNLOCK: args<[petOutlookCfgID: number]>(),
  EVENT_ID_PET_OUTLOOK_UPDATE: args<[petID: string, petOutlookCfgID: number]>(),
  EVENT_ID_PET_EVO_LV_UPDATE: args<[petID: string, oldEvoLv: number, newEvoLv: number]>(),

  // Chat, mail, friends, duels
  EVENT_ID_MSG: args<[msg: Rec<'InfoMsg'>]>(),
  EVENT_ID_MSG_RADIO_SENT: args<[text: string]>(),
  EVENT_ID_MSG_SPEAK_SENT: args<[text: string]>(),
  EVENT_ID_MSG_WISPER_SENT: args<[text: string]>(),
  EVENT_ID_MSG_TEAM_SENT: args<[text: string]>(),
  EVENT_ID_MSG_LEAGUE_SENT: args<[text: string]>(),
  EVENT_ID_MAIL_CREATE: args<[mail: Rec<'InfoRoleMail'>]>(),
  EVENT_ID_MAIL_DELETE: args<[mail: Rec<'InfoRoleMail'>, reason: number]>(),
  EVENT_ID_MAIL_FETCH_STATUS_UPDATE: args<[mailID: string, fetched: boolean]>(),
  EVENT_ID_MAIL_READ_STATUS_UPDATE: args<[mailID: string, read: boolean]>(),
  EVENT_ID_ROLE_RELATION_CREATE: args<[relation: Rec<'InfoRoleRelation'>]>(),
  EVENT_ID_ROLE_RELATION_DELETE: args<[relation: Rec<'InfoRoleRelation'>]>(),
  EVENT_ID_ROLE_RELATION_FRIEND_REQUEST_RECV: args<[request: Rec<'InfoFriendRequest'>]>(),
  EVENT_ID_ROLE_RELATION_FRIEND_REQUEST_DELETE: args<[request: Rec<'InfoFriendRequest'>]>(),
  EVENT_ID_SCROLL_MSG: args<[msg: Rec<'InfoScrollMsg'>]>(),
  EVENT_ID_QC_RESPONSE: args<[error: number, selection: boolean]>(),

  // Team
  /** Null when the server didn't tell the team. */
  EVENT_ID_TEAM_CREATE: args<[team: Rec<'InfoTeam'> | null]>(),
  EVENT_ID_TEAM_APPLY: args<[apply: Rec<'InfoTeamApply'>]>(),
  EVENT_ID_TEAM_NOTIFY_JOIN: args<[team: Rec<'InfoTeam'> | null]>(),
  EVENT_ID_TEAM_NOTIFY_OTHER_JOIN: args<[member: Rec<'InfoTeamMember'>]>(),
  EVENT_ID_TEAM_NOTIFY_EXIT: args<[reason: number]>(),
  /** Null when the client did not know the member. */
  EVENT_ID_TEAM_NOTIFY_OTHER_EXIT: args<[member: Rec<'InfoTeamMember'> | null, reason: number]>(),
  EVENT_ID_TEAM_NOTIFY_DISMISS: args<[]>(),
  EVENT_ID_TEAM_NOTIFY_LEADER_UPDATE: args<[leaderRoleID: string]>(),
  EVENT_ID_TEAM_NOTIFY_MEMBER_DEAD: args<[member: Rec<'InfoTeamMember'>]>(),
  EVENT_ID_TEAM_NOTIFY_MEMBER_REBORN: args<[member: Rec<'InfoTeamMember'>]>(),
  EVENT_ID_TEAM_NOTIFY_MEMBER_POS_UPDATE: args<[member: Rec<'InfoTeamMember'>]>(),
  EVENT_ID_TEAM_NOTIFY_MEMBER_HP_UPDATE: args<[member: Rec<'InfoTeamMember'>]>(),
  EVENT_ID_TEAM_NOTIFY_ASS_BATTLE: args<[request: Rec<'InfoTeamAssBattle'>]>(),
  EVENT_ID_TEAM_NOTIFY_ASS_BATTLE_START: args<[request: Rec<'InfoTeamAssBattle'>]>(),

  // League
  EVENT_ID_ROLE_LEAGUE_UPDATE: args<[leagueID: string, leagueRole: number]>(),
  EVENT_ID_LEAGUE_LV_UPDATE: args<[oldLv: number, newLv: number]>(),
  EVENT_ID_LEAGUE_NAME_CHANGED: args<[oldName: string, newName: string]>(),
  EVENT_ID_LEAGUE_MEMO_MODIFY: args<[memo: string]>(),
  EVENT_ID_LEAGUE_MEMBER_KICK: args<[roleID: string]>(),
  EVENT_ID_LEAGUE_REQUEST_DEAL: args<[roleID: string, agree: boolean]>(),
  EVENT_ID_LEAGUE_SET_VICE_CHAIRMAN: args<[roleID: string, grant: boolean]>(),
  EVENT_ID_LEAGUE_TRANS_CHAIRMAN: args<[chairmanRoleID: string]>(),
  EVENT_ID_LEAGUE_PERK_FETCHED: args<[nodeID: number]>(),
  EVENT_ID_LEAGUE_SHOP_BUY_COUNT_UPDATE: args<[shopItemCfgID: number]>(),
  EVENT_ID_LEAGUE_WAREHOUSE_SYNC: args<[]>(),
  EVENT_ID_LEAGUE_MATERIAL_SYNC: args<[]>(),
  EVENT_ID_LEAGUE_SHOW_CAMP: args<[]>(),

  // Territory battle
  EVENT_ID_TBATTLE_CREATE: args<[nodeID: number]>(),
  EVENT_ID_TBATTLE_STATUS_UPDATE:
    args<[nodeID: number, oldStatus: number, newStatus: number, time: number, enrolledLeagueIDs: Set<string> | null]>(),
  EVENT_ID_TBATTLE_END: args<[nodeID: number, winnerLeagueID: string, winnerLeagueName: string]>(),
  EVENT_ID_TBATTLE_NODE_OCCUPY_UPDATE: args<[nodeID: number]>(),
  EVENT_ID_TBATTLE_ROLE_EXIT: args<[]>(),
  EVENT_ID_TBATTLE_ROLE_STATUS_UPDATE: args<[oldStatus: number, newStatus: number]>(),
  EVENT_ID_TBATTLE_MY_TEAM_STATUS_UPDATE: args<[newStatus: number]>(),
  EVENT_ID_TBATTLE_PREPARE_TEAM_CREATE: args<[team: Rec<'InfoTBattleTeamPrepare'>]>(),
  EVENT_ID_TBATTLE_PREPARE_TEAM_JOIN: args<[teamID: number, role: Rec<'InfoRoleBrief'>]>(),
  EVENT_ID_TBATTLE_PREPARE_TEAM_EXIT: args<[teamID: number, roleID: string]>(),
  EVENT_ID_TBATTLE_PREPARE_TEAM_DISMISS: args<[teamID: number]>(),

  // Shop and activities
  EVENT_ID_RECHARGE_FULLFILL: args<[rechargeCfgID: number]>(),
  EVENT_ID_TOTALRECHARGE_FETCH_UPDATE: args<[totalRechargeID: number]>(),
  EVENT_ID_WALLET_UPDATE: args<[walletID: number, oldValue: number, newValue: number]>(),
  EVENT_ID_MALL_BUY: args<[mallItemID: string, oldBuyCount: number, newBuyCount: number]>(),
  EVENT_ID_MONTHCARD_UPDATE: args<[]>(),
  EVENT_ID_BMART_ITEM_LAUNCH: args<[itemID: string, price: number]>(),
  EVENT_ID_BMART_BUY_RSP: args<[]>(),
  EVENT_ID_GIFTCODE_CONSUME: args<[code: string]>(),
  EVENT_ID_LVREWARD_FETCHED: args<[lv: number]>(),
  EVENT_ID_QIFU: args<[]>(),
  EVENT_ID_QIFU_REWARD_FETCHED: args<[]>(),

  // Mist
  EVENT_ID_MIST_STATUS_UPDATE: args<[mistCfgID: number, status: number]>(),
  EVENT_ID_MIST_SAN_UPDATE: args<[san: number]>(),
  EVENT_ID_MIST_EXPLORE_POINT_UPDATE: args<[explorePoint: number, difference: number]>(),
  EVENT_ID_MIST_NEXT_ROUND: args<[round: number]>(),
  EVENT_ID_MIST_NODES_UPDATE:
    args<
      [
        reason: number,
        created: Dictionary<number, Rec<'InfoMistNode'>>,
        deletedNodeIDs: Set<number>,
        autoInteractNodeID: number,
      ]
    >(),
  /** Level 0 tells that the buff is gone. */
  EVENT_ID_MIST_BUFF_UPDATE: args<[buffCfgID: number, lv: number]>(),
  EVENT_ID_MIST_ROLE_PROPERTY_UPDATE: args<[propertyIDs: Set<number>]>(),
  EVENT_ID_MIST_SKILL_SLOT_UPDATE: args<[slotIDs: Set<number>]>(),
  EVENT_ID_MIST_END: args<[reason: number]>(),
  EVENT_ID_MIST_SHOW_MAIN_VIEW: args<[]>(),
  EVENT_ID_MIST_HIDE_MAIN_VIEW: args<[]>(),
  EVENT_ID_MIST_SHOW_BOSS_WARNING_VIEW: args<[bossName: string]>(),
  /** The story view calls `complete` when the story ends: it answers whether the view may close. */
  EVENT_ID_MIST_PLAY_STORY: args<[storyCfgID: number, sanCost: number, complete: () => boolean]>(),
  EVENT_ID_MIST_CLOSE_STORY: args<[]>(),
  EVENT_ID_MIST_SHOW_SELECT_BUFF_VIEW: args<[nodeID: number, buffCfgIDs: number[]]>(),
  EVENT_ID_MIST_NEXT_ROUND_VIEW_DESTROY: args<[]>(),

  // Test map
  EVENT_ID_TEST_MAPVIEW_SET_CAMERA: args<[x: number, y: number]>(),
  EVENT_ID_TEST_MAPVIEW_ENABLE_SCROLL: args<[enable: boolean]>(),
};

/** The one name that keeps a capital letter. */
const ODD_NAMES = { EVENT_ID_GENE_UPGRADE_SLOT: 'gene_upgrade_Slot' } as const;

type Events = typeof EVENTS;
type NameOf<ID> = ID extends keyof typeof ODD_NAMES
  ? (typeof ODD_NAMES)[ID]
  : ID extends `EVENT_ID_${infer Name}`
    ? Lowercase<Name>
    : never;

/**
 * Everything that goes through the hub, by name: the events above, an opened socket, every frame from the game server.
 */
export type G2Events = { [ID in keyof Events as NameOf<ID>]: Events[ID] } & {
  event_socket_open: [socketID: string];
  [netData: `netdata:${string}`]: [message: Pack, command: number];
};

/** The names by id: the constants of `G2EventMgr`. */
export const EVENT_IDS = {
  ...Object.fromEntries(Object.keys(EVENTS).map(id => [id, id.slice('EVENT_ID_'.length).toLowerCase()])),
  ...ODD_NAMES,
} as { readonly [ID in keyof Events]: NameOf<ID> };
