import { Log } from 'g/common/Log';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoPet } from 'g2/info/InfoPet';
import { G2PetMgr } from 'g2/PetMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { PetIconViewUI } from 'ui/pet/PetIconViewUI';
import { showNameAndQuality, showPetOutlook } from './petFigure';

/** A pet's face. It follows changes of lock and look by itself; after all others its owner sets the pet again. */
export class PetIconView extends PetIconViewUI {
  private m_userData: InfoPet | null = null;
  private readonly m_outlookView = this.ui_face.addChild(new OutlookView(OutlookView.USAGE_FACE));

  /** The name is only used in the log, to tell cells apart. */
  constructor(m_debug: string) {
    super();
    this.m_outlookView.pos(this.ui_face.width / 2, this.ui_face.height / 2);
    this.on('display', this, () => Log.debug(`### onEnter ${m_debug}`));
    this.on('undisplay', this, () => Log.debug(`### onExit ${m_debug}`));
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_PET_LOCK_UPDATE, this.onEventPetLockUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PET_OUTLOOK_UPDATE, this.onEventPetOutlookUpdate);
  }

  setUserData(pet: InfoPet): void {
    this.m_userData = pet;
    this.refreshView();
    this.refreshLockView();
  }
  getUserData(): InfoPet | null {
    return this.m_userData;
  }
  select(selected: boolean): void {
    this.ui_select.visible = selected;
  }

  refreshView(): void {
    const pet = this.m_userData;
    if (!pet) return Log.error('PetIconView.refreshView():null petInfo');
    showNameAndQuality(this, pet.getName(), pet.quality);
    showPetOutlook(this.m_outlookView, G2PetMgr.inst().petOutlookWithInfo(pet));
  }
  refreshLockView(): void {
    this.ui_lock.visible = !!this.m_userData?.lock;
  }
  onEventPetLockUpdate(petID: string): void {
    if (petID === this.m_userData?.id) this.refreshLockView();
  }
  onEventPetOutlookUpdate(petID: string): void {
    if (petID === this.m_userData?.id) this.refreshView();
  }
}
