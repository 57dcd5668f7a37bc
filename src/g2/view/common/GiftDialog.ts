import { type Image, registerView } from 'engine';
import { Log } from 'g/common/Log';
import type { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { GiftDialogUI } from 'ui/common/GiftDialogUI';
import { HIGHEST } from './noticeText';
import { RoleChangesView } from './RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from './roleChangesSchemes';

/** Items are drawn a little larger than their places. */
const OVERHANG = 8;

/** Shows things that the player has just received. */
export class GiftDialog extends GiftDialogUI {
  private readonly m_rewardView: RoleChangesView;
  private m_userData: InfoRoleProgram | null = null;

  constructor(title: string) {
    super();
    this.ui_title.text = title;
    this.m_rewardView = this.ui_rewardPanel.addChild(new RoleChangesView(null, ROLE_CHANGES_SCHEME_REWARD()));
    for (const closer of [this.ui_closeBtn, this.ui_confirmBtn]) closer.on('click', this, this.close);
  }

  setUserData(program: InfoRoleProgram): void {
    this.m_userData = program;
    this.refreshView();
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('GiftDialog.refreshView():null userData');
    this.m_rewardView.displayProgram(this.m_userData);
    const { width } = this.m_rewardView;
    const height = Math.min(this.m_rewardView.height, HIGHEST - 230);
    this.ui_rewardPH.size(width, height);
    this.ui_rewardPH.pos(this.width / 2, 105);
    this.ui_rewardPanel.pos(-OVERHANG / 2, 0).size(width + OVERHANG, height);
    place(this.ui_bg3, 100, height + 10);
    place(this.ui_bg2, 80, height + 50);
    place(this.ui_bg1, 0, height + 230);
    this.height = height + 230;
    this.ui_confirmBtn.y = height + 150;
  }
}

function place(frame: Image, y: number, height: number): void {
  frame.y = y;
  frame.height = height;
}

registerView('g2.view.common.GiftDialog', GiftDialog);
