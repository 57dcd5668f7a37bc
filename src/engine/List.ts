import { Panel } from './Panel';
import { Sprite } from './Sprite';

/** Rows under one another, in a panel that scrolls. */
export class List extends Panel {
  private readonly _rows = this.addChild(new Sprite());

  constructor() {
    super();
    this.barV.skin = '';
  }

  get rows(): readonly Sprite[] {
    return this._rows.children;
  }
  addRow(row: Sprite): void {
    row.pos(0, this._rows.height);
    this._rows.addChild(row);
    this._rows.size(this.width, row.y + row.height);
  }
  clearRows(): void {
    this._rows.destroyChildren();
    this._rows.size(this.width, 0);
  }
}
