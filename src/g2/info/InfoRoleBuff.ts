/*
 * Keeps one timed effect as the server last described it and joins it to its table row on demand.
 * A message fills the three fields in place, so the same object can be refilled while others hold
 * it; a null message logs an error and changes nothing. Texts, kind and table duration all go
 * through read, which looks the row up by configID at each call, so they follow a refill at once.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { TEXT } from 'g2/lang/LangMgr';
import type { IRoleEffect } from './IRoleEffect';

/** An effect that the server gives and takes. */
export class InfoRoleBuff implements IRoleEffect {
  configID = 0;
  /** On the server's clock. */
  createTime = 0;
  /** Seconds; 0 or less for no end. */
  lastTime = 0;

  initFromPb(message: Maybe<Messages['RoleBuff']>): void {
    if (!message) return Log.error('InfoRoleBuff.initFromPb():null _pb');
    this.configID = message.configID;
    this.createTime = message.createTime;
    this.lastTime = message.lastTime;
  }

  getConfigID(): number {
    return this.configID;
  }
  getConfig(): Row<'RoleBuff'> | null {
    return G2DataMgr.inst().lookupRoleBuff(this.configID);
  }

  getIncDec(): number {
    return this.read('getIncDec', row => row.IncDec, Const.ROLE_BUFF_INC);
  }
  getName(): string {
    return this.read('getName', row => TEXT(row.Name), '???');
  }
  getDes(): string {
    return this.read('getDes', row => TEXT(row.Des), '???');
  }
  /**
   * The duration in the table row, not the lastTime field that the server sent and that
   * getRemainTime counts with.
   */
  getLastTime(): number {
    return this.read('getLastTime', row => row.LastTime, -1);
  }
  getAddMsg(): string {
    return this.read('getAddMsg', row => TEXT(row.AddMsg ?? ''), '');
  }
  getDeleteMsg(): string {
    return this.read('getDeleteMsg', row => TEXT(row.DeleteMsg ?? ''), '');
  }
  /** An effect that has run out stays at 0 until the server takes it away. */
  getRemainTime(): number {
    // With createTime 1000 and lastTime 60 this is 1 at 1059 and 0 from 1060 on; with lastTime 0
    // it is -1.
    return Common.getRemainSeconds(this.createTime, this.lastTime);
  }

  /**
   * A missing row costs an error in the log, under the asking getter's name, and the caller still
   * gets a value of the right type.
   */
  private read<T>(asker: string, answer: (row: Row<'RoleBuff'>) => T, otherwise: T): T {
    const row = this.getConfig();
    if (row) return answer(row);
    Log.error(`InfoRoleBuff.${asker}():can't find buff config with id:${this.configID}`);
    return otherwise;
  }
}
