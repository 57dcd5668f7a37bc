import { type Callback, call, Dictionary, Image, type Sprite, View } from 'engine';

/** The item handler's result for one entry. */
export interface GridItem {
  ID: any;
  item: Sprite;
}

/** Rows of cells that a handler makes from a list, with a picture over the selected one. */
export class Grid extends View {
  protected bg_: Image | null = null;
  private m_data: readonly any[] | null = null;
  private m_itemViews = new Dictionary<any, Sprite>();
  private itemHandler_: Callback = null;
  private m_selectHandler: Callback = null;
  private m_selectedId: any = null;
  private selectView_: Image | null = null;

  constructor(
    protected rows_: number,
    protected cols_: number,
    protected cellW_: number,
    protected cellH_: number,
    protected paddingX_ = 10,
    protected paddingY_ = 10,
    bgSkin?: string | null,
    bgSizeGrid?: string | null,
  ) {
    super();
    if (bgSkin) {
      this.bg_ = this.addChild(new Image(bgSkin));
      if (bgSizeGrid) this.bg_.sizeGrid = bgSizeGrid;
      this.bg_.width = this.caculateWidth();
    }
    this.width = this.caculateWidth();
  }

  /** Its arguments are (index, entry), and it returns a `GridItem`. A new handler counts from the next data on. */
  set itemHandler(handler: Callback) {
    this.itemHandler_ = handler;
  }
  /** Its arguments are (grid, id). */
  set selectHandler(handler: Callback) {
    this.m_selectHandler = handler;
  }
  get selectedId(): any {
    return this.m_selectedId;
  }
  set selectSkin(skin: string) {
    if (!this.selectView_) {
      this.selectView_ = new Image();
      this.selectView_.anchorX = this.selectView_.anchorY = 0.5;
    }
    this.selectView_.skin = skin;
  }
  /** The selection stays with its id; `clearData` ends it. */
  set data(data: readonly any[] | null) {
    this.m_data = data;
    this.layout();
  }
  clearData(): void {
    this.m_data = null;
    this.m_selectedId = null;
    this.layout();
  }

  select(id: any, notify = true): void {
    const view = this.m_itemViews.get(id);
    if (!view || id === this.m_selectedId) return;
    this.m_selectedId = id;
    if (this.selectView_) view.addChild(this.selectView_.pos(view.width / 2, view.height / 2));
    if (notify) call(this.m_selectHandler, this, id);
  }
  onItemClick(view: Sprite): void {
    this.select(view.userData);
  }

  layout(): void {
    if (!this.itemHandler_) return;
    this.clearViews();
    let x = this.paddingX_;
    let y = this.paddingY_;
    this.m_data?.forEach((entry, i) => {
      const { ID, item }: GridItem = call(this.itemHandler_, i, entry);
      item.userData = ID;
      this.addChild(item.pos(x, y));
      this.m_itemViews.set(ID, item);
      item.on('click', this, this.onItemClick, [item]);
      if ((i + 1) % this.cols_ === 0) {
        x = this.paddingX_;
        y += item.height + this.paddingY_;
      } else {
        x += item.width + this.paddingX_;
      }
    });
    this.size(this.caculateWidth(), this.caculateHeight());
    this.bg_?.size(this.width, this.height);
  }
  caculateWidth(): number {
    return this.cols_ > 0 ? (this.cols_ + 1) * this.paddingX_ + this.cols_ * this.cellW_ : 0;
  }
  caculateHeight(): number {
    const rows = Math.ceil(this.m_itemViews.keys.length / this.cols_);
    return rows > 0 ? (rows + 1) * this.paddingY_ + rows * this.cellH_ : 0;
  }
  /** The cells are not destroyed: one of them may hold the selection picture. */
  clearViews(): void {
    for (const view of this.m_itemViews.values) view.removeSelf();
    this.m_itemViews.clear();
  }
}
