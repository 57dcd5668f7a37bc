import { Dialog } from './Dialog';
import { type Aim, Sprite } from './Sprite';
import { Steps } from './Steps';
import { stage } from './stage';
import { lead, rememberOpener } from './untilAnswer';
import { View } from './View';

/** The shade covers only the design area, so that a full-stage dialog has no edge to tap on. */
class Shade extends Sprite {
  override touch = 'on' as const;
  override repeats = true; // it closes the next dialog before the last one has its answers

  /** A tap on the shade is meant for the dialog above it, so two quick ones don't close two dialogs. */
  override _aim(): Aim {
    return [this.parent?.children.at(-1) ?? this, ''];
  }
  protected override _style(): string {
    return `background:rgba(0,0,0,0.6);${super._style()}`;
  }
}

/** Holds the open dialogs, with one shade directly under the top one. A tap on the shade closes that dialog. */
export class DialogManager extends View {
  private readonly _shade = new Shade();

  constructor() {
    super();
    this.size(stage.designWidth, stage.designHeight);
    this.mouseThrough = true;
    this.zOrder = 1000; // above the plain views of its layer
    this._shade.size(this.width, this.height);
    this._shade.on('click', this, () => this._dialogs.at(-1)?.close());
  }

  /** Opens a dialog on top, or moves an open one there. */
  open(dialog: Dialog, closeOthers = false, showEffect = true): void {
    stage.pointer.renewTap();
    rememberOpener(dialog);
    const steps = new Steps();
    for (const other of closeOthers ? this._dialogs : []) if (other !== dialog) steps.run(() => other.close());
    if (showEffect && dialog.parent !== this) dialog._open();
    // The opener doesn't wait for the dialog's own requests: who closes it at once may open it again.
    steps.run(() => lead(null, () => this.addChild(dialog)));
    dialog._cover();
    steps.end();
  }

  closeAll(): void {
    const steps = new Steps();
    for (const dialog of this._dialogs.reverse()) steps.run(() => dialog.close());
    steps.end();
  }

  private get _dialogs(): Dialog[] {
    return this.children.filter(child => child instanceof Dialog);
  }

  override _childrenChanged(child: Sprite): void {
    super._childrenChanged(child);
    if (child !== this._shade) this._placeShade();
  }

  override _childResized(child: Sprite): void {
    if (!(child instanceof Dialog) || !child.centred || child.parent !== this) return;
    child.pos((this.width - child.width) / 2 + child.pivotX, (this.height - child.height) / 2 + child.pivotY);
  }

  private _placeShade(): void {
    const others = this.children.filter(child => child !== this._shade);
    if (!others.length) this._shade.removeSelf();
    else if (this.children[others.length - 1] !== this._shade) this.addChildAt(this._shade, others.length - 1);
  }
}
