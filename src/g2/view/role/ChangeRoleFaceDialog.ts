import { type Dictionary, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { defaultFaces, NielianSelectorView } from 'g2/view/createrole/NielianSelectorView';
import { ChangeRoleFaceDialogUI } from 'ui/role/ChangeRoleFaceDialogUI';

/** Gives the role another face, and perhaps another gender, for the price of a card. */
export class ChangeRoleFaceDialog extends ChangeRoleFaceDialogUI {
  readonly m_nielianSelectorView = new NielianSelectorView();
  private readonly m_roleAvatarView = new OutlookView(null, OutlookView.roleDimention);
  /** Gender -> the face to begin with: part of it -> piece. */
  private m_defaultNielian: Dictionary<number, number>[] = [];

  constructor(private readonly m_itemID: string) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    this.on('display', this, this.onEnter);
  }

  onEnter(): void {
    this.initDefaultNielian();
    const selector = this.ui_nielianPanel.addChild(this.m_nielianSelectorView);
    selector.selectHandler = () => this.onNielianSelect();
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('ChangeRoleFaceDialog.onEnter():null roleInfo.');
    this.m_genderCheck.selected = role.getGender() === Const.GENDER_FEMAIL;
    selector.gender = role.getGender();
    selector.select(role.getNielianDic());
    this.initAvatarView();
    this.m_genderCheck.on('change', this, this.onGenderCheck);
    this.refreshAvatarView();
  }
  initDefaultNielian(): void {
    this.m_defaultNielian = defaultFaces();
  }
  initAvatarView(): void {
    this.addChild(this.m_roleAvatarView).pos(180, 480);
  }
  getGender(): number {
    return this.m_genderCheck.selected ? Const.GENDER_FEMAIL : Const.GENDER_MALE;
  }
  /** Shows the body without clothes, with the chosen face. */
  refreshAvatarView(): void {
    const outlook = new InfoOutlook();
    const face = this.m_nielianSelectorView.getSelects();
    outlook.initAsAvatarOutlook(null, this.getGender(), face, null, null, null, 0);
    this.m_roleAvatarView.restyle(outlook);
  }
  onNielianSelect(): void {
    this.refreshAvatarView();
  }
  onGenderCheck(): void {
    this.m_nielianSelectorView.gender = this.getGender();
    this.refreshNielianView();
    this.refreshAvatarView();
  }
  /** The role's own face comes back when the player returns to its gender. */
  refreshNielianView(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    const isOwn = role?.getGender() === this.getGender();
    this.m_nielianSelectorView.select(isOwn ? role!.getNielianDic() : this.m_defaultNielian[this.getGender()]);
  }

  onConfirmBtnClick(): void {
    G2RoleMgr.inst().changeRoleFace(this.m_itemID, this.getGender(), this.m_nielianSelectorView.getSelects(), () => {
      G2ViewMgr.inst().tip(TEXT('@C_CHANGEROLEFACE_CONFIRMBTN'));
      this.close();
    });
  }
}
registerView('g2.view.role.ChangeRoleFaceDialog', ChangeRoleFaceDialog);
