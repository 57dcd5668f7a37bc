import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoCampBrief } from './InfoCampBrief';
import { InfoRoleBrief } from './InfoRoleBrief';

/** A camp at the node where the role is, with its owner. */
export class InfoNearbyCampRecord {
  private m_campInfo: InfoCampBrief | null = null;
  private m_ownerRoleInfo: InfoRoleBrief | null = null;
  private m_authCfgID = 0;

  initFromPb(message: Maybe<Messages['NearbyCamp']>): void {
    if (!message) return Log.error('InfoNearbyCampRecord.initFromPb():null _pb.');
    this.m_campInfo = null;
    if (message.campInfo) {
      this.m_campInfo = new InfoCampBrief();
      this.m_campInfo.initFromPb(message.campInfo);
    }
    this.m_ownerRoleInfo = null;
    if (message.ownerRoleInfo) {
      this.m_ownerRoleInfo = new InfoRoleBrief();
      this.m_ownerRoleInfo.initFromObj(message.ownerRoleInfo);
    }
    this.m_authCfgID = message.authCfgID;
  }

  getCampInfo(): InfoCampBrief | null {
    return this.m_campInfo;
  }
  getOwnerRoleInfo(): InfoRoleBrief | null {
    return this.m_ownerRoleInfo;
  }
  /** The rights of the player's role there: 0 for none, else a row of CampAuth. */
  getAuthCfgID(): number {
    return this.m_authCfgID;
  }
}
