/*
 * Turns a list of role messages into role objects. Each load starts a fresh dictionary, so roles
 * absent from the new list drop out; a repeated id keeps its later message.
 */
import { Dictionary } from 'engine';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** Roles by their ids. */
export class InfoNearbyRoles {
  m_roles = new Dictionary<string, InfoRoleBrief>();

  initFromPb(messages: readonly Messages['RoleBrief'][]): void {
    this.m_roles = new Dictionary();
    for (const message of messages) {
      const role = new InfoRoleBrief();
      role.initFromObj(message);
      this.m_roles.set(role.getID(), role);
    }
  }
  getRoles(): InfoRoleBrief[] {
    return this.m_roles.values;
  }
}
