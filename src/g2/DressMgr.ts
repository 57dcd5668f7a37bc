import { Common } from './common/Common';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** Clothes for looks: unlocked and worn. */
export class G2DressMgr extends Manager {
  init(): void {}

  /** As the player's own role would wear it; null when there is none. */
  getIconPath(dressID: number): string | null {
    const dress = G2DataMgr.inst().lookupDress(dressID);
    const gender = G2RoleMgr.inst().getMyGender();
    const icon = gender === Const.GENDER_MALE ? dress?.MaleIcon : gender === Const.GENDER_FEMAIL && dress?.FemaleIcon;
    return icon ? Common.itemIconPath(icon) : null;
  }
}
