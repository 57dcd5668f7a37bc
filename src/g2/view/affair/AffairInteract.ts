import { View } from 'engine';
import { Log } from 'g/common/Log';
import type { InfoAffair } from 'g2/info/InfoAffair';
import { AffairInteractButton } from './AffairInteractButton';

const GAP = 25;
/** Up to this many buttons have gaps between them. */
const MOST_WITH_GAPS = 3;

/** The buttons of an affair, from the bottom upwards. */
export class AffairInteract extends View {
  /** Its argument is the index of the action. */
  static readonly EVENT_BUTTON_CLICK = 'button_click';

  private m_userData: InfoAffair | null = null;
  private m_buttons: AffairInteractButton[] = [];

  setUserData(affair: InfoAffair | null): void {
    this.m_userData = affair;
    this.refreshView();
  }
  refreshView(): void {
    for (const button of this.m_buttons) button.destroy();
    this.m_buttons = [];
    if (!this.m_userData) return Log.error('AffairInteract.refreshView():null userData');
    const { interacts } = this.m_userData;
    const gap = interacts.length > MOST_WITH_GAPS ? 0 : GAP;
    this.m_buttons = interacts.map((interact, i) => {
      const button = new AffairInteractButton();
      button.setUserData(interact);
      button.name = `interact${i}`;
      button.anchorY = 1;
      button.y = this.height - i * (button.height + gap);
      button.m_btn.on('click', this, this.onButtonClick, [i]);
      return this.addChild(button);
    });
  }
  onButtonClick(index: number): void {
    this.event(AffairInteract.EVENT_BUTTON_CLICK, [index]);
  }
}
