import { Log } from 'g/common/Log';
import { G2EquipMgr } from 'g2/EquipMgr';
import { ThrowSlotViewUI } from 'ui/common/ThrowSlotViewUI';
import { ItemView } from './ItemView';

/** The item for throws in a fight, and how many of it there are. */
export class ThrowSlotView extends ThrowSlotViewUI {
  /** A base config id; 0 for nothing. */
  private m_userData: number | null = null;
  private readonly m_itemView = this.ui_itemView.addChild(new ItemView(false, false));

  constructor(private readonly m_showCount: boolean) {
    super();
    this.m_itemView.visible = false;
  }

  setUserData(configID: number): void {
    this.m_userData = configID;
    this.refreshView();
    this.refreshCountView();
  }
  refreshView(): void {
    if (this.m_userData === null) return Log.error('ThrowSlotView.refreshView():null userData');
    this.m_itemView.visible = this.m_userData > 0;
    if (this.m_userData > 0) this.m_itemView.setUserData(this.m_userData);
  }
  refreshCountView(): void {
    const isCounted = this.m_showCount && !!this.m_userData && this.m_userData > 0;
    this.m_itemView.setCount(isCounted ? G2EquipMgr.inst().getThrowItemBattleCount(this.m_userData!) : null);
  }
}
