import { type Callback, CheckBox, call, Image, Label, Sprite } from 'engine';
import { Grid } from 'g/ui/Grid';

/** A group that opens and closes: a title bar over a grid, which is shown only while the group is open. */
export class Fold extends Image {
  static readonly CHECKED_COLOR = '#cabdad';
  static readonly UNCHECKED_COLOR = '#717171';
  static readonly PADDING = 10;

  private titleLabel_: Label | null = null;
  private titleBG_: Image;
  private m_grid: Grid;
  private m_foldCheck: CheckBox;
  private m_bar = new Sprite();
  /** False only during a silent `expand`, which keeps the fold handler from hearing of it. */
  private m_foldNotify = true;
  private m_foldHandler: Callback = null;
  private m_selectHandler: Callback = null;

  constructor(
    rows: number,
    cols: number,
    cellW: number,
    cellH: number,
    paddingX = 10,
    paddingY = 10,
    title: string | null,
    titleSkin: string,
    foldBtnSkin: string,
    bgSkin?: string | null,
    bgSizeGrid?: string | null,
  ) {
    super(bgSkin);
    if (bgSizeGrid) this.sizeGrid = bgSizeGrid;
    const { PADDING } = Fold;

    this.titleBG_ = this.addChild(new Image(titleSkin));
    this.titleBG_.pos(PADDING, PADDING);
    if (title != null) {
      this.titleLabel_ = this.titleBG_.addChild(new Label(title));
      this.titleLabel_.fontSize = 20;
      this.titleLabel_.color = Fold.UNCHECKED_COLOR;
      this.titleLabel_.pos(5, 5).height = this.titleBG_.height - 10;
      this.titleLabel_.valign = 'middle';
    }

    this.m_grid = this.addChild(new Grid(rows, cols, cellW, cellH, paddingX, paddingY));
    this.m_grid.visible = false;
    this.m_grid.pos(PADDING, this.titleBG_.y + this.titleBG_.height);
    this.m_grid.selectHandler = (grid: Grid, id: unknown) => this.onItemSelect(grid, id);

    this.width = this.m_grid.width;
    this.layoutHeight();
    this.titleBG_.width = this.width - 2 * PADDING;

    this.m_foldCheck = this.titleBG_.addChild(new CheckBox(foldBtnSkin));
    this.m_foldCheck.anchorX = 1;
    this.m_foldCheck.anchorY = 0.5;
    this.m_foldCheck.pos(this.titleBG_.width - 10, this.titleBG_.height / 2);
    this.m_foldCheck.on('change', this, this.onFoldBtnCheck);
    // A tap anywhere on the bar counts as one on its box, which is small for a thumb.
    this.m_bar.touch = 'on';
    this.m_bar.anchorX = 1;
    this.m_bar.anchorY = 0.5;
    this.m_bar.size(this.titleBG_.width, this.titleBG_.height + 2 * PADDING);
    this.m_bar.pos(this.m_foldCheck.width + 10, this.m_foldCheck.height / 2);
    this.m_foldCheck.addChild(this.m_bar);
  }

  /** The cells stand further right than the bar, up to the edge. This puts them under the bar. */
  centerCells(): void {
    this.m_grid.x = 0;
  }

  set data(data: readonly any[] | null) {
    this.m_grid.data = data;
    this.layoutHeight();
  }
  /** Gets (index, entry) and gives a `GridItem`. */
  set itemHandler(handler: Callback) {
    this.m_grid.itemHandler = handler;
  }
  set selectSkin(skin: string) {
    this.m_grid.selectSkin = skin;
  }
  get selectedId(): any {
    return this.m_grid.selectedId;
  }
  /** Gets (fold, open). */
  set foldHandler(handler: Callback) {
    this.m_foldHandler = handler;
  }
  /** Called with the fold and the id of the chosen entry. */
  set selectHandler(handler: Callback) {
    this.m_selectHandler = handler;
  }
  clearData(): void {
    this.m_grid.clearData();
    this.layoutHeight();
  }
  select(id: any, notify = true): void {
    this.m_grid.select(id, notify);
  }

  /** The check box answers at once, so a silent change leaves out just this one call of the fold handler. */
  expand(open: boolean, notify = true): void {
    if (this.m_grid.visible === open) return;
    this.m_foldNotify = notify;
    this.m_foldCheck.selected = open;
  }
  layoutHeight(): void {
    const closed = this.titleBG_.y + this.titleBG_.height + Fold.PADDING;
    this.height = this.m_grid.visible ? closed + this.m_grid.height : closed;
  }
  onFoldBtnCheck(): void {
    const open = this.m_foldCheck.selected;
    this.m_grid.visible = open;
    this.layoutHeight();
    if (this.titleLabel_) this.titleLabel_.color = open ? Fold.CHECKED_COLOR : Fold.UNCHECKED_COLOR;
    const notify = this.m_foldNotify;
    this.m_foldNotify = true;
    if (notify) call(this.m_foldHandler, this, open);
  }
  onItemSelect(_grid: Grid, id: unknown): void {
    call(this.m_selectHandler, this, id);
  }
}
