import { type Callback, call, View } from 'engine';
import { Log } from 'g/common/Log';
import { DEP_PushButton } from './DEP_PushButton';
import { layoutButtons } from './Tab';

/** The older tab bar, of pictures without labels. */
export class DEP_Tab extends View {
  static readonly HORIZONTAL = 0;
  static readonly VERTICAL = 1;

  selectHandler: Callback = null;
  private m_buttons: DEP_PushButton[] = [];
  private m_skins: string[] | null = null;
  private m_direction = DEP_Tab.HORIZONTAL;
  private m_space = 0;
  private m_selectedIndex: number | null = null;

  get direction(): number {
    return this.m_direction;
  }
  set direction(direction: number) {
    this.m_direction = direction;
    this.layout();
  }
  get space(): number {
    return this.m_space;
  }
  set space(space: number) {
    this.m_space = space;
    this.layout();
  }
  get skins(): string[] | null {
    return this.m_skins;
  }
  /** One button for each picture. The selected index stays, while all new buttons look off. */
  set skins(skins: string[] | null) {
    this.m_skins = skins;
    for (const button of this.m_buttons) button.destroy();
    this.m_buttons = (skins ?? []).map((skin, index) => {
      const button = this.addChild(new DEP_PushButton(skin));
      button.on('click', this, this.select, [index, true]);
      return button;
    });
    this.layout();
  }
  get selectedIndex(): number | null {
    return this.m_selectedIndex;
  }

  select(index: number, callHandler = true): void {
    if (index === this.m_selectedIndex) return;
    if (!(index >= 0 && index < this.m_buttons.length)) {
      Log.error(`Tab.select():invalid _index:${index}`);
      return;
    }
    this.m_selectedIndex = index;
    this.m_buttons.forEach((button, i) => {
      button.setStatus(i === index);
    });
    if (callHandler) call(this.selectHandler, index);
  }
  layout(): void {
    layoutButtons(this, this.m_buttons, this.m_direction === DEP_Tab.HORIZONTAL, this.m_space);
  }
}
