import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The server's form of an outlook: a message with lists of pairs, or program text with objects in their place. */
export type OutlookObj = Partial<Omit<Messages['Outlook'], 'N' | 'DS'>> & { N?: Ids; DS?: Ids };
type Ids = number[] | Record<string, number>;

/**
 * The looks of a figure, built by one of the `init...` calls: a picture, or a paper doll. Lists and the face are kept
 * as given and never changed here; the dress is a copy, in which screens try things on.
 */
export class InfoOutlook {
  /** The form in which it was given. */
  originType: number = Const.OUTLOOK_TYPE_UNKNOWN;
  /** The form that is drawn: a picture, a doll or, after a failure, nothing. */
  actualType: number = Const.OUTLOOK_TYPE_UNKNOWN;
  /** The row of Outlook from which it was made. */
  configID = 0;
  pic = '';
  private m_avatars: number[] | null = null;
  private m_gender: number | null = null;
  private m_nielian: Dictionary<number, number> | null = null;
  private m_equips: number[] | null = null;
  private m_weaponSlot: number | null = null;
  private m_specialWeapon = 0;
  private m_dress: Dictionary<number, number> | null = null;

  static ofConfig(configID: number): InfoOutlook {
    const outlook = new InfoOutlook();
    outlook.initAsConfigOutlook(configID);
    return outlook;
  }

  initAsConfigOutlook(configID: number): void {
    this.actualType = Const.OUTLOOK_TYPE_UNKNOWN;
    this.configID = configID;
    const row = G2DataMgr.inst().lookupOutlook(configID);
    if (!row) return logConfig(`can't find outlook config with id:${configID}`);
    if (row.Type === Const.OUTLOOK_TYPE_PIC) {
      this.initAsPicOutlook(row.Pic ?? '', Const.OUTLOOK_TYPE_CONFIG);
    } else if (row.Type === Const.OUTLOOK_TYPE_AVATAR) {
      const face = Common.convertArray2Dictionary(row.Nielian);
      const { Avatars, Gender, Equips, WeaponSlot } = row;
      this.initAsAvatarOutlook(Avatars, Gender, face, Equips, WeaponSlot, null, 0, Const.OUTLOOK_TYPE_CONFIG);
    } else logConfig(`unknown outlook type:${row.Type}`);
  }

  initAsPicOutlook(pic: string, originType: number = Const.OUTLOOK_TYPE_PIC): void {
    this.originType = originType;
    this.actualType = Const.OUTLOOK_TYPE_PIC;
    this.pic = pic;
  }

  /** Without a weapon slot the figure holds no weapon. */
  initAsAvatarOutlook(
    avatars: number[] | null,
    gender: number | null,
    nielian: Dictionary<number, number> | null,
    equips: number[] | null,
    weaponSlot: number | null,
    dress: Dictionary<number, number> | null = null,
    specialWeapon = 0,
    originType: number = Const.OUTLOOK_TYPE_AVATAR,
  ): void {
    this.originType = originType;
    this.actualType = Const.OUTLOOK_TYPE_AVATAR;
    this.m_avatars = avatars;
    this.m_gender = gender;
    this.m_nielian = nielian;
    this.m_equips = equips;
    this.m_weaponSlot = weaponSlot;
    this.m_specialWeapon = specialWeapon;
    this.m_dress = Common.cloneDic(dress);
  }

  initFromObj(obj: OutlookObj | null | undefined): void {
    if (!obj) return Log.error('InfoOutlook:null _json');
    if (obj.T === Const.OUTLOOK_TYPE_CONFIG) this.initAsConfigOutlook(obj.C ?? 0);
    else if (obj.T === Const.OUTLOOK_TYPE_PIC) this.initAsPicOutlook(ownPicture(obj.P ?? ''));
    else if (obj.T === Const.OUTLOOK_TYPE_AVATAR) {
      const { A = null, G = null, N, E = null, WS = null, DS } = obj;
      this.initAsAvatarOutlook(A, G, idsOf(N), E, WS, idsOf(DS));
    } else Log.error(`InfoOutlook:invalid outlookType:${obj.T}`);
  }

  getActualType(): number {
    return this.actualType;
  }
  getConfigID(): number {
    return this.configID;
  }
  getPic(): string {
    return this.pic;
  }

  getAvatars(): readonly number[] {
    return this.m_avatars ?? Common.EMPTY_ANY_ARRAY;
  }
  /** Null when it was never set. */
  getGender(): number | null {
    return this.m_gender;
  }
  /** Part of the face -> chosen piece. */
  getNielian(): Dictionary<number, number> {
    return this.m_nielian ?? Common.EMPTY_DICTIONARY;
  }
  /** Config ids of the worn items, weapons included. */
  getEquips(): readonly number[] {
    return this.m_equips ?? Common.EMPTY_ANY_ARRAY;
  }
  getWeaponSlot(): number | null {
    return this.m_weaponSlot;
  }
  /** 0 for none. */
  getSpecialWeapon(): number {
    return this.m_specialWeapon;
  }

  /** A row of Dress, or `SLOT_DISPLAY_EQUIP` or `SLOT_DISPLAY_HIDE`. */
  getDressID(slot: number): number {
    return this.m_dress?.get(slot) ?? Const.SLOT_DISPLAY_EQUIP;
  }
  setDressID(slot: number, dressID: number): void {
    this.m_dress ??= new Dictionary();
    this.m_dress.set(slot, dressID);
  }
}

function logConfig(message: string): void {
  Log.error(`InfoOutlook.initAsConfigOutlook():${message}`);
}

/**
 * The path of a picture below the client's own folder. No other address is allowed: it would make other players'
 * devices fetch from there.
 */
function ownPicture(path: string): string {
  if (/^\w[\w./-]*$/.test(path) && !path.includes('..')) return path;
  Log.error(`InfoOutlook:no picture of the client:${path}`);
  return '';
}

function idsOf(ids: Ids | undefined): Dictionary<number, number> {
  return Array.isArray(ids) ? Common.convertArray2Dictionary(ids) : Common.convertObject2Dictionary(ids);
}
