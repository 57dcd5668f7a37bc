import { Common as Base } from 'g/common/Common';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Common } from 'g2/common/Common';
import { G2DeadMgr } from 'g2/DeadMgr';
import type { Messages } from 'g2/define/messages.gen';
import { G2FCMMgr } from 'g2/FCMMgr';
import { InfoMonsterTides } from 'g2/info/InfoMonsterTides';
import { InfoTeamAssBattle } from 'g2/info/InfoTeamAssBattle';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { InfoRecharge } from 'g2/recharge/InfoRecharge';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';

/** Hands the state of the game at entry to the managers, the role first, because others read it. */
export function installGameData(data: Messages['GameData']): void {
  G2RoleMgr.inst().installMyRolePb(data.roleInfo!);
  G2DeadMgr.inst().installDrop(data.roleInfo!.deadDrop);
  G2TimeWeatherMgr.inst().installTimePb(data.timeWeatherInfo ?? null);

  const team = data.teamInfo ? G2TeamMgr.inst().installTeamInfo(data.teamInfo) : null;
  for (const message of data.battleAssInfos) {
    const request = new InfoTeamAssBattle();
    request.initFromObj(message);
    team?.getMember(request.getRoleID())?.setAssInfo(request);
  }
  if (data.monsterTidesInfo) {
    const tides = new InfoMonsterTides();
    tides.initFromPb(data.monsterTidesInfo);
    G2MonsterTideMgr.inst().installInfo(tides);
  }
  Common.syncServerTime(Base.mergeTimeMilli(data.serverTimeS, data.serverTimeMS));
  if (data.rechargeInfo) {
    const recharge = new InfoRecharge();
    recharge.initFromObj(data.rechargeInfo);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_RECHARGE_INFO, recharge);
  }
  if (data.tbattles) G2TBattleMgr.inst().installTBattleBriefs(data.tbattles);
  if (data.tbattleOccupies) G2TBattleMgr.inst().installTBattleOccupies(data.tbattleOccupies);
  G2ActivityMgr.inst().installOpenActivityIDS(data.openActivityIDS);
  G2FCMMgr.inst().init(data.fcmEnable);
}
