import { Button, call, View } from 'engine';

/** A button with a selected look. Its owner decides the effect of a tap. */
export class PushButton extends View {
  private m_btn: Button | null = null;

  constructor() {
    super();
    this.touch = 'on';
    this.repeats = true; // players go from page to page while these still ask the server
    this.on('click', this, () => call(Button.clickSound));
  }

  /** Style settings that are null or empty keep the usual look of buttons. */
  init(
    skin: string,
    label?: string | null,
    labelColors?: string | null,
    labelSize?: number | null,
    labelStroke?: number | null,
    labelStrokeColor?: string | null,
    width: number | null = null,
    height: number | null = null,
    labelPadding: string | null = null,
    labelBold = true,
  ): void {
    const button = new Button(skin);
    if (width != null) button.width = width;
    if (height != null) button.height = height;
    if (labelPadding != null) button.labelPadding = labelPadding;
    if (label) {
      button.label = label;
      button.labelBold = labelBold;
      if (labelColors) button.labelColors = labelColors;
      if (labelSize != null) button.labelSize = labelSize;
      if (labelStroke != null) button.labelStroke = labelStroke;
      if (labelStrokeColor) button.labelStrokeColor = labelStrokeColor;
    }
    button.touch = 'off';
    this.m_btn = this.addChild(button);
    this.size(button.width, button.height);
  }

  /** Switches the selected look. `change` is only fired with `event`. */
  setStatus(status: boolean, event = false): void {
    if (!this.m_btn || this.m_btn.selected === status) return;
    this.m_btn.selected = status;
    if (event) this.event('change', status);
  }
  getLabel(): string {
    return this.m_btn?.label ?? '';
  }
}
