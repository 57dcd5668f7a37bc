import { timer } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2NeiguaMgr } from './NeiguaMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TeamMgr } from './TeamMgr';

const LOBBY_DELAY = 1000;

/** The fights of auto-play: what it does in lobbies, and how it comes out of results. */
export class NeiguaBattles {
  /** The server has ended the fight, and its screens are still to go. */
  private m_isOver = false;

  /** Its own fights begin when the player wants; those of others it joins. */
  enterLobby(): void {
    const stub = G2BattleMgr_V1.inst().battleStubInfo();
    if (!stub) return Log.error('NeiguaMgr.onEventBattlePrepareViewEnter():null battleStubInfo.');
    const { originAttacker, originDefender, prepareSeconds } = stub.getBattleFieldInfo()!;
    const roles = [originAttacker, originDefender].filter(side => side?.type === Const.BATTLE_UNIT_TYPE_ROLE);
    const isOwn = roles.some(side => side!.roleID === G2RoleMgr.inst().getMyID());
    if (isOwn) timer.once(LOBBY_DELAY, this, this.prepareOwn, [prepareSeconds]);
    else G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__JOIN_GROUP);
  }
  private prepareOwn(prepareSeconds: number): void {
    const info = G2NeiguaMgr.inst().getRoleNeiguaInfo()!;
    if (G2TeamMgr.inst().getTeamInfo() && info.autoRequestAss) {
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__REQUEST_ASS);
    }
    const wait = Common.confineNumber(info.battleWaitTime, Const.NEIGUA_BATTLE_WAIT_TIME_MIN, prepareSeconds);
    if (prepareSeconds - wait > 2) timer.once(wait * 1000, this, this.battlePrepareViewReadyTimer);
  }
  private battlePrepareViewReadyTimer(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__READY);
  }

  begin(): void {
    this.m_isOver = false;
    timer.clear(this, this.battlePrepareViewReadyTimer);
  }
  end(): void {
    this.m_isOver = true;
  }
  /** The player takes over, also a result that is still to come. */
  stop(): void {
    this.m_isOver = false;
  }
  /** The result comes on show some time after the fight has ended, and takes the fight off the screen when it goes. */
  leave(): void {
    if (!this.m_isOver) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NEIGUA_CLOSE_BATTLE_RESULT_DIALOG);
    this.m_isOver = G2BattleMgr_V1.inst().isInBattle();
  }
}
