import { RenderedNode, STYLE } from './render';

/** What every node can have beyond its own look: grey, filters, masks, a drawing. */
export abstract class EffectNode extends RenderedNode {
  private _gray = false;
  private _disabled = false;

  /** Changes only the look. */
  get gray(): boolean {
    return this._gray;
  }
  set gray(gray: boolean) {
    this._gray = gray;
    this._changed(STYLE);
  }

  /** Grey, and touches of the node and its children start at its parent. */
  get disabled(): boolean {
    return this._disabled;
  }
  set disabled(disabled: boolean) {
    this._disabled = disabled;
    this._changed(STYLE);
  }

  protected override _filter(): string {
    return this._gray || this._disabled ? 'grayscale(1)' : '';
  }
}
