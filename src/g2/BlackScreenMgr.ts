import { type Callback, createView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from './DataMgr';
import type { Messages } from './define/messages.gen';
import { InfoBlackScreen } from './info/InfoBlackScreen';
import { textOf } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Stories told on a black screen. */
export class G2BlackScreenMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_BLACKSCREEN, this.onNetPushBlackScreen);
  }
  private onNetPushBlackScreen({ blackScreenID }: Messages['NetPack_BlackScreen_PUSH']): void {
    this.playBlackScreen(blackScreenID);
  }

  /** The end handler runs after the player's last tap. For a story that doesn't exist it never runs. */
  playBlackScreen(blackScreenCfgID: number, endHandler: Callback = null): void {
    const row = G2DataMgr.inst().lookupDic('BlackScreen', blackScreenCfgID);
    if (!row) return Log.error(`BlackScreenMgr:can't find black screen config with id:${blackScreenCfgID}`);
    const scene = new InfoBlackScreen(row.DefaultWait);
    scene.initFromString(textOf(row.Content));
    const player = createView('g2.view.blackscreen.BlackScreenPlayer');
    G2ViewMgr.inst().showNode(player, G2ViewMgr.LAYER_BLACKSCREEN);
    player.play(scene, endHandler);
  }
}
