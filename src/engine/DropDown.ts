import { Button } from './Button';
import { type Callback, call } from './events';
import { List } from './List';
import { Sprite } from './Sprite';
import { stage } from './stage';
import { labelList } from './TabStrip';

const ROW = 60;
const ROWS_MAX = 16;
const ABOVE_ALL = Number.MAX_SAFE_INTEGER;
const BACK = '#14110e';
const EDGE = '#85775f';
const LINE = '#27221c';

/** A button that shows one of several entries and opens their list. */
export class DropDown extends Button {
  /** Its argument is the index, after every change by taps or code. */
  selectHandler: Callback;
  private _labels: string[] = [];
  private _selectedIndex = 0;
  /** Covers the stage while the list is open: any tap closes it. */
  private _cover: Sprite | null = null;

  constructor(skin: string | null = '') {
    super(skin);
    this.labelPadding = '0,44,0,44';
    this.on('undisplay', this, this._close);
  }

  get labels(): string[] {
    return this._labels;
  }
  /** Texts with commas between them, or a list. The first entry is selected then. */
  set labels(labels: string | readonly string[]) {
    this._labels = labelList(labels);
    this._selectedIndex = 0;
    this.label = this._labels[0];
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this.label = this._labels[index];
    call(this.selectHandler, index);
  }

  override _tapped(): void {
    super._tapped();
    if (this._labels.length) this._open();
  }

  protected override _resized(): void {
    super._resized();
    const right = this.width - 14;
    const middle = this.height / 2;
    const arrow = [
      { x: right - 18, y: middle - 5 },
      { x: right, y: middle - 5 },
      { x: right - 9, y: middle + 6 },
    ];
    this.graphics.clear().drawPolygon(arrow, EDGE);
  }

  private _open(): void {
    this._close();
    const { x, y, width, height } = this.stageRect();
    const list = new List();
    list.size(width, ROW * Math.min(ROWS_MAX, this._labels.length));
    const below = y + height + list.height <= stage.height;
    list.pos(x, below ? y + height : Math.max(0, y - list.height));
    list.graphics.drawRect(0, 0, width, list.height, BACK, EDGE, 2);
    for (const index of this._labels.keys()) list.addRow(this._row(index, width));

    this._cover = new Sprite();
    this._cover.size(stage.width, stage.height).touch = 'on';
    this._cover.zOrder = ABOVE_ALL;
    this._cover.on('click', this, this._close);
    this._cover.addChild(list);
    stage.addChild(this._cover);
  }

  private _row(index: number, width: number): Button {
    const row = new Button('', this._labels[index]);
    row.size(width, ROW).graphics.drawLine(2, ROW, width - 2, ROW, LINE, 1);
    row.labelColors = '#cabdad,#ffffff,#f2a900';
    row.selected = index === this._selectedIndex;
    // The tap goes on to the cover, which closes the list.
    row.on('click', this, () => {
      this.selectedIndex = index;
    });
    return row;
  }

  private _close(): void {
    this._cover?.destroy();
    this._cover = null;
  }
}
