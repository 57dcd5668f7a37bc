import type { Args } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { EVENT_IDS, type G2Events } from 'g2/define/events';
import type { Rec } from 'g2/define/records';
import { InfoRoleChange } from 'g2/info/InfoRoleChange';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2Theme } from 'g2/Theme';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import * as texts from './changeTexts';

// Lines of the chat's system channel about events in the role's life.

type Lines = (string | null | undefined)[];
type LinesOf = { [Name in keyof G2Events]?: (...args: Args<G2Events, Name>) => Lines };

const change = (type: string, id: number, amount: number) =>
  InfoRoleChange.valueOf(type, id, amount).toHTML(Const.ROLE_CHANGES_DISPLAY_MODE_UPDATE);
const withName = (textID: string, role: { name: string } | null, ...more: unknown[]) =>
  role && TEXT_F(textID, Common.filterHtml(role.name), ...more);
const ofMember = (textID: string, member: Maybe<Rec<'InfoTeamMember'>>) =>
  member && withName(textID, member.getRoleInfo());

function onEventPropertyUpdate(changes: texts.PropertyChanges, _reason: number, clientShowTip: boolean): Lines {
  if (!clientShowTip) return [];
  const told = texts.propertyChanges(changes, [Const.PROPERTY_HLYZ_R]);
  return told.map(each => change(Const.ROLE_CMD_PROPERTY_UPDATE, each.id, each.change));
}
function onEventItemBagUpdate(
  newItems: Rec<'InfoItem'>[],
  updates: texts.CountUpdate[],
  deletedItems: Rec<'InfoItem'>[],
): Lines {
  const changes = texts.itemChanges(newItems, updates, deletedItems);
  return changes.map(({ id, count }) => change(Const.ROLE_CMD_BAG_UPDATE, id, count));
}

function onEventKnowledgeLvExpUpdate(id: number, oldLv: number, newLv: number, oldExp: number, newExp: number): Lines {
  const knowledge = texts.found('Knowledge', id);
  if (!knowledge || newLv < oldLv) return [];
  const isHigher = newLv > oldLv;
  const gain = isHigher ? newExp : newExp - oldExp;
  return [
    isHigher ? TEXT_F('@C_MSSMGR_LVECPUPDATE', TEXT(knowledge.Name), newLv) : null,
    gain > 0 ? change(Const.ROLE_CMD_KNOWLEDGE_INC_EXP, id, gain) : null,
  ];
}
function onEventSkillLvExpUpdate(skillID: number, oldLv: number, newLv: number, expChange: number): Lines {
  const row = texts.found('Skill', skillID);
  if (!row) return [];
  return [
    expChange > 0 ? TEXT_F('@C_MSSMGR_SKILLLVEXPUPDATE1', TEXT(row.Name), expChange) : null,
    texts.skillLvReached(skillID, oldLv, newLv),
  ];
}

const onEventTimeUpdate = (_oldHour: number, hour: number): Lines => [TEXT(texts.found('Time', hour)?.Notify ?? '')];
const onEventWeatherUpdate = (): Lines => [
  TEXT(texts.found('Weather', G2TimeWeatherMgr.inst().getCurrentWeather())?.Msg ?? ''),
];
/** Warns at every visit of a place where others may attack. */
function onEventEnterNode(): Lines {
  const addr = G2RoleMgr.inst().getMyRoleAddr();
  const node = addr.getPosType() === Const.POS_TYPE_NODE ? texts.found('Node', addr.getNodeID()) : null;
  return node?.PVP ? [TEXT_F('@C_MSSMGR_ENTERNODE', TEXT(node.Name))] : [];
}

const onEventTeamNotifyJoin = (team: Rec<'InfoTeam'> | null): Lines => [
  team && TEXT_F('@C_MSSMGR_NOTIFYJOIN', Common.filterHtml(team.getTeamName())),
];
const askerOf = (request: Rec<'InfoTeamAssBattle'>) => G2TeamMgr.inst().getTeamInfo()?.getMember(request.getRoleID());
function onEventTeamNotifyAssBattle(request: Rec<'InfoTeamAssBattle'>): Lines {
  const team = G2TeamMgr.inst().getTeamInfo();
  const member = askerOf(request);
  const place = request.adr?.toWorldRegionNodeStr() ?? '--';
  if (member) return [withName('@C_MSSMGR_NOTIFYASSBATTLE', member.getRoleInfo(), place)];
  const reason = team ? `can't find member with roleID:${request.getRoleID()}` : 'null team info';
  Log.error(`MsgMgr.onEventTeamNotifyAssBattle():${reason}`);
  return [];
}
function onEventTBattleStatusUpdate(
  nodeID: number,
  _oldStatus: number,
  newStatus: number,
  _time: number,
  enrolledLeagueIDs: Set<string> | null,
): Lines {
  const league = G2LeagueMgr.inst().getRoleLeagueInfo();
  const concerns = newStatus === Const.TBATTLE_STATUS_PREPARE && league && enrolledLeagueIDs?.contain(league.leagueID);
  return concerns ? [TEXT_F('@C_TBATTLE_PREPARE_MSG', G2DataMgr.inst().lookupNodeName(nodeID))] : [];
}

function onEventRoleDressLockStatusUpdate(dressID: number, oldStatus: number, newStatus: number): Lines {
  if (!texts.isDressUnlocked(oldStatus, newStatus)) return [];
  const name = G2DataMgr.inst().lookupDressName(dressID);
  return [TEXT_F('@C_MSSMGR_DRESSLOCKSTATUSUPDATE', G2Theme.COLOR_HIGH_LIGHT_YELLOW, name)];
}
function onEventUnlockZaiju(zaijuID: number): Lines {
  const zaiju = texts.found('Zaiju', zaijuID);
  return zaiju ? [TEXT_F('@C_MSSMGR_UNLOCKZAIJU', Const.getColorByQuality(zaiju.Quality), TEXT(zaiju.Name))] : [];
}

/**
 * One line with the words of a floating notice. The text function is looked up only when the event comes: this file may
 * load before it.
 */
const line =
  <Args extends any[]>(text: () => (...args: Args) => string | null) =>
  (...args: Args): Lines => [text()(...args)];

/** Lines by the event that they follow. An empty line is left out. */
export const CHAT_LINES: LinesOf = {
  [EVENT_IDS.EVENT_ID_PROPERTY_UPDATE]: onEventPropertyUpdate,
  [EVENT_IDS.EVENT_ID_ITEMBAG_UPDATE]: onEventItemBagUpdate,
  [EVENT_IDS.EVENT_ID_ITEM_DURABILITY_UPDATE]: line(() => texts.itemBroken),
  [EVENT_IDS.EVENT_ID_WALLET_UPDATE]: line(() => texts.walletChanged),
  [EVENT_IDS.EVENT_ID_KNOWLEDGE_CREATE]: line(() => texts.knowledgeCreated),
  [EVENT_IDS.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE]: onEventKnowledgeLvExpUpdate,
  [EVENT_IDS.EVENT_ID_SKILL_CREATE]: line(() => texts.skillCreated),
  [EVENT_IDS.EVENT_ID_SKILL_LV_EXP_UPDATE]: onEventSkillLvExpUpdate,
  [EVENT_IDS.EVENT_ID_ROLE_EFFECT_ADD]: effect => [effect?.getAddMsg()],
  [EVENT_IDS.EVENT_ID_ROLE_EFFECT_DELETE]: effect => [effect?.getDeleteMsg()],
  [EVENT_IDS.EVENT_ID_QUEST_ACCPTED]: line(() => texts.questAccepted),
  [EVENT_IDS.EVENT_ID_QUEST_PROGRESS_UPDATE]: line(() => texts.questDone),
  [EVENT_IDS.EVENT_ID_QUEST_COMMITED]: line(() => texts.questCommitted),
  [EVENT_IDS.EVENT_ID_ROLE_NODE_STATUS_UPDATE]: line(() => texts.nodeUnlocked),
  [EVENT_IDS.EVENT_ID_TIME_UPDATE]: onEventTimeUpdate,
  [EVENT_IDS.EVENT_ID_WEATHER_UPDATE]: onEventWeatherUpdate,
  [EVENT_IDS.EVENT_ID_ENTER_NODE]: onEventEnterNode,
  [EVENT_IDS.EVENT_ID_TEAM_APPLY]: apply => [withName('@C_MSSMGR_TEAMAPPLY', apply.getRoleInfo())],
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_JOIN]: onEventTeamNotifyJoin,
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_OTHER_JOIN]: member => [ofMember('@C_MSSMGR_NOTIFYOTHERJOIN', member)],
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_EXIT]: () => [TEXT('@C_MSSMGR_NOTIFYEXIT')],
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_OTHER_EXIT]: member => [ofMember('@C_MSSMGR_NOTIFYOTHEREXIT', member)],
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_DISMISS]: () => [TEXT('@C_MSSMGR_NOTIFYDISMISS')],
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE]: onEventTeamNotifyAssBattle,
  [EVENT_IDS.EVENT_ID_TEAM_NOTIFY_ASS_BATTLE_START]: request => [
    ofMember('@C_MSSMGR_NOTIFYASSBATTLESTART', askerOf(request)),
  ],
  [EVENT_IDS.EVENT_ID_TBATTLE_STATUS_UPDATE]: onEventTBattleStatusUpdate,
  [EVENT_IDS.EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE]: onEventRoleDressLockStatusUpdate,
  [EVENT_IDS.EVENT_ID_ZAIJU_UNLOCK]: onEventUnlockZaiju,
  [EVENT_IDS.EVENT_ID_FURN_SKIN_UNLOCK]: line(() => texts.furnSkinUnlocked),
  [EVENT_IDS.EVENT_ID_MONTHCARD_UPDATE]: line(() => texts.monthCardUpdated),
};
