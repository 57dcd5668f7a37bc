import { loop } from './loop';
import { open } from './motion';
import { CONTENT } from './render';
import { endCoveredTyping } from './TextInput';
import { View } from './View';

/** A view that the dialog manager opens above a shade. It takes taps over its whole box. */
export class Dialog extends View {
  /** Keeps the dialog in the middle of the stage, whatever its size becomes. */
  centred = true;
  /** Accepted, but without effect: a closed dialog is gone at once. */
  closeEffect = true;
  private _opening = false;

  /** Takes it off stage at once; harmless when it is closed. */
  close(): void {
    this.removeSelf();
  }

  override _isControl(): boolean {
    return true;
  }

  /** Runs when the dialog comes to the top. The phone's keyboard must not stay for a field below it. */
  _cover(): void {
    loop.later(endCoveredTyping);
  }
  protected override _staged(on: boolean): void {
    super._staged(on);
    if (on) this._cover();
  }

  /** The opening effect is only for the eye: place and size are final from the start. */
  _open(): void {
    this._opening = true;
    this._changed(CONTENT);
  }

  protected override _draw(): void {
    super._draw();
    if (this._opening) open(this);
    this._opening = false;
  }
}
