import { Image } from 'engine';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { DlgPicViewUI } from 'ui/common/DlgPicViewUI';
import { OutlookBustView } from './OutlookBustView';

/** A photo of a place or of a person, with its name. */
export class DlgPicView extends DlgPicViewUI {
  private readonly m_displayImg = this.m_photoLayer.addChild(new Image());
  private readonly m_displayBust = this.m_photoLayer.addChild(new OutlookBustView());

  constructor() {
    super();
    this.m_displayImg.size(this.m_photoLayer.width, this.m_photoLayer.height);
  }
  setName(name: string): void {
    this.m_nameLabel.text = name;
  }
  /** The path of a picture, or the looks of a person. */
  setUserData(data: string | InfoOutlook | null): void {
    if (data === null) return;
    const isPicture = typeof data === 'string';
    if (isPicture) this.m_displayImg.skin = data;
    else this.m_displayBust.setUserData(data);
    this.m_displayImg.visible = isPicture;
    this.m_displayBust.visible = !isPicture;
  }
}
