import { createView, registerView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { DEP_PushButton } from 'g/ui/DEP_PushButton';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { G2GiftCodeMgr } from 'g2/GiftCodeMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NeiguaMgr } from 'g2/NeiguaMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NumberEditorView } from 'g2/view/common/NumberEditorView';
import { SettingDialogUI } from 'ui/setting/SettingDialogUI';

const { SETTING_KEY_MUSIC_OPEN, SETTING_KEY_SOUND_OPEN, SETTING_KEY_BOX_CONSUME_EXCLUDE_UNBINDING } = G2SettingMgr;

/** The artists' licence asks for this line. */
const CREDIT = '图标：game-icons.net，CC BY 3.0';

/** Settings of the device and of the role, and the way out of the game. Those of auto-play are saved on closing. */
export class SettingDialog extends SettingDialogUI {
  private readonly m_musicSwitch = new DEP_PushButton('ui/btn_switch.png');
  private readonly m_soundSwitch = new DEP_PushButton('ui/btn_switch.png');
  readonly m_hugThresholdNE = new NumberEditorView(1, 1, Const.HUG_THRESHOLD_MAX);
  readonly m_autoHealThresholdNE = new NumberEditorView(1, 1, Const.AUTO_HEAL_THRESHOLD_MAX);
  private readonly m_secondPwdResetTimeView = new TimeCountdownView('-:-');
  /** Asks a little later than this device's clock says, for the server may need a moment longer. */
  private readonly m_secondPwdResetTimeoutHandler = () => this.timer.once(3000, this, this.caculateSecondPwd);

  // Auto-play as it was when the dialog opened.
  private m_oldAutoRecoverHug = false;
  private m_oldHugThreshold = 0;
  private m_oldAutoHeal = false;
  private m_oldAutoHealThreshold = 0;
  private m_isLogout = false;

  constructor() {
    super();
    this.initDeviceView();
    this.ui_about.text = `版本 ${Common.getRVString(Const.RES_VERSION)}　${CREDIT}`;
    this.ui_hugThresholdPH.addChild(this.m_hugThresholdNE);
    this.ui_autoHealThresholdPH.addChild(this.m_autoHealThresholdNE);
    this.initSecondPwdView();
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_logoutBtn.on('click', this, this.onLogoutBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SETTING_CHANGE, this.refreshSettingView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SECOND_PWD_UPDATE, this.refreshSecondPwdView);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }

  private onEnter(): void {
    const neigua = G2NeiguaMgr.inst().getRoleNeiguaInfo();
    if (neigua) {
      this.m_oldAutoRecoverHug = neigua.autoRecoverHug;
      this.m_oldHugThreshold = neigua.hugThreshold;
      this.m_oldAutoHeal = neigua.autoHeal;
      this.m_oldAutoHealThreshold = neigua.autoHealThreshold;
    }
    this.refreshSettingView();
    this.ui_giftcodeView.visible = !G2GameMgr.inst().isAplTest();
    this.refreshNeiguaView();
    this.refreshSecondPwdView();
    this.arrange();
    this.caculateSecondPwd();
  }
  /** Runs however the dialog closes. A logout comes last, so that the server still gets the changes. */
  private onExit(): void {
    this.timer.clear(this, this.caculateSecondPwd);
    this.saveNeigua();
    if (this.m_isLogout) G2GameMgr.inst().logout();
  }
  private onLogoutBtnClick(): void {
    this.m_isLogout = true;
    this.close();
  }

  /** Puts the open sections below each other and fits the frame to them. */
  private arrange(): void {
    let y = 77;
    for (const section of [this.ui_deviceView, this.ui_neiguaView, this.ui_secondPwdView, this.ui_giftcodeView]) {
      if (!section.visible) continue;
      section.y = y;
      y += section.height + 8;
    }
    this.ui_logoutBtn.y = y + 12;
    this.ui_about.y = y + 92;
    this.height = this.ui_frame.height = y + 134;
  }

  // Sound and costs

  private initDeviceView(): void {
    const switches = [
      [this.ui_musicSwitchPH, this.m_musicSwitch, SETTING_KEY_MUSIC_OPEN],
      [this.ui_soundSwitchPH, this.m_soundSwitch, SETTING_KEY_SOUND_OPEN],
    ] as const;
    for (const [place, button, key] of switches) {
      button.touch = 'off';
      button.y = (place.height - button.height) / 2;
      place.addChild(button);
      place.on('click', this, this.invert, [key]);
    }
    this.ui_consumeUnbindCHK.on('click', this, this.invert, [SETTING_KEY_BOX_CONSUME_EXCLUDE_UNBINDING]);
  }
  private invert(key: string): void {
    G2SettingMgr.inst().setSetting(key, !G2SettingMgr.inst().getSetting(key));
  }
  private refreshSettingView(): void {
    const isOn = (key: string) => !!G2SettingMgr.inst().getSetting(key);
    this.m_musicSwitch.setStatus(isOn(SETTING_KEY_MUSIC_OPEN));
    this.m_soundSwitch.setStatus(isOn(SETTING_KEY_SOUND_OPEN));
    this.ui_consumeUnbindCHK.selected = isOn(SETTING_KEY_BOX_CONSUME_EXCLUDE_UNBINDING);
  }

  // Auto-play

  private refreshNeiguaView(): void {
    const neigua = G2NeiguaMgr.inst().getRoleNeiguaInfo();
    if (!neigua) return Log.error('SettingDialog.refreshNeiguaView null roleNeiguaInfo.');
    this.ui_autoRecoverHugCHK.selected = neigua.autoRecoverHug;
    this.ui_autoHealCHK.selected = neigua.autoHeal;
    this.m_hugThresholdNE.setNumberInput(neigua.hugThreshold);
    this.m_autoHealThresholdNE.setNumberInput(neigua.autoHealThreshold);
  }
  private saveNeigua(): void {
    const neigua = G2NeiguaMgr.inst().getRoleNeiguaInfo();
    if (!neigua) return;
    const autoRecoverHug = this.ui_autoRecoverHugCHK.selected;
    const hugThreshold = this.m_hugThresholdNE.getNumberInput();
    const autoHeal = this.ui_autoHealCHK.selected;
    const autoHealThreshold = this.m_autoHealThresholdNE.getNumberInput();
    const isSame =
      autoRecoverHug === this.m_oldAutoRecoverHug &&
      hugThreshold === this.m_oldHugThreshold &&
      autoHeal === this.m_oldAutoHeal &&
      autoHealThreshold === this.m_oldAutoHealThreshold;
    if (isSame) return;
    Object.assign(neigua, { autoRecoverHug, hugThreshold, autoHeal, autoHealThreshold });
    G2NeiguaMgr.inst().save(neigua);
  }

  // Gift codes

  private onFetchBtnClick(): void {
    const code = this.ui_codeInput.text;
    if (code) G2GiftCodeMgr.inst().consume(code);
    else G2ViewMgr.inst().tip(TEXT('@C_GIFTCODE_ONFETCH'));
  }

  // Second password: the dialog only asks, every new state comes as a push.

  private initSecondPwdView(): void {
    Object.assign(this.m_secondPwdResetTimeView, { fontSize: 20, color: '#d53535', height: 72, valign: 'middle' });
    this.ui_forcedToResetPH.addChild(this.m_secondPwdResetTimeView);
    this.ui_secondPwdCheck.touch = 'off';
    this.ui_secondPwdUsingBtn.on('click', this, this.onSecondPwdUsingBtnClick);
    this.ui_cencelBtn.on('click', this, this.onCancelBtnClick);
    this.ui_secondSettingBtn.on('click', null, () =>
      G2ViewMgr.inst().showDialog(createView('g2.view.second_pwd.SecondPwdSensitiveDialog')),
    );
    this.ui_secondChangeBtn.on('click', null, () =>
      G2ViewMgr.inst().showDialog(createView('g2.view.second_pwd.SecondPwdModifyDialog')),
    );
  }
  private refreshSecondPwdView(): void {
    const info = G2SecondPwdMgr.inst().getRoleSecondPwdInfo();
    if (!info) return Log.error('SettingDialog.refreshSecondPwdView null roleSecondPwdInfo.');
    const isResetting = info.resetStatus === Const.SECOND_PWD_RESET_STATUS_RESETTING;
    this.ui_secondPwdCheck.selected = info.isUsing;
    this.ui_secondPwdUsingBtn.label = info.isUsing ? '关闭' : '开启';
    this.ui_secondSettingBtn.visible = this.ui_secondChangeBtn.visible = !isResetting && info.hasPwd;
    for (const control of [this.ui_forced_to_reset, this.ui_forcedToResetPH, this.ui_cencelBtn]) {
      control.visible = isResetting;
    }
    if (!isResetting) return this.m_secondPwdResetTimeView.setToTime(0);
    const waitTime = G2DataMgr.inst().lookupGame('SecondPwdResetWaitTime') ?? 0;
    this.m_secondPwdResetTimeView.setToTime(info.resetTime + waitTime, this.m_secondPwdResetTimeoutHandler);
  }
  private caculateSecondPwd(): void {
    G2SecondPwdMgr.inst().rpcCaculate();
  }

  private onSecondPwdUsingBtnClick(): void {
    const manager = G2SecondPwdMgr.inst();
    const info = manager.getRoleSecondPwdInfo();
    if (!info?.hasPwd) return manager.showEnableDialog();
    if (!info.isUsing) return manager.rpcEnable();
    manager.verify((password: string) => {
      manager.rpcDisable(password, () => G2ViewMgr.inst().tip(TEXT('@C_HIDE_SECONDPWD_OK')));
    });
  }
  private onCancelBtnClick(): void {
    const manager = G2SecondPwdMgr.inst();
    manager.verify((password: string) => {
      manager.rpcCancelReset(password, () => G2ViewMgr.inst().tip(TEXT('@C_HIDE_RESET_SECONDPWD_OK')));
    });
  }
}
registerView('g2.view.setting.SettingDialog', SettingDialog);
