import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { PropertyIconUI } from 'ui/common/PropertyIconUI';

/** An icon that is filled from below, as far as a value is from its maximum. */
export class PropertyIcon extends PropertyIconUI {
  private m_val: number | null = null;
  private m_maxVal: number | null = null;

  constructor(backSkin: string, frontSkin: string, showNumber = true) {
    super();
    this.ui_back.skin = backSkin;
    this.ui_front.skin = frontSkin;
    this.ui_val.visible = showNumber;
  }

  setVal(value: number): void {
    this.m_val = value;
    this.r();
  }
  setMaxVal(maximum: number): void {
    this.m_maxVal = maximum;
    this.r();
  }
  setValAndMaxVal(value: number, maximum: number): void {
    this.m_val = value;
    this.m_maxVal = maximum;
    this.r();
  }

  r(): void {
    const { m_val: value, m_maxVal: maximum, ui_front } = this;
    if (value !== null) this.ui_val.text = `${value}`;
    if (maximum === null) return;
    if (maximum <= 0) return Log.error(`PropertyIcon.refreshView():invalid maxVal:${maximum}`);
    const height = Common.confineNumber((value ?? 0) / maximum, 0, 1) * ui_front.height;
    const top = ui_front.height - height;
    // Moves the visible part of the picture to its own place in the icon.
    ui_front.y = top;
    ui_front.clipRect = { x: 0, y: top, width: this.width, height };
  }
}
