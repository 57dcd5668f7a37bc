import type { Dictionary } from 'engine';
import type { Set } from 'g/common/Set';
import type { PathFindResult } from 'g/geo/PathFindResult';
import type { Messages } from './define/messages.gen';
import type { Rec } from './define/records';

/** The type of an entry's value. Only the compiler reads it. */
const holds = <Value>() => null as unknown as Value;

/** State of the game session. Logout removes it here, in this order. */
const SESSION = {
  /** Roles, newest first. */
  CACHE_ID_ROLE_LIST: holds<Rec<'InfoRoleBrief'>[]>(),
  CACHE_ID_MY_ROLE: holds<Rec<'InfoMyRole'>>(),
  CACHE_ID_ROLE_POS: holds<unknown>(),
  /** The path from the role's node to the one last tapped on the map. */
  CACHE_ID_MOVE_PATH: holds<PathFindResult<number>>(),
  CACHE_ID_CUR_NODE: holds<Rec<'InfoNode'>>(),
  CACHE_ID_CUR_CAMP_NODE: holds<Rec<'InfoCampNodeDetail'>>(),
  CACHE_ID_NEARBY_CAMP: holds<Rec<'InfoNearbyCamp'>>(),
  CACHE_ID_DEAD_PUSH_DEPRESS: holds<unknown>(),
  CACHE_ID_DETECT: holds<unknown>(),
  CACHE_ID_EXPLORE_RESULT_USE_CACHE: holds<unknown>(),
  /** The latest result of exploring, until its affair is over. */
  CACHE_ID_PENDING_EXPLORE_RESULT: holds<Messages['NetPack_Node_Explore_PUSH']>(),
  CACHE_ID_TIME_WEATHER: holds<Rec<'InfoTimeWeather'>>(),
  CACHE_ID_TEAM: holds<Rec<'InfoTeam'>>(),
  CACHE_ID_TEAM_ASS_BATTLE: holds<Rec<'InfoTeamAssBattle'>>(),
  CACHE_ID_BATTLE_STUB: holds<Rec<'InfoBattleStub'>>(),
  CACHE_ID_GUIDE_RUNNING: holds<number>(),
  CACHE_ID_GUIDE_STEP: holds<number>(),
  /** Server time minus the device's, in milliseconds. */
  CACHE_ID_SC_TIME_DIFF: holds<number>(),
  CACHE_ID_DEAD_DROP: holds<Rec<'InfoRoleProgram'>>(),
  CACHE_ID_MALL_INFO: holds<Rec<'InfoMall'>>(),
  CACHE_ID_MONSTER_TIDES: holds<Rec<'InfoMonsterTides'>>(),
  CACHE_ID_SCROLL_MSG: holds<Rec<'InfoScrollMsgs'>>(),
  /** Purpose of a code -> time from which the next one may be asked for. */
  CACHE_ID_VALID_CODE_NEXT_AVALIABLE_TIME: holds<Dictionary<number, number>>(),
  CACHE_ID_NEAR_ROLES: holds<Rec<'InfoNearRoles'>>(),
  CACHE_ID_ROLE_RELATION_FRIEND_REQUEST_LIST: holds<Rec<'InfoFriendRequest'>[]>(),
};

/** State of the game session, removed by the managers that own it. */
const OWNED = {
  CACHE_ID_CISS: holds<Dictionary<string, Rec<'InfoCISSCamp'>>>(),
  CACHE_ID_RECHARGE_INFO: holds<Rec<'InfoRecharge'>>(),
  CACHE_ID_ACTIVITY_OPEN_IDS: holds<Set<number>>(),
  CACHE_ID_GIFTCODE_REPAY_CODE: holds<string>(),
  CACHE_ID_LEAGUE_LIST: holds<Rec<'InfoLeagueBrief'>[]>(),
  CACHE_ID_LEAGUE_DETAIL: holds<Rec<'InfoLeagueDetail'>>(),
  CACHE_ID_LEAGUE_MATERIALS: holds<Rec<'InfoLeagueMaterials'>>(),
  CACHE_ID_LEAGUE_DAILY_DONATES: holds<Rec<'InfoLeagueDailyDonates'>>(),
  CACHE_ID_LEAGUE_SHOP_BUY_COUNTS: holds<Rec<'InfoLeagueShopBuyCounts'>>(),
  CACHE_ID_TBATTLE_BRIEFS: holds<Rec<'InfoTBattleBriefs'>>(),
  CACHE_ID_TBATTLE_OCCUPIES: holds<Rec<'InfoTBattleOccupies'>>(),
  CACHE_ID_SMRZ_INFO: holds<Rec<'InfoSMRZ'>>(),
};

/** State of the account, and notices that are shown once a run: both survive logout. */
const LASTING = {
  CACHE_ID_ACCOUNT_INFO: holds<Rec<'InfoAccount'>>(),
  CACHE_ID_ACCOUNT_LOGIN_TOKEN: holds<string>(),
  CACHE_ID_APL_TEST: holds<boolean>(),
  CACHE_ID_ACCOUNT_SERVER_INFO: holds<Rec<'InfoAccountServer'>>(),
  CACHE_ID_ACCOUNT_GAMELIST: holds<Rec<'InfoGameList'>>(),
  CACHE_ID_ACCOUNT_SELECTED_GAME: holds<string>(),
  CACHE_ID_AUTO_LOGIN_CLOSED: holds<boolean>(),
  CACHE_ID_ROLE_LOCK_REASONS: holds<Dictionary<string, number>>(),
  CACHE_ID_RECHARGE_ACTIVITY_DISPLAYED: holds<boolean>(),
  CACHE_ID_DIRECT_SIGNALS: holds<Set<number>>(),
  CACHE_ID_MIST_INFO: holds<Rec<'InfoMist'>>(),
  CACHE_ID_BSQ_SIM: holds<any>(),
};

type Entries = typeof SESSION & typeof OWNED & typeof LASTING;
type CacheID = keyof Entries;

const SESSION_IDS = Object.keys(SESSION) as CacheID[];
/** Each id is its own key. */
const CACHE_IDS = Object.fromEntries(
  [SESSION, OWNED, LASTING].flatMap(entries => Object.keys(entries)).map(id => [id, id]),
) as { readonly [ID in CacheID]: ID };

/** State that several areas share. Values are shared, not copied: a change is one for everybody. */
export class G2CacheMgr extends Object.assign(class {}, CACHE_IDS) {
  private static s_inst: G2CacheMgr | null = null;

  private readonly m_values = new Map<CacheID, unknown>();

  static inst(): G2CacheMgr {
    G2CacheMgr.s_inst ??= new G2CacheMgr();
    return G2CacheMgr.s_inst;
  }

  get<ID extends CacheID>(id: ID): Entries[ID] | null {
    return (this.m_values.get(id) as Entries[ID] | undefined) ?? null;
  }
  set<ID extends CacheID>(id: ID, value: Entries[ID] | null): void {
    this.m_values.set(id, value);
  }
  remove(id: CacheID): void {
    this.m_values.delete(id);
  }
  deinit(): void {
    for (const id of SESSION_IDS) this.remove(id);
  }
}
