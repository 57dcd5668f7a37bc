import { Button, host, Label, ResourceVersion, stage } from 'engine';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { AccountLoader } from 'g2/account/AccountLoader';
import { G2Config } from 'g2/Config';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { reportError } from 'g2/errorReport';
import { playSoundByAudioID } from 'g2/game/sounds';
import { G2HostMgr } from 'g2/HostMgr';
import { LangMgr } from 'g2/lang/LangMgr';
import { LocalStorageMgr } from 'g2/localstorage/LocalStorageMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { onOutdated } from './newVersion';

/** Starts the client, up to the account loader, and hears when the player leaves it and comes back. */
export class GameMain {
  constructor() {
    this.onResize();
    stage.on('resize', this, this.onResize);
    if (G2Config.CONFIG_FRAME_RATE) stage.frameRate = G2Config.CONFIG_FRAME_RATE as 'fast' | 'slow';
    Button.clickSound = () => playSoundByAudioID(Const.SOUND_ID_UI_CLICK);
    host.onError = reportError;
    host.onOutdated = onOutdated;

    LocalStorageMgr.inst().init();
    GAppBridge.init();
    if (GAppBridge.isOpen) {
      GAppBridge.setHandler(GDefine.APP_MSG_PAUSE, () => this.onPause());
      GAppBridge.setHandler(GDefine.APP_MSG_RESUME, () => this.onResume());
    }
    ClientInfo.init(() => G2HostMgr.inst().host(G2HostMgr.HOST_CLIENT));
    ClientTrace.inst().trace('start');

    if (G2Config.CONFIG_VERSION_ENABLE) ResourceVersion.enable('version.json', () => this.onVersionJsonLoaded());
    else this.onVersionJsonLoaded();
  }

  private onResize(): void {
    const scaleMode = Base.autoDecideScaleMode(0.3);
    Log.debug(`scaleMode:${scaleMode}`);
    stage.scaleMode = scaleMode;
  }

  onVersionJsonLoaded(): void {
    ClientTrace.inst().trace('version_json');
    if (!this.checkUpdate()) return;
    G2SettingMgr.inst().init();

    const label = new Label('Now Loading...');
    Object.assign(label, { fontSize: 30, color: '#FFFFFF', anchorX: 0.5, anchorY: 0.5 });
    label.pos(stage.designWidth / 2, stage.designHeight / 2);
    stage.addChild(label);
    LangMgr.inst().load(LangMgr.CN, () => {
      label.destroy();
      ClientTrace.inst().trace('lang_load');
      stage.addChild(new AccountLoader());
    });
  }

  /** False where the native client can't fetch its list of files: it must not start with old ones. */
  checkUpdate(): boolean {
    if (!G2Config.CONFIG_VERSION_ENABLE) return true;
    const runtime = GDevice.getDeviceInfo()?.runtime ?? 'none';
    if (runtime !== GDefine.RUNTIME_NATIVE || ResourceVersion.manifest) return true;
    Common.showNetError(Common.NET_ERROR_CAUSE_UPDATE);
    return false;
  }

  onPause(): void {
    Log.debug('**** onPause!');
  }
  onResume(): void {
    Log.debug('**** onResume!');
    G2NetMgr.inst().onResume();
    G2SettingMgr.inst().onResume();
  }
}
