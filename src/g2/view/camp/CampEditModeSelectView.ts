import type { CampNodePos } from 'g2/info/InfoCamp';
import { CampEditSelectViewUI } from 'ui/camp/CampEditSelectViewUI';

export interface EditCell extends CampNodePos {
  /** Null for a free cell, where a room could be built. */
  campNodeID: string | null;
}

/** A cell of a camp's map that its owner may choose. */
export class CampEditModeSelectView extends CampEditSelectViewUI {
  setUserData({ campNodeID }: EditCell): void {
    this.ui_newLabel.visible = !campNodeID;
  }

  get select(): boolean {
    return this.ui_select.visible;
  }
  set select(selected: boolean) {
    this.ui_select.visible = selected;
  }
}
