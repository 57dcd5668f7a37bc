import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import type { InfoGiftCode } from 'g2/info/InfoGiftCode';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { GiftcodeViewUI } from 'ui/common/GiftcodeViewUI';
import { RoleChangesView } from './RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from './roleChangesSchemes';

/** The gift of a code, in a dialog as high as it needs. */
export class GiftcodeView extends GiftcodeViewUI {
  private m_userData: InfoGiftCode | null = null;
  private readonly m_rewardView = this.addChild(new RoleChangesView(null, ROLE_CHANGES_SCHEME_REWARD()));

  constructor(
    width: number,
    private readonly m_showCode = true,
  ) {
    super();
    this.width = this.ui_des.width = width;
    this.ui_code.visible = m_showCode;
    this.m_rewardView.anchorX = 0.5;
    for (const part of [this.ui_code, this.ui_name, this.ui_des, this.m_rewardView]) part.x = width / 2;
  }

  setUserData(info: InfoGiftCode): void {
    this.m_userData = info;
    this.refreshView();
  }
  getUserData(): InfoGiftCode | null {
    return this.m_userData;
  }
  refreshView(): void {
    const info = this.m_userData;
    if (!info) return Log.error('GiftcodeView.refreshView():null userData');
    if (this.m_showCode) this.ui_code.text = info.code;
    this.ui_name.text = info.schemeName;
    this.ui_des.text = info.schemeDes;
    this.m_rewardView.y = this.ui_des.y + this.ui_des.height + 10;
    const program = new InfoRoleProgram();
    program.pushString(info.gift);
    this.m_rewardView.displayProgram(program, Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
    this.height = this.m_rewardView.y + this.m_rewardView.height;
  }
}
registerView('g2.view.common.GiftcodeView', GiftcodeView);
