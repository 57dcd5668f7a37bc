import { Button, call, Label, type Texture, textures, View } from 'engine';

/** A two-state button from a picture with three bands, of which it shows the first (off) and the last (on). */
export class DEP_PushButton extends View {
  static readonly STATE_COUNT = 3;

  private m_status = false;
  private m_textures: Texture[];
  private m_label: Label;

  constructor(skin: string, label = '', labelSize = 24) {
    super();
    this.m_textures = textures.bands(skin);
    this.size(this.m_textures[0]?.width ?? 0, this.m_textures[0]?.height ?? 0);
    this.m_label = this.addChild(new Label(label));
    this.m_label.fontSize = labelSize;
    this.m_label.color = '#FFFFFF';
    this.m_label.align = 'center';
    this.m_label.anchorX = this.m_label.anchorY = 0.5;
    this.m_label.pos(this.width / 2, this.height / 2);
    this.touch = 'on';
    this.repeats = true; // as a `PushButton`
    this.on('click', this, () => call(Button.clickSound));
    this.refreshView();
  }

  getStatus(): boolean {
    return this.m_status;
  }
  setStatus(status: boolean, event = true): void {
    if (status === this.m_status) return;
    this.m_status = status;
    if (event) this.event('change', [this, status]);
    this.refreshView();
  }
  setLabel(text: string): void {
    this.m_label.text = text;
  }
  refreshView(): void {
    const texture = this.m_textures[this.m_status ? DEP_PushButton.STATE_COUNT - 1 : 0];
    this.graphics.clear();
    if (texture) this.graphics.drawTexture(texture);
  }
}
