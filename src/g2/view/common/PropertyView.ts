import { HelpBtn } from 'g2/view/help/HelpBtn';
import { PropertyViewUI } from 'ui/common/PropertyViewUI';

const GAP = 10;

/** A name and a value, with help behind them where there is some. */
export class PropertyView extends PropertyViewUI {
  static readonly DEFAULT_WIDTH = 225;
  static readonly DEFAULT_HEIGHT = 18;

  private m_name = '';
  private m_value = '';
  /** The value as a number, for comparisons. */
  private m_valueNum = 0;
  private m_helpBtn: HelpBtn | null = null;

  constructor(width = PropertyView.DEFAULT_WIDTH, height = PropertyView.DEFAULT_HEIGHT) {
    super();
    this.size(width, height);
  }

  setName(name: string): void {
    if (name === this.m_name) return;
    this.m_name = name;
    this.refreshLabel();
  }
  setValue(value: string): void {
    if (value === this.m_value) return;
    this.m_value = value;
    this.refreshLabel();
  }
  private refreshLabel(): void {
    this.m_label.text = `${this.m_name} ${this.m_value}`;
    this.placeHelpBtn();
  }
  setValueNum(value: number): void {
    this.m_valueNum = value;
  }
  getValueNum(): number {
    return this.m_valueNum;
  }

  /** Makes the help button only for cells that have help: few do. */
  setHelpID(helpID: number): void {
    if (!this.m_helpBtn) {
      if (!helpID) return;
      this.m_helpBtn = this.addChild(new HelpBtn());
      this.m_helpBtn.anchorY = 0.5;
    }
    this.m_helpBtn.setUserData(helpID);
    this.placeHelpBtn();
  }
  private placeHelpBtn(): void {
    this.m_helpBtn?.pos(this.m_label.x + this.m_label.width + GAP, this.height / 2);
  }
}
