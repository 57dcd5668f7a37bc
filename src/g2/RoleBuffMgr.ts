import { Manager } from './Manager';

/** Effects on the role, that of radiation among them. */
export class G2RoleBuffMgr extends Manager {
  init(): void {}

  /** One that should keep the role out of fights. */
  hasCriticalBuff(): boolean {
    return false;
  }
  caculateRadEffect(_flag: boolean): void {}
  showBuffDialog(): void {}
}
