import { Panel, Sprite } from 'engine';
import { Log } from 'g/common/Log';
import { G2Theme } from 'g2/Theme';

type CreateItem<T> = (width: number, data: T) => Sprite | null;

/**
 * Lines in the order in which they came. The newest stays in sight unless the player has dragged the list away from it.
 */
export class MsgPanel<T = any> extends Panel {
  static readonly MOUSE_STATUS_UP = 0;
  static readonly MOUSE_STATUS_DOWN = 1;
  static readonly MOUSE_STATUS_MOVE = 2;
  static readonly FIRST_Y = 5;
  static readonly SCROLL_DELAY_MS = 50;

  protected readonly m_items: Sprite[] = [];
  private readonly m_innerView: Sprite;
  private m_mouseStatus: number = MsgPanel.MOUSE_STATUS_UP;
  private m_userDrag = false;

  /** `removeCallback` takes an item off the list for good. Without a cap (0) all lines are kept. */
  constructor(
    width: number,
    height: number,
    private readonly m_createCallback: CreateItem<T>,
    private readonly m_removeCallback: ((item: any) => unknown) | null,
    private readonly m_itemPadding = 0,
    private readonly m_maxItem = 0,
  ) {
    super();
    if (!m_createCallback) Log.fatal('MsgPanel:null _itemHandler.');
    this.size(width, height);
    this.barV.skin = G2Theme.DEFAULT_VSCROLL_SKIN;
    this.m_innerView = this.addChild(new Sprite()).size(width, height);
    this.on('down', this, () => (this.m_mouseStatus = MsgPanel.MOUSE_STATUS_DOWN));
    this.on('move', this, this.onMouseMove);
    this.on('up', this, this.onMouseUp);
    this.on('out', this, () => (this.m_mouseStatus = MsgPanel.MOUSE_STATUS_UP));
  }
  private onMouseMove(): void {
    if (this.m_mouseStatus === MsgPanel.MOUSE_STATUS_DOWN) this.m_mouseStatus = MsgPanel.MOUSE_STATUS_MOVE;
  }
  private onMouseUp(): void {
    if (this.m_mouseStatus === MsgPanel.MOUSE_STATUS_MOVE) this.m_userDrag = true;
    this.m_mouseStatus = MsgPanel.MOUSE_STATUS_UP;
  }

  push(data: T | null): void {
    if (data == null) return Log.error('MsgPanel:null _itemData.');
    const item = this.m_createCallback(this.m_innerView.width, data);
    if (!item) return Log.error('MsgPanel:create item view failed');
    (item as Sprite & { dataSource?: T }).dataSource = data;
    // The player has come back to the newest line.
    if (this.m_userDrag && this.barV.value === this.bottom()) this.m_userDrag = false;
    if (this.m_maxItem > 0 && this.m_items.length >= this.m_maxItem) this.dropOldest();

    const last = this.m_items.at(-1);
    item.y = last ? this.below(last) : MsgPanel.FIRST_Y;
    this.m_items.push(this.m_innerView.addChild(item));
    this.m_innerView.height = Math.max(this.height, this.below(item));
    if (this.m_userDrag || this.m_innerView.height <= this.height) return;
    this.timer.once(MsgPanel.SCROLL_DELAY_MS, this, this.scrollToBottom, [], { replace: false });
  }
  private below(item: Sprite): number {
    return item.y + item.height + this.m_itemPadding;
  }
  private dropOldest(): void {
    this.m_removeCallback?.(this.m_items.shift());
    for (const [i, item] of this.m_items.entries()) item.y = i ? this.below(this.m_items[i - 1]) : 0;
  }

  clear(): void {
    this.timer.clear(this, this.scrollToBottom);
    for (const item of this.m_items.splice(0)) this.m_removeCallback?.(item);
    this.m_innerView.height = this.height;
    this.scrollTo(0, 0);
  }
  private bottom(): number {
    return this.m_innerView.height - this.height;
  }
  scrollToBottom(): void {
    this.scrollTo(0, this.bottom());
  }
}
