import { createView, type Sprite, timer } from 'engine';
import { G2BattleMgr_V1 } from './battle/BattleMgr_V1';
import { G2CacheMgr } from './CacheMgr';
import { moveRoleTo } from './camp/moveRole';
import type { Messages } from './define/messages.gen';
import { G2GameMgr } from './GameMgr';
import { InfoRoleProgram } from './info/InfoRoleProgram';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** The role's death, up to its rebirth. */
export class G2DeadMgr extends Manager {
  private m_view: Sprite | null = null;

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_ROLE_DEAD, this.onRoleDead);
  }
  /** Takes in the role's losses by its death. */
  installDrop(drop: string): void {
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_DEAD_DROP, new InfoRoleProgram(drop || null));
  }
  getDeadStatus(): boolean {
    return G2RoleMgr.inst().getMyRoleInfo()?.getDeadStatus() ?? false;
  }

  /** A role that dies in a battle sees the battle's result first. */
  private onRoleDead({ deadReason, drop }: Messages['NetPack_RoleDead_PUSH']): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    role?.setDeadStatus(true);
    role?.setDeadReason(deadReason);
    this.installDrop(drop);
    if (!G2BattleMgr_V1.inst().isBattlePlayerDisplay()) return this.showDeadView();
    const player = G2BattleMgr_V1.getBattlePlayerInst();
    // By the next frame a logout, which closes the battle as well, has taken the role away.
    player.once('undisplay', this, () => timer.nextFrame(this, this.showDeadView));
  }
  /** One at a time: news of a death may come while the player is entering with a dead role. */
  showDeadView(): void {
    if (!this.getDeadStatus()) return;
    this.m_view?.removeSelf();
    this.m_view = createView('g2.view.common.DeadView');
    G2NodeMgr.inst().halt(); // or the screen would stay covered
    G2ViewMgr.inst().closeAllDialog();
    G2ViewMgr.inst().showNode(this.m_view, G2ViewMgr.LAYER_BATTLE_PLAYER);
  }

  /** Asks for rebirth. The screen closes with the answer; a refusal brings it back. */
  reqReborn(): void {
    this.ask(
      G2NetMgr.NET_RPC_ROLE_REBORN,
      null,
      reply => {
        if (G2NetMgr.detectError(reply)) return this.showDeadView();
        G2RoleMgr.inst().getMyRoleInfo()!.setDeadStatus(false);
        moveRoleTo(reply.addr);
        G2GameMgr.inst().enterGame();
      },
      { silent: true },
    );
  }
}
