// Failures are negative. The ErrorCode table describes each under its absolute value; codes marked * have no row there.

/** Result codes that the client makes itself or looks for in replies. */
export class G2Errors {
  /**
   * Errors.test.ts walks the static fields of this class and compares each name with the
   * ProgramName of the row: -20011 belongs to row 20011. A spelling such as ILLEGEL therefore has
   * to change in the table and here together.
   */
  static readonly ERR_ROLE_NAME_EMPTY = -20011;
  static readonly ERR_ROLE_NAME_MAX = -20012;
  static readonly ERR_ROLE_NAME_ILLEGEL = -20013;
  static readonly ERR_ROLE_NAME_DIRTY = -20014;

  /**
   * The test passes over codes without a row, so a slip in these two numbers or names would go
   * unnoticed.
   */
  static readonly ERR_NODE_GOTO_INVALID_PATH = -20251; // *
  static readonly ERR_NODE_GOTO_INSUFFICIENT_ENG = -20252; // *

  static readonly ERR_RECHARGE_GUEST_LIMIT = -20805;
  static readonly ERR_BAG_INSUFFICIENT_SPACE = -21001;

  static readonly ERR_BATTLE_NO_TARGET = -21503;
  static readonly ERR_BATTLE_OUTOF_AMMO = -21508;
  static readonly ERR_BATTLE_WRONG_WEAPON_TYPE = -21509;
  static readonly ERR_BATTLE_INSUFFICIENT_ITEM = -21511;
  static readonly ERR_BATTLE_INSUFFICIENT_HUG = -21512;
  static readonly ERR_BATTLE_JOIN_OBSERVER_WRONG_ADDR = -21514;

  static readonly ERR_ROLE_NAME_NOT_EXIST = -21604;
  static readonly ERR_FURN_NAME_MAX = -21618;
  static readonly ERR_FURN_NAME_ILLEGEL = -21619;
  /**
   * Not the same code as ERR_BATTLE_INSUFFICIENT_ITEM, -21511: a check for one does not catch the
   * other.
   */
  static readonly ERR_INSUFFICIENT_ITEM = -30012;

  static readonly ERR_ACCOUNT_NAME_EMPTY = -90101;
  static readonly ERR_ACCOUNT_NAME_WRONG_LEN = -90102;
  static readonly ERR_ACCOUNT_ILLEGEL = -90103;
  static readonly ERR_ACCOUNT_NAME_DIRTY = -90104;
  static readonly ERR_ACCOUNT_RV_LIMIT = -90105;
  static readonly ERR_ACCOUNT_LOGIN_PASS_EMPTY = -90201;
  static readonly ERR_ACCOUNT_LOGIN_PASS_WRONG_LEN = -90202;
  static readonly ERR_ACCOUNT_LOGIN_PASS_ILLEGEL = -90203;
  static readonly ERR_ACCOUNT_WRONG_PASS1 = -90204;
  static readonly ERR_ACCOUNT_INVALID_EMAIL = -90308; // *
  static readonly ERR_ACCOUNT_QQ_INVALID_TOKEN = -90311; // *
  static readonly ERR_ACCOUNT_WX_REFRESH_TOKEN_INVALID = -90408; // *

  static readonly ERR_BMART_SUSPICIOUS = -90504;
  static readonly ERR_SMRZ_INVALID_IDENTITY = -100002;
  static readonly ERR_SMRZ_INVALID_REALNAME = -100003;
  static readonly ERR_FCM_TIMEOUT = -100101;

  static readonly ERR_PET_NAME_EMPTY = -100302;
  static readonly ERR_PET_NAME_MAX = -100303;
  static readonly ERR_PET_NAME_ILLEGEL = -100304;
  static readonly ERR_PET_NAME_DIRTY = -100308;

  static readonly ERR_ACCOUNT_UNREG_GAMESERVER_WH = -100601;
  static readonly ERR_ACCOUNT_UNREG_LEAGUE_LIMIT = -100602;
  static readonly ERR_ACCOUNT_UNREG_FRIEND_LIMIT = -100603;
  static readonly ERR_ACCOUNT_UNREG_TEAM_LIMIT = -100604;
  static readonly ERR_ACCOUNT_UNREG_ONLINE_LIMIT = -100605;
  static readonly ERR_ACCOUNT_UNREG_SMRZ = -100606;
  static readonly ERR_ACCOUNT_UNREG_LOGIN_BLOCK = -100607;
  static readonly ERR_ACCOUNT_UNREG_INVALID_LOGIN_TOKEN = -100608;
  static readonly ERR_ACCOUNT_SECONDPWD_NULL = -100702;
  /**
   * The test expects exactly this name with this number as its one difference from the table.
   * Renaming it, or bringing the table into line, means changing that expectation too.
   */
  static readonly ERR_ACCOUNT_SECONDPWD_FORMATERR = -100703;
  /**
   * Should the table gain a row 100705, the test starts to compare its name with this one.
   */
  static readonly ERR_GOOGLE_PAY_CONNECT_FAILED = -100705; // *
}

export class Errors {
  /**
   * The test reads G2Errors alone, so nothing there compares this number with the table.
   */
  static readonly TEST_ERROR = -10001;
}
