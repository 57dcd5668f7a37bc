import { G2DataMgr } from 'g2/DataMgr';
import * as C from './constants';

export * from './constants';

type Names = Readonly<Record<number | string, string>>;

/** Looks values up in a table; for others it gives the fallback, or what the fallback answers. */
const names =
  (table: Names, otherwise: string | ((value: unknown) => string) = '???') =>
  (value: number | string): string =>
    table[value] ?? (typeof otherwise === 'string' ? otherwise : otherwise(value));

const among =
  (first: number, last: number) =>
  (value: number): boolean =>
    Number.isInteger(value) && value >= first && value <= last;

// Items and gear

export const getColorByQuality = names(
  {
    [C.QUALITY_1]: '#8a8a8a',
    [C.QUALITY_2]: '#348f2b',
    [C.QUALITY_3]: '#5b7da0',
    [C.QUALITY_4]: '#8c2bb1',
    [C.QUALITY_5]: '#bc8b46',
  },
  '#8a8a8a',
);

const itemTypeNames = names(
  {
    [C.ITEM_TYPE_EQUIP]: '@C_SKILLSELECT_EQUIPBTN',
    [C.ITEM_TYPE_BOOK]: '@C_BOOK',
    [C.ITEM_TYPE_FOOD]: '@C_FOOD',
    [C.ITEM_TYPE_MATERIAL]: '@C_MATERIAL',
    [C.ITEM_TYPE_AMMO]: '@C_AMMO',
    [C.ITEM_TYPE_OTHER]: '@C_OTHER',
    [C.ITEM_TYPE_EMBEDPART]: '@C_MODIFYPARTS',
    [C.ITEM_TYPE_THROW]: '@C_THORW_ITEM',
  },
  '@C_UNKNOW',
);
/** The market calls its tab of all types by a name of its own. */
export function getItemTypeName(itemType: number, zeroName = '未知'): string {
  return itemType === C.ITEM_TYPE_UNKNOWN ? zeroName : itemTypeNames(itemType);
}

export const checkEquipSlot = among(C.EQUIP_SLOT_UNKNOWN + 1, C.EQUIP_SLOT_THR_WEAPON);
export const getEquipSlotName = names(
  {
    [C.EQUIP_SLOT_HELMET]: '@C_CONST_HELMET',
    [C.EQUIP_SLOT_GLASS]: '@C_CONST_GLASS',
    [C.EQUIP_SLOT_CLOTH]: '@C_CONST_CLOTH',
    [C.EQUIP_SLOT_MASK]: '@C_CONST_MASK',
    [C.EQUIP_SLOT_COAT]: '@C_CONST_COAT',
    [C.EQUIP_SLOT_ARMO]: '@C_CONST_ARMO',
    [C.EQUIP_SLOT_PANTS]: '@C_CONST_PANTS',
    [C.EQUIP_SLOT_BAG]: '@C_CONST_BAG',
    [C.EQUIP_SLOT_SHOE]: '@C_CONST_SHOE',
    [C.EQUIP_SLOT_MAIN_WEAPON]: '@C_CONST_MAINWEAPON',
    [C.EQUIP_SLOT_SUB_WEAPON]: '@C_CONST_SUBWEAPON',
    [C.EQUIP_SLOT_THR_WEAPON]: '@C_CONST_THRWEAPON',
  },
  slot => `${slot}?`,
);
export function getEquipSlotPicPath(slot: number): string {
  return `ui/slot_cell_bg_${slot}.png`;
}

export const getEquipRankName = names(
  { [C.EQUIP_RANK_GOOD]: '@C_CONST_GOOD', [C.EQUIP_RANK_PERFECT]: '@C_CONST_PERFECT' },
  '',
);
export function getEquipRankIcon(rank: number): string | null {
  return rank === C.EQUIP_RANK_GOOD || rank === C.EQUIP_RANK_PERFECT ? `ui/equip_rank_${rank}.png` : null;
}

// Role

/** The status of a role's PK value. A boundary belongs to the milder status. */
export function getPKStatus(pk: number): number {
  if (pk <= 0) return C.ROLE_PK_STATUS_WHITE;
  return pk <= (G2DataMgr.inst().lookupGame('PKYellow') ?? 0) ? C.ROLE_PK_STATUS_YELLOW : C.ROLE_PK_STATUS_RED;
}
export const getPKColor = names(
  { [C.ROLE_PK_STATUS_WHITE]: '#ffffff', [C.ROLE_PK_STATUS_YELLOW]: '#f2a900', [C.ROLE_PK_STATUS_RED]: '#d44f4f' },
  '#ffffff',
);
export const getRoleBattleStatusName = names(
  {
    [C.ROLE_BATTLE_STATUS_IDEL]: '@C_CONST_IDEL',
    [C.ROLE_BATTLE_STATUS_OBSERVER]: '@C_CONST_OBSERVER',
    [C.ROLE_BATTLE_STATUS_PREPARE]: '@C_CONST_PREPARE',
    [C.ROLE_BATTLE_STATUS_FIGHTING]: '@C_CONST_FIGHTING',
  },
  status => `???(${status})`,
);
export const checkRoleChangesDisplayMode = among(
  C.ROLE_CHANGES_DISPLAY_MODE_REQUIRE,
  C.ROLE_CHANGES_DISPLAY_MODE_UPDATE,
);

/** Icons of life, satiety and energy show their value by filling; other properties have no such icon. */
const FILL_ICONS: Names = { [C.PROPERTY_HP]: 'hp', [C.PROPERTY_HUG]: 'hug', [C.PROPERTY_ENG]: 'eng' };
const fillIcon = (propertyID: number, side: string) =>
  FILL_ICONS[propertyID] ? `ui/property_${FILL_ICONS[propertyID]}_${side}.png` : '';
export function getPropertyBackSkin(propertyID: number): string {
  return fillIcon(propertyID, 'back');
}
export function getPropertyFrontSkin(propertyID: number): string {
  return fillIcon(propertyID, 'front');
}

// Battle

let s_battlePropertyTable: readonly (readonly number[])[] | null = null;

/** For a weapon type and a battle property, the property that counts. A shield fights like bare hands. */
export function getBattlePropertyTable(): readonly (readonly number[])[] {
  if (s_battlePropertyTable) return s_battlePropertyTable;
  const attackOf: Readonly<Record<number, number>> = {
    [C.WEAPON_TYPE_MELEE]: C.PROPERTY_MEL_ATK,
    [C.WEAPON_TYPE_BOW]: C.PROPERTY_BOW_ATK,
    [C.WEAPON_TYPE_PISTOL]: C.PROPERTY_PST_ATK,
    [C.WEAPON_TYPE_RIFLE]: C.PROPERTY_RIF_ATK,
    [C.WEAPON_TYPE_HEAVY]: C.PROPERTY_HEV_ATK,
    [C.WEAPON_TYPE_BH]: C.PROPERTY_BH_ATK,
    [C.WEAPON_TYPE_SHIELD]: C.PROPERTY_BH_ATK,
  };
  const table: number[][] = [];
  for (let weapon = C.WEAPON_TYPE_UNKNOWN as number; weapon <= C.WEAPON_TYPE_MAX; weapon++) {
    table.push([]);
    for (let property = C.BATTLE_PROPERTY_UNKNOWN as number; property <= C.BATTLE_PROPERTY_MAX; property++) {
      const boundToWeapon = weapon in attackOf && among(C.BATTLE_PROPERTY_ATK, C.BATTLE_PROPERTY_ATK_TAR)(property);
      // The six properties of a weapon are numbered like the battle properties.
      table[weapon].push(boundToWeapon ? attackOf[weapon] + property - C.BATTLE_PROPERTY_ATK : property);
    }
  }
  s_battlePropertyTable = table;
  return table;
}
export function pb2Property(weaponType: number, battleProperty: number): number {
  return getBattlePropertyTable()[weaponType][battleProperty];
}
export function getEnemyGroup(group: number): number {
  return group === C.BATTLE_GROUP_1 ? C.BATTLE_GROUP_2 : C.BATTLE_GROUP_1;
}
export const isBattleActionSupportSetAuto = among(C.BATTLE_ACTION_MOVE, C.BATTLE_ACTION_SPECIAL_WEAPON);

// Pets

export const getPetAIStatusName = names({
  [C.BATTLE_AI_STATUS_II]: '@C_CONST_PET1',
  [C.BATTLE_AI_STATUS_PET_TX]: '@C_CONST_PET2',
  [C.BATTLE_AI_STATUS_PET_WS]: '@C_CONST_PET3',
});
export const getPetGrowthName = names({
  [C.PET_GROWTH_LIFE]: '@C_CONST_PETLIFE',
  [C.PET_GROWTH_DEF]: '@C_CONST_PETDEF',
  [C.PET_GROWTH_ATK]: '@C_CONST_PET_ATK',
});
export const getPetQualityName = names(
  { [C.PET_QUALITY_1]: 'B', [C.PET_QUALITY_2]: 'A', [C.PET_QUALITY_3]: 'S', [C.PET_QUALITY_4]: 'SS' },
  '',
);
export const getPetQualityPic = names(
  {
    [C.PET_QUALITY_1]: 'ui/pet_q_b.png',
    [C.PET_QUALITY_2]: 'ui/pet_q_a.png',
    [C.PET_QUALITY_3]: 'ui/pet_q_s.png',
    [C.PET_QUALITY_4]: 'ui/pet_q_ss.png',
  },
  '',
);
export const getPetQualityFrame = names(
  {
    [C.PET_QUALITY_1]: 'ui/skin_q2.png',
    [C.PET_QUALITY_2]: 'ui/skin_q3.png',
    [C.PET_QUALITY_3]: 'ui/skin_q4.png',
    [C.PET_QUALITY_4]: 'ui/skin_q5.png',
  },
  '',
);

// Quests, plants, mist, auto-play

/** Progress shown as numbers, or as done and not done. */
export function getQuestProgressDisplayType(questType: number): boolean {
  return (
    [
      C.QUEST_TYPE_KILL_MONSTER,
      C.QUEST_TYPE_COLLECT,
      C.QUEST_TYPE_DEFEAT_NPC,
      C.QUEST_TYPE_FIGHT_MONSTER,
      C.QUEST_TYPE_VARIABLE_INT,
    ] as number[]
  ).includes(questType);
}
export function isQuestSupportProgress(questType: number): boolean {
  return questType !== C.QUEST_TYPE_NONE;
}
export const getPlantStatusName = names({
  [C.PLANT_STATUS_GROWING]: '@C_CONST_PLANT_GROWING',
  [C.PLANT_STATUS_COMPLETE]: '@C_CONST_PLANT_COMPLETE',
});
export const getPlantStatusColor = names(
  { [C.PLANT_STATUS_GROWING]: '#cabdad', [C.PLANT_STATUS_COMPLETE]: '#62c92f' },
  '#cabdad',
);
export const mistStatusName = names(
  { [C.MIST_STATUS_LOCK]: '未开启', [C.MIST_STATUS_UNLOCK]: '已开启' },
  status => `???(${status})`,
);
export const getAffairActionName = names(
  { ACTION: '处理', ESCAPE: '回避', [C.AFFAIR_DEFAULT]: '默认' },
  action => `???(${action})`,
);
export const getNeiguaStatusName = names(
  {
    [C.NEIGUA_STATUS_IDEL]: '空闲',
    [C.NEIGUA_STATUS_EXPLORING]: '探索中',
    [C.NEIGUA_STATUS_PROCESSING_AFFAIR]: '处理事件',
    [C.NEIGUA_STATUS_AFFAIR_INTERACT]: '事件交互',
    [C.NEIGUA_STATUS_FIGHTING]: '战斗',
    [C.NEIGUA_STATUS_TEAM_ASS_OBSERVE]: '协助-观察',
  },
  status => `???${status}`,
);
export const getNeiguaHomeTaskName = names(
  {
    [C.NEIGUA_HOME_TASK_SORT_OUT_BAG]: '整理背包(不包含装备)',
    [C.NEIGUA_HOME_TASK_DECOMPOSE]: '分解装备',
    [C.NEIGUA_HOME_TASK_TAKE_AMMO]: '补充弹药',
    [C.NEIGUA_HOME_TASK_REPAIR_WEAPON]: '修理武器',
  },
  task => `???(${task})`,
);

// Other players

export const GetMsgCategoryName = names(
  {
    [C.MSG_CATEGORY_SYSTEM]: '@C_CONST_SYSTEM',
    [C.MSG_CATEGORY_WISPER]: '@C_CONST_WISPER',
    [C.MSG_CATEGORY_RADIO]: '@C_CONST_RADIO',
    [C.MSG_CATEGORY_SPEAK]: '@C_CONST_SPEAK',
    [C.MSG_CATEGORY_TEAM]: '@C_CONST_TEAM',
    [C.MSG_CATEGORY_LEAGUE]: '@C_CONST_LEAGUE',
  },
  '@C_UNKNOW',
);
export const getRelationName = names({
  [C.ROLE_RELATION_FRIEND]: '@C_CONST_FRIEND',
  [C.ROLE_RELATION_BLACK]: '@C_CONST_BLACK',
});

export const checkLeagueRole = among(C.LEAGUE_ROLE_UNKNOWN + 1, C.LEAGUE_ROLE_MAX);
export const getLeagueRoleName = names({
  [C.LEAGUE_ROLE_CHAIRMAN]: '@C_CONST_CHAIRMAN',
  [C.LEAGUE_ROLE_NORMAL]: '@C_CONST_NORMAL',
  [C.LEAGUE_ROLE_VICE_CHAIRMAN]: '@C_CONST_CHAIRMAN2',
});
export const checkLeagueAction = among(C.LEAGUE_ACTION_UNKNOWN + 1, C.LEAGUE_ACTION_MAX);
export const getLeagueActionName = names({
  [C.LEAGUE_ACTION_EDIT_MEMO]: '@C_CONST_MEMO',
  [C.LEAGUE_ACTION_KICK]: '@C_CONST_KICK',
  [C.LEAGUE_ACTION_TRANS_CHAIRMAN]: '@C_CONST_CHAIRMAN_TRANS',
  [C.LEAGUE_ACTION_DEAL_REQUEST]: '@C_CONST_REQUEST',
  [C.LEAGUE_ACTION_UPGRADE]: '@C_CONST_UPGRADE',
  [C.LEAGUE_ACTION_CHANGE_NAME]: '@C_CONST_CHANGE_NAME',
  [C.LEAGUE_ACTION_TBATTLE_ENROLL]: '@C_CONST_ENROLL',
  [C.LEAGUE_ACTION_DEAL_VICE_CHAIRMAN]: '@C_CONST_DEAL_VICECHAIRMAN',
});

export const getTBattleStatusName = names({
  [C.TBATTLE_STATUS_ENROLL]: '@C_CONST_TBATTLE_ENROLL',
  [C.TBATTLE_STATUS_PREPARE]: '@C_CONST_TBATTLE_PREPARE',
  [C.TBATTLE_STATUS_FIGHTING]: '@C_CONST_TBATTLE_FIGHTING',
});
export const getTBattleTeamStatusName = names(
  {
    [C.TBATTLE_TEAM_STATUS_WD_IDEL]: '野外:空闲',
    [C.TBATTLE_TEAM_STATUS_SH_READY]: '据点:等待匹配战(Ready)',
    [C.TBATTLE_TEAM_STATUS_SH_FIGHT]: '据点:战斗中',
    [C.TBATTLE_TEAM_STATUS_SH_REST]: '据点:战斗冷却(Rest)',
  },
  status => `未知状态:${status}`,
);
export const isTBattleTeamInWild = among(C.TBATTLE_TEAM_STATUS_WD_IDEL, C.TBATTLE_TEAM_STATUS_WD_FIGHT);
export const isTBattleTeamInStrongHold = among(C.TBATTLE_TEAM_STATUS_SH_READY, C.TBATTLE_TEAM_STATUS_SH_REST);

// Accounts and shop

export function getGameStatusIconPath(status: number): string {
  return `ui/game_status_${status}.png`;
}
export const WXAuthTypeName = names(
  {
    [C.WX_AUTH_TYPE_CODE]: 'CODE',
    [C.WX_AUTH_TYPE_ACCESS_TOKEN]: 'ACCESS_TOKEN',
    [C.WX_AUTH_TYPE_REFRESH_TOKEN]: 'REFRESH_TOKEN',
  },
  kind => `UNKNOWN(${kind})`,
);

export const checkActivityID = among(C.ACTIVITY_ID_DAY7, C.ACTIVITY_ID_GIFTPACK);
export const getActivityName = names({
  [C.ACTIVITY_ID_DAY7]: '@C_CONST_DAY7',
  [C.ACTIVITY_ID_ADV]: '@C_CONST_ADV',
  [C.ACTIVITY_ID_MONTHCARD]: '@C_CONST_MONTHCARD',
  [C.ACTIVITY_ID_FIRSTRECHARGE]: '@C_CONST_FIRSTRECHATGE',
  [C.ACTIVITY_ID_REPAY]: '@C_CONST_REPAY',
  [C.ACTIVITY_ID_GIFTCODE]: '@C_CONST_GIFTCODE',
  [C.ACTIVITY_ID_TOTALRECHARGE]: '@C_CONST_TOTALRECHARGE',
  [C.ACTIVITY_ID_LVREWARD]: '@C_CONST_LVREWARD',
  [C.ACTIVITY_ID_GIFTPACK]: '@C_CONST_GIFTPACK',
});
export const getPrefixByRResetMode = names(
  {
    [C.R_RESET_MODE_BY_DAY]: '@C_CONST_DAY',
    [C.R_RESET_MODE_BY_WEEK]: '@C_CONST_WEEK',
    [C.R_RESET_MODE_BY_MONTH]: '@C_CONST_MONTH',
  },
  '',
);
export const getPrefixByMallResetMode = names(
  {
    [C.MALL_RESET_MODE_BY_DAY]: '@C_CONST_DAY',
    [C.MALL_RESET_MODE_BY_WEEK]: '@C_CONST_WEEK',
    [C.MALL_RESET_MODE_BY_MONTH]: '@C_CONST_MONTH',
  },
  '',
);
