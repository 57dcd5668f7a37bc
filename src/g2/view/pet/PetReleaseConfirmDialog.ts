import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2SecondPwdMgr } from 'g2/SecondPwdMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { PetReleaseConfirmDialogUI } from 'ui/pet/PetReleaseConfirmDialogUI';
import { closeWithPet } from './closeWithPet';

const MARGIN = 15;

/** Shows the goods that come back for a pet, before it is set free for good. */
export class PetReleaseConfirmDialog extends PetReleaseConfirmDialogUI {
  private m_userData: InfoPet | null = null;
  private readonly m_rewardView = this.ui_rewardBg.addChild(new RoleChangesView(null, ROLE_CHANGES_SCHEME_REWARD()));

  constructor() {
    super();
    this.m_rewardView.anchorX = this.m_rewardView.anchorY = 0.5;
    for (const closer of [this.ui_closeBtn, this.ui_cancelBtn]) closer.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConrifmBtnClick);
    closeWithPet(this, () => this.m_userData?.id);
  }
  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
    this.refreshView();
  }

  refreshView(): void {
    const program = G2PetMgr.inst().caculateReleaseProgram(this.m_userData);
    if (!this.m_userData || !program) return Log.error('PetReleaseConfirmDialog.refreshView():null petInfo');
    this.ui_des.text = TEXT_F('@C_PETRELEASE_REFRESH', this.m_userData.getName());
    this.m_rewardView.displayProgram(program, Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
    const { ui_rewardBg: ground, ui_bottom: bottom, ui_bg: frame } = this;
    ground.height = this.m_rewardView.height + 2 * MARGIN;
    this.m_rewardView.pos(ground.width / 2, ground.height / 2);
    bottom.y = ground.y + ground.height;
    this.height = frame.height = bottom.y + bottom.height + MARGIN;
  }
  onConrifmBtnClick(): void {
    const pet = this.m_userData;
    if (!pet) return Log.error('PetReleaseConfirmDialog.onConrifmBtnClick():null petInfo');
    const release = (password: Maybe<string>) => G2PetMgr.inst().release(pet.id, password, () => this.close());
    G2SecondPwdMgr.inst().verify(release, Const.SECOND_PWD_FUNC_PET_RELEASE);
  }
}
registerView('g2.view.pet.PetReleaseConfirmDialog', PetReleaseConfirmDialog);
