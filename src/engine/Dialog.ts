import { CONTENT } from './render';
import { View } from './View';

const OPENING = [{ opacity: 0, scale: '0.94', transformOrigin: '50% 50%' }, { transformOrigin: '50% 50%' }];
const OPENING_MS = 160;

/** A view that the dialog manager opens above a shade. It takes taps over its whole box. */
export class Dialog extends View {
  /** Stands in the middle of the stage, whatever its size becomes. */
  centred = true;
  /** Accepted, without effect: a dialog is gone at once. */
  closeEffect = true;
  private _opening = false;

  /** Takes it off stage at once; harmless when it is closed. */
  close(): void {
    this.removeSelf();
  }

  override _isControl(): boolean {
    return true;
  }

  /** The opening effect is only for the eye: place and size are final from the start. */
  _open(): void {
    this._opening = true;
    this._changed(CONTENT);
  }

  protected override _draw(): void {
    super._draw();
    if (this._opening) this._element!.animate?.(OPENING, OPENING_MS);
    this._opening = false;
  }
}
