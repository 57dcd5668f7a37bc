import { Manager } from 'g2/Manager';

/** Effects on the role, that of radiation among them. */
export class G2RoleBuffMgr extends Manager {
  init(): void {}

  caculateRadEffect(_flag: boolean): void {}
  showBuffDialog(): void {}
}
