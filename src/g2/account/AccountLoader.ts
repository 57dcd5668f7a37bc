import { stage } from 'engine';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Common } from 'g/common/Common';
import { DirtyWordFilter } from 'g/common/DirtyWordFilter';
import { Log } from 'g/common/Log';
import { loadNeeded } from 'g/common/loadNeeded';
import { once } from 'g/common/once';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { ACCOUNT_TABLES, G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { PrivacyMgr } from 'g2/privacy/PrivacyMgr';
import { UMeng } from 'g2/track/UMeng';
import { G2ViewMgr } from 'g2/ViewMgr';
import { AccountLoaderUI } from 'ui/account/AccountLoaderUI';
import { G2AccountMgr } from './AccountMgr';

/** Leads from the texts to the account scene: tables, pictures, sounds, consent, device, account server, one by one. */
export class AccountLoader extends AccountLoaderUI {
  constructor() {
    super();
    this.on('display', this, this.onEnter);
  }

  private onEnter(): void {
    G2DataMgr.inst().load(ACCOUNT_TABLES, () => this.onConfigLoadOK());
  }
  private onConfigLoadOK(): void {
    ClientTrace.inst().trace('a_data_load');
    loadNeeded([{ url: 'res/atlas/ui.atlas', type: 'atlas' }], () => this.onResLoadComplete());
  }
  private onResLoadComplete(): void {
    GAudioMgr.preloadAudios(G2DataMgr.inst().listAudioUrlByLoadStage(0), () => this.onLoadAllComplete());
  }
  private onLoadAllComplete(): void {
    const start = Common.getTimestampMS();
    DirtyWordFilter.instance.init(
      G2DataMgr.inst()
        .getArray('DirtyWord')
        .map(row => row.Word),
    );
    Log.debug(`脏词加载耗时:${Common.getTimestampMS() - start}`);
    GAudioMgr.playMusic(Const.MUSIC_BG);
    // The loader stays behind the consent and the handshake, until there is a scene.
    this.ui_logo.skin = 'ui/logo.png';
    this.ui_bg.visible = true;
    G2ViewMgr.inst().showScene(this.ui_bg);
    stage.endStart();
    this.destroy();
    this.privacyLogic();
  }

  private privacyLogic(): void {
    PrivacyMgr.inst().routine(() => {
      // The end of the handshake takes the overlay off.
      G2ViewMgr.inst().showLoading();
      if (!PrivacyMgr.inst().supportDelaySdkInit()) return this.onPrivacyComplete();
      const msgID = GDefine.APP_MSG_INIT_SDK;
      const goOn = once(() => this.onPrivacyComplete());
      GAppBridge.request({ msgID }, goOn, msgID, GAppBridge.PATIENCE);
    });
  }
  private onPrivacyComplete(): void {
    const goOn = once(() => {
      UMeng.logEvent(UMeng.EVENT_GAME_STARTUP);
      G2AccountMgr.inst().init();
      G2AccountMgr.inst().s(() => this.onShakeHand());
    });
    GDevice.init(() => {
      goOn();
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_DEVICE_INFO);
    });
  }
  private onShakeHand(): void {
    this.tapGameUpdate();
    G2AccountMgr.inst().showAccountScene();
  }

  /** Players who have the game from that store get new versions there. */
  private tapGameUpdate(): void {
    const tapNV = G2AccountMgr.inst().getAccountServerInfo()?.tapNV ?? 0;
    const device = GDevice.getDeviceInfo();
    if (tapNV <= 0 || device?.channel !== 'taptap' || device.nv >= tapNV) return;
    const content = '发现新版本，需要跳转到Taptap进行本次客户端更新，是否立即跳转？';
    G2ViewMgr.inst().showConfirmDialog('发现新版本', content, '确定', '取消', null, (selection: boolean) => {
      if (selection) GAppBridge.send({ msgID: GDefine.APP_MSG_TAP_GAME_UPDATE });
    });
  }
}
