import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import type { IRoleEffect } from './IRoleEffect';

/** An effect that the client finds by itself: the place radiates more than the role can bear. */
export class InfoRoleRadEffect implements IRoleEffect {
  /** @param diff The radiation beyond what the role can bear. */
  constructor(public diff: number) {}

  getIncDec(): number {
    return Const.ROLE_BUFF_DEC;
  }
  getName(): string {
    return TEXT_F('@C_INFOROLERADEFFECT_RADNAME', this.diff);
  }
  getDes(): string {
    return TEXT_F('@C_INFOROLERADEFFECT_RADDES1', G2Theme.COLOR_DEC, this.getDecRatioStr());
  }
  /** The percentage by which life and defence are lowered. */
  getDecRatioStr(): string {
    const percent = this.diff * (G2DataMgr.inst().lookupGame('RadRatio') ?? 0) * 100;
    return (Math.round(percent * 10) / 10).toFixed(1);
  }
  getLastTime(): number {
    return -1;
  }
  getRemainTime(): number {
    return -1;
  }
  getAddMsg(): string {
    return TEXT('@C_INFOROLERADEFFECT_RADDES2');
  }
  getDeleteMsg(): string {
    return TEXT('@C_INFOROLERADEFFECT_RADDES3');
  }
}
