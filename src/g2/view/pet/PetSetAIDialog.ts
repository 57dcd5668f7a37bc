import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { PetSetAIDialogUI } from 'ui/pet/PetSetAIDialogUI';
import { PetSetAIItemUI } from 'ui/pet/PetSetAIItemUI';
import { closeWithPet } from './closeWithPet';

const ROWS = { width: 608, height: 100, gapY: 10 };

interface Mode {
  id: number;
  name: string;
  des: string;
}
const mode = (id: number, des: string): Mode => ({ id, name: Const.getPetAIStatusName(id), des });

class PetSetAIItemView extends PetSetAIItemUI {
  private m_userData!: Mode;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_desHTML);
  }
  setUserData(data: Mode): void {
    this.m_userData = data;
    this.ui_name.text = TEXT(data.name);
    this.ui_desHTML.innerHTML = TEXT(data.des);
  }
  getUserData(): Mode {
    return this.m_userData;
  }
  select(selected: boolean): void {
    this.m_check.visible = selected;
  }
}

/** Chooses how a pet walks into battle. */
export class PetSetAIDialog extends PetSetAIDialogUI {
  static readonly DATA: readonly Mode[] = [
    mode(Const.BATTLE_AI_STATUS_II, '@C_PETSETAI_INIT1'),
    mode(Const.BATTLE_AI_STATUS_PET_TX, '@C_PETSETAI_INIT2'),
    mode(Const.BATTLE_AI_STATUS_PET_WS, '@C_PETSETAI_INIT3'),
  ];

  private m_userData: InfoPet | null = null;
  private m_selectedAI = 0;
  private m_itemViews: PetSetAIItemView[] = [];

  constructor() {
    super();
    for (const closer of [this.ui_closeBtn, this.ui_cancelBtn]) closer.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_AI_UPDATE, this.onEventPetAIUpdate);
    closeWithPet(this, () => this.m_userData?.id);
  }
  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
  }
  private onEnter(): void {
    if (!this.m_userData) return Log.error('PetSetAIDialog.onEnter():null petInfo.');
    this.m_selectedAI = this.m_userData.ai;
    this.refreshItemsView();
    this.refreshSelectView();
  }
  private refreshItemsView(): void {
    this.m_itemViews = fillList(this.ui_listView, ROWS, PetSetAIDialog.DATA, data => {
      const view = new PetSetAIItemView();
      view.setUserData(data);
      view.on('click', this, this.onItemClick, [data.id]);
      return view;
    });
  }
  private refreshSelectView(): void {
    for (const view of this.m_itemViews) view.select(view.getUserData().id === this.m_selectedAI);
  }

  onItemClick(ai: number): void {
    this.m_selectedAI = ai;
    this.refreshSelectView();
  }
  onConfirmBtnClick(): void {
    const [pet, ai] = [this.m_userData, this.m_selectedAI];
    if (!pet || !ai) return Log.error('PetSetAIDialog.onConfirmBtnClick():null petInfo or selectedAI');
    const done = () => {
      G2ViewMgr.inst().tip(TEXT_F('@C_PETSETAI_CONFRIMBTN', TEXT(Const.getPetAIStatusName(ai))));
      this.close();
    };
    if (ai === pet.ai) done();
    else G2PetMgr.inst().setAI(pet.id, ai, done);
  }
  private onEventPetAIUpdate(petID: string): void {
    if (petID === this.m_userData?.id) this.refreshSelectView();
  }
}
registerView('g2.view.pet.PetSetAIDialog', PetSetAIDialog);
