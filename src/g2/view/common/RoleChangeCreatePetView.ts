/*
 * Draws the cell for a pet that a change creates: it looks up the pet by the change's first
 * parameter, then shows its default outlook, name and quality. PetFaceView supplies the frame, and
 * changeCell joins it to the drawing function.
 */
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { showNameAndQuality, showPetOutlook } from 'g2/view/pet/petFigure';
import { RoleChangeCreatePetUI } from 'ui/common/RoleChangeCreatePetUI';
import { changeCell } from './changeCell';
import { OutlookView } from './OutlookView';
import { found } from './RoleChangesCommonItemView';

class PetFaceView extends RoleChangeCreatePetUI {
  /**
   * Made after the base constructor, which has to provide ui_face first.
   */
  readonly m_outlookView = this.ui_face.addChild(new OutlookView(OutlookView.USAGE_FACE));

  constructor() {
    super();
    this.m_outlookView.pos(this.ui_face.width / 2, this.ui_face.height / 2);
  }
}

/** A new pet, with the face of its kind. */
export class RoleChangeCreatePetView extends changeCell(PetFaceView, (view, change) => {
  // The second parameter isn't needed here: the first is the pet, the third its quality.
  const [id, , quality] = [0, 1, 2].map(i => change.getParam(i));
  const pet = found('Pet', id, G2DataMgr.inst().lookupPet(id));
  if (!pet) return;
  showPetOutlook(view.m_outlookView, pet.DefaultPetOutlook);
  showNameAndQuality(view, TEXT(pet.Name), quality);
}) {}
