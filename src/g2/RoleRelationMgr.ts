import { Manager } from './Manager';

/** Friends and the blacklist. */
export class G2RoleRelationMgr extends Manager {
  init(): void {}
}
