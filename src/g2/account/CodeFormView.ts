import type { Sprite, TextInput, View } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { SecDownButton } from 'g/ui/SecDownButton';
import { Common } from 'g2/common/Common';
import { G2ViewMgr } from 'g2/ViewMgr';
import { grid } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { G2AccountMgr } from './AccountMgr';

interface CodeFormUI extends View {
  m_mobileInput: TextInput;
  m_validCodeInput: TextInput;
  m_getValidCodeBtnPH: Sprite;
  m_passwordInput: TextInput;
}

const CODE_LENGTH = 6;

/**
 * For layouts in which a code proves a mobile number: adds the button that asks for codes, and the checks of the
 * fields. `interval` names the seconds between two codes in the handshake record.
 */
export function codeForm<Layout extends new (...args: any[]) => CodeFormUI>(
  formLayout: Layout,
  usage: number,
  interval: 'regMobileVCMinIssueTime' | 'resetPasswordVCMinIssueTime',
) {
  return class CodeFormView extends formLayout {
    readonly m_getValidCodeBtn = new SecDownButton('ui/btn_007.png', '获取校验码');

    constructor(...args: any[]) {
      super(...args);
      const { m_getValidCodeBtn: button, m_getValidCodeBtnPH: place } = this;
      button.size(place.width, place.height);
      Object.assign(button, { sizeGrid: grid.btn_007, labelStroke: 2, labelColors: textColor.title });
      place.addChild(button);
      button.repeats = true; // an answer may have got lost
      button.on('click', this, this.onGetValidCodeBtnClick);
      this.on('display', this, this.onEnter);
    }

    /** The countdown outlives the screen that started it. */
    onEnter(): void {
      this.m_getValidCodeBtn.wait(G2AccountMgr.inst().getValidCodeNextAvaliableTime(usage));
    }
    onGetValidCodeBtnClick(): void {
      const mobile = this.m_mobileInput.text;
      if (!Base.checkMobile(mobile)) return G2ViewMgr.inst().tip('无效的手机格式.');
      G2AccountMgr.inst().sendValidCode(mobile, usage, () => this.onCodeSent());
    }
    onCodeSent(): void {
      G2ViewMgr.inst().tip('校验码已发往手机,请查收.');
      const info = G2AccountMgr.inst().getAccountServerInfo();
      if (!info) return Log.error('null accountServerInfo.');
      const next = this.m_getValidCodeBtn.caculateEndTimestamp(info[interval]);
      G2AccountMgr.inst().setValidCodeNextAvaliableTime(usage, next);
      this.m_getValidCodeBtn.wait(next);
    }

    /** The typed texts; null when something is wrong with them, which the player is told. */
    checkedInput(mobileTip: string, codeTip: string): { mobile: string; code: string; password: string } | null {
      const [mobile, code, password] = [this.m_mobileInput.text, this.m_validCodeInput.text, this.m_passwordInput.text];
      const error = Common.checkPassword(password);
      if (!Base.checkMobile(mobile)) G2ViewMgr.inst().tip(mobileTip);
      else if (code.length !== CODE_LENGTH) G2ViewMgr.inst().tip(codeTip);
      else if (error !== GErrors.OK) G2ViewMgr.inst().tipError(error);
      else return { mobile, code, password };
      return null;
    }
  };
}
