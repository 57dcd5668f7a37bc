import { Button } from './Button';
import type { Label } from './Label';
import { cssUrl, styleClass } from './styles';
import type { Texture } from './Texture';

const GAP = 8;

/**
 * A box that a tap switches, with its label to the right. `change` comes whenever `selected` changes, by a tap or by
 * code; `click` only after a tap. So code that redraws a box from a record must not listen to `change`.
 */
export class CheckBox extends Button {
  override _tapped(): void {
    super._tapped();
    if (!this._isDeaf()) this.selected = !this.selected;
  }

  override get selected(): boolean {
    return super.selected;
  }
  override set selected(selected: boolean) {
    if (selected === super.selected) return;
    super.selected = selected;
    this.event('change', selected);
  }

  protected override _contentWidth(): number {
    return this.label ? this._labelLeft + this._label!.textWidth : super._contentWidth();
  }
  protected override _contentHeight(): number {
    return this.label ? Math.max(super._contentHeight(), this._label!.textHeight) : super._contentHeight();
  }
  protected override _placeLabel(label: Label): void {
    label.valign = 'middle';
    label.pos(this._labelLeft, 0).height = this.height;
  }
  /** With a label the box keeps its own size. */
  protected override _pictureClass(texture: Texture): string {
    if (!this.label) return super._pictureClass(texture);
    return styleClass(
      `background:${cssUrl(texture.url(this.band))} 0 50%/${texture.width}px ${texture.height}px no-repeat`,
    );
  }
  private get _labelLeft(): number {
    return super._contentWidth() + GAP;
  }
}
