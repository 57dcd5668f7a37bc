import { Image } from './Image';
import type { PointerInfo } from './PointerInfo';
import { STYLE } from './render';
import { Label } from './Label';
import { View } from './View';

export class Button extends Image {
  private text: Label | undefined;
  static sound = () => {};
  override _isControl() { return true; }
  get label() { return this.text?.text ?? ''; }
  set label(v: string) {
    if (!this.text) { this.text = new Label(); this.text.align = 'center'; this.text.valign = 'middle'; this.text.fontSize = 20; this.text.color = '#ffffff'; this.addChild(this.text); }
    this.text.text = v; this.text.size(this.width, this.height);
  }
  override _tapped() { Button.sound(); }
}
export class CheckBox extends Button {
  private _sel = false;
  get selected() { return this._sel; }
  set selected(v) { if (v !== this._sel) { this._sel = v; this._changed(STYLE); this.event('change', v); } }
  override _tapped() { super._tapped(); this.selected = !this.selected; }
}
export class Slider extends View {
  min = 0; max = 100; private _v = 0;
  constructor() { super(); this.on('down', this, this.follow); this.on('move', this, this.follow); }
  override _isControl() { return true; }
  override _holdsPress() { return true; }
  get value() { return this._v; } set value(v) { this._v = v; this._changed(STYLE); }
  private follow(e: PointerInfo) {
    const f = this.width > 0 ? this.toLocal({ x: e.stageX, y: e.stageY }).x / this.width : 0;
    const v = Math.round(this.min + Math.min(1, Math.max(0, f)) * (this.max - this.min));
    if (v !== this._v) { this.value = v; this.event('change', v); }
  }
}

