import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoGeneProperty } from 'g2/info/InfoGeneProperty';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { GenePropertiesViewUI } from 'ui/gene/GenePropertiesViewUI';
import { G2GeneMgr } from './GeneMgr';

/** Height of a full tube, within its rim. */
const FULL = 484;

interface Values {
  geneSlotCfgID: number;
  properties: InfoGeneProperty[];
}

/** Values of a gene beside the highest ones of its present level. Two of the three can be locked. */
export class GenePropertiesView extends GenePropertiesViewUI {
  private m_userData: Values | null = null;
  private readonly m_rows = [this.ui_row0, this.ui_row1, this.ui_row2];
  private readonly m_locks = [this.ui_lock0, this.ui_lock1, this.ui_lock2];

  constructor(
    showCheckBox = false,
    private readonly m_lockedBtnClickCallBack: (() => void) | null = null,
  ) {
    super();
    this.ui_lockedView.visible = showCheckBox;
    for (const [i, lock] of this.m_locks.entries()) lock.on('click', this, () => this.onCheckBoxClick(i));
  }
  getUserData(): Values | null {
    return this.m_userData;
  }
  setUserData(values: Values): void {
    this.m_userData = values;
    this.refreshProgressView();
  }

  refreshProgressView(): void {
    if (!this.m_userData) return Log.error('GenePropertiesView.refreshProgressView: null userData');
    const { geneSlotCfgID, properties } = this.m_userData;
    const type = G2DataMgr.inst().lookupGeneSlot(geneSlotCfgID)?.SlotTypeCfgID ?? 0;
    const lv = G2GeneMgr.inst().getGeneSlotLv(geneSlotCfgID);
    for (const [i, { progressBar, tip }] of this.m_rows.entries()) {
      const property = properties[i];
      progressBar.visible = tip.visible = !!property;
      if (!property) continue;
      const { configID, value } = property;
      const max = G2DataMgr.inst().getGenePropertyMaxValue(type, lv, configID);
      progressBar.width = max > 0 ? FULL * Math.min(1, Math.max(0, value / max)) : 0;
      const row = G2DataMgr.inst().lookupGeneProperty(configID);
      if (!row) Log.error(`GenePropertiesView.refreshProgress: can't find propertyCfg with configID:${configID}`);
      else tip.text = `${TEXT(row.Name)} +${amount(row.ValueDisplayMode, value)}`;
    }
  }

  /** Places of the locked values. */
  getLockStates(): number[] {
    return this.m_locks.flatMap((lock, i) => (lock.selected ? [i] : []));
  }
  onCheckBoxClick(index: number): void {
    if (this.getLockStates().length < this.m_locks.length) return void this.m_lockedBtnClickCallBack?.();
    G2ViewMgr.inst().showInfoDialog('提示', '同时最多只能锁定两条属性', '确定');
    this.m_locks[index].selected = false;
  }
}

const amount = (mode: number, value: number) =>
  mode === Const.GENE_PROPERTY_MODE_RATIO ? `${(value / 100).toFixed(2)}%` : String(value);
