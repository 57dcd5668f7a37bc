import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common as GameCommon } from 'g2/common/Common';
import type { Messages } from 'g2/define/messages.gen';

/** Facts that the server tells of the viewer's own unit alone. */
export class InfoBattleUnitMyData {
  petCaptures: number[] = [];
  /** Item -> count that may be used up in this battle. */
  items = new Dictionary<number, number>();
  throwCount = 0;
  specialWeaponUsed = false;
  /** Cooldown key of an action -> time of its end, in milliseconds on the server's clock. */
  private readonly m_cdTable = new Dictionary<string, number>();

  initFromObj(obj: Maybe<Partial<Messages['BattleUnitMyData']>>): void {
    if (!obj) return Log.error('InfoBattleUnitMyData.initFromObj():null _obj');
    const { cdKeyList: keys, cdExpireSList: seconds, cdExpireMSList: milliseconds } = obj;
    if (keys && seconds && milliseconds) {
      for (const [i, key] of keys.entries()) {
        this.setCDExpireTime(key, Common.mergeTimeMilli(seconds[i], milliseconds[i]));
      }
    }
    this.petCaptures = [...(obj.petCaptures ?? [])];
    this.items = Common.convertArray2Dictionary(obj.items);
    this.throwCount = obj.throwCount ?? 0;
    this.specialWeaponUsed = obj.specialWeaponUsed ?? false;
  }

  setCDExpireTime(actionKey: string, expireTime: number): void {
    this.m_cdTable.set(actionKey, expireTime);
  }
  /** The end of a cooldown; 0 for none. */
  getCDExpireTime(actionKey: string): number {
    return this.m_cdTable.get(actionKey) ?? 0;
  }
  /** The rest of a cooldown in seconds, with fractions. */
  getCD(actionKey: string): number {
    const end = this.getCDExpireTime(actionKey);
    return end > 0 ? Math.max(0, (end - GameCommon.getEstimateServerTimeMS()) / 1000) : 0;
  }

  countPetCaptures(): number {
    return this.petCaptures.length;
  }
  pushPetCapture(unitCfgID: number): void {
    this.petCaptures.push(unitCfgID);
  }
}
