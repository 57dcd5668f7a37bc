import { Image } from 'engine';

/** A free place for an item. */
export class CellView extends Image {
  static readonly SKIN = 'ui/skin_cell.png';

  constructor() {
    super(CellView.SKIN);
  }
}
