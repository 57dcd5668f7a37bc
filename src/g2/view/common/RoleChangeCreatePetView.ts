import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT } from 'g2/lang/LangMgr';
import { RoleChangeCreatePetUI } from 'ui/common/RoleChangeCreatePetUI';
import { changeCell, showFitting } from './changeCell';
import { OutlookView } from './OutlookView';
import { found } from './RoleChangesCommonItemView';

class PetFaceView extends RoleChangeCreatePetUI {
  readonly m_outlookView = this.ui_face.addChild(new OutlookView(OutlookView.USAGE_FACE));

  constructor() {
    super();
    this.m_outlookView.pos(this.ui_face.width / 2, this.ui_face.height / 2);
  }
}

/** A new pet, with the face of its kind. */
export class RoleChangeCreatePetView extends changeCell(PetFaceView, (view, change) => {
  const [id, , quality] = [0, 1, 2].map(i => change.getParam(i));
  const pet = found('Pet', id, G2DataMgr.inst().lookupPet(id));
  const outlookID = pet?.DefaultPetOutlook ?? 0;
  const petOutlook = pet && found('PetOutlook', outlookID, G2DataMgr.inst().lookupPetOutlook(outlookID));
  if (!petOutlook) return;
  view.m_outlookView.setUserData(InfoOutlook.ofConfig(petOutlook.Outlook));
  showFitting(view.ui_name, TEXT(pet.Name), 20, 94);
  view.ui_quality.skin = Const.getPetQualityPic(quality);
  view.ui_bg.skin = Const.getPetQualityFrame(quality);
}) {}
