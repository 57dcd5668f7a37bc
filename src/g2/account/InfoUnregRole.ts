import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';

export interface UnregRoleObj {
  gameID: string;
  roleName: string;
  roleLv: number;
  isInLeague: boolean;
  isOnline: boolean;
  isInTeam: boolean;
  hasFriend: boolean;
}

/** A role of an account that is to be deleted, with the ties that have to end before. */
export class InfoUnregRole {
  gameID = '';
  roleName = '';
  roleLV = 0;
  isInLeague = false;
  isOnline = false;
  isInTeam = false;
  hasFriend = false;

  initFromObj(obj: Maybe<UnregRoleObj>): void {
    if (!obj) return Log.error('InfoUnregRole.initFromObj():null _obj');
    this.gameID = obj.gameID;
    this.roleName = obj.roleName;
    this.roleLV = obj.roleLv;
    this.isInLeague = !!obj.isInLeague;
    this.isOnline = !!obj.isOnline;
    this.isInTeam = !!obj.isInTeam;
    this.hasFriend = !!obj.hasFriend;
  }

  toString(): string {
    const { gameID, roleName, roleLV, isInLeague, isOnline, isInTeam, hasFriend } = this;
    return `游戏服务器ID:${gameID} 角色名:${roleName} 角色等级:${roleLV} 是否在联盟中:${isInLeague} 是否在线:${isOnline} 是否在队伍中:${isInTeam} 是否有好友:${hasFriend} `;
  }
}
