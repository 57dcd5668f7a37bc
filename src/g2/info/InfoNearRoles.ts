import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

/** Roles that a search has found, at a node or by a name. */
export class InfoNearRoles {
  roles: InfoRoleBrief[] = [];
  /** The node of the player's role at that time. */
  nodeID = 0;

  initFromObj(message: Maybe<Messages['NetPack_NodeNearRoles_RSP']>): void {
    if (!message?.roles) return Log.error('InfoNearRoles:null roles');
    this.roles = message.roles.map(roleMessage => {
      const role = new InfoRoleBrief();
      role.initFromObj(roleMessage);
      return role;
    });
  }
}
