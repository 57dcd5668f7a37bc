import { type Callback, call, registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { G2PetMgr } from 'g2/PetMgr';
import { PetSelectDialogUI } from 'ui/pet/PetSelectDialogUI';
import { PetSelectItemView } from './PetSelectItemView';

/** The frame of a chosen pet reaches beyond its cell, below the last row as well. */
const CELLS = { width: 100, height: 100, columns: 5, gapX: 25, gapY: 25, top: 10, bottom: 22 };

/**
 * Lets the player choose among the role's pets. The handler gets the chosen ones, and closes the dialog by returning
 * true.
 */
export class PetSelectDialog extends PetSelectDialogUI {
  private m_itemViews: PetSelectItemView[] = [];

  constructor(
    private readonly m_multiCheck: boolean,
    private readonly m_handler: Callback,
  ) {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_confirmBtn.on('click', this, this.onConfirmBtnClick);
    this.on('display', this, this.refreshItemViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_REMOVE, this.refreshItemViews);
  }

  refreshItemViews(): void {
    const pets = G2PetMgr.inst().listMyPets() ?? [];
    this.ui_noPets.visible = !pets.length;
    this.m_itemViews = fillList(this.ui_itemList, CELLS, pets, (pet, index) => {
      const view = new PetSelectItemView(this.m_multiCheck);
      view.setUserData(pet);
      view.on('click', this, this.onItemViewClick, [index]);
      return view;
    });
  }
  onItemViewClick(index: number): void {
    const clicked = this.m_itemViews[index];
    if (this.m_multiCheck) clicked.select(!clicked.isSelected());
    else for (const view of this.m_itemViews) view.select(view === clicked);
  }
  getSelectedPets(): InfoPet[] {
    return this.m_itemViews.filter(view => view.isSelected()).map(view => view.getUserData()!);
  }
  onConfirmBtnClick(): void {
    if (call(this.m_handler, this.getSelectedPets())) this.close();
  }
}
registerView('g2.view.pet.PetSelectDialog', PetSelectDialog);
