import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';
import { InfoRoleProgram } from './InfoRoleProgram';

/** A line of the table that is shown after a battle. */
export interface BattleRecord {
  name: string;
  damageCause: number;
  damageBear: number;
  heal: number;
}

/** The deeds of one player and its pet in a battle. */
export class InfoBattleRoleTongji {
  roleID = '';
  roleName = '';
  staticDamageCause = 0;
  staticDamageBear = 0;
  staticHeal = 0;
  /** "" without a pet. */
  petName = '';
  petStaticDamageCause = 0;
  petStaticDamageBear = 0;
  petStaticHeal = 0;

  initFromObj(obj: Maybe<Messages['BattleRoleTongji']>): void {
    if (!obj) return Log.error('InfoBattleRoleTongji.initFromObj():null _obj');
    Object.assign(this, obj, { petName: TEXT(obj.petName ?? '') });
  }
  toRecords(records: BattleRecord[] = []): BattleRecord[] {
    records.push({
      name: this.roleName,
      damageCause: this.staticDamageCause,
      damageBear: this.staticDamageBear,
      heal: this.staticHeal,
    });
    if (!this.petName) return records;
    records.push({
      name: this.petName,
      damageCause: this.petStaticDamageCause,
      damageBear: this.petStaticDamageBear,
      heal: this.petStaticHeal,
    });
    return records;
  }
}

/** The result of a battle for the player. */
export class InfoBattleResult {
  battleID = '';
  battleType = 0;
  resultForRole = 0;
  income = new InfoRoleProgram();
  outgo = new InfoRoleProgram();
  tongjiInfo = new Dictionary<string, InfoBattleRoleTongji>();
  /** Waves cleared in a trial of the league. */
  wave = 0;
  // Damage by the players alone, without their pets.
  totalDamageCause = 0;
  totalDamageBear = 0;
  totalHeal = 0;

  /** Rounded up, so that a column adds up to 100 % or more. */
  static formatStaticPercentText(value: number, total: number): string {
    return `${total > 0 ? Math.ceil((value * 100) / total) : 0}%`;
  }

  initFromObj(obj: Maybe<Messages['BattleResult']>): void {
    if (!obj) return Log.error('InfoBattleResult.initFromObj():null _obj');
    this.battleID = obj.battleID;
    this.battleType = obj.battleType;
    this.resultForRole = obj.resultForRole;
    this.income.initFromObj(obj.income ?? null);
    this.outgo.initFromObj(obj.outgo ?? null);
    for (const roleObj of obj.tongjiInfo ?? []) {
      const role = new InfoBattleRoleTongji();
      role.initFromObj(roleObj);
      this.tongjiInfo.set(role.roleID, role);
    }
    this.wave = obj.wave;
    this.caculateTotalTongji();
  }
  caculateTotalTongji(): void {
    const total = (of: 'staticDamageCause' | 'staticDamageBear' | 'staticHeal') =>
      this.tongjiInfo.values.reduce((sum, role) => sum + role[of], 0);
    this.totalDamageCause = total('staticDamageCause');
    this.totalDamageBear = total('staticDamageBear');
    this.totalHeal = total('staticHeal');
  }
  getRecords(): BattleRecord[] {
    return this.tongjiInfo.values.flatMap(role => role.toRecords());
  }
}
