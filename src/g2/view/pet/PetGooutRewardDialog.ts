import { type Callback, call, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2PetMgr } from 'g2/PetMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { PetGooutRewardDialogUI } from 'ui/pet/PetGooutRewardDialogUI';
import { closeWithPet } from './closeWithPet';

interface Found {
  petID: string;
  /** A role program. */
  reward: string;
}

/** A pet's finds. They wait until the player takes them; then the callback follows. */
export class PetGooutRewardDialog extends PetGooutRewardDialogUI {
  private m_userData: Found | null = null;
  private readonly m_rewardView = this.ui_rewardPH.addChild(new RoleChangesView(null, ROLE_CHANGES_SCHEME_REWARD()));

  constructor(
    title: string,
    private readonly m_callback: Callback,
  ) {
    super();
    this.ui_title.text = title;
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onReceiveBtnClick);
    closeWithPet(this, () => this.m_userData?.petID);
  }
  setUserData(found: Found): void {
    this.m_userData = found;
    this.refreshView();
  }
  getUserData(): Found | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('PetGooutRewardDialog.refreshView():null userData.');
    const { m_rewardView: rewards, ui_rewardPH: place, ui_bg1, ui_bg2, ui_bg3 } = this;
    rewards.displayProgram(new InfoRoleProgram(this.m_userData.reward), Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
    place.size(rewards.width, rewards.height);
    ui_bg3.height = rewards.height + 10;
    ui_bg2.height = ui_bg3.height + 40;
    this.ui_confirmBtn.y = ui_bg2.y + ui_bg2.height + 20;
    this.height = ui_bg1.height = 80 + ui_bg2.height + 100;
  }
  onReceiveBtnClick(): void {
    if (!this.m_userData) return;
    G2PetMgr.inst().rpcGooutFetchReward(this.m_userData.petID, () => {
      call(this.m_callback);
      this.close();
    });
  }
}
registerView('g2.view.pet.PetGooutRewardDialog', PetGooutRewardDialog);
