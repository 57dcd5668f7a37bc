import type { Callback } from 'engine';
import { Manager } from './Manager';

/** Friends and the blacklist. */
export class G2RoleRelationMgr extends Manager {
  init(): void {}

  friendRequest(_roleID: string, _complete: Callback = null): void {}
  relationBlack(_roleID: string, _complete: Callback = null): void {}
}
