import { createView, host } from 'engine';
import { shell } from 'g/shell';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { Manager } from 'g2/Manager';
import { G2ViewMgr } from 'g2/ViewMgr';

/** Nothing about the player or the device is read before the player has agreed to it. */
export class PrivacyMgr extends Manager {
  /** Goes on once the player has agreed, now or in an earlier run. */
  routine(onDone: () => unknown): void {
    const model = LocalStorageMgr.inst().getModel();
    if (model?.getPrivacyAgree()) return void onDone();
    const view = createView('g2.account.PrivacyView');
    view.callback = agreed => {
      if (!agreed) return G2ViewMgr.inst().tip('同意隐私保护协议后才能进入游戏.');
      model?.setPrivacyAgree(true);
      LocalStorageMgr.inst().save();
      onDone();
    };
    G2ViewMgr.inst().showNode(view, G2ViewMgr.LAYER_DIALOG);
    shell.prefetchGame(); // the player has a lot to read meanwhile
  }

  /** The native shell starts its SDKs only when it is told to; in a browser there are none. */
  supportDelaySdkInit(): boolean {
    return host.isNative;
  }
}
