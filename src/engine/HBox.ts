import { View } from './View';

/** Puts its children side by side. The box is as large as they are. */
export class HBox extends View {
  private _space = 0;

  get space(): number {
    return this._space;
  }
  set space(space: number) {
    this._space = space;
    this._arrange();
  }

  override _childResized(): void {
    this._arrange();
  }

  private _arrange(): void {
    let x = 0;
    let height = 0;
    for (const child of this.children) {
      child.x = x + child.pivotX;
      x += child.width + this._space;
      height = Math.max(height, child.height);
    }
    this.size(Math.max(0, x - this._space), height);
  }
}
