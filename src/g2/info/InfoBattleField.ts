import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The player or monster that opened a battle, or was attacked. */
export class InfoBattleOrigin {
  type = 0;
  roleID = '';
  monsterCfgID = 0;

  initFromObj(obj: Maybe<Messages['BattleOrigin']>): void {
    if (!obj) return Log.error('InfoBattleOrigin.initFromObj():null _obj');
    this.type = obj.type;
    this.roleID = obj.roleID;
    this.monsterCfgID = obj.monsterCfgID;
  }
}

/** The facts of one battle, from its lobby to its end. */
export class InfoBattleField {
  battleID = '';
  battleType = 0;
  battleInstanceID = 0;
  originAttacker: InfoBattleOrigin | null = null;
  originDefender: InfoBattleOrigin | null = null;
  maxSeconds = 0;
  /** The number of places on either side of the middle. */
  radius = 0;
  bgImg = '';
  /** The number of players that one side may hold. */
  roleCount = 0;
  joinCostEng = 0;
  /** Seconds in the lobby; 0 for no lobby. */
  prepareSeconds = 0;

  initFromObj(obj: Maybe<Messages['BattleField']>): void {
    if (!obj) return Log.error('InfoBattleField.initFromObj():null _obj');
    const { originAttacker, originDefender, ...facts } = obj;
    Object.assign(this, facts);
    this.originAttacker = originOf(originAttacker);
    this.originDefender = originOf(originDefender);
  }
}

function originOf(obj: Maybe<Messages['BattleOrigin']>): InfoBattleOrigin | null {
  if (!obj) return null;
  const origin = new InfoBattleOrigin();
  origin.initFromObj(obj);
  return origin;
}
