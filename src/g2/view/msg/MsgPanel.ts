import { Common } from 'g/common/Common';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMsg } from 'g2/info/InfoMsg';
import { MsgPanel as LinesPanel } from 'g2/view/common/MsgPanel';
import { MsgItemView } from './MsgItemView';

export type Filter = (msg: InfoMsg) => boolean;

const PADDING = 5;

/** The newest lines of a channel, or of all. It listens for as long as it exists, even when it isn't on show. */
export class MsgPanel extends LinesPanel<InfoMsg> {
  static itemCreateCallback(width: number, msg: InfoMsg): MsgItemView {
    const view = Common.poolGetByCls(Const.POOL_SIGN_MSG, MsgItemView);
    view.setWidth(width);
    view.setUserData(msg);
    return view;
  }
  static itemRemoveCallback(view: MsgItemView): void {
    Common.poolRecover(Const.POOL_SIGN_MSG, view);
  }

  constructor(
    width: number,
    height: number,
    private readonly m_filterHandler: Filter | null,
    maxItemCount: number,
  ) {
    super(width, height, MsgPanel.itemCreateCallback, MsgPanel.itemRemoveCallback, PADDING, maxItemCount);
    G2EventMgr.inst().on(G2EventMgr.EVENT_ID_MSG, this, this.onEventMsg);
  }
  override destroy(): void {
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_MSG, this, this.onEventMsg);
    if (!this.destroyed) this.clear();
    super.destroy();
  }
  private onEventMsg(msg: InfoMsg): void {
    if (this.m_filterHandler?.(msg) ?? true) this.push(msg);
  }

  /** Adds lines of a sender, or of everybody, to a list until that has `max` of them. */
  listMsgBySenderID(
    senderID: string | null = null,
    list: InfoMsg[] | null = null,
    isAsc = true,
    max: number | null = null,
  ): InfoMsg[] {
    const result = list ?? [];
    const lines: InfoMsg[] = this.m_items.map(item => item.dataSource);
    for (const msg of isAsc ? lines : lines.reverse()) {
      if (max && max > 0 && result.length >= max) break;
      if (senderID === null || msg.senderID === senderID) result.push(msg);
    }
    return result;
  }
}
