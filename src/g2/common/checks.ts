import { GErrors } from 'g/define/GErrors';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import { s_checkNamePat } from './namePattern';

export { s_checkNamePat };

// Each check gives a result code: 0, or the reason for the player. Lengths count a Chinese character as one.

type Text = string | null | undefined;

/** For login names and passwords. */
export const ACCOUNT_LOGIN_NAME_MIN = 6;
export const ACCOUNT_LOGIN_NAME_MAX = 16;

export function checkName(name: Text, max: number, empty: number, tooLong: number, illegal: number): number {
  if (!name) return empty;
  if (name.length > max) return tooLong;
  return s_checkNamePat.test(name) ? illegal : GErrors.OK;
}
export function checkRoleName(name: Text): number {
  const { ERR_ROLE_NAME_EMPTY, ERR_ROLE_NAME_MAX, ERR_ROLE_NAME_ILLEGEL } = G2Errors;
  return checkName(name, limit('RoleNameMax'), ERR_ROLE_NAME_EMPTY, ERR_ROLE_NAME_MAX, ERR_ROLE_NAME_ILLEGEL);
}
export function checkPetName(name: Text): number {
  const { ERR_PET_NAME_EMPTY, ERR_PET_NAME_MAX, ERR_PET_NAME_ILLEGEL } = G2Errors;
  return checkName(name, limit('PetNameMax'), ERR_PET_NAME_EMPTY, ERR_PET_NAME_MAX, ERR_PET_NAME_ILLEGEL);
}
/** Furniture may go without a name of its own. */
export function checkFurnName(name: Text): number {
  const { ERR_FURN_NAME_MAX, ERR_FURN_NAME_ILLEGEL } = G2Errors;
  return checkName(name, limit('FurnNameMax'), GErrors.OK, ERR_FURN_NAME_MAX, ERR_FURN_NAME_ILLEGEL);
}
function limit(key: 'RoleNameMax' | 'PetNameMax' | 'FurnNameMax'): number {
  return G2DataMgr.inst().lookupGame(key) ?? 0;
}

export function checkAccountLoginName(name: Text): number {
  if (!name) return G2Errors.ERR_ACCOUNT_NAME_EMPTY;
  if (hasWrongLength(name)) return G2Errors.ERR_ACCOUNT_NAME_WRONG_LEN;
  return /^[A-Za-z0-9]*$/.test(name) ? GErrors.OK : G2Errors.ERR_ACCOUNT_ILLEGEL;
}
export function checkPassword(password: Text): number {
  if (!password) return G2Errors.ERR_ACCOUNT_LOGIN_PASS_EMPTY;
  if (hasWrongLength(password)) return G2Errors.ERR_ACCOUNT_LOGIN_PASS_WRONG_LEN;
  return /^[!-~]*$/.test(password) ? GErrors.OK : G2Errors.ERR_ACCOUNT_LOGIN_PASS_ILLEGEL;
}
function hasWrongLength(text: string): boolean {
  return text.length < ACCOUNT_LOGIN_NAME_MIN || text.length > ACCOUNT_LOGIN_NAME_MAX;
}

export function checkSecondPwd(password: Text): number {
  if (!password) return G2Errors.ERR_ACCOUNT_SECONDPWD_NULL;
  return /^[0-9]{6}$/.test(password) ? GErrors.OK : G2Errors.ERR_ACCOUNT_SECONDPWD_FORMATERR;
}
export function checkEmail(address: Text): number {
  const parts = address?.split('@') ?? [];
  return parts.length === 2 && parts[0] && parts[1] ? GErrors.OK : G2Errors.ERR_ACCOUNT_INVALID_EMAIL;
}
/** A name as in an identity card: Chinese characters, parted by a dot in names of other peoples. */
export function checkRealName(name: Text): number {
  return /^\p{Script=Han}+([·•]\p{Script=Han}+)*$/u.test(name ?? '') && name!.length >= 2
    ? GErrors.OK
    : G2Errors.ERR_SMRZ_INVALID_REALNAME;
}
export function checkIdentity(number: Text): number {
  return /^([0-9]{15}|[0-9]{17}[0-9Xx])$/.test(number ?? '') ? GErrors.OK : G2Errors.ERR_SMRZ_INVALID_IDENTITY;
}

/** True when the program includes a fight. */
export function checkHasBattleInProgrameStr(program: Text): boolean {
  return program?.includes(Const.ROLE_CMD_BATTLE_FIGHT_MONSTER) ?? false;
}
