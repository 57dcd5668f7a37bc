import { Manager } from 'g2/Manager';

/** Friends and the blacklist. */
export class G2RoleRelationMgr extends Manager {
  init(): void {}
}
